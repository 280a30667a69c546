/*
 * Fetches the app-update rules and answers fetchAppUpdateConfigReq with them. The rows of the
 * answer are parsed into groups, and one entry of a single group becomes the payload. A failed
 * request resolves as well, with an empty object, so whoever waits for the promise goes on as if
 * there were no rule.
 */
import { map } from 'rxjs';
import {
  defaultHeaders,
  getRequestOptions,
  requestTypes,
} from '@tavreno/common/frame/network/requestOptions';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { parseConfigGroupsData } from '@tavreno/common/shared/utilities/parseConfigGroupsData';
import { readConfigRows } from '../../payrent/setup/setupAnswers';
import { getConfigApiUrlGroup } from '../../payrent/setup/setupUrls';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { AppUpdateActions } from '../state/appUpdateReducer';

const GROUP = 'AppLevelConfig';

const appUpdateConfigEpic = suiteRequest({
  on: AppUpdateActions.fetchAppUpdateConfigReq,
  public: true,
  // An answer without usable rows, such as data: [], also ends as an object without rules, because
  // fieldsOf takes over where the group or its entry is absent.
  request: (_action, _state, { ajax }) =>
    ajax<{ data?: unknown } | null>(
      getRequestOptions(getConfigApiUrlGroup(GROUP), requestTypes.GET, defaultHeaders),
    ).pipe(
      map(({ response }) => ({
        response: fieldsOf(parseConfigGroupsData(readConfigRows(response?.data))[GROUP]?.AppUpdateConfig),
      })),
    ),
  done: (config) => AppUpdateActions.fetchAppUpdateConfigReqResolved(config),
  // Without a rule everybody may pay.
  failed: () => AppUpdateActions.fetchAppUpdateConfigReqResolved({}),
});

export const appUpdateEpics = [appUpdateConfigEpic];
