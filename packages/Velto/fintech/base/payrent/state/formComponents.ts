/** The texts of the payment form that know themselves whether they may stand. */
export const inComponentKeys = {
  landlordName: 'landlordName',
  tenantName: 'tenantName',
  kycName: 'kycName',
  amount: 'amount',
  /** What the text of a name's component is called. */
  name: 'name',
} as const;

export type FormComponent = Exclude<keyof typeof inComponentKeys, 'name'>;

export const getCreditAmountCompKey = () => inComponentKeys.amount;
export const isValidKey = 'isValid';
