// How the back end numbers what a home can be.

export interface BhkGroup {
  /** The key of the filter's choice. */
  id: number;
  label: string;
  name: string;
  /** The back end's types of apartment in it, with their names in the same order. */
  mapped_ids: readonly number[];
  mapped_names: readonly string[];
}

const group = (
  id: number,
  label: string,
  name: string,
  ...types: readonly (readonly [id: number, name: string])[]
): BhkGroup => ({
  id,
  label,
  name,
  mapped_ids: types.map(([type]) => type),
  mapped_names: types.map(([, typeName]) => typeName),
});

export const mappings: readonly BhkGroup[] = [
  group(2, '1', '1 BHK', [46, '1.5 BHK'], [2, '1 BHK'], [47, '2R']),
  group(3, '2', '2 BHK', [8, '2.5 BHK'], [3, '2 BHK'], [9, '2 RK'], [48, '2 BH'], [52, '3 R']),
  group(4, '3', '3 BHK', [44, '3.5 BHK'], [4, '3 BHK'], [10, '3 RK']),
  group(1, '1', '1 RK', [1, '1 RK'], [11, '1 R'], [53, 'Studio']),
  group(
    5,
    '3+',
    '3+ BHK',
    [5, '4 BHK'],
    [6, '5 BHK'],
    [7, '5+ BHK'],
    [45, '4.5 BHK'],
    [50, '4 RK'],
    [49, '5 RK'],
    [51, '6 RK'],
    [55, '6 BHK'],
    [56, '7 BHK'],
    [57, '8 BHK'],
    [58, '9 BHK'],
    [59, '10 BHK'],
    [63, '5.5 BHK'],
    [64, '6.5 BHK'],
    [65, '7.5 BHK'],
    [66, '8.5 BHK'],
    [67, '9.5 BHK'],
    [68, '10.5 BHK'],
  ),
  group(54, '54', 'Plot', [54, 'Residential Plot'], [60, 'Residential'], [61, 'Shop'], [62, 'Office']),
];

/** By the key of the filter's choice. */
export const bhkLabelFilterMap: Readonly<Record<number, string>> = {
  1: '1 RK',
  2: '1',
  3: '2',
  4: '3',
  5: '3+',
};

/** Types of apartment that are none. */
export const nonBhkIds: readonly number[] = [54, 60, 61, 62];

export const PG_INFO_FIELDS = {
  MEAL_TYPES: 'meal_types',
  MEAL_OFFERING: 'meal_offering',
  BEDS: 'total_beds',
  NOTICE_PERIOD: 'notice_period',
  POWER: 'power_backup',
  PARKING: 'parking',
  MEAL_CHARGES: 'meal_charges',
  ELECTRICITY_CHARGES: 'electricity_charges',
} as const;

const FIELDS = PG_INFO_FIELDS;

/** In the order in which they are shown. */
export const PG_COMMON_DETAILS = [
  FIELDS.MEAL_TYPES,
  FIELDS.MEAL_OFFERING,
  FIELDS.BEDS,
  FIELDS.NOTICE_PERIOD,
  FIELDS.POWER,
  FIELDS.PARKING,
] as const;
export const PG_PRICE_DETAILS = [FIELDS.ELECTRICITY_CHARGES, FIELDS.MEAL_CHARGES] as const;
export const ROOM_TYPE_ORDER = ['Multi Sharing', 'Triple Sharing', 'Double Sharing', 'Private Room'] as const;

/** The services that a listing's page can point to. */
export const VELTO_HOOKS_CONFIG = {
  HOME_LOANS: 13,
  PACKERS_MOVERS: 4,
  HOME_INTERIORS: 9,
  PROPERTY_MANAGEMENT: 10,
  HOME_INSPECTION: 12,
  RENTAL_FURNITURE: 7,
  TENANT_VERIFICATION: 6,
  PAY_RENT: 1,
  PERSONAL_LOAN: 19,
  TAVRENO_PREMIUM: 3,
  QUICK_CASH: 45,
} as const;

/** How that page draws them. */
export const DP_VELTO_HOOK_EXP_HELPER = {
  DEFAULT: 'default',
  VIOLET_COLOR_VARIANT: 'violet_color',
  GREY_COLOR_VARIANT: 'grey_color',
} as const;
