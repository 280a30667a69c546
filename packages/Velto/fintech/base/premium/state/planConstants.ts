import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { outcomeEvents } from '../../payrent/outcome/outcomeEvents';

/** How long a timed price lasts, as far as nobody says otherwise. */
export const TM_TIMER_MINUTE = 10;
export const TM_TIMER_SECOND = 0;

/** How good a plan is. The back end sends them with its products. */
export const TP_PACKAGES_PRIORITIES = { BASIC: 1, PREMIUM: 2, ASSISTED: 3, MONEYBACK: 4 } as const;

/** Where a plan is bought. */
export const tpPurchaseChannelConstants = {
  landingPage: 'LANDING_PAGE',
  blocker: 'BLOCKER',
  dashboard: 'DASHBOARD',
  dropOff: 'DROP_OFF',
} as const;

/** Where somebody comes from who was led to the plan by a contact. */
export const NON_NPO_NUDGE = 'non_npo_nudge';

/** What analytics call the screens at the end of a purchase. */
export const analyticsCategory = {
  SUCCESS_SCREEN: 'success_screen',
  PENDING_SCREEN: outcomeEvents.PENDING_SCREEN,
  FAILURE_SCREEN: outcomeEvents.FAILURE_SCREEN,
  ANRY_SCREEN: outcomeEvents.ANRY_SCREEN,
} as const;

/** Whether a person, as their profile tells, owns the plan. */
export const isPremiumUser = (userData: unknown): boolean => {
  const { profile } = fieldsOf(userData);
  return boolenChecker(fieldsOf(fieldsOf(profile).profile_details).is_tp_paid_profile);
};
