/*
 * Asks the back end whether services are offered and turns the answer into a restriction. Each
 * outcome must switch off the loader that the request action switched on: setRestrictedCountry
 * does so in the reducer, nothingNew in the other cases.
 */
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { fetchRestrictedUser } from '../shellUrls';
import { VeltoCommonActions, VeltoCommonActionTypes } from './VeltoCommonActions';
import { getFirstApiCallSuccess, type VeltoCommonState } from './veltoCommonReducer';

interface Answer {
  /** False where the services aren't offered. */
  data?: unknown;
}

const nothingNew = () => VeltoCommonActions.setRestrictedUserLoader(false);

/** Asks until there is an answer. Nothing but an answer changes what is known. */
export const checkRestrictedUser = requestEpic<void, Answer | null, { veltoCommonReducer: VeltoCommonState }>(
  {
    on: VeltoCommonActionTypes.FETCH_RESTRICTED_USER_REQ,
    overlap: 'first',
    request: (_action, state, { ajax }) =>
      getFirstApiCallSuccess(state) ? undefined : ajax.get(fetchRestrictedUser(), defaultHeaders),
    // Null or missing data counts as no answer, so a later request asks again. Data of false gives
    // isRestrictedUser true.
    done: (answer) =>
      answer?.data == null
        ? nothingNew()
        : VeltoCommonActions.setRestrictedCountry({
            isRestrictedUser: !answer.data,
            firstApiCallSuccess: true,
          }),
    failed: nothingNew,
    skipped: nothingNew,
  },
);
