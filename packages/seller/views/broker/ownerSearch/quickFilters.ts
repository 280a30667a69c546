import { isDirectFilter } from '@tavreno/common/domain/search/filters/directChips';
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import type { ChipFilter } from '@tavreno/common/domain/search/filters/inlineChips';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';

/** How a chip works: it opens a sheet of options, or turns one value on and off. */
export const QUICK_FILTER_TYPES = { NESTED: 'nested', DIRECT: 'direct' } as const;

interface QuickFilter {
  name: ChipFilter;
  type: (typeof QUICK_FILTER_TYPES)[keyof typeof QUICK_FILTER_TYPES];
}

interface QuickFilterRow {
  filters: readonly QuickFilter[];
  /** From here on they stand behind a control for more filters. */
  moreFiltersStart: number;
}

const rowOf = (moreFiltersStart: number, names: readonly ChipFilter[]): QuickFilterRow => ({
  filters: names.map((name) => ({
    name,
    type: isDirectFilter(name) ? QUICK_FILTER_TYPES.DIRECT : QUICK_FILTER_TYPES.NESTED,
  })),
  moreFiltersStart,
});

export const BUY_OPEN_FILTERS_CONFIG = rowOf(11, [
  'Radius',
  'Bhk',
  'Price_Range',
  'Area',
  'Apartments',
  'Property_Type',
  'Ready_To_Move',
  'image',
  'Verified',
  'Possession',
  'Owner_Listed',
  'New_Properties',
  'Resale',
  'rera',
  'Amenities',
  'Age_Of_Property',
  'Bathrooms',
  'Added',
  'Facing',
]);

export const RENT_OPEN_FILTERS_CONFIG = rowOf(8, [
  'Radius',
  'Bhk',
  'Price_Range',
  'Owner_Listed',
  'image',
  'Verified',
  'Apartments',
  'Property_Type',
  'Area',
  'Fully_Furnished',
  'Semi_Furnished',
  'Lease_Type',
  'Amenities',
  'Age_Of_Property',
  'Bathrooms',
  'Added',
  'Availability',
  'Power_Backup',
  'Radius',
]);

/** All are owners, and they are looked for in localities, not around a point. */
const NOT_AMONG_OWNERS: readonly ChipFilter[] = ['Owner_Listed', 'Radius'];

const NOT_OF_PLOTS: readonly ChipFilter[] = [
  'Bhk',
  'Ready_To_Move',
  'Possession',
  'Amenities',
  'Age_Of_Property',
  'Bathrooms',
];

/** The chips over the owners' homes: at once, and behind the control for more. */
export const ownerChips = (
  search: FilterParams,
): { first: readonly ChipFilter[]; more: readonly ChipFilter[] } => {
  const isRent = search.serviceName === SERVICE_TYPE.RENT_LC;
  const { filters, moreFiltersStart } = isRent ? RENT_OPEN_FILTERS_CONFIG : BUY_OPEN_FILTERS_CONFIG;
  const leftOut = [...NOT_AMONG_OWNERS, ...(!isRent && isPlotSearch(search) ? NOT_OF_PLOTS : [])];
  const shown = (part: readonly QuickFilter[]): readonly ChipFilter[] =>
    part.map(({ name }) => name).filter((name) => !leftOut.includes(name));
  return { first: shown(filters.slice(0, moreFiltersStart)), more: shown(filters.slice(moreFiltersStart)) };
};
