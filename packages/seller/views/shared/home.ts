import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { DiscountSelectors } from './guestDiscount';
import type { PartialSellerState as State } from './state/SellerState';

/** How many listings of each service stand where: `listingsBuyActiveCount` …, as the back end names them. */
export type ListingsMeta = Readonly<Record<string, number>>;

/** How many enquiries there are about each service's listings. Empty until they have been counted. */
export interface LeadsMeta {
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

interface HomeState {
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
}

export const getListingsMetaInStore = createAction<{ listingsMeta: ListingsMeta }>(
  'GET_LISTINGS_META_IN_STORE',
);
export const setCommercialListingMetaInStore = createAction<{ listingsMeta: ListingsMeta }>(
  'SET_COMMERCIAL_LISTING_META_IN_STORE',
);

export const getLeadsMetaInStore = createAction<{ leadsMeta: LeadsMeta }>('GET_LEADS_META_IN_STORE');
export const getCommercialLeadsMetaInStore = createAction<{ commercialsLeadsMeta: LeadsMeta }>(
  'GET_COMMERCIAL_LEADS_META_IN_STORE',
);

export const setListingUploadTrainingVideo = createAction<TrainingVideo>('SET_LISTING_UPLOAD_TRAINING_VIDEO');
export const setShowTutorialVideoTooltips = createAction<boolean>('SET_SHOW_TUTORIAL_VIDEO_TOOLTIPS');
export const setUploadListingTooltipShownCount = createAction<number>(
  'SET_UPLOAD_LISTING_TOOLTIP_SHOWN_COUNT',
);
export const setListingUploadTooltipShown = createAction<boolean>('SET_LISTING_UPLOAD_TOOLTIP_SHOWN');

const start: HomeState = {
  listingsMeta: {},
  commercialsListingsMeta: {},
  leadsMeta: {},
  commercialsLeadsMeta: {},
  listingUploadTrainingVideo: { showVideo: false, videoUrl: '' },
  showTutorialVideoTooltips: false,
  isUploadListingTooltipShown: false,
  uploadListingTooltipCount: 0,
};

/** What the seller home shows, and others read. */
export const home: Slice<HomeState> = {
  reducer: createImmutableReducer<HomeState>(start, (on) => {
    on(getListingsMetaInStore, (state, { listingsMeta }) => ({ ...state, listingsMeta }));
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
    on(setListingUploadTooltipShown, (state, isShown) => ({
      ...state,
      isUploadListingTooltipShown: isShown,
    }));
  }),
  stored: { key: 'home', only: ['uploadListingTooltipCount'] },
  onSignOut: 'clear',
};

export const HomeSelectors = {
  ...DiscountSelectors,
  getListingsMeta: (state: State): ListingsMeta => state?.home?.listingsMeta ?? EMPTY_STATE.OBJECT,
  getCommercialsListingsMeta: (state: State): ListingsMeta =>
    state?.home?.commercialsListingsMeta ?? EMPTY_STATE.OBJECT,
  getLeadsMeta: (state: State): LeadsMeta => state?.home?.leadsMeta ?? EMPTY_STATE.OBJECT,
  getCommercialsLeadsMeta: (state: State): LeadsMeta =>
    state?.home?.commercialsLeadsMeta ?? EMPTY_STATE.OBJECT,
  getShowTutorial: (state: State): boolean => state?.home?.listingUploadTrainingVideo?.showVideo ?? false,
  getShowTutorialVideoTooltips: (state: State): boolean => state?.home?.showTutorialVideoTooltips ?? false,
  getIsUploadListingTooltipShown: (state: State): boolean =>
    state?.home?.isUploadListingTooltipShown ?? false,
  getUploadListingTooltipCount: (state: State): number => state?.home?.uploadListingTooltipCount ?? 0,
};
