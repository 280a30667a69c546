import { TRANSACTION_INFO_STRINGS } from './orderStrings';

/** By order type. Device protection has no title here: its summary shows the price alone. */
export const INSURANCE_DETAIL_TITLE = {
  CYBER_INSURANCE: TRANSACTION_INFO_STRINGS.CYBER_INSURANCE,
  RENT_PROTECT: TRANSACTION_INFO_STRINGS.RENT_PROTECT_INS,
} as const;

/** The same titles, with device protection and the yearly policies. */
export const INSURANCE_ORDER_TITLE = {
  ...INSURANCE_DETAIL_TITLE,
  RENT_PROTECT_365: TRANSACTION_INFO_STRINGS.RENT_PROTECT_INS,
  DEVICE_PROTECT: TRANSACTION_INFO_STRINGS.DEVICE_PROTECT_INS,
  DEVICE_PROTECT_365: TRANSACTION_INFO_STRINGS.DEVICE_PROTECT_INS,
} as const;

export const RENT_PROTECT_STRINGS = {
  CANCEL_POLICY: 'Cancel Policy',
  SELECT_REASON: 'Please select a reason for cancellation:',
  REFUND_AMOUNT: 'Refund Amount',
  ONLINE_CANCELATION: 'Online cancelation till',
  CANCEL_GET_REFUND: 'Cancel & get refund',
  DONT_CANCEL: 'Don’t Cancel',
  CANCEL_THIS_POLICY: 'Are you sure you want to cancel this policy?',
  CREDIT_CARD: 'Credit Card ',
  PAYMENT: 'Payment',
  ONLINE_CANCELATION_VALID: 'Online cancelation valid till',
} as const;

export const RP_POLICY_CANCEL_OPTIONS = [
  'Don’t like the benefits',
  'Bought another policy at lesser price',
  'Created mistakenly',
  'My reason is not listed',
  'Entered incorrect details',
] as const;
