/*
 * Offers the plans of the selected tab as a radio list, or a single plan as a fixed card. Both
 * read the same hook, which gathers products, selection, loading flag and retry action, and both
 * fall back to the retry view while there are no products. Choosing a card stores its index and
 * logs the plan's name, and the preselected plan is logged when a list arrives.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import type { TpProduct } from '../../state/planTypes';
import { epicActions, storeActions } from '../state/pageV2Actions';
import {
  detailOf,
  getDefaultSelectedProduct,
  getTpV2ProductsData,
  tpV2Selectors,
} from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';
import { TpProductListRetryView } from './TpProductListRetryView';
import { TpV2ProductCard } from './TpV2ProductCard';
import { useShopEvents } from './useShopEvents';

/** What is on show, and how to ask for it again. */
const useShownPlans = () => {
  const dispatch = useSuiteDispatch();
  const tab = useSuiteSelector(tpV2Selectors.getTpV2SelectedTab);
  // With no tab selected yet, the list counts as fetching, so placeholders show instead of a retry
  // button.
  return {
    products: useSuiteSelector(getTpV2ProductsData),
    selected: useSuiteSelector(getDefaultSelectedProduct),
    productFetching: useSuiteSelector(
      ({ tpRevampV2 }) => tpRevampV2.productsFetching || !tpRevampV2.selectedTab,
    ),
    // Selects the current tab again with a forced refresh, since the tab itself hasn't changed.
    onRetry: () => void dispatch(epicActions.setTpV2SelectedTab({ tab, forceRefresh: true })),
  };
};

const CHOSEN_BY_VISITOR = 3;
const CHOSEN_BEFOREHAND = 4;

/** The plans of a validity, to choose one from. */
export const TpV2ProductList = () => {
  const dispatch = useSuiteDispatch();
  const { hit } = useShopEvents();
  // What remains in loading is exactly what the retry view takes: the flag and the retry action.
  const { products, selected, ...loading } = useShownPlans();
  const track = (kind: number, product: TpProduct): void =>
    hit(kind, { package_name: detailOf(product).name });

  // An effect event reads the latest selection without being a dependency, so picking another card
  // doesn't log that plan as chosen beforehand too.
  const trackFirst = useEffectEvent(() => {
    if (selected) track(CHOSEN_BEFOREHAND, selected);
  });
  // Runs again when the products array changes identity, so the selector must return the same
  // array while the plans are unchanged.
  useEffect(() => {
    if (products.length) trackFirst();
  }, [products]);

  if (!products.length) return <TpProductListRetryView {...loading} />;
  return (
    <View aria-label="Plans" role="radiogroup" style={[sectionStyles.section, styles.list]}>
      {products.map((product, index) => (
        <TpV2ProductCard
          key={String(product.product_id ?? index)}
          isSelected={product === selected}
          onPress={() => {
            // Pressing the card already chosen neither dispatches nor logs.
            if (product === selected) return;
            // The index refers to the selector's array, so the cards must be drawn in its order.
            dispatch(storeActions.setTpV2ItemSelected({ selectedItemIndex: index }));
            track(CHOSEN_BY_VISITOR, product);
          }}
          product={product}
        />
      ))}
    </View>
  );
};

/** The one package that a link sells. */
export const TpV2SingleProduct = () => {
  const { products, selected: _selected, ...loading } = useShownPlans();
  // Takes the first product and ignores the rest. The card gets no onPress, so it shows as
  // selected but can't be pressed.
  const [product] = products;
  if (!product) return <TpProductListRetryView {...loading} />;
  return (
    <View style={sectionStyles.section}>
      <TpV2ProductCard isSelected product={product} />
    </View>
  );
};

const styles = StyleSheet.create({ list: { gap: 10 } });
