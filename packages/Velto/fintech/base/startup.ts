import { protectionsAtStart } from './insurance/insuranceStartup';
import { hooksAtStart, spotlightsAtStart } from './landing/landingStartup';
import { subscriptionAtStart } from './lending/subscription/subscriptionStartup';
import { payrentAtStart } from './payrent/state/payrentStartup';
import { restrictedUserAtStart } from './shell/shellStartup';

/** What the suite asks for when it starts, by how soon it is needed, and in this order. */
export const STARTUP = {
  high: [
    // Here: the premium plan's timer.
    ...restrictedUserAtStart,
    // Here: the premium plan's adverts.
  ],
  medium: [
    ...spotlightsAtStart,
    // Here: the premium plan's configuration and its filter.
  ],
  low: [...hooksAtStart, ...payrentAtStart, ...protectionsAtStart, ...subscriptionAtStart],
};
