import { StyleSheet } from 'react-native';
import { formatPriceWithCommas } from '@tavreno/common/domain/checkout/pages/formatPriceWithCommas';
import { COURRENCY } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TpPlanSelectors } from '../../../state/TpPlanSelectors';
import { getTpCheckout } from '../../tpCheckoutSelectors';
import { useTpCheckout } from '../useTpCheckout';
import { TpExpSavingsBanner } from './TpExpSavingsBanner';
import { TpProductNameTitle } from './TpProductNameTitle';

/** Which plan is being bought, and what that saves. Without a saving the gateway's own word takes its place. */
export const PurchaseHead = () => {
  const { tpPriceCalculator, razorPayInfo } = useTpCheckout(getTpCheckout);
  const { buyingProduct } = useTpCheckout(TpPlanSelectors.getBuyingProductState);
  if (!tpPriceCalculator || !buyingProduct) return null;

  const { price, discountedPriceWithoutGst } = tpPriceCalculator.getPriceBreakUp();
  const savingAmount = formatPriceWithCommas(price - discountedPriceWithoutGst);
  const { leftIcon, rightIcon, rzpDetails } = razorPayInfo ?? {};
  const word = textOf(rzpDetails);
  return (
    <Gradient colors={[COLORS.darkPurple, COLORS.darkPurple3]} style={styles.head}>
      <TpProductNameTitle title={buyingProduct.ackProductName || buyingProduct.name || ''} />
      {savingAmount ? (
        <TpExpSavingsBanner
          config={{
            savingAmount,
            totalSaving: `You save ${COURRENCY.ruppee}${savingAmount} on this plan`,
          }}
        />
      ) : (
        word !== '' && (
          <TpExpSavingsBanner
            titleConfig={{ leftIcon: textOf(leftIcon), rightIcon: textOf(rightIcon), rzpDetails: word }}
          />
        )
      )}
    </Gradient>
  );
};

const styles = StyleSheet.create({
  // It goes on where the page's header ends.
  head: { gap: 10, marginTop: -20, marginHorizontal: -16, paddingVertical: 12, paddingHorizontal: 16 },
});
