/*
 * Shows the form that asks for a payee's PAN, with the reasons for it, the input and a button. The
 * view never handles the typed text: the input puts the PAN and its validity in the store, and
 * only the validity is read back here to enable the button. A press dispatches an action without
 * the PAN, which the epic then takes from the store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { EA, EC } from '../shared/payRentEvents';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';
import { PanKycActions } from './PanKycActions';
import { PanKycBenefits } from './PanKycBenefits';
import { PanKycCta } from './PanKycCta';
import { PanKycSelectors } from './PanKycSelectors';
import { PanNumberInput } from './PanNumberInput';

const TEXTS = otherServicesStrings;

/** Asks for the payee's PAN. */
export const PanKycVerifyView = () => {
  const dispatch = useDispatch();
  // Judged by PanNumberInput, so the field and the button follow the same rule.
  const isValid = useSuiteSelector(PanKycSelectors.getIsPanFormValid);
  const { scrollView, innerView } = useRevealedField();

  // The event is tracked before the submit and says nothing about whether the PAN was accepted.
  const verify = (): void => {
    trackEvent(EC.PAN_FLOW, EA.VERIFY_CLICKED);
    dispatch(PanKycActions.submitPanKycForm());
  };

  // With `handled`, a tap on the button works while the keyboard is open; by default the first tap
  // would only close the keyboard.
  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={styles.view}
      innerViewRef={innerView}
      keyboardShouldPersistTaps="handled"
      testID={PAN_KYC_TEST_IDS.PAN_CARD_VERIFY_MODAL}
    >
      <View style={styles.title}>
        <RoleText kind="title">{TEXTS.panVerification}</RoleText>
        <KitImage source={COMMON_ICONS.verifiedGreenTick} style={styles.tick} />
      </View>
      <RoleText style={styles.centered} tone="quiet">
        {TEXTS.verifyBeneficiary}
      </RoleText>
      <RoleText style={styles.centered} tone="quiet">
        {TEXTS.forSaferAndQuickerPayments}
      </RoleText>
      <PanKycBenefits />
      <View style={styles.field}>
        <PanNumberInput />
      </View>
      <PanKycCta
        disabled={!isValid}
        onPress={verify}
        testID={PAN_KYC_TEST_IDS.PAN_CARD_CTA_VERIFY}
        text={TEXTS.verify}
      />
    </ScrollView>
  );
};

/**
 * The container centres its children, so the input's wrapper needs `stretch` to get the full
 * width.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  tick: { width: 16, height: 16 },
  centered: { textAlign: 'center' },
  field: { alignSelf: 'stretch' },
});
