import { StyleSheet, View } from 'react-native';
import { formatPriceWithCommas } from '@tavreno/common/domain/checkout/pages/formatPriceWithCommas';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { usePackagePrice } from '../home/usePackagePrice';

interface PriceViewProps {
  item: { readonly price: { readonly discountedPrice?: number } };
  /** The full price stands under the one that is paid, not beside it. */
  showVertical?: boolean;
  /** No discount holds for the package. */
  hideDiscounts?: boolean;
  isSelected?: boolean;
}

const rupees = (amount: number): string => `₹${formatPriceWithCommas(amount)}`;

/** What a package costs now. With a discount, also what it costs without. */
export const PriceView = ({
  item: { price },
  showVertical = false,
  hideDiscounts,
  isSelected = false,
}: PriceViewProps) => {
  const { preDiscountedValue, afterDiscountedValue, isDiscountProvided } = usePackagePrice(
    price.discountedPrice,
    hideDiscounts,
  );
  return (
    <View style={!showVertical && styles.line} testID="planPrice">
      <RoleText style={styles.now} tone={isSelected ? 'accent' : 'text'}>
        {rupees(afterDiscountedValue)}
      </RoleText>
      {isDiscountProvided && (
        <RoleText
          accessibilityLabel={`${rupees(preDiscountedValue)} without the discount`}
          kind="note"
          style={styles.before}
          tone="quiet"
        >
          {rupees(preDiscountedValue)}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  now: { fontFamily: FONTS.appFontMedium },
  before: { textDecorationLine: 'line-through' },
});
