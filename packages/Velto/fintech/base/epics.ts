import { createOpenPaymentsEpic } from '@tavreno/common/domain/checkout/openPayments/createOpenPaymentsEpic';
import { introBoxEpics } from '@tavreno/common/domain/shell/introBoxEpics';
import { createTrackEventEpic } from '@tavreno/common/frame/analytics/createTrackEventEpic';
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
import { insuranceEpics } from './insurance/insuranceEpics';
import { campaignEpics } from './landing/campaignEpics';
import { landingEpics } from './landing/landingEpics';
import { spotlightEpics } from './landing/spotlights/spotlightEpics';
import { homeLoanEpics } from './lending/homeLoan/homeLoanEpics';
import { checkoutEpics } from './payrent/checkout/checkoutEpics';
import { payRentEpics } from './payrent/payrentEpics';
import { subscriptionEpics } from './payrent/subscription/subscriptionEpics';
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
import { tracker } from './shared/analytics';
import { fraudReportEpics } from './support/fraud/fraudReportEpics';
import { supportChatEpics } from './support/person/supportChatEpics';
import { transactionEpics } from './transactions/transactionEpics';
import type { SuiteState } from './shared/state/SuiteState';
import { linkEpics } from './shell/links/linkEpics';
import { pushEpics } from './shell/pushEpics';
import { restrictedUserEpics } from './shell/restrictedUser/restrictedUserEpics';
import { appUpdateEpics } from './shell/update/appUpdateEpics';

/** Every action reaches the epics in this order. */
export const veltoRootEpic: readonly AppEpic<SuiteState>[] = [
  createTrackEventEpic(tracker),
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
  createOpenPaymentsEpic(),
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
];
