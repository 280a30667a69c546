/*
 * Lists the add-ons that fit the chosen plan, keeps the choice in the store and places the order.
 * The plan, its discounts and the GST come in through the route, while the add-ons on offer and
 * those chosen come from the store. A press on a card changes the stored choice, which renders the
 * page again with a new price. That same price object fills the footer and goes into the payment
 * info, so what is shown is what is ordered.
 */
import type { RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { BuyButton } from '../kit/BuyButton';
import { getGSTString, priceWithSymbol } from '../kit/planFormats';
import { strings } from '../kit/strings';
import { PAGE_COLOUR } from '../kit/TpCommonPageStyles';
import { TpPriceRow } from '../kit/TpPriceRow';
import { TpAddonChoiceCard } from '../planTable/TpAddonChoiceCard';
import { createOrder, setAddonOnTaleSale, storeCurrentPaymentInfo } from '../premiumPlanActions';
import type { TpAddOn, TpProduct } from '../state/planTypes';
import { setTpTeleDefaultPackage } from '../state/setTpTeleDefaultPackage';
import { TpPlanSelectors, type BundlingData } from '../state/TpPlanSelectors';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { priceOfPlan, withAddOns } from './planPageState';

/** What can be had with a plan: some things go with a relationship manager only, some only without. */
const addOnsFor = (product: TpProduct, bundling: BundlingData): readonly (TpAddOn & AnswerFields)[] => {
  // Only the first entry of product_detail decides whether the plan has a relationship manager.
  const isRmEnabled = boolenChecker(product.product_detail?.[0]?.is_rm_enabled);
  const { talesaleAddonsList: list } = bundling;
  // A list that is no array counts as empty. An entry without is_rm_enabled fits both kinds of
  // plan, otherwise the flag must equal the plan's own. Names with no typed entry in the bundling
  // data are dropped, since the type is what tells add-ons apart later on.
  return (Array.isArray(list) ? (list as NonNullable<typeof list>) : [])
    .filter(({ is_rm_enabled: isForRm }) => isForRm === undefined || isForRm === isRmEnabled)
    .flatMap(({ name }) => (bundling[name]?.type ? [bundling[name] as TpAddOn & AnswerFields] : []));
};

interface TpMultiAddonScreenProps {
  route: RouteProp<SuiteRoutes, 'TP_MULTI_ADDON_SCREEN'>;
}

/** Offers what can be had with a plan, before its buyer pays. */
export const TpMultiAddonScreen = ({ route: { params } }: TpMultiAddonScreenProps) => {
  const { payload, discounts, selectedPackage, gstValue } = params;
  const dispatch = useSuiteDispatch();
  const offered = addOnsFor(selectedPackage, useSuiteSelector(TpPlanSelectors.getTpBundlingData));
  const chosen = useSuiteSelector(({ tpTelesales }) => tpTelesales.selectedAddons);
  // Worked out anew on each render from the stored choice, so no total is kept that could fall
  // behind it.
  const price = priceOfPlan(selectedPackage, gstValue, discounts, chosen);

  // The effect depends on this boolean and not on the list, which is a new array on each render
  // and would make it dispatch every time. When offers arrive after the page has opened, it turns
  // true and the default choice is set then; with no offers, the stored choice is emptied so that
  // nothing left from another plan is charged.
  const hasOffers = offered.length > 0;
  // The settings may still be on their way.
  useLayoutEffect(() => {
    dispatch(hasOffers ? setTpTeleDefaultPackage({ params: { selectedPackage } }) : setAddonOnTaleSale([]));
  }, [dispatch, selectedPackage, hasOffers]);

  // Add-ons are matched by type, not by identity. With A and B chosen, a press on A leaves one of
  // two, so the shorter list is stored; a press on C leaves both, so C is added at the end.
  const toggle = (addOn: TpAddOn): void => {
    const others = chosen.filter(({ type }) => type !== addOn.type);
    dispatch(setAddonOnTaleSale(others.length < chosen.length ? others : [...chosen, addOn]));
  };
  // One info object serves both dispatches, so the stored payment and the order carry the same
  // add-ons and price.
  const buy = (): void => {
    const info = withAddOns(payload, price, chosen);
    dispatch(storeCurrentPaymentInfo(info));
    dispatch(createOrder(info));
  };

  return (
    <Screen
      dark
      footer={
        <View style={styles.footer}>
          <TpPriceRow isBottomSpace price={priceWithSymbol(price.finalPrice)} title={strings.PRICE} />
          <TpPriceRow
            isBottomSpace
            price={priceWithSymbol(price.totalApplyingGst)}
            title={getGSTString(gstValue)}
          />
          <TpPriceRow
            isBottomSpace
            isFinal
            price={priceWithSymbol(price.finalPriceWithGst)}
            title={strings.TOTAL}
          />
          <BuyButton
            onPress={buy}
            testID="tpAddonsBuy"
            title={strings.CONTINUE}
            text={`${priceWithSymbol(price.finalPriceWithGst)} with GST`}
          />
        </View>
      }
      headerStyle={styles.page}
      style={styles.page}
      testID="tpMultiAddon"
      title="Get more from your plan"
    >
      <View style={styles.list}>
        {offered.map((addOn) => (
          <TpAddonChoiceCard
            key={addOn.type}
            isActive={chosen.some(({ type }) => type === addOn.type)}
            item={addOn}
            onPress={() => toggle(addOn)}
          />
        ))}
        {!hasOffers && <RoleText tone="quiet">There is nothing to add to this plan.</RoleText>}
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: PAGE_COLOUR },
  list: { gap: 12, padding: 16 },
  footer: { paddingHorizontal: 25, paddingVertical: 16, backgroundColor: PAGE_COLOUR },
});
