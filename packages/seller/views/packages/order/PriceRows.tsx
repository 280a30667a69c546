/*
 * Turns a priced order into labelled rows and draws them above a total. `getPriceRows` takes its
 * amounts from the price that the order already carries, and `PriceRows` adds a row when another
 * sum is payable. The sign of an amount decides both its dash and its tone.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getPackageTitleName } from '../packageTitles';
import type { OwnerOrder } from './OwnerOrder';

/**
 * The label is also the React key of its row, so no two rows of one order may share it.
 */
interface PriceRow {
  label: string;
  /** Rupees. Below 0 for what is taken off. */
  amount: number;
}

const { OWNER_UPSELL_BANNER } = SELLER_CONSTANTS;

/** What the sum of an order is made of: the rows before its total add up to that. */
export const getPriceRows = ({ plan, price, terms, originalSource }: OwnerOrder): readonly PriceRow[] => {
  const { special, coupon, countdown, dropOff } = price.savings;
  // Savings come as positive sums and are negated here. One of 0 becomes -0, which the filter at
  // the end still drops, since -0 equals 0.
  const discounts: PriceRow[] = [
    {
      label: originalSource === OWNER_UPSELL_BANNER ? 'Upgrade discount' : 'Renewal discount',
      amount: -special,
    },
    { label: terms.couponCode ? `Offer ${terms.couponCode}` : 'Offer', amount: -coupon },
    { label: 'Limited time discount', amount: -countdown },
    { label: 'Special discount', amount: -dropOff },
  ];
  // More than the order costs is never taken off.
  const isWhole = discounts.reduce((sum, { amount }) => sum - amount, 0) === price.totalSavings;
  // With savings of 300 and 900 but a `totalSavings` of 1000, the parts add up to 1200, so a
  // single row of -1000 replaces them and the column still adds up.
  return [
    { label: `${getPackageTitleName(plan.name)} package`, amount: numberOf(plan.data?.discountedPrice) },
    { label: 'Add-ons', amount: price.addOns },
    ...(isWhole ? discounts : [{ label: 'Discounts', amount: -price.totalSavings }]),
    { label: `GST (${numberOf(terms.gst)}%)`, amount: price.tax },
  ].filter(({ amount }) => amount !== 0);
};

/**
 * The dash is written by hand and the formatter gets the amount without its sign, so -300 reads as
 * a dash and then 300 rupees.
 */
const rupees = (amount: number): string =>
  `${amount < 0 ? '– ' : ''}${formatPrice(Math.abs(amount), { noNotation: true })}`;

interface PriceRowsProps {
  order: OwnerOrder;
  /** Rupees, where the order was made at another price. */
  payable?: number;
}

/** The price of an order, row by row. */
export const PriceRows = ({ order, payable = order.price.total }: PriceRowsProps) => {
  const roles = useRoles();
  // Above 0 when the order became dearer: payable at 3638 and priced at 3538 it gives a row of
  // 100. At 0 there is no such row.
  const change = payable - order.price.total;
  const rows = [...getPriceRows(order), ...(change ? [{ label: 'Change of price', amount: change }] : [])];
  return (
    <View testID="priceRows">
      {rows.map(({ label, amount }) => (
        <View key={label} accessible style={styles.row}>
          <RoleText style={styles.label} tone="quiet">
            {label}
          </RoleText>
          <RoleText tone={amount < 0 ? 'success' : 'text'}>{rupees(amount)}</RoleText>
        </View>
      ))}
      <View accessible style={[styles.row, styles.total, { borderColor: roles.line }]}>
        <RoleText kind="heading" accessibilityRole="text" style={styles.label}>
          Total
        </RoleText>
        <RoleText kind="heading" accessibilityRole="text" testID="priceTotal">
          {rupees(payable)}
        </RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 6 },
  label: { flex: 1 },
  total: { marginTop: 6, paddingTop: 12, borderTopWidth: 1 },
});
