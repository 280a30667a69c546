import { EMPTY_STATE } from './EMPTY_STATE';

/** How a campaign's banner is drawn. */
export const HOOK_TYPES = { CAROUSEL: 'CAROUSEL', SINGLE: 'SINGLE', DUAL: 'DUAL' } as const;

export const CAMPAIGN_TYPES = { HOOKS: 'HOOKS', STORY: 'STORY' } as const;

/** The services by which campaigns are kept, under each page. */
export const SERVICES = { PG: 'PG', BUY: 'BUY', RENT: 'RENT', DEFAULT: 'DEFAULT' } as const;

/** The pages that campaigns are placed on. */
export const HOOKS_PAGES = {
  SERP: 'SERP',
  PDP: 'PDP',
  HOME_PAGE: 'HOME_PAGE',
  NEWS: 'NEWS',
  SELLER_PROFILE: 'SELLER_PROFILE',
  SELLER_HOME_PAGE: 'SELLER_HOME_PAGE',
  CRF: 'CRF',
} as const;

/** The selected service as campaigns compare it; listings and searches use the vocabulary's own table. */
export const SERVICE_TYPE = { PG: 'pg', BUY: 'buy', RENT: 'rent', DEFAULT: 'default' } as const;

export type HooksPage = keyof typeof HOOKS_PAGES;
export type CampaignService = keyof typeof SERVICES;

/** Campaigns by page, then by service. */
export type CampaignData<Campaign extends object> = {
  readonly [page in HooksPage]?: { readonly [service in CampaignService]?: Campaign | null } | null;
};

/** The campaign of a page and service; an empty record when there is none. */
export const getHookDataBasedOnFilters = <Campaign extends object>(
  campaigns: CampaignData<Campaign> | null | undefined,
  page: HooksPage,
  service: CampaignService = SERVICES.DEFAULT,
): Partial<Campaign> => campaigns?.[page]?.[service] || (EMPTY_STATE.OBJECT as Partial<Campaign>);
