/*
 * Reads the property form’s part of the store and works out what screens and events need from it,
 * such as progress, time spent, the listing cap and event labels. The form’s fields are reached
 * through sliceOf, so these selectors also give a result before the form has stored anything.
 * Lists and objects that follow from the state alone are memoized with createSelector, while
 * whatever depends on the clock is worked out afresh on each call. That second chain runs from
 * getScreenTimeSpent through the minutes and getLeadScore into the labels for events.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { getCampaignDetails } from '@tavreno/common/frame/network/campaign';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PreLoginSelectors } from '../../accounts/ownerPreLogin';
import { getResidentialActiveListingCounts } from '../../listings/counts/countSelectors';
import { ConfigSelectors } from '../../shared/configReducer';
import { getNewLocalityScreen } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State, SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { BasicDetailsSelectors } from './BasicDetailsSelectors';
import { getFilteredAmenities } from './getFilteredAmenities';
import { isLand } from './propertyForms';
import type { EstimatedPrice, FoundData, Landmark, SelectedAmenities, StepErrors } from './UploadForm';
import { PROPERTY_CATEGORIES, SERVICES } from './uploadPropertyOptions';
import type { UploadPropertyState } from './UploadPropertyState';
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import { sliceOf } from './uploadSlice';

export const UploadPropertySelectors = {
  getPropertyCategory: (): typeof PROPERTY_CATEGORIES => PROPERTY_CATEGORIES,
  getServiceMappedList: (): typeof SERVICES => SERVICES,
};

/**
 * Makes a selector for one field of the form. sliceOf may build a new merged object on each call,
 * but the field inside it keeps its reference, so components and memoized selectors that compare
 * by reference see no change. Selecting the whole slice would lose that.
 */
const part =
  <Name extends keyof UploadPropertyState>(name: Name) =>
  (state: State): UploadPropertyState[Name] =>
    sliceOf(state)[name];

export const getSelectedLandmark: (state: State) => Landmark = part('selectedLandmark');
export const getSearchLandmark: (state: State) => string = part('searchLandmark');
export const getLandmarkData: (state: State) => FoundData = part('landmarks');
export const getIsPinMoved: (state: State) => boolean = part('is_pin_moved');
export const getLocationVisibilityScale: (state: State) => number = part('location_visibility_scale');
/** Null until it is known. */
export const getEstimatedCostConfig: (state: State) => EstimatedPrice | null = part('estimatedCost');
export const getAmenitiesData: (state: State) => AnswerFields = part('amenitiesConfig');
export const getSelectedAmenities: (state: State) => SelectedAmenities = part('selectedAmenities');
export const getCurrentScreen: (state: State) => UploadScreen | undefined = part('currentScreen');
export const getStepErrors: (state: State) => Readonly<Record<UploadScreen, StepErrors>> = part('errors');
/** What each step asks for: a flat, a house or land, and rent, sale or land. */
export const getFormTypes: (state: State) => Readonly<Record<UploadScreen, string>> = part('formTypes');
/** Which amenities can be told, and how many of those that are counted. */
export const getEligibleAmenitiesV2 = (state: State): AnswerFields =>
  (state?.configReducer?.eligibleAmenitiesConfigV2 as AnswerFields | undefined) ?? NO_AMENITIES;
/**
 * One shared object, because a fresh {} on each call would make getAmenitySections recompute every
 * time. It may stand below its user, since getEligibleAmenitiesV2 reads it only when called, after
 * the module has loaded.
 */
const NO_AMENITIES: AnswerFields = {};
export const getAmenitySections = createSelector(
  [getAmenitiesData, getEligibleAmenitiesV2],
  getFilteredAmenities,
);

/** How much of all has been told, in per cent. */
export const getTotalScore = (state: State): number => {
  // The sum is held between 0 and 100, so scores of 40, 35 and 30 give 100 and not 105.
  const { basicInformation, propertyDetails, priceDetails } = sliceOf(state).score;
  return Math.min(100, Math.max(0, basicInformation + propertyDetails + priceDetails));
};

/** With the time on the step in sight. */
export const getScreenTimeSpent = (state: State): UploadPropertyState['screenTimeSpent'] => {
  // since is the moment from which time on the current step has not yet been added to the stored
  // times.
  const { screenTimeSpent: spent, currentScreen, since } = sliceOf(state);
  // With no step open or no start time there is nothing to add, and the stored object itself is
  // returned.
  if (!currentScreen || since === undefined) return spent;
  // If 20,000 ms are stored for the step and since lies 5,000 ms back, the step gets 25,000 and
  // the others stay as they are. Math.max keeps a device clock that was set back from taking time
  // away. The result is a new object on each call, so a subscription that compares by reference
  // would see a change every time.
  return { ...spent, [currentScreen]: (spent[currentScreen] ?? 0) + Math.max(0, Date.now() - since) };
};

/**
 * In milliseconds, like the times that are divided by it.
 */
const MINUTE = 60_000;

/**
 * Adds up the steps before rounding, so that short stays count together: 90,000 and 45,000 ms make
 * 2.25 minutes, which gives 2. Rounding each step first would give 2 and 1, so 3.
 */
export const getTotalSpendingTimeInMinutes = (spent: UploadPropertyState['screenTimeSpent']): number =>
  Math.round(Object.values(spent).reduce((sum, time) => sum + time, 0) / MINUTE);

/**
 * satisfies makes the compiler demand a title for each step, while as const keeps the exact texts
 * as types.
 */
export const STEP_TITLES = {
  BASIC_DETAILS: 'Basic details',
  PROPERTY_DETAILS: 'Property details',
  PRICE_DETAILS: 'Price details',
} as const satisfies Record<UploadScreen, string>;

/** The steps, for the header. */
export const getUpdatedHeaderState = createSelector([getStepErrors], (errors) =>
  UPLOAD_PROPERTY_SEQUENCE.map((screen) => {
    // Each step is judged by its own flag, so a later step can be done while an earlier one is
    // still open.
    const { validated } = errors[screen];
    return { screen, title: STEP_TITLES[screen], type: validated ? 'done' : 'open', validated } as const;
  }),
);

/**
 * Goes by the property type in finalPayload, not by the form types that getFormTypes returns.
 */
export const isPropertyTypeAgriculturedOrPlotUtil = (state: State): boolean =>
  isLand(sliceOf(state).finalPayload.PROPERTY_DETAILS.property_type);

/** Whether as many homes are live as the seller may have. Without a cap nobody is kept from posting. */
export const isListingCapExceeded = createSelector(
  [
    (state: SellerState) => getResidentialActiveListingCounts(state),
    (state: SellerState) => numberOf(getProfileDetails(state)?.listing_cap),
    BasicDetailsSelectors.getLookingToBD,
  ],
  ({ buy, rent }, listingCap, service) => {
    // Homes for sale and for rent share one cap: with a cap of 5, 2 for sale and 3 to let reach
    // it, since equality already counts as exceeded. A cap of 0 means that there is none, so the
    // first test must stay, or a count of 0 would block posting.
    const count = buy + rent;
    return { isCapExceed: listingCap > 0 && count >= listingCap, count, listingCap, service };
  },
);

export const getPreLoginUserName = (state: State): string => PreLoginSelectors.getPreLoginData(state).name;
/**
 * A number held in the form’s extraData comes first. An empty one falls through to the number from
 * the pre-login flow.
 */
export const getPhoneNumberFromPreLoginFlow = (state: State): string =>
  sliceOf(state).extraData.phoneNumber || PreLoginSelectors.getPreLoginData(state).phone.value;

/** For events. */
export const getProfileIdAndLoginState = createSelector(
  [UserSelectors.getProfileUuid, UserSelectors.getIsLoggedIn],
  (profile_id, login_state) => ({ profile_id: profile_id ?? '', login_state }),
);

/** How likely the owner is to post: by what has been told, and the minutes that it took. */
export const getLeadScore = (state: State): number =>
  getTotalScore(state) + getTotalSpendingTimeInMinutes(getScreenTimeSpent(state));

/** What the form’s events carry. */
export const getGaLabelsForOwnerSelfUpload = (state: SellerState): AnswerFields => {
  // Read once because it goes out under two keys, service_type and service.
  const service = BasicDetailsSelectors.getLookingToBD(state);
  // Decides more than login_state: without a token the labels also carry name and phone, and with
  // one both keys are left out altogether rather than sent empty.
  const isLoggedIn = Boolean(UserSelectors.getLoginAuthToken(state));
  return {
    property_type: BasicDetailsSelectors.getPropertyCategoryBD(state),
    service_type: service,
    login_state: isLoggedIn,
    customerTypeCD: UserSelectors.getIsOwner(state)
      ? SELLER_CONSTANTS.OWNER
      : UserSelectors.getUserType(state),
    lead_score: getLeadScore(state),
    traffic_sourcemedium: textOf(fieldsOf(getCampaignDetails()).sourcemedium) || 'direct / none',
    ...(!isLoggedIn && {
      name: getPreLoginUserName(state),
      phone: getPhoneNumberFromPreLoginFlow(state),
    }),
    city: BasicDetailsSelectors.getSearchCityBD(state)?.name ?? '',
    service,
    new_locality_screen: getNewLocalityScreen(state),
  };
};

/** Whoever posts before the countdown ends gets one enquiry more. */
export const isPropertyCreationUnderThreshold = (state: State): boolean =>
  ConfigSelectors.getFomoTimerEligibility(state) &&
  !ConfigSelectors.getFomoTimerFinished(state) &&
  ConfigSelectors.getFomoTimerDuration(state) > 0;

/** All that the form offers has come. */
export const hasInitialData = (state: State): boolean => {
  const { propertyTypes, amenitiesConfig, bhks, flowConstantData } = sliceOf(state);
  // One empty list among the four is enough to make the answer false, so a list added here also
  // holds back whoever waits for the data.
  const lists = [
    propertyTypes,
    amenitiesConfig,
    bhks,
    flowConstantData.listing_feature_property_type_mappings,
  ];
  return lists.every((list) => !isEmpty(list));
};
