import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';

/** The chips of the older list. The first stands for no filter; the help list shows the rent payments. */
export const transactionFilters = [
  { label: '', key: '' },
  { label: 'Premium Plan', key: orderTypes.TENANT_MONETIZATION },
  { label: 'Duruvo Zivo', key: orderTypes.CREDIT_PLUS_SUBSCRIPTION },
  { label: 'Pay on Credit', key: orderTypes.TAVRENO_RENT },
  { label: 'Pay Later', key: orderTypes.BNPL },
  { label: 'Insurance', key: orderTypes.RENT_PROTECT },
] as const;

interface TransactionTab {
  readonly index: number;
  /** In the tabs of the history. The others are chips of the older list. */
  readonly new: boolean;
  /** Its chip in the older list. */
  readonly lightThemeIndex: number;
}

/** Where links find the orders of a product. */
export const transactionTabMapping = {
  pay_rent: { index: 0, new: true, lightThemeIndex: 3 },
  insurance: { index: 2, new: true, lightThemeIndex: 5 },
  premium: { index: 1, new: false, lightThemeIndex: 1 },
} as const satisfies Record<string, TransactionTab>;
