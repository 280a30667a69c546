/*
 * Shows how a plan's price is made up with GST and lets the buyer go on to pay for it. The price
 * is worked out once from `args.item` and the stored GST value, then given to the break-up. The
 * button passes the purchase to `close` as a callback.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { BuyButton } from '../../kit/BuyButton';
import { GstBreakUp } from '../../planTable/GstBreakUp';
import { getGstValueForTp } from '../../state/ConfigDataSelectors';
import type { DashboardModalProps } from '../dashboardModals';
import { MODAL_STRINGS } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { RmModalTitle } from '../kit/RmModalTitle';
import { priceOnDashboard, useDashboardPurchase } from '../useDashboardPurchase';

const Content = ({ args: { item }, close }: DashboardSheetContentProps<'PriceGSTModal'>) => {
  // This runs without an item too, since the sheet can render before it has one.
  const price = priceOnDashboard(item, useSuiteSelector(getGstValueForTp));
  // `buyPlan` needs a real plan, hence both the disabled button and the check inside the callback.
  const { buyPlan } = useDashboardPurchase();
  return (
    <View style={styles.content}>
      <RmModalTitle style={styles.title} title={textOf(item?.product_detail?.[0]?.name)} />
      <GstBreakUp price={price} />
      <BuyButton
        disabled={!item}
        onPress={() => close(() => item && buyPlan(item))}
        testID="priceGstBuy"
        title={MODAL_STRINGS.BUY_NOW}
      />
    </View>
  );
};

/** What a better plan costs in the end. */
export const PriceGSTModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="PriceGSTModal" />
);

const styles = StyleSheet.create({ content: { gap: 16 }, title: { marginBottom: 0 } });
