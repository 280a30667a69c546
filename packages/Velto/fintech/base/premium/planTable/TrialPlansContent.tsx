/*
 * Lists trial plans as cards with a price, benefits and a buy button, followed by a link to the
 * other plans and a button for the questions. The parent hands in the products, discounts and
 * handlers; a card works out its own price from them and the tax rate in the store. Buying gives
 * the whole product back through `onBuy`. While a coupon is being checked, the buy buttons are
 * disabled.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Buttons, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { BuyButton } from '../kit/BuyButton';
import { getValidityText, priceWithSymbol } from '../kit/planFormats';
import { GRADIENT_COLORS } from '../kit/planGradients';
import { strings } from '../kit/strings';
import { TpFaqButton } from '../kit/TpFaqButton';
import { TpTickItem } from '../kit/TpTickItem';
import { useOptionalTP } from '../kit/useTP';
import { priceOfPlan } from '../planPage/planPageState';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import type { TpDiscount, TpProduct } from '../state/planTypes';
import { planBenefitsOf } from './planBenefits';
import { TpPlanCell } from './TpPlanCell';
import { TPPriceStructure4 } from './TPPriceStructure4';

interface TrialPlanProps {
  product: TpProduct;
  discounts: readonly TpDiscount[];
  /**
   * Receives the product as it was listed, without the price worked out for the card.
   */
  onBuy: (product: TpProduct) => void;
}

const TrialPlan = ({ product, discounts, onBuy }: TrialPlanProps) => {
  // One result feeds both the price block and the button, so the two can't disagree on the
  // discounts or the tax rate used.
  const price = priceOfPlan(product, useSuiteSelector(getGstValueForTp), discounts);
  // The list can also be drawn where no plan page surrounds it. There the hook gives nothing, and
  // no coupon counts as being checked.
  const isCheckingCoupon = useOptionalTP()?.state.isInputLoader ?? false;
  // The name and the validity come from the first detail. It may be missing, hence the optional
  // reads.
  const detail = product.product_detail?.[0];
  // Passed to the cell both as the title and as the words to highlight, so the whole name is set
  // in the heavier weight.
  const name = textOf(detail?.name);
  return (
    <Gradient colors={GRADIENT_COLORS.COLOR_LAYER} style={styles.plan}>
      <TpPlanCell bottomTitle={name} hightlightText={name} isTag topTitle={getValidityText(detail)} />
      <TPPriceStructure4 isRow price={price} style={styles.price} />
      <View style={styles.benefits}>
        {planBenefitsOf(product).map((benefit) => (
          <TpTickItem key={benefit} title={benefit} />
        ))}
      </View>
      <BuyButton
        disabled={isCheckingCoupon}
        onPress={() => onBuy(product)}
        testID={`tpTrialBuy_${product.product_id}`}
        text={
          isCheckingCoupon ? strings.CHECKING_COUPON : `${priceWithSymbol(price.finalPriceWithGst)} with GST`
        }
        title={`Buy ${name}`}
      />
    </Gradient>
  );
};

interface TrialPlansContentProps {
  /**
   * An empty list shows a sentence in place of the cards, while the links below stay. Products
   * without an id are keyed by their position.
   */
  products: readonly TpProduct[];
  /**
   * Handed unchanged to each card, where `priceOfPlan` takes them into account.
   */
  discounts: readonly TpDiscount[];
  onBuy: (product: TpProduct) => void;
  onViewPlanToTp: () => void;
  onFaqClick: () => void;
}

/** The small plans, and the ways to the others and to the questions. */
export const TrialPlansContent = ({
  products,
  discounts,
  onBuy,
  onViewPlanToTp,
  onFaqClick,
}: TrialPlansContentProps) => (
  <View style={styles.plans}>
    {products.length === 0 && <BaseText look={styles.none}>There are no trial plans now</BaseText>}
    {products.map((product, index) => (
      <TrialPlan key={product.product_id ?? index} discounts={discounts} onBuy={onBuy} product={product} />
    ))}
    <View style={styles.bottom}>
      <PressArea hitSlop={10} onPress={onViewPlanToTp} style={styles.all} testID="tpViewAllPlans">
        <BaseText look={styles.link}>{strings.VIEW_ALL_PLANS}</BaseText>
        <ArrowRight color={COLORS.white} size={14} />
      </PressArea>
      <TpFaqButton isCustom onPress={onFaqClick} />
    </View>
  </View>
);

/**
 * `plans` spaces the cards and the bottom row alike, so a card needs no margin of its own.
 */
const styles = StyleSheet.create({
  plans: { gap: 16 },
  none: { ...SubTitles.s14_400, color: COLORS.white, textAlign: 'center' },
  plan: { gap: 14, padding: 16, borderRadius: 16 },
  price: { justifyContent: 'center' },
  benefits: { gap: 8 },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  all: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...Buttons.b12_500_u, color: COLORS.white },
});
