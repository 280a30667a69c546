import { protectionsAtStart } from './insurance/insuranceStartup';
import { hooksAtStart, spotlightsAtStart } from './landing/landingStartup';
import { payrentAtStart } from './payrent/state/payrentStartup';
import { subscriptionAtStart } from './payrent/subscription/subscriptionStartup';
import { premiumAdvertsAtStart, premiumSettingsAtStart, premiumTimerAtStart } from './premium/premiumStartup';
import { restrictedUserAtStart } from './shell/shellStartup';

/** What the suite asks for when it starts, by how soon it is needed, and in this order. */
export const STARTUP = {
  high: [...premiumTimerAtStart, ...restrictedUserAtStart, ...premiumAdvertsAtStart],
  medium: [...spotlightsAtStart, ...premiumSettingsAtStart],
  low: [...hooksAtStart, ...payrentAtStart, ...protectionsAtStart, ...subscriptionAtStart],
};
