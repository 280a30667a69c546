/*
 * Tells the payer that the PAN was accepted and offers one button to go on; it keeps no state and
 * dispatches nothing itself, so whoever passes `onContinue` decides what happens to the sheet and
 * the payment.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { DoneMessage } from '../shared/DoneMessage';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';
import { PanKycCta } from './PanKycCta';

/** The payee is who they should be. */
export const PanKycSuccessView = ({ onContinue }: { onContinue: () => void }) => (
  <View style={styles.view} testID={PAN_KYC_TEST_IDS.PAN_CARD_SUCCESS_MODAL}>
    <DoneMessage
      text="You can go on with your payment now."
      title={otherServicesStrings.verificationSuccessful}
    />
    <PanKycCta
      onPress={onContinue}
      testID={PAN_KYC_TEST_IDS.PAN_CARD_CTA_SUCCESS}
      text={otherServicesStrings.continue}
    />
  </View>
);

const styles = StyleSheet.create({ view: { alignItems: 'center', paddingHorizontal: 24 } });
