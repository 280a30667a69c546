/*
 * Holds the built-in kinds of payment and answers questions about the limits, label and picture of
 * a kind. The lookups take an id and a list of options, so they work alike for built-in and
 * fetched ones. Whatever is missing falls back to FendlowLimit, an empty label or the default
 * picture. The functions keep no state.
 */
import { CATEGORY_IMAGES } from './CATEGORY_IMAGES';

/** A kind of payment, built in or from the back end, with the amounts that it admits in rupees. */
export interface RentOption {
  readonly id: number;
  readonly rentType?: string;
  /**
   * The built-in options carry their limits as text, so both forms have to be read; wholeOr does
   * that.
   */
  readonly minAmount?: number | string;
  readonly maxAmount?: number | string;
}

type Options<Option extends RentOption = RentOption> = readonly Option[] | null | undefined;
type Limit = number | null | undefined;

/** For a kind of payment without limits of its own. */
export const FendlowLimit = { min: 3000, max: 490000 } as const;

const MAX_UPI_AMOUNT = 100000;

/**
 * Only ids 1 to 4 have pictures here; a new id gets the default one until it has a case.
 */
const iconOf = (id: number): number => {
  switch (id) {
    case 1:
      return CATEGORY_IMAGES.houseRentOption;
    case 2:
      return CATEGORY_IMAGES.officeShopRentOption;
    case 3:
      return CATEGORY_IMAGES.securityDepositOption;
    case 4:
      return CATEGORY_IMAGES.bookingTokenOption;
    default:
      return CATEGORY_IMAGES.defaultRentPayOption;
  }
};

/**
 * Keeps the fields of each option and sets the icon by id, replacing an icon that was there. A
 * missing list gives an empty one.
 */
export const parseRentOptions = <Option extends RentOption>(options: Options<Option>) =>
  (options ?? []).map((option) => ({ ...option, icon: iconOf(option.id) }));

/**
 * The ids have to agree with the cases of iconOf, and the order is the order of the list.
 */
export const rentpayOptions = parseRentOptions([
  { id: 1, rentType: 'House Rent', minAmount: '3000', maxAmount: '300000' },
  { id: 2, rentType: 'Office Rent', minAmount: '3000', maxAmount: '450000' },
  { id: 3, rentType: 'Security Deposit', minAmount: '3000', maxAmount: '450000' },
  { id: 4, rentType: 'Booking Token', minAmount: '3000', maxAmount: '200000' },
]);

/** Names by id. There is no 7. */
export const creditTypes: Readonly<Record<number, string>> = {
  0: 'Rent',
  1: 'House Rent',
  2: 'Office Rent',
  3: 'Security Deposit',
  4: 'Booking Token',
  5: 'Maintenance',
  6: 'Brokerage',
  8: 'Education Fees',
  9: 'Tuition Fees',
  10: 'College Fees',
  11: 'Painting',
  12: 'Repairs',
};

const find = (id: number | null | undefined, options: Options): RentOption | undefined =>
  options?.find((option) => option.id === id);

/**
 * Takes the whole rupees at the start of a value, so "7000.50" gives 7000. parseInt stops at the
 * first character that isn't a digit, so limits have to come without commas.
 */
const wholeOr = (usual: number, value: RentOption['maxAmount']): number => {
  // Null and undefined become empty text, which parses to NaN and so leads to the usual limit; a 0
  // is a number and stays.
  const whole = parseInt(String(value ?? ''), 10);
  return Number.isNaN(whole) ? usual : whole;
};

/**
 * An unknown id or a missing list gives both general limits, 3000 and 490000. The two limits fall
 * back separately.
 */
export const getOrderLimitForRentType = (id: number | null | undefined, options: Options) => {
  const option = find(id, options);
  return {
    maxAmount: wholeOr(FendlowLimit.max, option?.maxAmount),
    minAmount: wholeOr(FendlowLimit.min, option?.minAmount),
  };
};

export const getRentTypeLabel = (id: number | null | undefined, options: Options): string =>
  find(id, options)?.rentType ?? '';

/** A limit of 0 is none. */
export const getRentOrderLimit = (smallest: Limit, largest: Limit) => ({
  maxAmount: largest || FendlowLimit.max,
  minAmount: smallest || FendlowLimit.min,
});

/**
 * Only null and undefined give way to the general minimum; a 0 is passed on, unlike in
 * getRentOrderLimit.
 */
export const getRentOrderMinValue = (smallest: Limit): number => smallest ?? FendlowLimit.min;

/** UPI carries less than a bank transfer, whatever is paid. */
export const getRentOrderMaxValue = (largest: Limit, isUpi = false): number => {
  // The fallback comes before the cap, so a missing limit still ends at 100000 for UPI. A limit of
  // 50000 is below the cap and stays.
  const allowed = largest ?? FendlowLimit.max;
  return isUpi ? Math.min(MAX_UPI_AMOUNT, allowed) : allowed;
};
