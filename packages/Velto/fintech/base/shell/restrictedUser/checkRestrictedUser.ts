import { of } from 'rxjs';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { fetchRestrictedUser } from '../api';
import { VeltoCommonActions, VeltoCommonActionTypes } from './VeltoCommonActions';
import { getFirstApiCallSuccess, type VeltoCommonState } from './veltoCommonReducer';

interface Answer {
  /** False where the services aren't offered. */
  data?: unknown;
}

const NOTHING_NEW = { response: null };

/** Asks until there is an answer. Nothing but an answer changes what is known. */
export const checkRestrictedUser = requestEpic<void, Answer | null, { veltoCommonReducer: VeltoCommonState }>(
  {
    on: VeltoCommonActionTypes.FETCH_RESTRICTED_USER_REQ,
    overlap: 'first',
    request: (_action, state, { ajax }) =>
      getFirstApiCallSuccess(state) ? of(NOTHING_NEW) : ajax.get(fetchRestrictedUser(), defaultHeaders),
    done: (answer) =>
      answer?.data == null
        ? VeltoCommonActions.setRestrictedUserLoader(false)
        : VeltoCommonActions.setRestrictedCountry({
            isRestrictedUser: !answer.data,
            firstApiCallSuccess: true,
          }),
    failed: () => VeltoCommonActions.setRestrictedUserLoader(false),
  },
);
