import { createSelector } from '@reduxjs/toolkit';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { DEFAULT_SELLER_CONFIG, type SellerConfig } from './sellerConfig';
import type { PartialSellerState as State } from './state/SellerState';

const setting =
  <Name extends keyof SellerConfig>(name: Name) =>
  (state: State): SellerConfig[Name] =>
    state?.abTesting?.[name] ?? DEFAULT_SELLER_CONFIG[name];

/** A record that was sent as its JSON text. */
const record = (name: 'chatSamplingRate' | 'ownerMlBotConfig') =>
  createSelector([setting(name)], (text): Record<string, unknown> => {
    try {
      return fieldsOf(JSON.parse(text));
    } catch {
      return {};
    }
  });

// New ways of the app that can be switched on from afar.
export const getEnableActivationsFlow = setting('enableActivationsFlow');
export const getTrelvisBuyFilterApiFlag = setting('trelvisBuyFilter');
export const getTrelvisPGFilterApiFlag = setting('trelvisPGFilter');
export const getRentRelevanceV2 = setting('rentRelevanceV2');
export const getNameCityExpValue = setting('nameCityExp');
export const getNewLocalityScreen = setting('newLocalityScreen');
/** A landmark may stand for a locality that nobody knows. */
export const getLandmarkAsLocalityExp = setting('landmarkAsLocalityExp');
export const getNewSerpCitySearch = setting('newSerpCitySearch');
export const getOptimizedGenericCompsVisibility = setting('optimizedGenericComps');
export const getOwnerNewLoginFlow = setting('ownerNewLoginFlow');
export const getVerifyNonTruecaller = setting('verifyNonTruecaller');
export const getSelfUploadRnValue = setting('selfUploadRn');
export const getShowNewListingsScreen = setting('showNewListingsScreen');
export const getShowRatingModal = setting('showRatingModal');
export const getShowSVWebview = setting('showSVWebview');
/** Then a chat is the only way to answer leads. */
export const getShowTavrenoChatBtnForFreeSeller = setting('showTavrenoChatBtnForFreeSeller');
export const getEnhanceReverseMarketplace = setting('enhanceReverseMarketplace');
export const getSkipORScreenValue = setting('skipORScreen');
export const isLcsOwnerDasboard = setting('lcsOwnerDashboard');
export const isLqsExpEnabled = setting('lqsExp');

// What else is told from there.
export const getMissedCallPhoneNoValue = setting('missedCallPhoneNo');
export const getOwnerPostViaWaNumber = setting('ownerPostViaWaNumber');
export const getOwnerSupplyCallbackLeadScore = setting('ownerSupplyCallbackLeadScore');
// Who sees campaigns: "variantA".
export const getPocHookSellerHomepage = setting('pocHookSellerHomepage');
export const getPocHookSellerProfile = setting('pocHookSellerProfile');
/** "default", "variantA" or "variantB". */
export const getPackageUIExpValue = setting('packageUIExp');
/** How often the run of each kind is measured, from 0 to 1. */
export const getChatSamplingRate = record('chatSamplingRate');
/** How many people see a listing with a package, day by day. Empty when nobody has told. */
export const getGraphInsightData = createSelector(setting('graphInsightData'), (text): readonly number[] => {
  try {
    const views: unknown = JSON.parse(text);
    return Array.isArray(views) ? views.map(numberOf) : [];
  } catch {
    return [];
  }
});

export const AbTestingSelectors = {
  /** 0 for none, else one of three pictures. */
  getSellerListingPageHook: setting('sellerListingPageHook'),
  getSellerListingDeleteHook: setting('sellerListingDeleteHook'),
  getContactCustomerSupportNumber: setting('contactCustomerSupportNumber'),
  getBonusLeadExpiryTime: (state: State): number =>
    setting('bonusLeadExpiryTime')(state) || APP_CONSTANTS.DEFAULT_BONUS_LEAD_EXPIRY_TIME,
  getOtpPosition: setting('otpPosition'),
  getEnquiriesScoringExp: setting('enquiriesScoringExp'),
  getOwnerMlBotConfig: record('ownerMlBotConfig'),
};
