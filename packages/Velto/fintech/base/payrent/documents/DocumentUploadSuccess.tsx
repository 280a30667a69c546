/*
 * Confirms the upload in words from the settings and offers one button to go on. The component
 * doesn't touch the payment itself: it records the press and leaves the rest to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { DoneMessage } from '../shared/DoneMessage';
import { EA, EC } from '../shared/payRentEvents';
import { SecurePayments } from '../shared/SecurePayments';
import { DocumentUploadSelector } from './DocumentUploadSelector';

/** The document has come. The payment begins again with its first check. */
export const DocumentUploadSuccess = ({ onContinue }: { onContinue: () => void }) => {
  // The settings spell this screen's title with a capital, unlike the intro's, so the name has to
  // stay as it is.
  const { imageText, Title, subTitle, ctaText } = useSuiteSelector(
    DocumentUploadSelector.getSuccessScreenConfig,
  );
  // The event goes first, because onContinue closes the sheet that holds this screen.
  const goOn = (): void => {
    trackEvent(EC.DOCUMENT_UPLOAD_FLOW, EA.CONTINUE_PAYMENT_CTA_CLICKED);
    onContinue();
  };
  // Only the button has wording to fall back on; the message may be empty.
  return (
    <View style={styles.view} testID="documentUploadSuccess">
      <DoneMessage mark={textOf(imageText)} text={textOf(subTitle)} title={textOf(Title)} />
      <PrimaryButton
        onPress={goOn}
        testID="documentUploadContinue"
        title={textOf(ctaText) || otherServicesStrings.continue}
      />
      <SecurePayments />
    </View>
  );
};

const styles = StyleSheet.create({ view: { gap: 16, paddingHorizontal: 24 } });
