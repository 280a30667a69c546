import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { GradientDirection } from '@tavreno/common/ui/theme/gradient';

export const CALCULATOR_CONSTANTS = {
  BANK_EMI_REQUEST: 'BANK_EMI_REQUEST',
  BANK_EMI_DATA: 'BANK_EMI_DATA',
  ERR_MSG: 'The bank offers could not be loaded. Please try again.',

  HOME_LOANS: otherServicesStrings.homeLoans,
  HOME_LOANS_DESC: otherServicesStrings.homeLoansDesc,
  EXPLORE_HOME_LOAN: otherServicesStrings.exploreHomeLoans,
  HL_GRADIENT_CONST: { XY_00: { x: 0, y: 0 }, XY_040: { x: 0, y: 0.4 } } satisfies Record<
    string,
    GradientDirection['start']
  >,

  /** Where the host may ask for a review: after an instalment was worked out. */
  TRIGGER_4: 'trigger 4',
} as const;
