/**
 * Test ids of the jackpot popup, kept literal by `as const`.
 */
export const jackpotTestId = {
  popupCross: 'jackpot_popupCross',
  popupPayNow: 'jackpot_popupPayNow',
} as const;
