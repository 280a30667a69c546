/*
 * Draws a closed card as one pressable area in either of two shapes. The square one leaves its
 * look to UnclaimedCouponFace, which reads the coupon from the store, while the wide one lays
 * fixed texts over a picture and needs no stored data.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { customBgStylesForCashbackRewardsPage, UnclaimedCouponFace } from './UnclaimedCouponFace';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';
import { wideCard } from './wideCard';

interface UnclaimedGiftCardProps {
  /**
   * A square card takes its size from the face inside it; a wide one gets wideCard as its base
   * style.
   */
  isSquare: boolean;
  /** Absent for a card that can't be opened any more. */
  onPress: (() => void) | undefined;
  /**
   * Used by the square shape only, which hands it on to the face for its badge.
   */
  orderId: number | string;
  /**
   * Falls back to 0. It is also part of the testID, so cards without one share closed_card_0.
   */
  couponId?: number | string;
  /**
   * Comes after wideCard in the style list, so its values win where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The title is also the accessibility label of both shapes, because the square one shows no title
 * that a screen reader could read out.
 */
const { title, subTitle } = giftCardStrings.nonOpenedGiftCard;

/** A card that nobody has opened. */
export const UnclaimedGiftCard = ({
  isSquare,
  onPress,
  orderId,
  couponId = 0,
  containerStyle,
}: UnclaimedGiftCardProps) => (
  <PressArea
    accessibilityLabel={title}
    activeOpacity={0.7}
    debounceTime={800}
    disabled={!onPress}
    onPress={onPress}
    style={[!isSquare && wideCard, containerStyle]}
    testID={`closed_card_${couponId}`}
  >
    {isSquare ? (
      <UnclaimedCouponFace
        couponId={couponId}
        giftBgCustomStyles={customBgStylesForCashbackRewardsPage}
        orderId={orderId}
      />
    ) : (
      <>
        <KitImage source={REWARD_CARD_IMAGES.getPspUnclaimedCard} style={styles.picture} />
        <View style={styles.texts}>
          <SimpleText fontType="medium" style={styles.title} text={title} type={textTypes.mediumLarge} />
          <SimpleText numberOfLines={3} style={styles.text} text={subTitle} type={textTypes.small} />
        </View>
      </>
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  texts: {
    position: 'absolute',
    left: 16,
    top: 0,
    bottom: 0,
    width: '56%',
    justifyContent: 'center',
    gap: 6,
  },
  title: { color: COLORS.white },
  text: { color: COLORS.white80 },
});
