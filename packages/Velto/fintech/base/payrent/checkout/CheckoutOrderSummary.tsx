/*
 * Shows the amount of the payment and, until it is ordered, the payee and the account. Before the
 * order, the figures come from getCurrentPayment, fed with the checkout's flow and the earlier
 * payment being repeated or edited. With isOrdered, the amount is summed from the orders in the
 * store instead, and the payee lines are left out.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getCurrentPayment, type PayeeAccount } from '../payment/currentPayment';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { accountType } from '../state/accountType';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';

/**
 * A UPI account is shown by its UPI id alone. Others show the last four digits and the code: a
 * number ending in 6789 with code ABC gives "xxxx 6789 (ABC)".
 */
const accountText = (account: PayeeAccount): string => {
  if (account.accountType === accountType.upi) return account.upi ?? '';
  const { accountNumber = '', ifscCode = '' } = account;
  // An empty number stays an empty string here, so the filter below drops it and no bare "xxxx" or
  // stray space is left.
  const number = accountNumber && `xxxx ${accountNumber.slice(-4)}`;
  return [number, ifscCode && `(${ifscCode})`].filter(Boolean).join(' ');
};

/** The order exists only once the payer has pressed pay. */
const payment = (state: SuiteState) =>
  getCurrentPayment(state, {
    paymentFlow: CheckoutSelectors.paymentFlow(state),
    orderDetail: CheckoutSelectors.paymentCardData(state),
  });

/** Rupees of the orders that are there already. */
export const getOrderedTotal = (state: SuiteState): number =>
  CheckoutSelectors.paymentRes(state).reduce(
    (sum, { initiatePaymentResponse }) => sum + Number(initiatePaymentResponse?.amount ?? 0),
    0,
  );

/**
 * One row of the summary, with the label at the left and the value at the right, cut to a single
 * line.
 */
const Line = ({ label, value, testID }: { label: string; value: string; testID: string }) => (
  <View style={styles.line}>
    <RoleText tone="quiet">{label}</RoleText>
    <RoleText numberOfLines={1} style={styles.value} testID={testID}>
      {value}
    </RoleText>
  </View>
);

/** What is paid, and to whom. A subscription has no payee. */
export const CheckoutOrderSummary = ({ isOrdered = false }: { isOrdered?: boolean }) => {
  // Orders of 10000 for the rent and 99 for an add-on total 10099. An order without an amount adds
  // 0, and with no orders the total is 0.
  const amount = useSuiteSelector((state) => (isOrdered ? getOrderedTotal(state) : payment(state).amount));
  const payee = useSuiteSelector((state) => payment(state).payeeName);
  // The selector yields a string, not the payment object, so equal results compare as equal even
  // when that object is built anew. It runs for ordered payments too, since a hook can't be
  // skipped.
  const account = useSuiteSelector((state) => accountText(payment(state).payeeAccount));
  return (
    <Gradient
      colors={[VELTO_COLORS.darkPurple_3d, VELTO_COLORS.black2]}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={styles.card}
    >
      <Line
        label={checkoutStrings.payText}
        testID={CHECKOUT_TEST_IDS.TOTAL_AMOUNT_CARD}
        value={getFormattedPrice(amount, true, false)}
      />
      {!isOrdered && (
        <>
          <Line
            label={checkoutStrings.payingTo}
            testID={CHECKOUT_TEST_IDS.BENEFICIARY_NAME_CARD}
            value={payee}
          />
          <Line label={checkoutStrings.on} testID={CHECKOUT_TEST_IDS.PAYING_AT_CARD} value={account} />
        </>
      )}
    </Gradient>
  );
};

/**
 * Only the value may shrink, so a long payee name gives way and the label keeps its full width.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, padding: 16, gap: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1 },
});
