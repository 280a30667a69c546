import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FilterSlider } from '@tavreno/common/domain/search/filters/FilterSlider';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { displayPrice } from './displayPrice';

export interface Prices {
  readonly minPrice: number;
  readonly maxPrice: number;
}

/** Where a filter has -1 for prices that nobody has chosen. */
export const unlessAll = (prices: Prices, limits: Prices): Prices =>
  prices.minPrice <= limits.minPrice && prices.maxPrice >= limits.maxPrice
    ? { minPrice: -1, maxPrice: -1 }
    : prices;

interface BudgetSliderProps {
  /** Between which prices one can choose. */
  limits: Prices;
  /** What is chosen. -1 at either end: no limit. */
  prices: Partial<Prices>;
  /** From one price to the next. Without it the steps grow with the price. */
  step?: number;
  onChange: (prices: Prices) => void;
  testID: string;
}

/** Two prices between two others. */
export const BudgetSlider = ({ limits, prices, step, onChange, testID }: BudgetSliderProps) => {
  const { width } = useWindowDimensions();
  const { minPrice: lowest, maxPrice: highest } = limits;
  const { minPrice = -1, maxPrice = -1 } = prices;
  const within = (price: number): number => Math.min(highest, Math.max(lowest, price));
  return (
    <View style={[styles.slider, { width: 0.74 * width }]}>
      <FilterSlider
        customStepValue={step}
        // The ends themselves stand below.
        displayLabel={(price) => (price === lowest || price === highest ? ' ' : displayPrice(price))}
        displayValue={displayPrice}
        max={maxPrice === -1 ? highest : within(maxPrice)}
        maxServiceConstants={highest}
        min={within(minPrice)}
        minServiceConstants={lowest}
        name="budget"
        onValueChangeFinish={([low, high]) =>
          onChange({ minPrice: Math.round(low), maxPrice: Math.round(high) })
        }
        testID={testID}
      />
      <View aria-hidden style={styles.ends}>
        <RoleText kind="note" tone="quiet">
          {displayPrice(lowest)}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {displayPrice(highest)}
        </RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  slider: { alignSelf: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
