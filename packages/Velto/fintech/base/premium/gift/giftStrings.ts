/**
 * Fixed English wording for claiming a gift, kept literal by `as const`.
 */
export const giftStrings = {
  listTitle: 'A gift comes with your plan',
  listText: 'Choose the one you like best',
  claimNow: 'Claim now',
  claimed: 'Claimed',
  claimSuccessful: 'Claim successful',
  continue: 'Continue',
} as const;
