/*
 * Draws a closed coupon with a badge that depends on how long it can still be opened. The stored
 * record is sorted into one of five kinds of expiry, and that one value settles the room above the
 * picture, the shine and the badge. The sizes come from the window's width, and the height for the
 * page of all cards is exported from here so that it stays in step with the picture.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { instant } from '@tavreno/common/shared/dates/instant';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponSelector } from '../coupons/CouponSelector';
import { expireInThreshold, expiresOnThreshold, isUnclaimed, type CouponCardRecord } from '../rewardCards';
import { ExpiredOnBadge, ExpiresInBadge, ExpiresOnBadge } from './cardBadges';
import { REWARD_ANIMATIONS } from './REWARD_ANIMATIONS';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';

interface UnclaimedCouponFaceProps {
  orderId: number | string;
  couponId?: number | string;
  giftBgCustomStyles?: StyleProp<ViewStyle>;
}

/**
 * Only expired, soon and known have a badge; none and far show the picture alone, with 12 above
 * it.
 */
type Expiry = 'none' | 'expired' | 'soon' | 'known' | 'far';

/** Above the picture, by what stands below it. */
const ROOM: Readonly<Record<Expiry, number>> = { none: 12, expired: 22, soon: 0, known: 0, far: 12 };

/**
 * The order of the checks matters: each comparison relies on the cases before it having been ruled
 * out.
 */
const expiryOf = ({ expirationDate, noOfDaysLeftForExpiry: days }: CouponCardRecord): Expiry => {
  if (expirationDate == null) return 'none';
  // A date without a day count is taken as expired. So is -1, while 0 days still goes on to the
  // thresholds.
  if (days == null || days < 0) return 'expired';
  if (days <= expireInThreshold) return 'soon';
  // The limits themselves belong to the nearer kind, as <= includes them.
  return days <= expiresOnThreshold ? 'known' : 'far';
};

/** A wrapped coupon, and how long it can be opened. */
export const UnclaimedCouponFace = memo(
  ({ orderId, couponId = 0, giftBgCustomStyles }: UnclaimedCouponFaceProps) => {
    // Subscribes to the store itself, so a changed record renders the face again even when memo
    // sees the same props.
    const card = useSuiteSelector((state) => CouponSelector.getCouponGiftCardDataForOrderId(state, couponId));
    const expiry = expiryOf(card);
    // Worked out for every kind, but only the expired and known badges use it. The soon badge gets
    // the orderId instead.
    const end = instant(card.expirationDate ?? undefined).valueOf();
    // The shine also asks for an unclaimed status, whereas the badge for soon appears whatever the
    // status is. It ignores touches, so a press goes through to the card.
    return (
      <View style={[styles.face, giftBgCustomStyles]}>
        <KitImage
          resizeMode="contain"
          source={REWARD_CARD_IMAGES.unclaimedCoupon}
          style={[styles.coupon, { marginTop: ROOM[expiry] }]}
        />
        {expiry === 'soon' && isUnclaimed(card.status) && (
          <View pointerEvents="none" style={styles.shine} testID="coupon_shine">
            <LottieAnimation
              autoPlay
              resizeMode="cover"
              source={REWARD_ANIMATIONS.shineAnimation}
              speed={0.5}
              style={styles.glint}
            />
          </View>
        )}
        {expiry === 'expired' && <ExpiredOnBadge expirationDate={end} />}
        {expiry === 'soon' && <ExpiresInBadge orderId={orderId} />}
        {expiry === 'known' && <ExpiresOnBadge expirationDate={end} />}
      </View>
    );
  },
);
// An arrow function passed straight to memo has no name of its own for React's developer tools.
UnclaimedCouponFace.displayName = 'UnclaimedCouponFace';

/**
 * Half the window after 75 has been taken off: a window of 363 gives a width of 144.
 */
const WIDTH = (WINDOW_WIDTH - 75) / 2;
/**
 * Keeps the ratio of 72 to 65, so a width of 144 gives 130, and the face on the page of all cards
 * is 164 high.
 */
const HEIGHT = (WIDTH * 65) / 72;

/** On the page of all cards. */
export const customBgStylesForCashbackRewardsPage: ViewStyle = { height: HEIGHT + 34 };

const styles = StyleSheet.create({
  face: { alignItems: 'center', overflow: 'hidden', borderRadius: 10, backgroundColor: VELTO_COLORS.grey37 },
  coupon: { width: WIDTH, height: HEIGHT },
  shine: { position: 'absolute', top: 0, width: WIDTH, height: HEIGHT, overflow: 'hidden', borderRadius: 10 },
  glint: { width: '100%', height: '100%' },
});
