/*
 * Joins the shared campaign content epic to the seller store, giving it the address to ask and the
 * selector that finds the hooks data in seller state.
 */
import { getStoriesContentV2 } from '@tavreno/common/domain/campaigns/campaignUrls';
import { createCampaignContentEpic } from '@tavreno/common/domain/campaigns/createCampaignContentEpic';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../state/SellerState';
import { PocHookSelectors } from './PocHookSelectors';

export const promoHooksEpics: readonly AppEpic<SellerState>[] = [
  createCampaignContentEpic({ url: getStoriesContentV2, getHooksData: PocHookSelectors.getHooksData }),
];
