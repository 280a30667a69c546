/*
 * Adds the campaign of the listing in front to the home, provided that `showListingScore` agrees
 * and the listing has a slot to show.
 */
import type { HomeSections } from '../../home/HomeSection';
import { getShownListing, showListingScore } from '../chosen/shownListing';
import { ShownListingCampaign } from './AudienceMaximizerCard';
import { getOwnerAmSlotInfo } from './getOwnerAmSlotInfo';

export const campaignHomeSections: HomeSections = {
  AUDIENCE_MAXIMIZER: {
    isShown: (state) =>
      showListingScore(state) && getOwnerAmSlotInfo({ listingData: getShownListing(state) }).visible,
    getComponent: () => ShownListingCampaign,
  },
};
