import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';

/** What the payer's transactions are sorted into. */
export const tabsData = [
  { id: 0, title: 'Payment', key: 'rent', type: orderTypes.TAVRENO_RENT, openAction: 'payrent_tab_opened' },
  {
    id: 1,
    title: 'Subscription',
    key: 'subscription',
    type: orderTypes.CREDIT_PLUS_SUBSCRIPTION,
    openAction: 'cp_clicked',
  },
  {
    id: 2,
    title: 'Insurance',
    key: 'insurance',
    type: orderTypes.RENT_PROTECT,
    openAction: 'insurance_clicked',
  },
] as const;
