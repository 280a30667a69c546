import { requestEpic } from '../../frame/network/requestEpic';
import { defaultHeaders } from '../../frame/network/requestOptions';
import type { AppEpic } from '../../frame/state/epics';
import type { CampaignService, HooksPage } from '../../shared/constants/campaigns';
import { CAMPAIGN_TYPES, HOOKS_PAGES, SERVICES } from '../../shared/constants/campaigns';
import { isEmpty } from '../../shared/utilities/isEmpty';
import type { HookCampaign, HooksData } from './PocCardHookActions';
import { PocCardHookActions, PocCardHookActionTypes } from './PocCardHookActions';

/** By page, then by service. */
type Campaigns = {
  [page in HooksPage]?: { [service in CampaignService]?: readonly HookCampaign[] | null } | null;
};

/** Of several hooks in one place the last one counts. Stories are asked for when a page shows them. */
const hooksOf = (campaigns: Campaigns): HooksData => {
  const hooks: { [page in HooksPage]?: { [service in CampaignService]?: HookCampaign } } = {};
  for (const page of Object.values(HOOKS_PAGES))
    for (const service of Object.values(SERVICES)) {
      const hook = campaigns[page]?.[service]?.findLast(
        ({ campaignType }) => campaignType === CAMPAIGN_TYPES.HOOKS,
      );
      if (hook) hooks[page] = { ...hooks[page], [service]: hook };
    }
  return hooks;
};

interface Options<State> {
  url(): string;
  getHooksData(state: State): HooksData;
}

/** Asks for the campaign hooks, once in the life of a bundle. After a failure the next action tries again. */
export const createCampaignContentEpic = <State>({ url, getHooksData }: Options<State>): AppEpic<State> =>
  requestEpic<void, { data?: Campaigns | null } | null, State>({
    on: PocCardHookActionTypes.FETCH_CONTENT,
    request: (_action, state, { ajax }) =>
      isEmpty(getHooksData(state)) ? ajax.get(url(), defaultHeaders) : undefined,
    done: (answer) => {
      const campaigns = answer?.data;
      return campaigns && !isEmpty(campaigns)
        ? PocCardHookActions.fetchContentDataSuccess(hooksOf(campaigns))
        : undefined;
    },
    failed: () => PocCardHookActions.fetchContentDataError(),
  });
