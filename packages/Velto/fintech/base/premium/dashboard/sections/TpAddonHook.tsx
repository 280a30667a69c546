/*
 * Lists the add-ons that can be bought for the current plan, each with icon, name and price. They
 * are taken from the buyer's premium data, parsed into products by key, and those without a name
 * are dropped. A press buys nothing yet: it opens a modal that is given the whole product. Without
 * add-ons, the section has neither heading nor padding.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { priceWithSymbol } from '../../kit/planFormats';
import { getParseProductsData } from '../../requests/getParseProductsData';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { openDashboardModal } from '../dashboardModals';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { priceOnDashboard } from '../useDashboardPurchase';

/** What can still be added to the plan. */
export const TpAddonHook = (_props: DashboardSectionProps) => {
  const dispatch = useSuiteDispatch();
  const { add_on_plan: addOnPlan } = useSuiteSelector(TpPlanSelectors.getPremiumUserData);
  // Only the first product detail is looked at, here and in the rows, so an add-on named in a
  // later one is left out. The filter works on entries and not on values, because each product's
  // key is needed again as the React key of its row.
  const addOns = Object.entries(getParseProductsData(addOnPlan?.product?.products)).filter(
    ([, { product_detail: details }]) => textOf(details?.[0]?.name) !== '',
  );
  // Heading, padding and rows all depend on the filtered list, so products that were all nameless
  // look the same as no products.
  return (
    <DashboardSection id={componentStrings.TP_ADDON} style={addOns.length ? styles.section : null}>
      {addOns.length > 0 && (
        <BaseText accessibilityRole="header" look={styles.title}>
          Add to your plan
        </BaseText>
      )}
      {addOns.map(([key, item]) => {
        // The empty object lets the names be read even when there is no first detail; they are
        // then undefined, and textOf deals with that below.
        const { name, icon } = item.product_detail?.[0] ?? {};
        // The price comes from priceOnDashboard, which belongs to the dashboard's purchase code,
        // and not from a field of the item read here. It is the discounted price before GST, so a
        // total with tax will be higher. The result of dispatch is dropped, since a press handler
        // has no use for it.
        return (
          <PressArea
            key={key}
            activeOpacity={0.8}
            onPress={() => void dispatch(openDashboardModal('AddonInfoModal', { item }))}
            style={styles.row}
            testID="tpAddon"
          >
            <KitImage resizeMode="contain" source={textOf(icon)} style={styles.icon} />
            <View style={styles.texts}>
              <BaseText look={styles.name}>{textOf(name)}</BaseText>
              <BaseText look={styles.price}>
                {priceWithSymbol(priceOnDashboard(item, 0).discountedPriceWithoutGst)}
              </BaseText>
            </View>
            <ChevronRight color={COLORS.white} size={16} />
          </PressArea>
        );
      })}
    </DashboardSection>
  );
};
TpAddonHook.displayName = componentStrings.TP_ADDON;

/**
 * The texts take the width left between the icon and the arrow, so a long name wraps and doesn't
 * push the arrow out of the row.
 */
const styles = StyleSheet.create({
  section: { gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  title: { ...Titles.t14_500, marginBottom: 4, color: COLORS.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  name: { ...SubTitles.s14_400, lineHeight: 18, color: COLORS.white },
  price: { ...SubTitles.s12_400, color: Generic.white80 },
});
