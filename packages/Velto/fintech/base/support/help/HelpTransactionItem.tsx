/*
 * Draws one payment as a card with payee, amount, date, order number and status. The same card
 * serves two places: the list, with a border and a coloured status, and the chat, where chatBot
 * gives it a purple ground and white text. Whatever the record lacks is either left out or shown
 * as MISSING, so an incomplete payment still makes a card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { getDayMonthDateYearTime } from '@tavreno/common/shared/dates/formatTime';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import type { TransactionRecord } from '../../transactions/transactionRecord';
import { statusLineOf } from './statusLine';

interface HelpTransactionItemProps {
  item: TransactionRecord;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** In the chat it is what the payer has said. */
  chatBot?: boolean;
}

/**
 * Shown for an empty name or order number as well as for a missing one, since both are tested with
 * ||.
 */
const MISSING = 'NA';

/** A payment that somebody may need help with. */
export const HelpTransactionItem = ({
  item,
  onPress,
  containerStyle,
  chatBot = false,
}: HelpTransactionItemProps) => {
  // An amount of 0 is still shown further down, because only undefined leaves it out.
  const { landlordName, orderId, orderType, totalAmount, updatedAt, createdAt } = item.order;
  // Anything but this one type counts as rent, an order without a type included, and gets the
  // label above the name in the list.
  const isRent = orderType !== orderTypes.TENANT_MONETIZATION;
  // The last change counts; the creation day steps in only when updatedAt is null or undefined. If
  // no text comes of it, the line is left out.
  const date = getDayMonthDateYearTime(updatedAt ?? createdAt);
  // An empty status drops its line. The colour is used only in the list, as the chat has its own
  // style for it.
  const { text: status, color } = statusLineOf(item);
  // Later styles win, so white replaces the paler colour of detail in the chat. Outside it the
  // entry is false, which React Native ignores.
  const detail = [styles.detail, chatBot && styles.white];
  return (
    <MaybePressArea
      activeOpacity={1}
      onPress={onPress}
      style={[styles.card, chatBot ? styles.said : styles.listed, containerStyle]}
      testID={`helpTransaction_${item.order.id}`}
    >
      <View style={styles.row}>
        <View style={styles.payee}>
          {!chatBot && isRent && <BaseText look={styles.label}>{payRentStrings.paidRentTo}</BaseText>}
          <BaseText look={[styles.name, chatBot && styles.white]}>{landlordName || MISSING}</BaseText>
        </View>
        {totalAmount !== undefined && (
          <BaseText look={[styles.name, styles.white]}>{getFormattedPrice(totalAmount)}</BaseText>
        )}
      </View>
      {date && <BaseText look={detail}>{date}</BaseText>}
      <BaseText look={detail}>{`${payRentStrings.transactionId} - ${orderId || MISSING}`}</BaseText>
      {status !== '' && (
        <BaseText look={[styles.status, chatBot ? styles.saidStatus : { color }]}>{status}</BaseText>
      )}
    </MaybePressArea>
  );
};

/**
 * Must stand above the style sheet, which spreads it as soon as the module loads.
 */
const MEDIUM = FONTS.getFontStyle('500');

/**
 * A card gets either listed or said on top of card, never both.
 */
const styles = StyleSheet.create({
  card: { rowGap: 4, padding: 14, borderRadius: 12 },
  listed: {
    borderWidth: 1,
    borderColor: setAlpha(COLORS.grey20A, 11),
    backgroundColor: setAlpha(COLORS.black53, 50),
  },
  said: { backgroundColor: COLORS.purple10 },
  row: { flexDirection: 'row', columnGap: 12, justifyContent: 'space-between', alignItems: 'flex-end' },
  payee: { flexShrink: 1 },
  label: { ...TEXT_STYLES.note, color: '#ffffffcc' },
  name: { ...TEXT_STYLES.body, ...MEDIUM, color: '#ffffffcc' },
  detail: { ...TEXT_STYLES.note, color: '#ffffff99' },
  white: { color: COLORS.white },
  status: { ...TEXT_STYLES.note, marginTop: 4, letterSpacing: 0.7 },
  saidStatus: { ...MEDIUM, color: COLORS.white },
});
