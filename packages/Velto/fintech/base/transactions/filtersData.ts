/** How a filter of the transactions is drawn. */
export const FILTER_TYPES = {
  TEXT: 'TEXT',
  SELECTION: 'SELECTION',
  SUB_FILTER: 'SUB_FILTER',
  DATE: 'DATE',
} as const;

/**
 * Derived from the keys of FILTER_TYPES, so a kind added there is allowed here too. It names the
 * keys, not the values, and works for both because each key equals its value.
 */
export type FilterType = keyof typeof FILTER_TYPES;

export interface SubFilter {
  readonly id: number;
  readonly name: string;
  readonly type: FilterType;
  /** What it stands for: a category's id, or the statuses of an order. */
  readonly key?: number | readonly string[];
  /** Whether it is chosen; of a date, the date. */
  readonly value: boolean | number | string | null;
}

export interface TransactionFilter {
  readonly id: number;
  readonly name: string;
  readonly type: FilterType;
  /**
   * Missing on a row that is only text, such as 'Filter by', so who reads it must allow for
   * undefined.
   */
  readonly subFilters?: Readonly<Record<number, SubFilter>>;
}

export type FiltersData = Readonly<Record<number, TransactionFilter>>;

/**
 * Rows are found by their id, whatever their place in the list. Of two rows with the same id the
 * later would replace the earlier, so ids must differ within one list. Object.values gives them
 * back by ascending id, not in the order written.
 */
const byId = <Row extends { readonly id: number }>(rows: readonly Row[]): Readonly<Record<number, Row>> =>
  Object.fromEntries(rows.map((row) => [row.id, row]));

/**
 * The id is only the place within the group, while the key is what the choice stands for:
 * 'Security Deposit' has id 2 but key 3.
 */
const choice = (id: number, name: string, key: number | readonly string[]): SubFilter => ({
  id,
  name,
  type: FILTER_TYPES.SELECTION,
  key,
  value: false,
});

/**
 * Has no key: the value itself is the answer, null until a day is picked.
 */
const date = (id: number, name: string): SubFilter => ({ id, name, type: FILTER_TYPES.DATE, value: null });

/**
 * Ids need to differ only within their group: 1 is 'House Rent' in one and 'Successful' in
 * another.
 */
const group = (id: number, name: string, subFilters: readonly SubFilter[]): TransactionFilter => ({
  id,
  name,
  type: FILTER_TYPES.SUB_FILTER,
  subFilters: byId(subFilters),
});

/** The filters of the payer's transactions, none of them chosen. */
export const filtersData: FiltersData = byId<TransactionFilter>([
  { id: 0, name: 'Filter by', type: FILTER_TYPES.TEXT },
  group(1, 'Category', [
    choice(1, 'House Rent', 1),
    choice(2, 'Security Deposit', 3),
    choice(3, 'Maintenance', 5),
    choice(4, 'Booking Token', 4),
    choice(5, 'Brokerage', 6),
    choice(6, 'Office Rent', 2),
    choice(7, 'Education', 8),
    choice(8, 'Bills', 7),
    choice(9, 'Tuition Fees', 9),
    choice(10, 'College Fees', 10),
    choice(11, 'Painting', 11),
    choice(12, 'Repairs', 12),
  ]),
  group(2, 'Payment Status', [
    choice(1, 'Successful', ['PAYOUT_SUCCESSFUL']),
    choice(2, 'Pending', ['PAYMENT_INITIATED', 'PAYMENT_SUCCESSFUL', 'PAYOUT_INITIATED']),
    choice(3, 'Failed or Refunded', [
      'REFUND_SUCCESSFUL',
      'PAYMENT_FAILED',
      'REFUND_INITIATED',
      'PAYOUT_FAILED',
    ]),
  ]),
  group(3, 'Filter by date', [date(0, 'Start date'), date(1, 'End date')]),
]);
