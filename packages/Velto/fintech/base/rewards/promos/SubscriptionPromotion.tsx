/*
 * Advertises the subscription with one sentence and a button that opens its sheet. Price and
 * largest saving come from `useSubscription`; unless both are above 0, the sentence is worded
 * without sums. The sheet learns from the remaining card props where it was opened.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { knowmore, subscribedAndSave } from './duruvoZivoStrings';
import { PROMO_IMAGES } from './PROMO_IMAGES';
import { PromoButton } from './PromoButton';
import { EA } from './promoEvents';
import { useSubscription } from './useSubscription';
import { useSubscriptionSheet, type SubscriptionCardProps } from './useSubscriptionSheet';

interface SubscriptionPromotionProps extends SubscriptionCardProps {
  container?: StyleProp<ViewStyle>;
}

/**
 * `container` is split off because it is only for the outer view, where it comes last and can
 * override the card's margins.
 */
export const SubscriptionPromotion = ({ container, ...card }: SubscriptionPromotionProps) => {
  const { displayPrice, maxSavingsOnSinglePurchase } = useSubscription();
  // Made on render, but the sheet opens only on a press, which also names the event.
  const openSheet = useSubscriptionSheet(card);
  return (
    <View style={[styles.card, container]}>
      <KitImage source={PROMO_IMAGES.duruvoZivoCTABG} style={styles.corner} />
      <KitImage source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
      <BaseText look={styles.sentence}>
        {subscribedAndSave(displayPrice, maxSavingsOnSinglePurchase)}
      </BaseText>
      <PromoButton
        onPress={() => openSheet(EA.NEW_SUBSCRIPTION_CTA)}
        testID="subscription_promotion"
        title={knowmore}
      />
    </View>
  );
};

/**
 * The corner picture starts 45 above the card and is 135 high, so `overflow: 'hidden'` is needed
 * to cut it to the rounded shape. It takes no room in the row, and the sentence fills what logo
 * and button leave.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scale(24),
    marginBottom: 16,
    paddingHorizontal: scale(14),
    paddingVertical: scale(8),
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.black37,
  },
  corner: { position: 'absolute', top: -45, left: 0, width: 85, height: 135, opacity: 0.8 },
  logo: { width: 46, height: 26 },
  sentence: {
    flex: 1,
    marginHorizontal: scale(13),
    fontFamily: FONTS.appFontMedium,
    fontSize: 13,
    lineHeight: 16,
    color: COLORS.white,
  },
});
