import type { CAMPAIGN_TYPES, CampaignData, HOOK_TYPES } from '../../shared/constants/campaigns';

/** A picture that leads somewhere. */
export interface Hook {
  id?: string | number;
  /** What the picture says, for those who can't see it. */
  title?: string;
  contentUrl: string;
  redirectionUrl?: string;
}

export interface HookCampaign {
  campaignType: keyof typeof CAMPAIGN_TYPES;
  componentType: keyof typeof HOOK_TYPES;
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
  fetchContentData: () => ({ type: Types.FETCH_CONTENT }),
  fetchContentDataSuccess: (hooksData: HooksData) => ({
    type: Types.FETCH_CONTENT_SUCCESS,
    payload: hooksData,
  }),
  fetchContentDataError: () => ({ type: Types.FETCH_CONTENT_ERROR }),
};
