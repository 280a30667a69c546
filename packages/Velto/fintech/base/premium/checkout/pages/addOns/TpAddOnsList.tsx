/*
 * Offers the add-ons in a row that scrolls sideways, and marks those in the stored payment config.
 * A press dispatches the change and keeps nothing here; the mark follows once the config has
 * changed. Without add-ons, or without a price calculator, nothing is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { TpPlanSelectors } from '../../../state/TpPlanSelectors';
import { tpCustomCheckoutNonPocCheckoutActions as own } from '../../tpCheckoutActions';
import { getTpAddonsData, getTpPriceCalculator } from '../../tpCheckoutSelectors';
import { useTpCheckout } from '../useTpCheckout';
import { CheckoutAddOnCard } from './CheckoutAddOnCard';

/** What can be bought with the plan. A press changes the price at once. */
export const TpAddOnsList = ({ title }: { title: string }) => {
  const dispatch = useDispatch();
  const addOns = useTpCheckout(getTpAddonsData);
  const isPlan = useTpCheckout(getTpPriceCalculator) !== null;
  // Undefined while no body is stored, which counts as nothing chosen.
  const chosen = useTpCheckout((state) => TpPlanSelectors.getTpPaymentConfig(state).body?.tpBundlingValues);
  if (!isPlan || addOns.length === 0) return null;

  const onAddOnsClick = (name: string): void => {
    // One press handler does both: a name already among the chosen is sent for deletion, another
    // one for adding.
    const change = chosen?.includes(name) ? { selectedAddonToBeDeleted: name } : { selectedAddon: name };
    dispatch(own.updateTpAddOnsToAllStore(change));
  };

  return (
    <View style={styles.part}>
      <ContentTitle title={title} />
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
      >
        {addOns.map((item) => (
          <CheckoutAddOnCard
            key={item.name}
            isActive={chosen?.includes(item.name)}
            item={item}
            onPress={onAddOnsClick}
          />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The 16 taken off at the sides is given back as padding, so the first card still lines up with
 * the title.
 */
const styles = StyleSheet.create({
  part: { gap: 10 },
  // The cards may be drawn to the edges of the screen.
  list: { flexGrow: 0, marginHorizontal: -16 },
  cards: { gap: 10, paddingHorizontal: 16 },
});
