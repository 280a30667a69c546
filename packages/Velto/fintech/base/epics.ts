import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { brokerAuthEpics } from './accounts/brokerAuthEpics';
import { deleteAccountEpics } from './accounts/deleteAccountEpics';
import { payerProfileEpics } from './accounts/payerProfileEpics';
import { pocLoginEpics } from './accounts/pocLoginEpics';
import { profileEpics } from './accounts/profileEpics';
import { signOutEpics } from './accounts/signOutEpics';
import { userAuthEpics } from './accounts/userAuthEpics';
import { checkoutEpics } from './checkout/checkoutEpics';
import { insuranceEpics } from './insurance/insuranceEpics';
import { campaignEpics } from './landing/campaignEpics';
import { landingEpics } from './landing/landingEpics';
import { spotlightEpics } from './landing/spotlights/spotlightEpics';
import { homeLoanEpics } from './lending/homeLoan/homeLoanEpics';
import { subscriptionEpics } from './lending/subscription/subscriptionEpics';
import { payRentEpics } from './payrent/payrentEpics';
import { premiumEpics } from './premium/premiumEpics';
import { scratchCardEpics } from './rewards/cards/scratchCardEpics';
import { couponEpics } from './rewards/coupons/couponEpics';
import { referralEpics } from './rewards/referral/referralEpics';
import { rewardsEpics } from './rewards/rewardsEpics';
import { walletEpics } from './rewards/wallet/walletEpics';
import { contactEpics } from './search/contact/contactEpics';
import { filterEpics } from './search/filters/filterEpics';
import { locationEpics } from './search/places/locationEpics';
import { placesEpics } from './search/places/placesEpics';
import { shortlistEpics } from './search/places/shortlistEpics';
import { suggestionEpics } from './search/places/suggestionEpics';
import { propertyEpics } from './search/property/propertyEpics';
import { requirementEpics } from './search/requirement/requirementEpics';
import { resultsEpics } from './search/results/resultsEpics';
import { trackEventEpics } from './shared/trackEventEpics';
import { fraudReportEpics } from './support/fraud/fraudReportEpics';
import { supportChatEpics } from './support/person/supportChatEpics';
import { transactionEpics } from './transactions/transactionEpics';
import type { SuiteState } from './shared/state/SuiteState';
import { introBoxEpics } from './shell/introBoxes/introBoxEpics';
import { linkEpics } from './shell/links/linkEpics';
import { pushEpics } from './shell/push/pushEpics';
import { restrictedUserEpics } from './shell/restrictedUser/restrictedUserEpics';
import { appUpdateEpics } from './shell/update/appUpdateEpics';

/** Every action reaches the epics in this order. A new group takes the place that its remark gives it. */
export const veltoRootEpic: readonly AppEpic<SuiteState>[] = [
  ...trackEventEpics,
  ...locationEpics,
  ...suggestionEpics,
  ...pushEpics,
  ...linkEpics,
  createToastEpics({ drawsToasts: true }),
  ...profileEpics,
  ...spotlightEpics,
  ...landingEpics,
  ...introBoxEpics,
  ...premiumEpics,
  ...signOutEpics,
  ...supportChatEpics,
  ...userAuthEpics,
  ...brokerAuthEpics,
  ...fraudReportEpics,
  ...filterEpics,
  ...placesEpics,
  ...shortlistEpics,
  ...resultsEpics,
  ...propertyEpics,
  ...contactEpics,
  ...requirementEpics,
  callbackEpics,
  ...checkoutEpics,
  ...restrictedUserEpics,
  ...pocLoginEpics,
  ...walletEpics,
  ...payRentEpics,
  ...couponEpics,
  ...payerProfileEpics,
  ...deleteAccountEpics,
  ...referralEpics,
  ...scratchCardEpics,
  ...rewardsEpics,
  ...transactionEpics,
  ...homeLoanEpics,
  ...subscriptionEpics,
  ...campaignEpics,
  ...insuranceEpics,
  ...appUpdateEpics,
  // Here: the premium plan's second version.
];
