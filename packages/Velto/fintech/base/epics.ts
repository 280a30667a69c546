import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { pocLoginEpics } from './accounts/pocLoginEpics';
import { signOutEpics } from './accounts/signOutEpics';
import { checkoutEpics } from './checkout/checkoutEpics';
import { protectionEpics } from './insurance/protectionEpics';
import { campaignEpics } from './landing/campaignEpics';
import { landingEpics } from './landing/landingEpics';
import { spotlightEpics } from './landing/spotlights/spotlightEpics';
import { payRentEpics } from './payrent/payrentEpics';
import { referralEpics } from './rewards/referral/referralEpics';
import { trackEventEpics } from './shared/trackEventEpics';
import type { SuiteState } from './shared/state/SuiteState';
import { introBoxEpics } from './shell/introBoxes/introBoxEpics';
import { pushEpics } from './shell/push/pushEpics';
import { restrictedUserEpics } from './shell/restrictedUser/restrictedUserEpics';

/** Every action reaches the epics in this order. A new group takes the place that its remark gives it. */
export const veltoRootEpic: readonly AppEpic<SuiteState>[] = [
  ...trackEventEpics,
  // Here: the current locality.
  // Here: the search's suggestions.
  ...pushEpics,
  createToastEpics({ drawsToasts: true }),
  // Here: profiles.
  // Here: the premium plan's configuration.
  ...spotlightEpics,
  ...landingEpics,
  ...introBoxEpics,
  // Here: the premium plan's owner leads.
  // Here: the premium plan.
  ...signOutEpics,
  // Here: the other account services.
  // Here: the seller-style logins.
  // Here: fraud reports.
  // Here: the search and its cities.
  callbackEpics,
  ...checkoutEpics,
  ...restrictedUserEpics,
  // Here: the premium plan's payments.
  ...pocLoginEpics,
  ...payRentEpics,
  ...referralEpics,
  // Here: transactions.
  // Here: lending.
  ...campaignEpics,
  ...protectionEpics,
  // Here: the app's updates.
  // Here: the premium plan's second version.
];
