/*
 * Draws one cashback card in its opened, square form from the record that the store holds under a
 * coupon id. Card type and amount together choose the texts that go to GiftCardInfo, and below the
 * card come the reward, payment and date lines. A line is left out when the record has no value
 * for it. Nothing is fetched here, so the view shows only what has already been loaded.
 */
import { StyleSheet, View } from 'react-native';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { GiftCardInfo } from '../cards/GiftCardInfo';
import { cardTypeOf, openedTexts } from '../cards/giftCardTexts';
import { CouponSelector } from '../coupons/CouponSelector';

/** A card from near: what it held, and which payment has earned it. */
export const CashbackCardView = ({ couponId }: { couponId: number | string }) => {
  const card = useSuiteSelector((state) => CouponSelector.getCouponGiftCardDataForOrderId(state, couponId));
  // The defaults step in only for undefined. A record without an amount is drawn as a card of 0,
  // while the fields without a default decide below whether their line appears.
  const { amount = 0, orderId = 0, mainOrderId, rentType, createdAt, expirationDate } = card;
  // This takes the whole record, so the defaults from the line above do not reach cardTypeOf.
  const cardType = cardTypeOf(card);
  return (
    <View style={styles.card} testID="cashback_card_view">
      <GiftCardInfo
        cardType={cardType}
        couponId={couponId}
        isSquare
        isStatusClaimed
        orderId={orderId}
        texts={openedTexts({ cardType, amount, isSquare: true, isPaidOut: true })}
      />
      <View style={styles.texts}>
        {rentType ? <RoleText kind="heading">{otherServicesStrings.rewardFor(rentType)}</RoleText> : null}
        {mainOrderId !== undefined && (
          <RoleText kind="note" tone="quiet">
            {otherServicesStrings.transId(mainOrderId)}
          </RoleText>
        )}
        {createdAt != null && (
          <RoleText kind="note" tone="quiet">
            {otherServicesStrings.transDt(getHumanReadableDate(createdAt))}
          </RoleText>
        )}
        {expirationDate != null && (
          <RoleText kind="note" tone="quiet">
            {otherServicesStrings.validTill(getHumanReadableDate(expirationDate))}
          </RoleText>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ card: { padding: 16, gap: 16 }, texts: { gap: 4 } });
