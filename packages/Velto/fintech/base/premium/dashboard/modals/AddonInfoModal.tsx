/*
 * Shows one add-on with its explanation, its price split and a buy button. The add-on comes in
 * through `args.item`; its first product detail gives the title and the name under which the
 * explanatory settings are looked up. Pressing buy hands the purchase to `close` as a callback, so
 * the sheet has charge of when it follows.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { BenefitInfo } from '../../kit/BenefitInfo';
import { BuyButton } from '../../kit/BuyButton';
import { priceWithSymbol } from '../../kit/planFormats';
import { GstBreakUp } from '../../planTable/GstBreakUp';
import { TP_ADDONS_ENUM } from '../../state/addonVocabulary';
import { getGstValueForTp } from '../../state/ConfigDataSelectors';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import type { DashboardModalProps } from '../dashboardModals';
import { MODAL_STRINGS } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { RmModalTitle } from '../kit/RmModalTitle';
import { priceOnDashboard, useDashboardPurchase } from '../useDashboardPurchase';

/**
 * Widened to plain string keys, so that a name from the server can be looked up and may give
 * `undefined`.
 */
const NAMES: Readonly<Record<string, string | undefined>> = TP_ADDONS_ENUM;

const Content = ({ args: { item }, close }: DashboardSheetContentProps<'AddonInfoModal'>) => {
  const settings = useSuiteSelector(TpPlanSelectors.getTpBundlingData);
  // The GST value comes from the store, and the result feeds both the break-up and the button's
  // text, so the two agree.
  const price = priceOnDashboard(item, useSuiteSelector(getGstValueForTp));
  const { buyAddOn } = useDashboardPurchase();
  // The `{}` fallback lets the destructuring work when there is no item or no product detail.
  const { name, addon_name: addOnName } = item?.product_detail?.[0] ?? {};
  // Two lookups in a row: the add-on's name gives the settings key, and that key gives the icon
  // and terms. An unknown name ends in an empty key.
  const { infoIcon, termsAndConditions } = fieldsOf(settings[NAMES[textOf(addOnName)] ?? '']);
  return (
    <>
      <RmModalTitle title={textOf(name)} />
      <BenefitInfo infoIcon={infoIcon} termsAndConditions={termsAndConditions} />
      <View style={styles.price}>
        <GstBreakUp price={price} />
        <BuyButton
          disabled={!item}
          onPress={() => close(() => item && buyAddOn(item))}
          testID="addonBuy"
          text={`${priceWithSymbol(price.finalPriceWithGst)} with GST`}
          title={MODAL_STRINGS.BUY_NOW}
        />
      </View>
    </>
  );
};

/** Something that can be added to the plan. */
export const AddonInfoModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="AddonInfoModal" />
);

const styles = StyleSheet.create({ price: { gap: 16, marginTop: 16 } });
