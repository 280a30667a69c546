/*
 * Shows a package price, with the price before the discount struck through above it when there is
 * one. usePackagePrice works out both amounts and whether a discount applies; this code only
 * formats and draws them.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { usePackagePrice } from './usePackagePrice';

interface PackagePriceTagProps {
  price: { readonly discountedPrice?: number };
  hideDiscounts?: boolean;
}

/**
 * Cuts the fraction off instead of rounding, so 299.9 is shown as ₹299.
 */
const rupees = (amount: number): string => `₹${Math.trunc(amount)}`;

/** What a package costs now, and before it what it costs without a discount. */
export const PackagePriceTag = ({ price, hideDiscounts }: PackagePriceTagProps) => {
  // The discounted price may be missing; it is handed on as it is, and the hook supplies the
  // amounts to show.
  const { preDiscountedValue, afterDiscountedValue, isDiscountProvided } = usePackagePrice(
    price.discountedPrice,
    hideDiscounts,
  );
  return (
    <View testID="packagePrice">
      {isDiscountProvided && (
        <RoleText
          accessibilityLabel={`${rupees(preDiscountedValue)} without the discount`}
          style={styles.before}
          tone="quiet"
        >
          {rupees(preDiscountedValue)}
        </RoleText>
      )}
      <RoleText style={styles.now}>{rupees(afterDiscountedValue)}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  before: { fontSize: 18, textAlign: 'center', textDecorationLine: 'line-through' },
  now: { fontFamily: FONTS.appFontMedium, fontSize: 22, lineHeight: 28, textAlign: 'center' },
});
