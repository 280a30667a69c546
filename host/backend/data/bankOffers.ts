/**
 * Describes a bank with its badge and home loan rates, the shape of each entry in the fixed table
 * below.
 */
interface Bank {
  bank: string;
  /** Its badge in `pictures/banks`. */
  badge: string;
  /** What it takes for a home loan, from its best customers to the others. */
  rates: readonly number[];
}

/**
 * Rates rise within each row and the number of steps differs, from two to four, so take the first
 * as the lowest and the last as the highest: 8.35 and 10.75 for the Union Bank.
 */
export const BANKS: readonly Bank[] = [
  { bank: 'State Bank of India', badge: 'sbi', rates: [8.5, 8.8, 9.15, 9.65] },
  { bank: 'HDFC Bank', badge: 'hdfc', rates: [8.7, 8.95, 9.4] },
  { bank: 'ICICI Bank', badge: 'icici', rates: [8.75, 9, 9.8] },
  { bank: 'Union Bank of India', badge: 'union', rates: [8.35, 8.7, 9.5, 10.75] },
  { bank: 'Bank of Baroda', badge: 'baroda', rates: [8.4, 9.1, 10.6] },
  { bank: 'Punjab National Bank', badge: 'pnb', rates: [8.4, 8.85, 10.15] },
  { bank: 'Axis Bank', badge: 'axis', rates: [8.75, 9.15, 9.65] },
  { bank: 'Kotak Mahindra Bank', badge: 'kotak', rates: [8.65, 8.95, 9.35] },
  { bank: 'Canara Bank', badge: 'canara', rates: [8.4, 9.2, 11.15] },
  { bank: 'LIC Housing Finance', badge: 'lic', rates: [8.5, 9.25, 10.35] },
  { bank: 'IDFC FIRST Bank', badge: 'idfc', rates: [8.85, 9.25] },
  { bank: 'Federal Bank', badge: 'federal', rates: [8.8, 9.65, 10.2] },
];
