/*
 * Draws one line of the coupon history: an icon, what happened, when, when it expires, and the
 * amount with an arrow. The entry's transaction type picks a model from `WalletUtils` that
 * supplies icon and wording; entries of an unknown type fall back on the coupon's own title or
 * code. Whether money came or went decides the amount's sign and the arrow's direction.
 */
import { StyleSheet, View } from 'react-native';
import ArrowDownLeft from 'lucide-react-native/icons/arrow-down-left';
import { instant, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { CASHBACK_IMAGES } from '../wallet/CASHBACK_IMAGES';
import {
  expiredWalletTransactionType,
  getTransactionType,
  transactionTypes,
  WalletUtils,
} from '../wallet/WalletUtils';
import type { Coupon } from './CouponActions';
import { couponHistoryStrings } from './couponHistoryStrings';

interface CouponHistoryItemProps {
  item: Coupon;
  /** Its place among the entries of all years. */
  index: number;
}

/**
 * `amount` comes along unchecked from the server, hence the test of its type. An amount of 0 is
 * kept; only when it is no number does the discount stand in.
 */
const amountOf = ({ amount, discount }: Coupon): number | undefined =>
  typeof amount === 'number' ? amount : discount;

/**
 * A missing date is handed over as NaN. NaN compares false with every number, so a time that stays
 * NaN counts as not passed.
 */
const hasPassed = (date: OptionalTime): boolean => instant(date ?? NaN).valueOf() < Date.now();

/** How much came or went, and for what. */
export const CouponHistoryItem = ({ item, index }: CouponHistoryItemProps) => {
  const { inset, success, quiet } = useRoles();
  const { transactionTypeId, transactionType, description, createdAt, expirationDate } = item;
  const model = WalletUtils.getTransactionDataBasedOnType(transactionTypeId);
  // Undefined without a model. The title below then takes `item.title`, and after that the code;
  // the `||` there also skips empty texts.
  const texts = model?.getDescription(description);
  const type = getTransactionType(transactionTypeId);
  // Everything but an explicit debit counts as a credit, an entry without a type included.
  const isCredit = transactionType !== transactionTypes.debit;
  // An expiry is shown only for money that came in, and only for the types listed as able to
  // expire; a debit with a date shows none.
  const canExpire = isCredit && type !== undefined && expiredWalletTransactionType.includes(type);
  // Compared with the clock at each render, so a line that stays on screen does not turn to
  // expired by itself.
  const isExpired = hasPassed(expirationDate);
  return (
    <View style={styles.item} testID={`coupon_history_item_${index}`}>
      <View style={[styles.coin, { backgroundColor: inset }]}>
        <KitImage source={CASHBACK_IMAGES[model?.icon ?? 'getCouponPill']} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <RoleText>
          <RoleText tone="quiet">{model ? `${model.initialTitle} ` : ''}</RoleText>
          {texts?.header || item.title || item.couponCode}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {[WalletUtils.getDay(createdAt), texts?.subHeader].filter(Boolean).join('  ·  ')}
        </RoleText>
        {canExpire && expirationDate !== undefined && (
          <RoleText kind="note" style={!isExpired && styles.willExpire} tone={isExpired ? 'danger' : 'text'}>
            {isExpired
              ? couponHistoryStrings.expired(expirationDate)
              : couponHistoryStrings.expires(expirationDate)}
          </RoleText>
        )}
      </View>
      <RoleText kind="heading">{WalletUtils.getCreditDebitPrice(isCredit, amountOf(item))}</RoleText>
      <ArrowDownLeft color={isCredit ? success : quiet} size={16} style={!isCredit && styles.turned} />
    </View>
  );
};

/**
 * The arrow points down and left for money coming in; `turned` spins it half round, up and right,
 * for money going out.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  coin: {
    width: scale(32),
    height: scale(32),
    borderRadius: scale(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scale(18), height: scale(18) },
  texts: { flex: 1, gap: 2 },
  willExpire: { color: VELTO_COLORS.orange },
  turned: { transform: [{ rotate: '180deg' }] },
});
