/*
 * Draws an opened reward card as three layers: a picture, the texts over it and, if its cashback
 * was taken, a badge in the corner. The card type picks the picture and the order of the texts. A
 * jackpot puts its golden second line between the first line and the price, while other cards lead
 * with the price. The texts come finished from the caller, and only the badge reads the store.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponSelector } from '../coupons/CouponSelector';
import { GIFT_CARD_TYPES, isExpired, isRedeemed } from '../rewardCards';
import { ClaimedBadge, ClaimedExpiredBadge } from './cardBadges';
import { initialSizes, updatedSizes, type GiftCardTexts, type GiftCardType } from './giftCardTexts';
import { GOLDEN_BACK, GoldenGradientText } from './GoldenGradientText';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';
import { wideCard } from './wideCard';

export interface GiftCardInfoProps {
  texts: GiftCardTexts;
  cardType: GiftCardType;
  /**
   * Decides the frame, the picture and how the texts are aligned, so it has to agree with the
   * shape the texts were made for.
   */
  isSquare: boolean;
  orderId: number | string;
  couponId?: number | string;
  /** Its cashback was taken. */
  isStatusClaimed?: boolean;
  /** It has the screen for itself. */
  isLarge?: boolean;
  /**
   * Applied after the frame's own style, so it can override the size or the corners.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the picture of a normal card. */
  customImageProps?: StyleProp<ImageStyle>;
}

/**
 * Turns a pair from the size tables into a text style: [20, 26] becomes a font size of 20 with a
 * line height of 26.
 */
const sized = ([fontSize, lineHeight]: readonly [number, number]): TextStyle => ({ fontSize, lineHeight });

/**
 * A component of its own because hooks can't be called conditionally: mounted only for a claimed
 * card, it spares the others a subscription to the coupon's state.
 */
const Badge = ({ orderId, couponId = 0 }: Pick<GiftCardInfoProps, 'orderId' | 'couponId'>) => {
  // The status is taken from the store by coupon, not from the props, so the badge follows a
  // change while the card is on screen. Without a coupon id it looks up 0.
  const { status } = useSuiteSelector((state) =>
    CouponSelector.getCouponGiftCardDataForOrderId(state, couponId),
  );
  // Expiry is tested first, so an expired card gets the expired badge whatever the redeemed test
  // would say.
  return isExpired(status) ? (
    <ClaimedExpiredBadge orderId={orderId} />
  ) : (
    <ClaimedBadge isClaimed={!isRedeemed(status)} orderId={orderId} />
  );
};

/**
 * The result is a number because React Native refers to bundled pictures by numeric id.
 */
const pictureOf = (isJackpot: boolean, isSquare: boolean): number => {
  const { jackpotSquare, jackpotWide, openedSquare, openedWide } = REWARD_CARD_IMAGES;
  if (isJackpot) return isSquare ? jackpotSquare : jackpotWide;
  return isSquare ? openedSquare : openedWide;
};

/** An opened card, and what it held. */
export const GiftCardInfo = ({
  texts: { line1, line2, price, extraInfo },
  cardType,
  isSquare,
  orderId,
  couponId,
  isStatusClaimed = false,
  isLarge = false,
  containerStyle,
  customImageProps,
}: GiftCardInfoProps) => {
  const isJackpot = cardType === GIFT_CARD_TYPES.JACKPOT;
  // Each entry is a pair of font size and line height. The golden line adds 4 to both, so a pair
  // of [20, 26] is drawn there at 24 and 30.
  const sizes = isLarge ? updatedSizes : initialSizes;
  // Colours the plain lines. The price and the title of a normal card have fixed colours of their
  // own.
  const tint = isJackpot ? styles.purple : styles.grey;
  return (
    <View style={[isSquare ? styles.square : wideCard, containerStyle]} testID="gift_card_view">
      <KitImage
        resizeMode="cover"
        source={pictureOf(isJackpot, isSquare)}
        style={[styles.picture, !isJackpot && customImageProps]}
      />
      <View style={[styles.texts, !isSquare && !isJackpot && styles.left]}>
        {isJackpot ? (
          <>
            {line1 && <SimpleText fontType="medium" style={[styles.centred, tint]} text={line1} />}
            {line2 && (
              <View style={[styles.golden, isLarge && styles.largeGolden]}>
                <GoldenGradientText
                  fontSize={sizes.amount[0] + 4}
                  lineHeight={sizes.amount[1] + 4}
                  value={line2}
                />
              </View>
            )}
            {price && <SimpleText fontType="medium" style={tint} text={price} type={textTypes.regular} />}
          </>
        ) : (
          <>
            {price && <SimpleText fontType="bold" style={[styles.price, sized(sizes.amount)]} text={price} />}
            {line1 && (
              <SimpleText fontType="medium" style={[styles.title, sized(sizes.line2)]} text={line1} />
            )}
            {line2 && <SimpleText style={[tint, isSquare && styles.centred]} text={line2} />}
            {extraInfo && <SimpleText numberOfLines={3} style={tint} text={extraInfo} />}
          </>
        )}
      </View>
      {isStatusClaimed && (
        <View style={styles.badge}>
          <Badge couponId={couponId} orderId={orderId} />
        </View>
      )}
    </View>
  );
};

/**
 * The picture is positioned absolutely and so takes no room, which lets `texts` fill the card. The
 * badge is drawn after both and so lies on top.
 */
const styles = StyleSheet.create({
  square: {
    width: '100%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: COLORS.black2,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, padding: 12 },
  golden: { width: 120, borderRadius: 8, backgroundColor: GOLDEN_BACK },
  largeGolden: { width: 220 },
  left: { alignItems: 'flex-start', paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
  price: { color: COLORS.purple_6B },
  title: { color: COLORS.black2 },
  grey: { color: COLORS.grey_6F },
  purple: { color: COLORS.purple_6B },
  badge: { position: 'absolute', right: 10, top: 8 },
});
