/*
 * Draws the page where the payer's name is entered and the payment is made. The name field comes
 * first, then a one-sentence summary with a link to change it, the protection add-on and the
 * notices. Paying is left to FormPayBar in the footer, which is told that it belongs to the
 * onboarding flow. The page keeps no form values itself; what it shows comes from the store
 * through selectors.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ProtectionAddOn } from '../../insurance/ProtectionAddOn';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { FormPayBar } from '../form/FormPayBar';
import { PaidUsersLine } from '../form/PaidUsersLine';
import { PayerName } from '../form/PayerName';
import { PaymentPage } from '../form/PaymentPage';
import { useFocusOnEntry } from '../form/useFocusOnEntry';
import { InfoMessagesBanner } from '../shared/InfoMessagesBanner';
import { SecurePayments } from '../shared/SecurePayments';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { OnboardingReferralBanner } from './OnboardingReferralBanner';
import { PocOnboardingSelectors } from './PocOnboardingSelectors';
import { useOnboardingStep } from './useOnboardingStep';

/** What has been typed so far, in a sentence. */
const TypedPayment = () => {
  // Changing leads to the summary page rather than back through the steps.
  const navigation = useSuiteNavigation();
  // The selector builds the sentence from the category, amount, name and payee, so it follows the
  // name as the field above changes the store.
  const payment = useSuiteSelector(PocOnboardingSelectors.getPaymentDetailsForTenantNameScreen);
  return (
    <View style={styles.payment}>
      <RoleText style={styles.text}>{payment}</RoleText>
      <PressArea
        accessibilityLabel="Change the payment"
        hitSlop={12}
        onPress={() => navigation.navigate('SUMMARY_SCREEN')}
      >
        <RoleText tone="accent">{otherServicesStrings.change}</RoleText>
      </PressArea>
    </View>
  );
};

/** The last question: from whom? The whole payment stands beside it, with the button that pays. */
export const OnboardingNameScreen = () => {
  // LoginScreen counts as step 3 too. It replaces itself with this page after a login, so the
  // payer sees no extra step.
  useOnboardingStep(3);
  const field = useRef<FieldControl>(null);
  const isNameKnown = useSuiteSelector(POCSelectors.getIsTenantNameValid);
  // The second argument asks for the focus only while the name isn't valid yet. Someone who comes
  // back with a good name can check the payment without being sent to the field.
  useFocusOnEntry(field, !isNameKnown);
  // PaidUsersLine stands in the body here, so the footer is told not to bring that line itself.
  return (
    <PaymentPage
      banner={<OnboardingReferralBanner />}
      footer={<FormPayBar flow={pocPaymentFlows.ONBOARDING} tellsPaidUsers={false} />}
      step={3}
      title="Check and pay"
    >
      <PayerName ref={field} />
      <TypedPayment />
      <ProtectionAddOn />
      <InfoMessagesBanner containerStyle={styles.message} />
      <SecurePayments style={styles.secure} />
      <PaidUsersLine />
    </PaymentPage>
  );
};

/**
 * The sentence takes the width that the change link leaves, so a long one wraps instead of pushing
 * the link out of the row.
 */
const styles = StyleSheet.create({
  payment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: VELTO_COLORS.white10,
  },
  text: { flex: 1 },
  message: { marginHorizontal: 0, marginTop: 16, marginBottom: 0 },
  secure: { marginTop: 16 },
});
