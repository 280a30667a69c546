/*
 * Shows an earlier payment with its price worked out anew, to be paid again or edited. useFee asks
 * for the fee by dispatching and reads it back from the order, usePrice joins it with the chosen
 * protection into a total and its rows, and the card draws them. Until the fee is there the card
 * has no total and no details, only a general text and button title. Paying and editing are left
 * to the parent's callbacks.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getProtectionPrice, getTakenProtection } from '../../insurance/protection';
import { protectionNames } from '../../insurance/protectionTexts';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CategoryIcon } from '../categories/CategoryIcon';
import { FeeBreakupRow } from '../form/FeeBreakupRow';
import { TransactionSuccessTestIds } from '../outcome/TransactionSuccessTestIds';
import { getMaskedAccountNumber } from '../payment/payeeAccount';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';
import { homeStrings } from './homeStrings';
import { MoreLessDetailButton } from './MoreLessDetailButton';
import { fetchPayAgainFee } from './payAgainActions';

interface PayAgainCardProps {
  order: PocOrderDetail;
  /** Its place among the others. */
  index: number;
  /**
   * Holds back both paying and editing. The price details can still be opened.
   */
  disabled: boolean;
  onPay: () => void;
  onEdit: () => void;
}

/**
 * Shared by the amount, the fee, the premium and the total, so they are all written alike.
 */
const price = (rupees: number): string => getFormattedPrice(rupees, true, false);

/** Asked for each time that the card comes into sight: it may have been priced for another purpose meanwhile. */
const useFee = (order: PocOrderDetail) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // An effect event sees the latest order without being a dependency, so a new order object alone
  // doesn't ask for the fee again.
  const ask = useEffectEvent(() => dispatch(fetchPayAgainFee(order)));
  // Runs on mount if the screen is in front, and again whenever it comes back to the front.
  useEffect(() => {
    if (isFocused) ask();
  }, [isFocused]);

  // The payer's profile, read anew, comes without the fees.
  const isPriced = Boolean(order.recentConvFees);
  // Remembers whether there was a fee at the last run of the effect below, to tell a fee that was
  // lost from one that hasn't come yet.
  const wasPriced = useRef(isPriced);
  useEffect(() => {
    // Asks only when a fee disappears in sight. On mount without a fee the ref is false, so this
    // stays quiet and the effect above does the asking.
    if (isFocused && wasPriced.current && !isPriced) ask();
    // Updated out of focus too. A fee lost meanwhile has already set this to false, so on return
    // only the effect above asks.
    wasPriced.current = isPriced;
  }, [isFocused, isPriced]);
  return order.recentConvFees ?? undefined;
};

/** What the card's button pays, and what that is made of. Nothing before the fee is known. */
const usePrice = (order: PocOrderDetail) => {
  const fee = useFee(order);
  const protection = useSuiteSelector((state) => getTakenProtection(state, true));
  // Zero without a protection, so the total can add it in either case.
  const premium = useSuiteSelector((state) =>
    protection ? numberOf(getProtectionPrice(state, protection)) : 0,
  );
  // Has to stay below the hooks, which must run in the same order whether the fee is known or not.
  if (!fee) return undefined;
  // Discounts of zero are dropped, so they get no row of their own.
  const discounts = (fee.discounts?.appliedDiscounts ?? EMPTY_STATE.ARRAY).filter(({ amount }) => amount > 0);
  const saved = discounts.reduce((sum, { amount }) => sum + amount, 0);
  // The fee is charged with its discounts already taken off, so its row adds them back and the
  // discount rows take them away again. Take an amount of 10000, a fee of 120, a premium of 49 and
  // a discount of 30. The total is 10169, and the rows show 150, 49 and the discount of 30, which
  // again make 169. Number is needed because a string amount would be joined and not added, and
  // the rounding to two decimals removes floating point remainders.
  return {
    /** Nobody pays for a protection without having seen it. */
    added: [
      `+ ${price(fee.chargeInRupees)} fee`,
      ...(protection ? [`+ ${price(premium)} ${protectionNames[protection]}`] : []),
    ].join('\n'),
    total: Math.round((Number(order.amount) + fee.chargeInRupees + premium) * 100) / 100,
    rows: [
      { id: 'fee', title: 'Convenience fees', amount: fee.chargeInRupees + saved },
      ...(protection ? [{ id: 'protection', title: protectionNames[protection], amount: premium }] : []),
      ...discounts.map(({ id, displayName = 'Discount', amount }) => ({
        id,
        title: displayName,
        amount,
        isDiscount: true,
      })),
    ],
  };
};

/**
 * A upi entry wins over the account number, which is shown masked only. With neither the line is
 * empty.
 */
const accountOf = ({ landLordbankAccounts: { upi, accountNumber } }: PocOrderDetail): string =>
  upi || (accountNumber ? otherServicesStrings.acNo(getMaskedAccountNumber(accountNumber)) : '');

/** An earlier payment: paid again with a press, or changed first. */
export const PayAgainCard = ({ order, index, disabled, onPay, onEdit }: PayAgainCardProps) => {
  const { card, line, inset } = useRoles();
  // Kept while the price is away: details that were open come back open with the new fee.
  const [isOpen, setOpen] = useState(false);
  // Undefined until the fee is known. The button then carries the general title, yet can be
  // pressed unless the card is disabled.
  const priced = usePrice(order);
  // An unknown category gives an empty text, which the filter below drops together with its
  // separator.
  const category = useSuiteSelector(
    (state) => POCSelectors.getFendlowSectionsData(state)[order.rentTypeId]?.rentType ?? '',
  );
  const when = order.paidDaysAgo ? `paid ${order.paidDaysAgo}` : '';
  // The pay button is keyed by the total, so a changed price mounts a new button and nothing it
  // held for the old price is carried over.
  return (
    <View
      style={[styles.card, { backgroundColor: card, borderColor: line }]}
      testID={ResourceIds.pocRetPayAgainCard}
    >
      <View style={styles.row}>
        <View style={[styles.mark, { backgroundColor: inset }]}>
          <CategoryIcon id={order.rentTypeId} type={category} />
        </View>
        <View style={styles.texts}>
          <View style={styles.row}>
            <RoleText
              accessibilityRole="header"
              kind="heading"
              numberOfLines={2}
              style={styles.texts}
              testID={ResourceIds.pocRetLandlordName}
            >
              {order.landlordName}
            </RoleText>
            <RoleText accessibilityRole="text" kind="heading">
              {price(Number(order.amount))}
            </RoleText>
          </View>
          <RoleText kind="note" numberOfLines={1} testID={ResourceIds.pocRetPaidRentTo} tone="quiet">
            {[category, when].filter(Boolean).join(' · ')}
          </RoleText>
          <RoleText kind="note" numberOfLines={1} testID={ResourceIds.pocRetAcctDetails} tone="quiet">
            {accountOf(order)}
          </RoleText>
        </View>
      </View>
      <View style={styles.row}>
        <RoleText kind="note" style={styles.texts} tone="quiet">
          {priced?.added ?? homeStrings.feeComes}
        </RoleText>
        {priced && <MoreLessDetailButton expanded={isOpen} onPress={() => setOpen(!isOpen)} />}
      </View>
      {priced && isOpen && (
        <View>
          {priced.rows.map((row) => (
            <FeeBreakupRow key={row.id} {...row} />
          ))}
        </View>
      )}
      <View style={styles.row}>
        <PressArea
          accessibilityLabel={`${homeStrings.edit}: ${order.landlordName}`}
          disabled={disabled}
          onPress={onEdit}
          style={[styles.edit, { borderColor: line }]}
          testID={`payAgainEdit_${index}`}
        >
          <RoleText tone="accent">{homeStrings.edit}</RoleText>
        </PressArea>
        <View style={styles.texts}>
          <PrimaryButton
            key={priced?.total}
            disabled={disabled}
            onPress={onPay}
            testID={`${TransactionSuccessTestIds.PROMOTION_CARD_PAY_BUTTON}_${index}`}
            title={priced ? `Pay ${price(priced.total)}` : homeStrings.payAgain}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * The texts style serves whatever should fill the rest of a row, the pay button beside the edit
 * button included.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderWidth: 1, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  edit: {
    height: 48,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
