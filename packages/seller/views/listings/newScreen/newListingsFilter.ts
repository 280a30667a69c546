import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { defaultListingRevamp } from '../filters/defaultFilters';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import { isAnyListingFilterAppliedRevamp } from '../filters/queryBuilders';
import { FILTER_DEPENDENCIES, isCurrentQuickFilterInvalid } from '../filters/validateAndCorrectFilters';
import { fetchListings, setSorting, updateListingFiltersAllTogether } from '../listingActions';
import type { ListingFiltersRevamp, ListingSorting } from '../ListingFilters';

const { RESIDENTIAL_LC, COMMERCIAL_LC, SERVICE_PG } = SELLER_CONSTANTS;
const { ALL } = QUICK_FILTERS_LISTINGS;

type Filters = ListingFiltersRevamp;

/** What a quick filter sets besides itself. */
const settingsOf = (quickFilter: string): Partial<Filters> => {
  const rules = Object.entries(FILTER_DEPENDENCIES[quickFilter]?.validators ?? {});
  const settings = Object.fromEntries(rules.map(([field, { required }]) => [field, required]));
  return { ...settings, ...('sector' in settings && { sector: RESIDENTIAL_LC }) };
};

/** What it has set goes with it, unless somebody has changed that since: nothing hidden narrows “All”. */
const withoutQuickFilter = (filters: Filters): Filters => {
  const settings = Object.entries(settingsOf(filters.quickFilter));
  const left = settings.filter(([field, value]) => filters[field as keyof Filters] === value);
  const usual = left.map(([field]) => [field, defaultListingRevamp[field as keyof Filters]]);
  return { ...filters, ...(Object.fromEntries(usual) as Partial<Filters>), quickFilter: ALL };
};

/** Each looks at statuses of its own. Pressed again, it gives way to all listings. */
export const pressQuickFilter = (filters: Filters, pressed: string): Filters => {
  const rest = withoutQuickFilter(filters);
  return pressed === filters.quickFilter
    ? rest
    : { ...rest, status: [], ...settingsOf(pressed), quickFilter: pressed };
};

const settled = (filters: Filters): Filters =>
  isCurrentQuickFilterInvalid(filters) ? withoutQuickFilter(filters) : filters;

/** None of them chosen means all. */
export const pressService = (filters: Filters, pressed: string): Filters => {
  const { serviceTypes: chosen } = filters;
  const serviceTypes = chosen.includes(pressed)
    ? chosen.filter((service) => service !== pressed)
    : [...chosen, pressed];
  return settled({ ...filters, serviceTypes });
};

/** The two sectors have little in common to filter by. */
export const chooseSector = ({ serviceTypes }: Filters, sector: string): Filters => ({
  ...defaultListingRevamp,
  sector,
  serviceTypes:
    sector === COMMERCIAL_LC ? serviceTypes.filter((service) => service !== SERVICE_PG) : serviceTypes,
});

/** There may be other listings in the sector than those that fit. */
export const isNarrowed = (filters: Filters): boolean =>
  isAnyListingFilterAppliedRevamp(filters) ||
  filters.serviceTypes.length > 0 ||
  ![ALL, ''].includes(filters.quickFilter);

type Thunk = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** Changes the filter, and shows what fits it. */
export const narrowListings =
  (change: (filters: Filters) => Filters): Thunk =>
  (dispatch, getState) => {
    dispatch(updateListingFiltersAllTogether(change(getState().filters.listingRevamp)));
    dispatch(fetchListings());
  };

export const sortListings =
  (sort: ListingSorting): Thunk =>
  (dispatch, getState) => {
    const sorted = { ...getState().filters.listingRevamp, sort };
    if (isCurrentQuickFilterInvalid(sorted)) dispatch(updateListingFiltersAllTogether(settled(sorted)));
    dispatch(setSorting(sort));
    dispatch(fetchListings());
  };
