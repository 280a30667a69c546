/*
 * Draws one card of the cashback grid and, once it has been claimed, lays its contents over it.
 * The item gives only the two ids; status and amount come from the store, so the tile changes when
 * that record does. The layer ignores touches, so a tap on an opened card still reaches the
 * OpenableGiftCard underneath, whose onDetail passes the coupon id up.
 */
import { StyleSheet, View } from 'react-native';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponRewardContent } from '../cards/CouponRewardContent';
import { OpenableGiftCard } from '../cards/OpenableGiftCard';
import { CouponSelector } from '../coupons/CouponSelector';
import { isClaimed, isExpired, isValidAmountToClaim, type RewardItem } from '../rewardCards';
import { TILE_WIDTH } from './TILE_WIDTH';

interface CashbackTileProps {
  item: RewardItem;
  onDetail: (couponId: number | string) => void;
}

const { getPriceString, openedGiftCardUnsuccess, jackpotCard } = giftCardStrings;

/** A card among others: closed to open, opened with what it held laid over it. */
export const CashbackTile = ({ item: { entityId, couponId }, onDetail }: CashbackTileProps) => {
  // Hooks must run on each render in the same order, so the selector comes before the early return
  // and gets an empty string when there is no coupon id.
  const card = useSuiteSelector((state) =>
    CouponSelector.getCouponGiftCardDataForOrderId(state, couponId ?? ''),
  );
  if (entityId === undefined || couponId === undefined) return null;
  const { amount = 0, status, claimedAfterExpiration = false } = card;
  // This one answer picks both texts of the layer: a valid amount shows its price, with a name
  // only for a jackpot card, and any other amount shows the unsuccessful title and no price.
  const hasWon = isValidAmountToClaim(amount);
  const wonName = card.jackpotCard ? jackpotCard.subTitle : undefined;
  return (
    <View style={{ width: TILE_WIDTH }} testID={`cashback_tile_${couponId}`}>
      <OpenableGiftCard
        couponId={couponId}
        isOnCardsPage
        isSquare
        onDetail={() => onDetail(couponId)}
        orderId={entityId}
      />
      {(isClaimed(status) || claimedAfterExpiration) && (
        <View pointerEvents="none" style={styles.held}>
          <CouponRewardContent
            compact
            isExpired={isExpired(status)}
            couponName={hasWon ? wonName : openedGiftCardUnsuccess.title}
            price={hasWon ? getPriceString(amount) : null}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  held: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#1d0d47cc',
  },
});
