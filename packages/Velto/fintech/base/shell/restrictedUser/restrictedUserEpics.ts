import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { fetchRestrictedUser } from '../shellUrls';
import { VeltoCommonActions } from './VeltoCommonActions';
import { getFirstApiCallSuccess } from './veltoCommonReducer';

interface Answer {
  /** False where the services aren't offered. */
  data?: unknown;
}

/**
 * Asks until there is an answer, also when the connection returns to a phone that opened the suite without one. Nothing
 * but an answer changes what is known.
 */
const checkRestrictedUser = suiteRequest({
  on: VeltoCommonActions.fetchRestrictedUserReq,
  overlap: 'first',
  public: true,
  request: (_action, state, { ajax }) =>
    getFirstApiCallSuccess(state)
      ? undefined
      : ajax.get<Answer | null>(fetchRestrictedUser(), defaultHeaders),
  done: (answer) =>
    answer?.data == null
      ? undefined
      : VeltoCommonActions.setRestrictedCountry({
          isRestrictedUser: !answer.data,
          firstApiCallSuccess: true,
        }),
  ended: () => VeltoCommonActions.setRestrictedUserLoader(false),
});

export const restrictedUserEpics = [checkRestrictedUser];
