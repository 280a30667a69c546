/*
 * Gathers the epics for campaign content: one built here for the hooks and stories, then the
 * shared story epics. Url builder and selector are passed as functions, so the epic can call them
 * when it needs them.
 */
import { getStoriesContentV2 } from '@tavreno/common/domain/campaigns/campaignUrls';
import { createCampaignContentEpic } from '@tavreno/common/domain/campaigns/createCampaignContentEpic';
import { PocHookSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';
import { storiesEpics } from '@tavreno/common/domain/campaigns/stories/storiesEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../shared/state/SuiteState';

export const campaignEpics: readonly AppEpic<SuiteState>[] = [
  createCampaignContentEpic({ url: getStoriesContentV2, getHooksData: PocHookSelectors.getHooksData }),
  ...storiesEpics,
];
