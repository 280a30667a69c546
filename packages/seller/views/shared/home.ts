/*
 * Holds what a seller's home shows: advice cards, news, offers and discounts, counts of listings
 * and leads, tour and tooltip marks, and campaign charts. Actions from here and from the campaign
 * and package modules go through one reducer, which mostly swaps a whole field for the payload.
 * The selectors read the fields back and supply an empty value while the slice is absent. Four
 * marks are stored on the phone and survive a sign-out; everything else goes back to its starting
 * value then. Fetch actions ask for data, and a matching set or success action brings the result
 * into the state.
 */
import { createAction, createSelector } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import {
  campaignKey,
  setHomeAMProjectsChartData,
  type CampaignDay,
} from '../listings/campaign/campaignActions';
import {
  fetchOwnerFestiveDisountSuccess,
  flashDiscountFetchedSuccess,
  resetSelectedAddOn,
  resetSelectedOffer,
  setGenericDiscount,
  setPromoBanners,
  setRenewDiscount,
  setSegementedOffers,
  setSelectedAddOn,
  setSelectedOffer,
  setUpsellDiscount,
} from '../packages/offers/offerActions';
import { setLatestListingsPackageInfo, setOpportunityID } from '../packages/owner/opportunityActions';
import type { ListingDiscountRecord } from '../packages/pricing/listingDiscounts';
import type { OfferCoupon, OwnerOffer } from '../packages/pricing/offers';
import type { SelectedAddOn } from '../packages/pricing/orderPrice';
import type { SegmentedOffers } from '../packages/pricing/parseSegmentedOffersData';
import type { FlashDiscountData } from '../packages/pricing/vouchers';
import { DiscountSelectors } from './guestDiscount';
import type { PartialSellerState as State } from './state/SellerState';

/** How many listings of each service stand where: `listingsBuyActiveCount` …, as the back end names them. */
export type ListingsMeta = Readonly<Record<string, number>>;

/** How many enquiries there are about each service's listings. Empty until they have been counted. */
export interface LeadsMeta {
  /**
   * Undefined means not yet counted, which differs from a count of 0.
   */
  leadsBuyCount?: number;
  leadsRentCount?: number;
  /** Commercial listings have no PGs. */
  leadsPgCount?: number;
  leadsCount?: number;
}

interface TrainingVideo {
  showVideo: boolean;
  videoUrl: string;
}

/** What the back end has to say on a seller’s home. */
export interface DashboardCards {
  readonly monetization: readonly AnswerFields[];
  readonly actionCards: readonly AnswerFields[];
  readonly renewal: { readonly isEligibleForRenewal: boolean; readonly opportunityStatus: string };
}

/**
 * Only the fields named in `MARKS` are stored; the others begin at `start` whenever the app is
 * launched.
 */
interface HomeState {
  dashboardCards: DashboardCards;
  newsData: readonly AnswerFields[];
  isFetchingNews: boolean;
  isNewsError: boolean;
  /**
   * Null until `setOpportunityID` arrives. It may be a number or a string, so a strict comparison
   * between 7 and "7" fails.
   */
  opportunityId: number | string | null;
  latestListingsPackageInfo: AnswerFields;
  flashDiscountData: FlashDiscountData;
  /** For everybody … */
  ownerOffers: readonly OwnerOffer[];
  /** … and for owners like this one. */
  segmentedOffers: SegmentedOffers;
  genericDiscount: readonly OfferCoupon[];
  ownerRenewData: readonly ListingDiscountRecord[];
  ownerUpsellData: readonly ListingDiscountRecord[];
  promoBanners: readonly AnswerFields[];
  /**
   * An empty object stands for no choice. Readers can take a field from it without a null check,
   * but must test that field, since the object itself is truthy even when nothing is chosen.
   */
  selectedOffer: OfferCoupon;
  selectedAddOn: readonly SelectedAddOn[];
  /** The tabs that the tour points at are there. */
  canOwnerTourStart: boolean;
  isOwnerTourDone: boolean;
  /** The video about posting has played by itself. */
  isAutoPlayVideoShown: boolean;
  /**
   * Stored across launches, so it counts over the life of the installation and not per session.
   */
  dashBoardTooltipCount: number;
  listingsMeta: ListingsMeta;
  commercialsListingsMeta: ListingsMeta;
  leadsMeta: LeadsMeta;
  commercialsLeadsMeta: LeadsMeta;
  /** Teaches how to post a property. */
  listingUploadTrainingVideo: TrainingVideo;
  showTutorialVideoTooltips: boolean;
  /** Since the app was started. */
  isUploadListingTooltipShown: boolean;
  uploadListingTooltipCount: number;
  /** What a seller’s home says in the language of their region. */
  regionalLanguageText: RegionalTexts;
  /** How the advertisements for an owner’s listings fare, by `campaignKey`. */
  chartsListingData: Readonly<Record<string, readonly CampaignDay[]>>;
}

type RegionalTexts = Readonly<Record<string, string>>;

/**
 * Writes to the store, whatever "get" suggests. The payload replaces the earlier counts whole, so
 * a sender has to pass all of them: after `{ a: 1, b: 2 }`, sending `{ a: 3 }` leaves no `b`.
 */
export const getListingsMetaInStore = createAction<{ listingsMeta: ListingsMeta }>(
  'GET_LISTINGS_META_IN_STORE',
);
/**
 * Carries its counts as `listingsMeta` too, and the reducer files them under
 * `commercialsListingsMeta`. The action type alone keeps the two sets apart.
 */
export const setCommercialListingMetaInStore = createAction<{ listingsMeta: ListingsMeta }>(
  'SET_COMMERCIAL_LISTING_META_IN_STORE',
);

/**
 * Replaces the lead counts whole, as the listing counts above are replaced; a count left out
 * becomes undefined, not 0.
 */
export const getLeadsMetaInStore = createAction<{ leadsMeta: LeadsMeta }>('GET_LEADS_META_IN_STORE');
/**
 * Unlike its listings counterpart, its payload uses the state's own field name,
 * `commercialsLeadsMeta`.
 */
export const getCommercialLeadsMetaInStore = createAction<{ commercialsLeadsMeta: LeadsMeta }>(
  'GET_COMMERCIAL_LEADS_META_IN_STORE',
);

/**
 * The reducer has no case for this request, so the state changes only when
 * `setListingUploadTrainingVideo` follows.
 */
export const fetchListingUploadTrainingVideo = createAction('FETCH_LISTING_UPLOAD_TRAINING_VIDEO');
export const setListingUploadTrainingVideo = createAction<TrainingVideo>('SET_LISTING_UPLOAD_TRAINING_VIDEO');
export const setShowTutorialVideoTooltips = createAction<boolean>('SET_SHOW_TUTORIAL_VIDEO_TOOLTIPS');
/**
 * Takes the new total and not a step: if the tooltip has been shown 2 times, the next showing must
 * send 3.
 */
export const setUploadListingTooltipShownCount = createAction<number>(
  'SET_UPLOAD_LISTING_TOOLTIP_SHOWN_COUNT',
);
/**
 * Marks the tooltip as shown for this session only. The count set by the action above is the part
 * that outlives a restart.
 */
export const setListingUploadTooltipShown = createAction<boolean>('SET_LISTING_UPLOAD_TOOLTIP_SHOWN');

export const fetchDashboardCards = createAction('FETCH_DASHBOARD_CARDS');
/**
 * The payload replaces `dashboardCards` entirely, so it must bring all three parts. `renewal` in
 * particular has to be there, because the eligibility selector reads a field from it without a
 * check.
 */
export const fetchedDashboardCardsSuccess = createAction<DashboardCards>('FETCHED_DASHBOARD_CARDS_SUCCESS');

export const fetchRegionalLanguageText = createAction('FETCH_REGIONAL_LANGUAGE_TEXT');
export const setRegionalLanguageText = createAction<RegionalTexts>('SET_REGIONAL_LANGUAGE_TEXT');

/** What has happened to homes in a city. */
export const fetchingNews = createAction<{ cityName: string }>('FETCHING_NEWS');
/**
 * Ends a load whether it succeeded or failed. `data` is written in both cases, so a sender
 * reporting an error decides by it whether the old news stays or goes.
 */
export const setSellerNews = createAction<{ error: boolean; data: readonly AnswerFields[] }>(
  'SET_SELLER_NEWS',
);

/**
 * Takes a boolean, so the tour can also be marked as not done. The mark is stored, and a seller
 * who signs out and in again keeps it.
 */
export const setOwnerIntroTourCompletionStatus = createAction<boolean>(
  'SET_OWNER_INTRO_TOUR_COMPLETION_STATUS',
);
export const setOwnerTourCanBeStarted = createAction<boolean>('SET_OWNER_TOUR_CAN_BE_STARTED');
export const setAutoPlayVideoShown = createAction<boolean>('SET_AUTO_PLAY_VIDEO_SHOWN');
export const setDashBoardTooltipCount = createAction<number>('SET_DASHBOARD_TOOLTIP_COUNT');

/**
 * Serves three purposes: the reducer's first state, the base of the state after a sign-out, and
 * the fallback of several selectors. As these selectors hand out the same objects each time, an
 * absent slice doesn't look like a change to components that compare by reference.
 */
const start: HomeState = {
  dashboardCards: {
    monetization: [],
    actionCards: [],
    renewal: { isEligibleForRenewal: false, opportunityStatus: '' },
  },
  newsData: [],
  isFetchingNews: false,
  isNewsError: false,
  opportunityId: null,
  latestListingsPackageInfo: {},
  flashDiscountData: {},
  ownerOffers: [],
  segmentedOffers: { offers: [] },
  genericDiscount: [],
  ownerRenewData: [],
  ownerUpsellData: [],
  promoBanners: [],
  selectedOffer: {},
  selectedAddOn: [],
  canOwnerTourStart: false,
  isOwnerTourDone: false,
  isAutoPlayVideoShown: false,
  dashBoardTooltipCount: 0,
  listingsMeta: {},
  commercialsListingsMeta: {},
  leadsMeta: {},
  commercialsLeadsMeta: {},
  listingUploadTrainingVideo: { showVideo: false, videoUrl: '' },
  showTutorialVideoTooltips: false,
  isUploadListingTooltipShown: false,
  uploadListingTooltipCount: 0,
  regionalLanguageText: {},
  chartsListingData: {},
};

/**
 * This one list decides both what is stored and what survives a sign-out, so a name added here
 * gets both. Example: with `dashBoardTooltipCount` 3 and `listingsMeta` filled, signing out leaves
 * the count at 3 and empties `listingsMeta`. Don't add anything that belongs to one account, as
 * the next person to sign in would inherit it.
 */
const MARKS = [
  'uploadListingTooltipCount',
  'dashBoardTooltipCount',
  'isOwnerTourDone',
  'isAutoPlayVideoShown',
] as const;

/** What the seller home shows, and others read. */
export const home: Slice<HomeState> = {
  reducer: createImmutableReducer<HomeState>(start, (on) => {
    on(fetchedDashboardCardsSuccess, (state, dashboardCards) => ({ ...state, dashboardCards }));
    // Leaves `newsData` alone, so earlier news can stay on the screen during a reload, and clears
    // the error of the last attempt.
    on(fetchingNews, (state) => ({ ...state, isFetchingNews: true, isNewsError: false }));
    on(setSellerNews, (state, { error, data }) => ({
      ...state,
      newsData: data,
      isFetchingNews: false,
      isNewsError: error,
    }));
    on(setOpportunityID, (state, { opportunityId }) => ({ ...state, opportunityId }));
    on(setLatestListingsPackageInfo, (state, { data }) => ({ ...state, latestListingsPackageInfo: data }));
    on(flashDiscountFetchedSuccess, (state, flashDiscountData) => ({ ...state, flashDiscountData }));
    // Kept apart from the segmented offers so that either request may finish first or be repeated
    // without wiping the other's result.
    on(fetchOwnerFestiveDisountSuccess, (state, { offers }) => ({ ...state, ownerOffers: offers }));
    // `getOwnerOffers` appends these to the general offers and leaves out those whose coupon code
    // is already among them. General A, B and segmented B, C give A, B, C, where B is the general
    // one.
    on(setSegementedOffers, (state, segmentedOffers) => ({ ...state, segmentedOffers }));
    on(setGenericDiscount, (state, { genericDiscount }) => ({ ...state, genericDiscount }));
    on(setRenewDiscount, (state, ownerRenewData) => ({ ...state, ownerRenewData }));
    on(setUpsellDiscount, (state, ownerUpsellData) => ({ ...state, ownerUpsellData }));
    on(setPromoBanners, (state, promoBanners) => ({ ...state, promoBanners }));
    on(setSelectedOffer, (state, selectedOffer) => ({ ...state, selectedOffer }));
    // Goes back to the very object in `start`, so resetting twice doesn't change the field's
    // reference.
    on(resetSelectedOffer, (state) => ({ ...state, selectedOffer: start.selectedOffer }));
    on(setSelectedAddOn, (state, selectedAddOn) => ({ ...state, selectedAddOn }));
    on(resetSelectedAddOn, (state) => ({ ...state, selectedAddOn: start.selectedAddOn }));
    on(setOwnerTourCanBeStarted, (state, canOwnerTourStart) => ({ ...state, canOwnerTourStart }));
    on(setOwnerIntroTourCompletionStatus, (state, isOwnerTourDone) => ({ ...state, isOwnerTourDone }));
    on(setAutoPlayVideoShown, (state, isShown) => ({ ...state, isAutoPlayVideoShown: isShown }));
    on(setDashBoardTooltipCount, (state, count) => ({ ...state, dashBoardTooltipCount: count }));
    on(getListingsMetaInStore, (state, { listingsMeta }) => ({ ...state, listingsMeta }));
    // Renames the payload's field. Spreading the payload instead would overwrite the counts of the
    // other listings.
    on(setCommercialListingMetaInStore, (state, { listingsMeta }) => ({
      ...state,
      commercialsListingsMeta: listingsMeta,
    }));
    on(getLeadsMetaInStore, (state, { leadsMeta }) => ({ ...state, leadsMeta }));
    on(getCommercialLeadsMetaInStore, (state, { commercialsLeadsMeta }) => ({
      ...state,
      commercialsLeadsMeta,
    }));
    on(setListingUploadTrainingVideo, (state, video) => ({ ...state, listingUploadTrainingVideo: video }));
    on(setShowTutorialVideoTooltips, (state, shows) => ({ ...state, showTutorialVideoTooltips: shows }));
    on(setUploadListingTooltipShownCount, (state, count) => ({ ...state, uploadListingTooltipCount: count }));
    on(setRegionalLanguageText, (state, regionalLanguageText) => ({ ...state, regionalLanguageText }));
    // Merges by key where other cases replace: the days of one campaign are swapped and those of
    // the rest stay. The key needs both ids, since a project can have its days under more than one
    // slot.
    on(setHomeAMProjectsChartData, (state, { ownerAMProjectsChartData: days, projectId, slotId }) => ({
      ...state,
      chartsListingData: { ...state.chartsListingData, [campaignKey(projectId, slotId)]: days },
    }));
    on(setListingUploadTooltipShown, (state, isShown) => ({
      ...state,
      isUploadListingTooltipShown: isShown,
    }));
  }),
  stored: { key: 'home', only: [...MARKS] },
  // What this phone has shown once stays shown.
  onSignOut: (state) => ({ ...start, ...Object.fromEntries(MARKS.map((mark) => [mark, state[mark]])) }),
};

/**
 * Makes a selector for one news field, typed as that field. `getSellerNews` combines three of them
 * through `createSelector`, which returns the same object until one of the three changes; building
 * a new object on each call would make components render again for nothing.
 */
const newsField =
  <Name extends 'newsData' | 'isFetchingNews' | 'isNewsError'>(name: Name) =>
  (state: State): HomeState[Name] =>
    state?.home?.[name] ?? start[name];

/**
 * Includes the guest discount's selectors, so callers find both in one object; a selector added
 * below under the same name would replace the spread one. `state` and each slice may be absent,
 * hence the optional chains and fallbacks. One selector reads the `npsSeller` slice instead of
 * `home`.
 */
export const HomeSelectors = {
  ...DiscountSelectors,
  getDashboardCards: (state: State): DashboardCards => state?.home?.dashboardCards ?? start.dashboardCards,
  getRenewalPackage: (state: State) => state?.home?.dashboardCards?.renewal ?? start.dashboardCards.renewal,
  getIsUserEligibleForRenewal: (state: State): boolean =>
    state?.home?.dashboardCards?.renewal.isEligibleForRenewal ?? false,
  getSellerNews: createSelector(
    [newsField('newsData'), newsField('isFetchingNews'), newsField('isNewsError')],
    (newsData, isFetchingNews, isNewsError) => ({ newsData, isFetchingNews, isNewsError }),
  ),
  getOpportunityId: (state: State) => state?.home?.opportunityId ?? null,
  // Falls back to a shared empty object. A literal `{}` here would be a new reference on each call
  // and count as a change.
  getFlashDiscountData: (state: State): FlashDiscountData =>
    state?.home?.flashDiscountData ?? EMPTY_STATE.OBJECT,
  /** All that hold for an owner, whichever request has brought them. */
  getOwnerOffers: createSelector(
    [
      (state: State) => state?.home?.ownerOffers ?? start.ownerOffers,
      (state: State) => state?.home?.segmentedOffers ?? start.segmentedOffers,
    ],
    (everybodys, { offers }): readonly OwnerOffer[] => [
      ...everybodys,
      ...offers.filter(({ couponCode }) => !everybodys.some((one) => one.couponCode === couponCode)),
    ],
  ),
  getOwnerRenewData: (state: State): readonly ListingDiscountRecord[] =>
    state?.home?.ownerRenewData ?? EMPTY_STATE.ARRAY,
  getOwnerUpsellData: (state: State): readonly ListingDiscountRecord[] =>
    state?.home?.ownerUpsellData ?? EMPTY_STATE.ARRAY,
  getGenericDiscountOwner: (state: State): readonly OfferCoupon[] =>
    state?.home?.genericDiscount ?? EMPTY_STATE.ARRAY,
  getPromoBanners: (state: State): readonly AnswerFields[] => state?.home?.promoBanners ?? EMPTY_STATE.ARRAY,
  getSelectedOffer: (state: State): OfferCoupon => state?.home?.selectedOffer ?? EMPTY_STATE.OBJECT,
  getSelectedAddOn: (state: State): readonly SelectedAddOn[] =>
    state?.home?.selectedAddOn ?? EMPTY_STATE.ARRAY,
  getOwnerTourCanBeStarted: (state: State): boolean => state?.home?.canOwnerTourStart ?? false,
  getOwnerHomeTabTourStatus: (state: State): boolean => state?.home?.isOwnerTourDone ?? false,
  getAutoPlayVideoShown: (state: State): boolean => state?.home?.isAutoPlayVideoShown ?? false,
  getDashBoardTooltipCount: (state: State): number => state?.home?.dashBoardTooltipCount ?? 0,
  getListingUploadTrainingVideoUrl: (state: State): string =>
    state?.home?.listingUploadTrainingVideo?.videoUrl ?? '',
  getListingsMeta: (state: State): ListingsMeta => state?.home?.listingsMeta ?? EMPTY_STATE.OBJECT,
  getCommercialsListingsMeta: (state: State): ListingsMeta =>
    state?.home?.commercialsListingsMeta ?? EMPTY_STATE.OBJECT,
  // Empty both before the counts arrive and while the slice is absent; callers can't tell these
  // two cases apart.
  getLeadsMeta: (state: State): LeadsMeta => state?.home?.leadsMeta ?? EMPTY_STATE.OBJECT,
  getCommercialsLeadsMeta: (state: State): LeadsMeta =>
    state?.home?.commercialsLeadsMeta ?? EMPTY_STATE.OBJECT,
  // Says whether the training video itself is to be shown. The next selector is about its
  // tooltips, a separate flag with its own action.
  getShowTutorial: (state: State): boolean => state?.home?.listingUploadTrainingVideo?.showVideo ?? false,
  getShowTutorialVideoTooltips: (state: State): boolean => state?.home?.showTutorialVideoTooltips ?? false,
  getIsUploadListingTooltipShown: (state: State): boolean =>
    state?.home?.isUploadListingTooltipShown ?? false,
  getRegionalLanguageText: (state: State): RegionalTexts =>
    state?.home?.regionalLanguageText ?? start.regionalLanguageText,
  // Look up a campaign's days with `campaignKey(projectId, slotId)`, the same function the reducer
  // writes with; a campaign not yet loaded gives undefined.
  getChartsListingData: (state: State): HomeState['chartsListingData'] =>
    state?.home?.chartsListingData ?? EMPTY_STATE.OBJECT,
  /** The link by which a seller verifies a listing. */
  getSVTokenValue: (state: State): string => state?.npsSeller?.selfVerifyToken ?? '',
  // Survives restarts, whereas `getIsUploadListingTooltipShown` starts at false with each launch.
  getUploadListingTooltipCount: (state: State): number => state?.home?.uploadListingTooltipCount ?? 0,
};
