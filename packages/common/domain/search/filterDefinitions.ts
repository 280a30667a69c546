import { phoneOS } from '../../platform/platform';
import type { FilterParams, FilterSecondaryKeys } from './FilterParams';

export type FilterKey = string | number | boolean;

export interface FilterOption {
  /** What the filters keep of it. */
  key: FilterKey;
  label: string;
  id?: number;
  keyName?: string;
  order?: 'desc' | null;
  selectedState?: boolean;
  /** Its name in the picture tables of the bundles. */
  icon?: string;
  /** From and to; null means that there is no upper end. */
  value?: FilterRange | boolean | null;
}

export type FilterRange = readonly [low: number, high: number | null];
type Limits = readonly [lowest: number, highest: number];

type ListName =
  | 'added_in'
  | 'age'
  | 'amenities'
  | 'apartment'
  | 'available_in'
  | 'bathrooms'
  | 'brand_names'
  | 'budgetFilter'
  | 'commercialPossession'
  | 'commercialProperty'
  | 'commercialSort'
  | 'facing'
  | 'furnishing'
  | 'gender_ids'
  | 'image'
  | 'is_verified'
  | 'lease_type'
  | 'meals_available'
  | 'plot_amenities'
  | 'possession'
  | 'power_backup'
  | 'pre_leased'
  | 'prop_by'
  | 'prop_by_commercial'
  | 'property'
  | 'property_details'
  | 'radius'
  | 'rera'
  | 'room_type'
  | 'sort'
  | 'type';

/** The options and limits that a service offers, in the order in which they are shown. */
export type FilterConstants = { readonly [Name in ListName]?: readonly FilterOption[] } & {
  readonly budget: Limits;
  readonly area?: Limits;
  readonly roi?: Limits;
  readonly distance?: Limits;
};

export interface FilterConfig {
  readonly initialState: FilterParams;
  readonly constants: FilterConstants;
}

/** [key, label] pairs. */
const options = (...pairs: readonly (readonly [FilterKey, string])[]): readonly FilterOption[] =>
  pairs.map(([key, label]) => ({ key, label }));

const budgets = (...rows: readonly (readonly [string, number, number | null])[]): readonly FilterOption[] =>
  rows.map(([label, low, high], index) => ({ label, key: index + 1, value: [low, high] }));

const FIRST_PAGE: FilterSecondaryKeys = {
  np_offset: null,
  resale_offset: null,
  np_total_count: null,
  resale_total_count: null,
  p: 1,
  results_per_page: 10,
  algo_type: '',
  algo_profile: '',
  exclude_ids: '',
  cursor: '',
};

const EVERY_SEARCH: FilterParams = {
  sort_key: 'relevance',
  sort_order: null,
  city_uuid: null,
  base: [],
  collection_ids: [],
  source: phoneOS(),
  region_entity_type: null,
  qv_resale_id: null,
  qv_project_id: null,
  routeType: 'search',
  routing_range_type: 'time',
  routing_range: 10,
  rera: false,
};

const POINT: FilterParams = { lat: null, long: null, outer_radius: null };

const FLAT: FilterParams = {
  ver: 2,
  apartment: [],
  type: null,
  prop_by: [],
  facing: [],
  min_age: null,
  max_age: null,
  bathrooms: null,
  has_gas_pipeline: null,
  has_lift: null,
  has_swimming_pool: null,
  has_parking: null,
  is_gated_community: null,
  has_gym: null,
  min_price: null,
  max_price: null,
  min_area: null,
  max_area: null,
  min_roi: null,
  max_roi: null,
  pre_leased: null,
  ...EVERY_SEARCH,
  is_verified: false,
  added_in: null,
  image: false,
  secondaryKeys: FIRST_PAGE,
  plot: [],
  radius: 3000,
  ...POINT,
};

const APARTMENTS = options([1, '1 RK'], [2, '1 BHK'], [3, '2 BHK'], [4, '3 BHK'], [5, '3+ BHK']);
const ROOMS = options([1, 'Private Room'], [2, 'Double Sharing'], [3, 'Triple Sharing'], [4, '3+ Sharing']);
const FURNISHINGS = options([1, 'Fully Furnished'], [2, 'Semi Furnished'], [3, 'Unfurnished']);

const sortBy = (key: number, label: string, keyName: string, order: 'desc' | null = null): FilterOption => ({
  key,
  label,
  keyName,
  order,
  ...(key === 1 && { selectedState: true }),
});

const SORT_BY_PRICE = [
  sortBy(1, 'Relevance', 'relevance'),
  sortBy(2, 'Price - Low to High', 'price'),
  sortBy(3, 'Price - High to Low ', 'price', 'desc'),
];
const SORT_BY_DATE = sortBy(6, 'Date Added', 'date_added');

const GATED_COMMUNITY = {
  key: 'is_gated_community',
  keyName: 'is_gated_community',
  label: 'Gated Community',
  icon: 'amenitiesGate',
};

const amenity = (id: number, key: string, label: string, icon: string): FilterOption => ({
  id,
  key,
  keyName: key,
  label,
  icon,
});

/** What flats to buy and to rent have in common. */
const FLAT_OPTIONS = {
  apartment: APARTMENTS,
  added_in: options([1, 'Yesterday'], [3, 'Last 3 days'], [7, 'Last week'], [30, 'Last month']),
  commercialProperty: options(
    [1, 'Ready to use Office Space'],
    [2, 'Bare Shell Office Space'],
    [3, 'Shop'],
    [4, 'Showroom'],
    [5, 'Commercial Plot'],
    [6, 'Warehouse'],
    [7, 'Other'],
  ),
  age: options(
    [-1, 'Less than 1 year'],
    [-3, 'Less than 3 years'],
    [-5, 'Less than 5 years'],
    [-10, 'Less than 10 years'],
    [10, 'More than 10 years'],
  ),
  prop_by: options([1, 'Agent'], [2, 'Owner'], [3, 'Builder']),
  prop_by_commercial: options([4, 'Broker'], [5, 'Owner']),
  bathrooms: options([1, '1+'], [2, '2+'], [3, '3+'], [4, '4+']),
  facing: options(
    ['north', 'North'],
    ['east', 'East'],
    ['west', 'West'],
    ['south', 'South'],
    ['north-east', 'North-East'],
    ['north-west', 'North-West'],
    ['south-east', 'South-East'],
    ['south-west', 'South-West'],
  ),
  is_verified: options([true, 'Verified']),
  image: options([true, 'With Images']),
  radius: Array.from({ length: 10 }, (_, index) => ({
    key: (index + 1) * 1000,
    label: `${index + 1} km`,
  })),
  amenities: [
    amenity(0, 'has_gas_pipeline', 'Gas Pipeline', 'amenitiesGasPipeline'),
    amenity(1, 'has_swimming_pool', 'Swimming Pool', 'amenitiesSwimmingPool'),
    amenity(2, 'has_gym', 'Gym', 'amenitiesGym'),
    amenity(3, 'has_lift', 'Lift', 'amenitiesLift'),
    { id: 4, ...GATED_COMMUNITY },
    amenity(5, 'has_parking', 'Parking', 'amenitiesParking'),
  ],
  plot_amenities: [{ id: 1, ...GATED_COMMUNITY }],
  area: [0, 5000],
  distance: [1000, 10_000],
} as const satisfies Partial<FilterConstants>;

export const BUY_FILTER_CONFIG: FilterConfig = {
  initialState: FLAT,
  constants: {
    ...FLAT_OPTIONS,
    type: [
      { key: 1, label: 'New Properties', keyName: 'project' },
      { key: 2, label: 'Resale Properties', keyName: 'resale' },
    ],
    property: options(
      [1, 'Apartments'],
      [2, 'Independent House'],
      [6, 'Builder Floor'],
      [15, 'Plot'],
      [10, 'Studio'],
      [5, 'Duplex'],
      [9, 'Penthouse'],
      [38, 'Villa'],
    ),
    pre_leased: options([1, 'Pre-Leased'], [2, 'Non-Leased']),
    commercialPossession: options([1, 'Ready to move'], [2, 'Under Construction']),
    possession: options([0, 'Ready to move'], [1, 'In 1 year'], [3, 'In 3 years'], [4, 'Beyond 3 years']),
    rera: options([true, 'RERA Compliant']),
    property_details: options(
      ['is_corner_property', 'Corner Property'],
      ['boundary_wall_present', 'Boundary Wall Present'],
    ),
    sort: [
      ...SORT_BY_PRICE,
      sortBy(4, 'Price / sqft - Low to High', 'per_sqft_rate'),
      sortBy(5, 'Price / sqft - High to Low', 'per_sqft_rate', 'desc'),
      SORT_BY_DATE,
    ],
    // The back end sorts areas under the same key.
    commercialSort: [
      ...SORT_BY_PRICE,
      sortBy(4, 'Area - Low to High', 'per_sqft_rate'),
      sortBy(5, 'Area - High to Low', 'per_sqft_rate', 'desc'),
      SORT_BY_DATE,
    ],
    budget: [0, 50_000_000],
    roi: [0, 10],
    budgetFilter: budgets(
      ['Upto ₹30 L', 0, 3_000_000],
      ['Upto ₹50 L', 0, 5_000_000],
      ['Upto ₹80 L', 0, 8_000_000],
      ['Upto ₹1.5 Cr', 0, 15_000_000],
      ['₹1.5 Cr+', 15_000_000, null],
    ),
  },
};

export const RENT_FILTER_CONFIG: FilterConfig = {
  initialState: {
    ...FLAT,
    furnish_type_id: [],
    lease_type_ids: [],
    power_backup_type_id: [],
    min_available_in: null,
    max_available_in: null,
  },
  constants: {
    ...FLAT_OPTIONS,
    type: [],
    property: options(
      [1, 'Apartments'],
      [2, 'Independent House'],
      [6, 'Builder Floor'],
      [10, 'Studio'],
      [5, 'Duplex'],
      [9, 'Penthouse'],
      [38, 'Villa'],
    ),
    furnishing: FURNISHINGS,
    lease_type: options([1, 'Family'], [2, 'Company'], [3, 'Bachelor']),
    available_in: options(
      [7, 'Within 7 days'],
      [15, 'Within 15 days'],
      [30, 'Within 30 days'],
      [31, 'After 30 days'],
    ),
    power_backup: options([3, 'Full'], [2, 'Partial'], [1, 'None']),
    sort: [...SORT_BY_PRICE, SORT_BY_DATE],
    commercialSort: [...SORT_BY_PRICE, SORT_BY_DATE],
    budget: [0, 500_000],
    budgetFilter: budgets(
      ['Upto ₹10 K', 0, 10_000],
      ['Upto ₹20 K', 0, 20_000],
      ['Upto ₹30 K', 0, 30_000],
      ['Upto ₹50 K', 0, 50_000],
      ['₹50 K+', 50_000, null],
    ),
  },
};

export const PG_FILTER_CONFIG: FilterConfig = {
  initialState: {
    ver: 2,
    min_price: null,
    max_price: null,
    ...EVERY_SEARCH,
    secondaryKeys: FIRST_PAGE,
    radius: 500,
    ...POINT,
    gender_ids: [],
    room_type: null,
    meals_available: [],
    brand_names: [],
  },
  constants: {
    gender_ids: options([0, 'Boys'], [1, 'Girls'], [2, 'Both']),
    room_type: ROOMS,
    meals_available: options([true, 'Yes'], [false, 'No']),
    brand_names: [],
    budget: [0, 90_000],
    sort: [...SORT_BY_PRICE, SORT_BY_DATE],
    budgetFilter: budgets(
      ['Upto ₹10 K', 0, 10_000],
      ['Upto ₹15 K', 0, 15_000],
      ['Upto ₹20 K', 0, 20_000],
      ['Upto ₹40 K', 0, 40_000],
      ['Upto ₹80 K', 0, 80_000],
      ['₹80 K+', 80_000, null],
    ),
  },
};

export const FLATMATE_FILTER_CONFIG: FilterConfig = {
  initialState: {
    apartment: [],
    room_type: [],
    gender_ids: [],
    furnishing: [],
    amenities: [],
    min_price: null,
    max_price: null,
    secondaryKeys: { p: 1, results_per_page: 10 },
  },
  constants: {
    property: options([1, 'Apartment'], [2, 'Independent House'], [6, 'Independent Floor'], [38, 'Villa']),
    apartment: APARTMENTS,
    gender_ids: options([0, 'Boys Only'], [1, 'Girls Only'], [2, 'Anyone']),
    room_type: ROOMS,
    budget: [0, 50_000],
    budgetFilter: budgets(
      ['Upto ₹10 K', 0, 10_000],
      ['Upto ₹15 K', 0, 15_000],
      ['Upto ₹20 K', 0, 20_000],
      ['Upto ₹50 K', 0, 50_000],
      ['₹50 K+', 50_000, null],
    ),
    furnishing: FURNISHINGS,
    amenities: [
      { key: 60, label: 'Gated Community', icon: 'gatedCommunity' },
      { key: 63, label: 'Lift', icon: 'lift' },
      { key: 77, label: 'Swimming Pool', icon: 'swimming' },
      { key: 38, label: 'Parking', icon: 'parking' },
      { key: 64, label: 'Power Backup', icon: 'powerBackup' },
      { key: 16, label: 'Club House', icon: 'clubHouse' },
      { key: 52, label: 'Wifi', icon: 'wifi' },
      { key: 8, label: 'AC', icon: 'ac' },
      { key: 51, label: 'Daily Cleaning', icon: 'housekeepingNew' },
    ],
  },
};
