/*
 * Connects a gift card to the store and to the stage on which it is opened. The record found for
 * the coupon decides how the card looks, and a press on it is tracked and mounts the stage. The
 * stage gets a function that measures the card's place on the page, and unmounts when it reports
 * that it has closed.
 */
import { useRef, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';
import { orderPayoutStatus } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponSelector } from '../coupons/CouponSelector';
import { EC } from '../rewardsEvents';
import { rewardTypes } from '../rewardTypes';
import { GiftCard } from './GiftCard';
import { GiftCardStage } from './GiftCardStage';
import { cardTypeOf } from './giftCardTexts';
import { measureSoon } from './measureSoon';

const { GIFT_CARD_CTA } = RENT_PAY_EVENT_CATEGORIES;

interface OpenableGiftCardProps {
  orderId: number | string;
  couponId: number | string;
  /**
   * Only the stage uses it; the card on the page takes its type from the stored record.
   */
  rewardType?: string;
  isSquare?: boolean;
  isOnCardsPage?: boolean;
  /** The page's category in analytics. */
  source?: string;
  onDetail?: () => void;
  /** The window in which the card is opened has come, or has gone. */
  onStage?: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A card of the payer's, as the state knows it. A press on a closed one opens the window in which it breaks. */
export const OpenableGiftCard = ({
  orderId,
  couponId,
  rewardType = rewardTypes.SCRATCH_CARD,
  isSquare = false,
  isOnCardsPage = false,
  source = EC.POC_REWARDS_PAGE,
  onDetail,
  onStage,
  style,
}: OpenableGiftCardProps) => {
  // The wrapper has collapsable={false}, because Android may otherwise flatten the view away and
  // leave nothing to measure.
  const place = useRef<View>(null);
  const [isOnStage, setOnStage] = useState(false);
  // The lookup goes by couponId, in spite of the selector's name. The orderId is merely passed on.
  const card = useSuiteSelector((state) => CouponSelector.getCouponGiftCardDataForOrderId(state, couponId));
  const { amount, status, paymentStatus, claimedAfterExpiration } = card;
  // Keeps the local flag and the parent's knowledge in step, so both opening and closing must go
  // through here.
  const show = (isOpen: boolean): void => {
    setOnStage(isOpen);
    onStage?.(isOpen);
  };
  // One object for both, so that the card on the stage can't differ from the one on the page in
  // these props.
  const shared = {
    orderId,
    couponId,
    isSquare,
    isOnCardsPage,
    isPaidOut: paymentStatus === orderPayoutStatus.PAYOUT_SUCCESSFUL,
  };
  // The status label is set only for a failed payout. The stage is rendered inside the same
  // wrapper and exists only while isOnStage is true, so each opening starts with fresh state.
  return (
    <View collapsable={false} ref={place} style={style}>
      <GiftCard
        {...shared}
        amount={amount}
        cardType={cardTypeOf(card)}
        isOpened={claimedAfterExpiration}
        onDetail={onDetail}
        onOpen={() => {
          trackEvent(source, GIFT_CARD_CTA);
          show(true);
        }}
        orderStatusLabel={
          paymentStatus === orderPayoutStatus.PAYOUT_FAILED ? otherServicesStrings.payoutFailed : undefined
        }
        status={status}
      />
      {isOnStage && (
        <GiftCardStage
          {...shared}
          measurePlace={() => measureSoon(place.current)}
          onClosed={() => show(false)}
          rewardType={rewardType}
          source={source}
        />
      )}
    </View>
  );
};
