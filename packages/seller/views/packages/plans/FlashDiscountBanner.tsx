/*
 * Shows the offer that `getBestOffer` finds in the state as a small strip: a value of 20 in
 * percent reads 'Flat 20% Off'. The offer’s own `valueMetric` decides about the percent sign, and
 * that of its first coupon only where the offer has none. Nothing is drawn without an offer or
 * while a countdown discount is active.
 */
import Zap from 'lucide-react-native/icons/zap';
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getActiveFomoDiscountValue } from '../countdown/ownerFomoDiscounts';
import type { BestPercentOffer } from '../pricing/offers';
import { getBestOffer } from './getBestOffer';

/** A chosen offer may be one of rupees. */
const showDiscountPercentIcon = ({ coupons, valueMetric }: BestPercentOffer): boolean =>
  (valueMetric ?? coupons?.[0]?.meta_data?.valueMetric) === 'PERCENT';

/** The best offer that waits for an owner. A discount that shrinks says so by itself: then it is silent. */
export const FlashDiscountBanner = () => {
  const offer = useSellerSelector(getBestOffer);
  // Both selectors are hooks, so they have to run before the early return below.
  const hasCountdown = !isEmpty(useSellerSelector(getActiveFomoDiscountValue));
  if (!offer || hasCountdown) return null;
  return (
    <View style={styles.strip} testID="flashDiscount">
      <Zap color={COLORS.white} size={16} />
      <RoleText kind="note" style={styles.text}>
        {`Flat ${offer.value ?? ''}${showDiscountPercentIcon(offer) ? '%' : ''} Off`}
      </RoleText>
    </View>
  );
};

/**
 * `alignSelf` keeps the strip as wide as its text, in the middle of its parent.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    columnGap: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: COLORS.purple,
  },
  text: { fontFamily: FONTS.appFontMedium, color: COLORS.white },
});
