import { kycHomeSections } from './accounts/kyc/kycHomeSections';
import { brokerHomeSections } from './broker/brokerHomeSections';
import { pinningHomeSections } from './broker/pinning/pinningHomeSections';
import { mortgageHomeSections } from './broker/mortgage/dashboard/mortgageHomeSections';
import type { HomeSections } from './home/HomeSection';
import { leadsHomeSections } from './leads/home/leadsHomeSections';
import { ownerHomeSections } from './leads/ownerHome/ownerHomeSections';
import { campaignHomeSections } from './listings/campaign/campaignHomeSections';
import { scoresHomeSections } from './listings/scores/scoresHomeSections';
import { upgradesHomeSections } from './listings/upgrades/upgradesHomeSections';
import { brokerShopHomeSections } from './packages/brokerShop/brokerShopHomeSections';
import { myPackagesHomeSections } from './packages/myPackages/myPackagesHomeSections';
import { photoshootHomeSections } from './packages/photoshoots/photoshootHomeSections';
import { renewalHomeSections } from './packages/renewal/renewalHomeSections';
import { smallHomeSections } from './shared/homeCards/smallHomeSections';
import { trainingVideoHomeSections } from './shared/video/trainingVideoHome';
import { drawerHomeSections } from './shell/drawer/drawerHomeSections';
import { listingsHomeSections } from './listings/listingsHomeSections';

/** All cards of the home. A capability joins with its own, by the names of their places. */
export const homeSections: HomeSections = {
  ...smallHomeSections,
  ...trainingVideoHomeSections,
  ...kycHomeSections,
  ...drawerHomeSections,
  ...leadsHomeSections,
  ...listingsHomeSections,
  ...brokerHomeSections,
  ...pinningHomeSections,
  ...mortgageHomeSections,
  ...ownerHomeSections,
  ...renewalHomeSections,
  ...scoresHomeSections,
  ...campaignHomeSections,
  ...photoshootHomeSections,
  ...brokerShopHomeSections,
  ...myPackagesHomeSections,
  ...upgradesHomeSections,
};
