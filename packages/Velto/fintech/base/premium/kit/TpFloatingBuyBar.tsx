/*
 * Shows the buy button for a plan with its price, and optionally the validity and the links to
 * benefits and questions. Everything about the plan comes from the page's context; without that
 * context the bar draws nothing. The same bar serves the end of the page and the inside of a
 * sheet, and `disableFloating` sets the layout and which plan is meant. In a sheet the purchase
 * waits until the sheet has closed.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { STRINGS } from '../state/guidedFlowStrings';
import { BuyButton } from './BuyButton';
import { getValidityText, priceWithSymbol } from './planFormats';
import { strings } from './strings';
import { HORIZONTAL_SIDE_PADDING } from './TpCommonPageStyles';
import { TpFaqButton } from './TpFaqButton';
import { TpValidityRow } from './TpValidityRow';
import { useOptionalTP } from './useTP';

interface TpFloatingBuyBarProps {
  /** Lies in a sheet, not over the page's end. */
  disableFloating?: boolean;
  /** With the ways to the benefits and to the questions. */
  isFaqComp?: boolean;
  /** With how long the plans last. */
  isValidityText?: boolean;
  /** What is sold with the plan. */
  above?: ReactNode;
  /**
   * For the row with the two links, so it has no effect without `isFaqComp`.
   */
  bottomWrapperStyle?: StyleProp<ViewStyle>;
  /** Closes the sheet that the bar lies in. A purchase begins once it is gone. */
  onCloseModal?: (whenGone: () => void) => void;
}

/** Buys the chosen plan, or the one that the open sheet is about. Only the page that compares the plans has one. */
export const TpFloatingBuyBar = ({
  disableFloating = false,
  isFaqComp = false,
  isValidityText = false,
  above,
  bottomWrapperStyle,
  onCloseModal,
}: TpFloatingBuyBarProps) => {
  const page = useOptionalTP();
  const { bottom } = useSafeAreaInsets();
  // Stands after both hooks, because React needs the same hooks to run on every render.
  if (!page) return null;
  const { state, additionalBenefits, priceOf, onBuy, onToggleTpBenefits, onToggleFaqModal } = page;
  // In a sheet, the plan that the sheet is about goes before the chosen one. With plan A chosen
  // and the sheet open on B, the sheet's bar sells B and the page's bar still sells A.
  const plan = (disableFloating && state.modalProps?.item) || state.selectedItem;
  const detail = plan?.product_detail?.[0];
  const validity = getValidityText(detail);
  // Without a plan this is `undefined`, which makes `BuyButton` leave out its second line.
  const price = plan ? `${priceWithSymbol(priceOf(plan).finalPriceWithGst)} with GST` : undefined;
  // With a sheet around it, the purchase is handed over as the callback for when the sheet is
  // gone. The plan is the one from this render, so a selection that changes while the sheet closes
  // doesn't alter what is bought.
  const buy = (): void => {
    if (onCloseModal) onCloseModal(() => onBuy(plan));
    else onBuy(plan);
  };

  // The button is disabled without a plan, before the content is shown and while a coupon is being
  // checked, when that notice replaces the price. The empty `View` stands in for the missing
  // benefits link: `space-between` would otherwise move the questions button to the left.
  return (
    <View style={disableFloating ? styles.inSheet : [styles.floating, { paddingBottom: 12 + bottom }]}>
      {above}
      {isValidityText && validity !== '' && (
        <TpValidityRow isRow style={styles.validity} title={`${STRINGS.ALL_PLANS_VALID}${validity}`} />
      )}
      <BuyButton
        disabled={!plan || !state.isContentShow || state.isInputLoader}
        onPress={buy}
        testID={disableFloating ? 'tpSheetBuy' : 'tpBuy'}
        text={state.isInputLoader ? strings.CHECKING_COUPON : price}
        title={plan ? `Buy ${textOf(detail?.name)}` : 'Choose a plan'}
      />
      {isFaqComp && (
        <View style={[styles.bottom, bottomWrapperStyle]}>
          {additionalBenefits.length > 0 ? (
            <PressArea hitSlop={10} onPress={onToggleTpBenefits} testID="tpAdditionalBenefits">
              <BaseText look={styles.link}>{HEADINGS.ADDITIONAL_BENEFITS}</BaseText>
            </PressArea>
          ) : (
            <View />
          )}
          <TpFaqButton isCustom onPress={onToggleFaqModal} />
        </View>
      )}
    </View>
  );
};

/**
 * `inSheet` has no bottom padding, since `PlanSheet` adds its own with the device's inset. The
 * floating bar adds that inset itself: 12 + 34 = 46 for an inset of 34.
 */
const styles = StyleSheet.create({
  floating: {
    paddingTop: 12,
    paddingHorizontal: HORIZONTAL_SIDE_PADDING,
    borderTopWidth: 1,
    borderTopColor: 'rgba(255, 255, 255, 0.1)',
    backgroundColor: COLORS.russianViolet,
  },
  inSheet: { paddingHorizontal: HORIZONTAL_SIDE_PADDING },
  validity: { alignSelf: 'center', marginBottom: 10 },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 10 },
  link: { ...Buttons.b12_400_u, color: COLORS.white },
});
