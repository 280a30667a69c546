/** Texts of the page on which an earlier payment is changed. */
export const editBasketStrings = {
  editReq: 'Edit your requirement',
  payingTo: 'Paying to',
  addPayee: 'Add Payee',
  notVerified: 'Couldn’t be verified. Try again',
} as const;
