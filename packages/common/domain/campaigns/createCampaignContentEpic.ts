/*
 * Turns the fetch action into a request for the campaigns, and its outcome into the success or the
 * error action. The bundle gives the address and the selector for the hooks it already has.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import { defaultHeaders } from '../../frame/network/requestOptions';
import type { AppEpic } from '../../frame/state/epics';
import { isEmpty } from '../../shared/utilities/isEmpty';
import type { HooksData } from './PocCardHookActions';
import { PocCardHookActions } from './PocCardHookActions';
import { readHooksData } from './readCampaigns';

interface Options<State> {
  url(): string;
  getHooksData(state: State): HooksData;
}

/** Asks for the campaign hooks, until a bundle has some. */
export const createCampaignContentEpic = <State>({ url, getHooksData }: Options<State>): AppEpic<State> =>
  requestEpic.withTypes<State>()({
    on: PocCardHookActions.fetchContentData,
    public: true,
    // Undefined sends no request. An answer without hooks leaves the selected data empty, so the
    // next fetch asks again.
    request: (_action, state, { ajax }) =>
      isEmpty(getHooksData(state)) ? ajax.get<{ data?: unknown } | null>(url(), defaultHeaders) : undefined,
    done: (answer) => PocCardHookActions.fetchContentDataSuccess(readHooksData(answer?.data)),
    failed: () => PocCardHookActions.fetchContentDataError(),
  });
