/*
 * Writes a package's price as plain text with the tax rate named after it; the tax itself is not
 * added to the amount. The amounts come from usePackagePrice and the rate from the package prices
 * in the seller state, so a change in either writes the text anew.
 */
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { usePackagePrice } from '../home/usePackagePrice';
import { getPackagePricesInfo } from '../owner/packagePrices';

interface PriceWithGstProps {
  item: { readonly discountedPrice?: number };
  hideDiscounts?: boolean;
  /** Also what it costs without the discount. */
  showPreDiscounted?: boolean;
}

/** ₹2550 + 18% GST */
export const PriceWithGst = ({
  item: { discountedPrice },
  hideDiscounts,
  showPreDiscounted = false,
}: PriceWithGstProps) => {
  const gst = numberOf(useSellerSelector(getPackagePricesInfo).taxDto?.gst);
  const { preDiscountedValue, afterDiscountedValue, isDiscountProvided } = usePackagePrice(
    discountedPrice,
    hideDiscounts,
  );
  // No thousands commas here, unlike in PriceView: 2550 stays ₹2550, where that one shows ₹2,550.
  const withGst = (amount: number): string => `₹${amount} + ${gst}% GST`;
  return (
    <RoleText testID="priceWithGst">
      {withGst(afterDiscountedValue)}
      {isDiscountProvided && showPreDiscounted && (
        <RoleText kind="note" style={{ textDecorationLine: 'line-through' }} tone="quiet">
          {` ${withGst(preDiscountedValue)} `}
        </RoleText>
      )}
    </RoleText>
  );
};
