import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { instant } from '@tavreno/common/shared/dates/instant';
import { parameterMerger } from '@tavreno/common/shared/utilities/queryParams';
import type { FiltersData, SubFilter } from './filtersData';

type Id = number | string;

export interface TransactionQuery {
  /** A tab's type, or the key of a chip. Without it: every order. */
  readonly orderType?: string;
  readonly rows?: number;
  readonly filtersData?: FiltersData;
}

export const PAGE_SIZE = 10;

const chosen = (filters: FiltersData | undefined, id: number): SubFilter[] =>
  Object.values(filters?.[id]?.subFilters ?? {}).filter(({ value }) => Boolean(value));

/** The days are those of the phone, so the last one ends at its midnight. */
const daysOf = (filters: FiltersData | undefined): Record<string, number> =>
  Object.fromEntries(
    chosen(filters, 3).map(({ id, value }) => {
      const day = instant(value as number | string);
      return id === 0 ? ['from', day.startOf('day').valueOf()] : ['to', day.endOf('day').valueOf()];
    }),
  );

export const transactionsUrl = (
  { orderType = '', rows = PAGE_SIZE, filtersData }: TransactionQuery,
  start: number,
): string => {
  const keys = (id: number): string =>
    chosen(filtersData, id)
      // A list of statuses becomes one text with its commas.
      .map(({ key }) => String(key))
      .join(',');
  const query = {
    start,
    rows,
    orderType: encodeURIComponent(orderType),
    rentTypeIds: keys(1),
    statuses: keys(2),
    ...daysOf(filtersData),
  };
  return rentPayUrl(`v1/transactions${parameterMerger('', query)}`);
};

export const documentUrl = (path: string, orderId: Id, docType: string): string =>
  rentPayUrl(`${path}/${encodeURIComponent(orderId)}?docType=${encodeURIComponent(docType)}`);

export const paymentModesUrl = (): string => rentPayUrl('v1/transactions/payment-modes');

export const cancelPolicyUrl = (orderId: Id): string =>
  rentPayUrl(`v1/policies/${encodeURIComponent(orderId)}/cancel`);
