/*
 * Registers one home section: a selector decides whether it shows, a getter hands over its card,
 * and another names the event for being seen.
 */
import type { HomeSections } from '../../../home/HomeSection';
import { Analytics } from '../../../shared/sellerEvents';
import { MortgageUserSelector } from '../mortgageUser';
import { MortgageHookCard } from './MortgageHookCard';

export const mortgageHomeSections: HomeSections = {
  MORTGAGE_HOOK_SECTION: {
    isShown: MortgageUserSelector.isUserEligibleForMortgage,
    getComponent: () => MortgageHookCard,
    seen: () => [[Analytics.EVENT_CATEGORY.MORTGAGE_HOOK, Analytics.EVENT_ACTION.SEEN]],
  },
};
