/*
 * Lists the EMI plans held in the checkout's state under the bank's name, and shows beneath them
 * the sum to be paid. Choosing a plan and dropping it both end in refreshFee, called with the card
 * from the state; the footer then reads its total back through usePaymentDetailsData. The button
 * pays nothing: it goes back, and its title tells whether a plan or the full sum is the standing
 * choice. An empty list of plans brings a notice in place of the list, but the footer stays.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { GradientBorder } from '@tavreno/common/ui/surfaces/GradientBorder';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { usePaymentDetailsData } from '../form/usePaymentDetailsData';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import type { EmiPlansParams } from './checkoutRoutes';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { EmiPlanItem } from './EmiPlanItem';
import { refreshFee } from './refreshFee';

/**
 * The route's params carry totalAmount, which the footer shows when the payment details have no
 * total.
 */
interface EmiPlansScreenProps {
  route: { params: EmiPlansParams };
}

/** The instalments that the card's bank offers. The choice counts at once: the card page shows what it costs. */
export const EmiPlansScreen = ({ route: { params } }: EmiPlansScreenProps) => {
  const store = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  // Each row takes its plan's duration as key, so durations must differ within this list.
  const plans = useSuiteSelector(CheckoutSelectors.getParsedEmiPlans);
  const chosen = useSuiteSelector(CheckoutSelectors.getSelectedEmiPlan);
  const bankName = useSuiteSelector(CheckoutSelectors.getEmiBankName);
  const card = useSuiteSelector(CheckoutSelectors.getCard);
  // With no flow in the state, the details are read as those of PAYMENT_FORM. TotalPaySheet falls
  // back the same way, so both look at the same payment.
  const flow = useSuiteSelector(CheckoutSelectors.paymentFlow) ?? pocPaymentFlows.PAYMENT_FORM;
  // The footer joins this to the route's amount with ||, so a total of 0 counts as unknown too:
  // with 0 here and 12000 in the route, it shows 12000.
  const { totalPayableAmount } = usePaymentDetailsData({ flow }).convenienceData;

  const goBack = (): void => backPress(navigation);
  // One handler serves both callbacks of EmiPlanItem, as either changes what the card costs. The
  // promise is dropped on purpose: a press doesn't wait for the fee.
  const askForFee = (): void => void refreshFee(store, card);
  // Drawn only if it is a string; otherwise the bank's name stands alone.
  const icon = card?.issuer_icon_small;

  return (
    <DarkLook value>
      <Screen
        contentStyle={styles.content}
        dark
        footer={
          <View style={styles.footer}>
            <RoleText kind="note" tone="quiet">
              {checkoutStrings.payText}{' '}
              {getFormattedPrice(totalPayableAmount || params.totalAmount, true, false)}
            </RoleText>
            <PrimaryButton
              onPress={goBack}
              title={
                chosen ? checkoutStrings.continueWithPlan(chosen.duration) : checkoutStrings.continueInFull
              }
            />
          </View>
        }
        title={checkoutStrings.emiPlans}
      >
        {plans.length === 0 ? (
          <Notice text={checkoutStrings.noPlansNote} title={checkoutStrings.noPlans} />
        ) : (
          <>
            <RoleText tone="quiet">{checkoutStrings.choosePlan}</RoleText>
            <View style={styles.card}>
              <View style={styles.bank}>
                {typeof icon === 'string' && (
                  <KitImage resizeMode="contain" source={icon} style={styles.logo} />
                )}
                <RoleText kind="heading">{bankName}</RoleText>
              </View>
              {plans.map((plan) => (
                <View key={plan.duration} style={styles.plan}>
                  <EmiPlanItem item={plan} selectPlan={askForFee} unselectPlan={askForFee} />
                </View>
              ))}
              <GradientBorder
                borderRadius={RADIUS}
                borderWidth={1}
                gradientProps={{ colors: [VELTO_COLORS.purple, ROLES.dark.line] }}
              />
            </View>
          </>
        )}
      </Screen>
    </DarkLook>
  );
};

/**
 * Shared by the card and the gradient drawn over its edge, so that their corners meet. It may
 * stand below the component because it is read on rendering, after the module has loaded.
 */
const RADIUS = 16;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingTop: 8, gap: 16 },
  card: { borderRadius: RADIUS, overflow: 'hidden', backgroundColor: ROLES.dark.card },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  logo: { width: 36, height: 24 },
  plan: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: ROLES.dark.line },
  footer: { gap: 8, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 12 },
});
