import { writeTime, type OptionalTime } from '@tavreno/common/shared/dates/instant';

interface WithOrder {
  readonly order?: { readonly id?: number | string; readonly createdAt?: OptionalTime } | null;
}

/** The transactions of one day. */
export interface TransactionSection<Transaction> {
  /** 5 January, 2024 */
  readonly title: string;
  readonly data: readonly Transaction[];
  readonly index: number;
}

/** The heading of a transaction's day. */
export const dayOf = (transaction: WithOrder | null | undefined): string =>
  writeTime(transaction?.order?.createdAt, 'D MMMM, YYYY');

/** Joins a page of transactions to the days that are there. A newer state of an order takes the older one's place. */
export const parseTransactionsData = <Transaction extends WithOrder>(
  transactions: readonly (Transaction | null)[] | null | undefined,
  existing: readonly TransactionSection<Transaction>[] = [],
): TransactionSection<Transaction>[] => {
  const sections = [...existing];
  for (const transaction of transactions ?? []) {
    const title = dayOf(transaction);
    if (!transaction || !title) continue;
    const place = sections.findIndex((section) => section.title === title);
    const section = sections[place];
    if (!section) {
      sections.push({ title, data: [transaction], index: sections.length });
      continue;
    }
    const isSame = ({ order }: Transaction): boolean => order?.id === transaction.order?.id;
    const data = section.data.some(isSame)
      ? section.data.map((other) => (isSame(other) ? transaction : other))
      : [...section.data, transaction];
    sections[place] = { ...section, data };
  }
  return sections;
};
