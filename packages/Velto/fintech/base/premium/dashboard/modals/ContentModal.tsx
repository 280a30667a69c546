/*
 * Presents a plan on sale: its icon, name, benefits, validity and price with GST, and a button to
 * buy it. With `isOffer` set, a heading about the discount and the name of the buyer's current
 * plan come first. `item` is the plan on sale, while the current plan is read from the store. The
 * purchase is passed to `close` as a callback and not started by the press itself.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { BuyButton } from '../../kit/BuyButton';
import { getValidityText, priceWithSymbol } from '../../kit/planFormats';
import { TpEmojiIcon } from '../../kit/TpEmojiIcon';
import { TpValidityRow } from '../../kit/TpValidityRow';
import { getGstValueForTp } from '../../state/ConfigDataSelectors';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import type { DashboardModalProps } from '../dashboardModals';
import { commonStrings } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { RmModalTitle } from '../kit/RmModalTitle';
import { TickList } from '../kit/TickList';
import { priceOnDashboard, useDashboardPurchase } from '../useDashboardPurchase';

const Content = ({ args: { item, isOffer }, close }: DashboardSheetContentProps<'ContentModal'>) => {
  // Needed for the offer's heading alone; price and benefits below belong to `item`.
  const own = useSuiteSelector(TpPlanSelectors.getPremiumUserData).current_plan;
  // The button's text uses `finalPriceWithGst` from here, so what the buyer reads already includes
  // the tax.
  const price = priceOnDashboard(item, useSuiteSelector(getGstValueForTp));
  const { buyPlan } = useDashboardPurchase();
  // The first product detail is the one shown. Without an item it is `undefined`, and the optional
  // reads below allow for that.
  const detail = item?.product_detail?.[0];
  // An empty string means there is no validity to tell, and the row is then left out.
  const validity = getValidityText(detail);
  // A missing `item` disables the button, and the callback checks it once more before `buyPlan`,
  // which takes a real plan.
  return (
    <View style={styles.content}>
      {isOffer && (
        <View>
          <RmModalTitle style={styles.title} title={commonStrings.RENEW_UPGRADE_PLAN_SP_DISCOUNTED} />
          <BaseText look={styles.own}>
            {`${commonStrings.U_CURR_PLAN_IS} ${textOf(own?.product_detail?.[0]?.name)}`}
          </BaseText>
        </View>
      )}
      <TpEmojiIcon emojiType={item?.priority} size={56} url={textOf(detail?.icon)} />
      <TickList benefits={detail?.benefits_list} planName={textOf(detail?.name)} />
      {validity !== '' && <TpValidityRow isRow style={styles.validity} title={validity} />}
      <BuyButton
        disabled={!item}
        onPress={() => close(() => item && buyPlan(item))}
        testID="contentBuy"
        text={`${priceWithSymbol(price.finalPriceWithGst)} with GST`}
        title={commonStrings.BUY_NOW}
      />
    </View>
  );
};

/** All that a better plan brings. */
export const ContentModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="ContentModal" />
);

const styles = StyleSheet.create({
  content: { gap: 16 },
  validity: { alignSelf: 'flex-start' },
  title: { marginBottom: 6 },
  own: { ...SubTitles.s12_400, color: Generic.white80 },
});
