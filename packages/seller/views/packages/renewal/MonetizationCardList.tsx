/*
 * Draws a MonetizationCard for each selected item, in the order of the selector. Keys must differ,
 * since each card keeps its dialogs in its own state.
 */
import { StyleSheet, View } from 'react-native';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { MonetizationCard } from './MonetizationCard';
import { getMonetization } from './readMonetization';

export const MonetizationCardList = () => (
  <View style={styles.cards}>
    {useSellerSelector(getMonetization).map((item) => (
      <MonetizationCard key={item.key} item={item} />
    ))}
  </View>
);

const styles = StyleSheet.create({ cards: { rowGap: 12, marginHorizontal: 16 } });
