/*
 * Lists a payment as a heading and rows of label and value, built from the order and, where there
 * is one, the receipt info. Amounts are first made into numbers so that they can be compared, then
 * written as prices. A row with an empty or missing value is left out, which is why an empty
 * string stands for "nothing to show".
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice, removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { ReceiptInfo } from '../payment/paymentOutcome';
import type { OrderedPayment } from '../payment/paymentRun';
import { outcomeStrings } from './outcomeStrings';

interface PaymentReceiptProps {
  paid: OrderedPayment;
  receiptInfo?: ReceiptInfo;
}

/**
 * A UPI id wins over an account number. Of the number only the last four digits appear: 123456789
 * becomes `•••• 6789`.
 */
const accountOf = ({ payeeAccount }: OrderedPayment['payment']): string => {
  const { upi, accountNumber } = payeeAccount;
  return upi || (accountNumber ? `•••• ${accountNumber.slice(-4)}` : '');
};

/**
 * Goes through text so that numbers and written amounts are treated alike. What doesn't parse
 * counts as 0, not NaN.
 */
const rupees = (amount: number | string): number => Number(removeComaFromAmount(String(amount))) || 0;
const written = (amount: number): string => getFormattedPrice(amount, true, false);

/** What was paid, to whom, and by which numbers it is found again. */
export const PaymentReceipt = ({ paid, receiptInfo }: PaymentReceiptProps) => {
  const { payment, total, category, orderId } = paid;
  const amount = rupees(payment.amount);
  const utr = textOf(receiptInfo?.utr) || numberIn(receiptInfo?.utr);
  // The total gets its row only when it differs from the amount: 10000 against 10000 is left out,
  // 10200 against 10000 is shown.
  const rows = [
    [outcomeStrings.category, category?.rentType],
    [outcomeStrings.account, accountOf(payment)],
    [outcomeStrings.totalPaid, total === amount ? '' : written(total)],
    [outcomeStrings.transactionId, orderId],
    [outcomeStrings.utr, utr],
  ] as const;
  return (
    <View style={styles.receipt}>
      <RoleText kind="heading">{outcomeStrings.paidTo(written(amount), payment.payeeName)}</RoleText>
      {rows.map(([label, value]) =>
        value ? (
          <View key={label} style={styles.row}>
            <RoleText tone="quiet">{label}</RoleText>
            <RoleText selectable style={styles.value}>
              {String(value)}
            </RoleText>
          </View>
        ) : null,
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  receipt: { gap: 8, paddingHorizontal: 32, paddingBottom: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, textAlign: 'right' },
});
