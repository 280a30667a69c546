/*
 * Shows a bottom sheet for paying with a UPI app picked earlier. It has two faces: a price summary
 * with a pay button, and a list of plans to switch to. Local state decides which face is up, while
 * the plan, the add-on and the prices come from the store, so a change made on either face is
 * priced anew by the selectors. The plan list writes the chosen index to the store and then calls
 * back to return to the summary.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { getAvatarImage } from '../../kit/EMOJI_MAPPER';
import { HightImpactBtn } from '../../kit/HightImpactBtn';
import { getValidityText } from '../../kit/planFormats';
import { TpPriceSummaryCard } from '../../kit/TpPriceSummaryCard';
import { TpProductTile } from '../../kit/TpProductTile';
import { flowStrings } from '../flow/flowStrings';
import { useTpV2OnBuyingHook } from '../flow/useTpV2OnBuyingHook';
import { storeActions } from '../state/pageV2Actions';
import { STRINGS } from '../state/STRINGS';
import {
  detailOf,
  getDefaultSelectedProduct,
  getTpV2CardPrice,
  getTpV2PriceBreakUp,
  getTpV2ProductsData,
  tpV2Selectors,
} from '../state/tpV2Selectors';
import { nameOfAddOn } from './addOnTexts';
import { ShopSheet } from './ShopSheet';

interface PlanChoiceProps {
  /**
   * Called after the new choice has been dispatched, so the parent can leave the plan list.
   */
  onChosen: () => void;
}

/**
 * Draws one tile per plan and stores the pressed one by its position in the list. The tiles must
 * therefore keep the order of the selector's array: filtering or sorting here would make the
 * stored index point at another plan.
 */
const PlanChoice = ({ onChosen }: PlanChoiceProps) => {
  const dispatch = useSuiteDispatch();
  const products = useSuiteSelector(getTpV2ProductsData);
  const selected = useSuiteSelector(getDefaultSelectedProduct);
  const discounts = useSuiteSelector(tpV2Selectors.getTpV2MultipleDiscounts);
  return (
    <View role="radiogroup">
      {products.map((product, index) => {
        const detail = detailOf(product);
        // The active tile is found by object identity, which works only while the selected plan is
        // the very object held in the products array.
        return (
          <TpProductTile
            key={String(product.product_id ?? index)}
            description={getValidityText(detail)}
            image={getAvatarImage(product)}
            isActive={product === selected}
            onPress={() => {
              // The index is stored before the callback runs, so the summary that comes back is
              // already priced for the new plan.
              dispatch(storeActions.setTpV2ItemSelected({ selectedItemIndex: index }));
              onChosen();
            }}
            price={numberWithCommas(getTpV2CardPrice(product, discounts).discountedPrice)}
            testID={`tpV2Tile_${product.product_id}`}
            title={textOf(detail.name)}
          />
        );
      })}
    </View>
  );
};

/** What is paid with the UPI app that was chosen beforehand, and for what: both can still change. */
export const TpPreSelectPriceSheet = () => {
  const dispatch = useSuiteDispatch();
  const buy = useTpV2OnBuyingHook();
  // The summary starts with its price details expanded.
  const [isOpen, setOpen] = useState(true);
  // Set by the edit button and cleared once a tile is pressed. It is not the only way to the plan
  // list, which also shows whenever no plan is selected.
  const [isChoosing, setChoosing] = useState(false);
  // Only the count is needed here: with a single plan there is nothing to switch to, so the edit
  // handler is left out.
  const { length } = useSuiteSelector(getTpV2ProductsData);
  const plan = useSuiteSelector(getDefaultSelectedProduct);
  const hasAddOn = useSuiteSelector(tpV2Selectors.checkTpV2AddOnSelected);
  const addOn = useSuiteSelector(tpV2Selectors.getTpV2PromiseBundling);
  // All amounts on the summary come from this one break-up. The saving is the list price less the
  // discounted price, both before GST: 2000 against 1800 would show 200. The add-on's name is
  // blanked when it isn't selected.
  const price = useSuiteSelector(getTpV2PriceBreakUp).getPriceBreakUp();
  return (
    <ShopSheet>
      <BaseText accessibilityRole="header" look={styles.title}>
        {isChoosing || !plan ? flowStrings.choosePlan : STRINGS.PRICE_BREAKUP}
      </BaseText>
      {isChoosing || !plan ? (
        <PlanChoice onChosen={() => setChoosing(false)} />
      ) : (
        <>
          <TpPriceSummaryCard
            addOnName={hasAddOn ? nameOfAddOn(addOn) : ''}
            addOnPrice={price.addOnsPrice}
            finalPriceBeforeGst={price.finalPrice}
            finalPriceIncludedGst={price.finalPriceWithGst}
            isExpandable={isOpen}
            onEditPackage={length > 1 ? () => setChoosing(true) : undefined}
            onRemoveAddOn={() => void dispatch(storeActions.setTpV2AddOn(false))}
            packageName={textOf(detailOf(plan).name)}
            packagePrice={price.discountedPriceWithoutGst}
            toggleExpandable={() => setOpen(!isOpen)}
            totalApplyingGst={price.totalApplyingGst}
            totalSaving={price.price - price.discountedPriceWithoutGst}
          />
          <HightImpactBtn
            long
            onPress={() => buy({ isReplaceCurrentScreen: true, isPreSelectPayment: true })}
            style={styles.button}
            testID="tpV2SheetPay"
            theme="fuchsia"
            title={flowStrings.payNow}
          />
        </>
      )}
    </ShopSheet>
  );
};

/**
 * The title sits above both faces, so its margin sets the gap for the plan list and the summary
 * alike.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginBottom: 16, color: Generic.white80 },
  button: { marginTop: 12 },
});
