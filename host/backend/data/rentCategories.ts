/** What rent is paid for, with the rupees that each admits: at once, and in a month. */
export interface RentCategory {
  /**
   * The ids skip 7, so a category has to be found by its id and not by its place in the list.
   */
  id: number;
  name: string;
  least: number;
  most: number;
  /**
   * leftInCategory takes the rent paid since the first of the month off this, without fees.
   */
  monthly: number;
  /** Of the amount, on a usual card. */
  feePercent: number;
  /**
   * Left out, not false, on the others.
   */
  isPopular?: boolean;
}

/**
 * Where monthly equals most, as for Security Deposit, one payment of 450,000 uses up the month,
 * while House Rent admits two of 300,000. 20,000 of House Rent costs a fee of 200 on a card
 * without surcharges.
 */
export const RENT_CATEGORIES: readonly RentCategory[] = [
  { id: 1, name: 'House Rent', least: 3000, most: 300_000, monthly: 600_000, feePercent: 1, isPopular: true },
  {
    id: 2,
    name: 'Office Rent',
    least: 3000,
    most: 450_000,
    monthly: 900_000,
    feePercent: 1.2,
    isPopular: true,
  },
  {
    id: 3,
    name: 'Security Deposit',
    least: 3000,
    most: 450_000,
    monthly: 450_000,
    feePercent: 1.4,
    isPopular: true,
  },
  { id: 4, name: 'Booking Token', least: 3000, most: 200_000, monthly: 400_000, feePercent: 1.4 },
  {
    id: 5,
    name: 'Maintenance',
    least: 500,
    most: 100_000,
    monthly: 200_000,
    feePercent: 1.5,
    isPopular: true,
  },
  { id: 6, name: 'Brokerage', least: 1000, most: 200_000, monthly: 200_000, feePercent: 1.8 },
  { id: 8, name: 'Education Fees', least: 1000, most: 300_000, monthly: 300_000, feePercent: 1.5 },
  { id: 9, name: 'Tuition Fees', least: 500, most: 100_000, monthly: 200_000, feePercent: 1.5 },
  { id: 10, name: 'College Fees', least: 1000, most: 300_000, monthly: 300_000, feePercent: 1.5 },
  { id: 11, name: 'Painting', least: 500, most: 100_000, monthly: 100_000, feePercent: 1.8 },
  { id: 12, name: 'Repairs', least: 500, most: 100_000, monthly: 100_000, feePercent: 1.8 },
];
