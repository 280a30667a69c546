/**
 * Gives the test ids of the payment history; cross and picker only add a suffix to the caller's
 * name, as 'type' becomes 'type_cross'.
 */
const PREFIX = 'mtpScreen_';

export const mtpScreenTestId = {
  mtpBackButton: `${PREFIX}mtpBackButton`,
  mtpHeader: `${PREFIX}mtpHeader`,
  filterByText: `${PREFIX}filterByText`,
  filterApplyButton: `${PREFIX}filterApplyButton`,
  insuranceCard: `${PREFIX}insuranceCard`,
  insuranceKnowMoreButton: `${PREFIX}insuranceKnowMoreButton`,
  cross: (name: string): string => `${name}_cross`,
  picker: (name: string): string => `${name}_picker`,
} as const;
