import { createCampaignContentEpic } from '@tavreno/common/domain/campaigns/createCampaignContentEpic';
import { getStoriesContentV2 } from '@tavreno/common/domain/campaigns/campaignUrls';
import { PocHookSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';
import { storiesEpic } from '@tavreno/common/domain/campaigns/stories/storiesEpic';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { signOut } from './accounts/signOut';
import { landingEpics } from './landing/landingEpics';
import { fetchVeltoSpotlights } from './landing/spotlights/spotlightsEpic';
import { trackEvents } from './shared/trackEvents';
import { introBoxVisibilityHandler } from './shell/introBoxes/introBoxVisibilityHandler';
import { pushNotificationDetailsSetFCMToken, sendFCMForLoggedInUser } from './shell/push/registerDevice';
import { checkRestrictedUser } from './shell/restrictedUser/checkRestrictedUser';

/** Every action reaches the epics in this order. A new group takes the place that its remark gives it. */
export const veltoRootEpic = [
  trackEvents,
  // Here: the current locality, the search's suggestions.
  pushNotificationDetailsSetFCMToken,
  sendFCMForLoggedInUser,
  createToastEpics({ drawsToasts: true }),
  // Here: profiles, the premium plan's configuration.
  fetchVeltoSpotlights,
  ...landingEpics,
  introBoxVisibilityHandler,
  // Here: the premium plan.
  signOut,
  // Here: the other account services, fraud reports, the search and its cities.
  callbackEpics,
  // Here: payments.
  checkRestrictedUser,
  // Here: the premium plan's payments, the pay-rent logins, paying rent.
  createCampaignContentEpic({ url: getStoriesContentV2, getHooksData: PocHookSelectors.getHooksData }),
  storiesEpic,
  // Here: insurance, the app's updates, the premium plan's second version.
];
