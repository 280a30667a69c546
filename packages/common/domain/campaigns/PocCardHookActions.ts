import { createAction } from '@reduxjs/toolkit';
import type { CAMPAIGN_TYPES, CampaignData } from '../../shared/constants/campaigns';

/** A picture that leads somewhere. */
export interface Hook {
  id?: string | number;
  /** What the picture says, for those who can't see it. */
  title?: string;
  contentUrl: string;
  redirectionUrl?: string;
}

export interface HookCampaign {
  campaignType: typeof CAMPAIGN_TYPES.HOOKS;
  /** One of `HOOK_TYPES`, or a form that this version doesn't know. */
  componentType: string;
  content: readonly Hook[];
}

export type HooksData = CampaignData<HookCampaign>;

const PREFIX = 'POC_CARD_HOOK/';

export const PocCardHookActionTypes = {
  FETCH_CONTENT: `${PREFIX}FETCH_CONTENT`,
  FETCH_CONTENT_SUCCESS: `${PREFIX}FETCH_CONTENT_SUCCESS`,
  FETCH_CONTENT_ERROR: `${PREFIX}FETCH_CONTENT_ERROR`,
} as const;

const Types = PocCardHookActionTypes;

export const PocCardHookActions = {
  fetchContentData: createAction(Types.FETCH_CONTENT),
  fetchContentDataSuccess: createAction<HooksData>(Types.FETCH_CONTENT_SUCCESS),
  fetchContentDataError: createAction(Types.FETCH_CONTENT_ERROR),
};
