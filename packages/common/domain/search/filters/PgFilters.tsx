/*
 * Draws the filters of a PG search, one `FilterField` for each name in `pgFilterBasic`. The
 * caller's brands are turned into options and laid over the fixed constants on every render, so
 * brands that load later appear without further work. Changes go straight to the caller's
 * callbacks.
 */
import { View } from 'react-native';
import { PG_FILTER_CONFIG, type FilterOption } from '../filterDefinitions';
import type { FilterConfigPanelProps } from './FilterConfigPanel';
import { FilterField } from './FilterField';

interface PgBrand {
  id: string | number;
  name: string;
}

interface PgFiltersProps extends Pick<
  FilterConfigPanelProps,
  'filterConfig' | 'onChange' | 'sliderFilterChangeCallbacks' | 'appliedFilters' | 'isDark'
> {
  /** Who runs houses of paying guests. They may come later. */
  brands: readonly PgBrand[];
}

/**
 * The order here is the order on the screen.
 */
export const pgFilterBasic = ['gender_ids', 'room_type', 'budget', 'meals_available', 'brand_names'] as const;

export const getBrandsForPg = (brands: readonly PgBrand[]): readonly FilterOption[] =>
  brands.map(({ id, name }) => ({ key: id, label: name }));

/** The filters of a search for a PG. */
export const PgFilters = ({
  filterConfig,
  onChange,
  sliderFilterChangeCallbacks,
  appliedFilters,
  isDark,
  brands,
}: PgFiltersProps) => {
  // Spreading makes a new object, so the shared config isn't changed. `brand_names` has to come
  // after the spread, or an entry of that name in the config would win.
  const constants = { ...PG_FILTER_CONFIG.constants, brand_names: getBrandsForPg(brands) };
  return (
    <View>
      {pgFilterBasic.map((name) => (
        <FilterField
          key={name}
          chips={appliedFilters}
          constants={constants}
          filters={filterConfig}
          isDark={isDark}
          name={name}
          onApply={sliderFilterChangeCallbacks}
          onChange={onChange}
        />
      ))}
    </View>
  );
};
