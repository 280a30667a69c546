import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { loginErrorMessage } from '@tavreno/common/domain/accounts/loginErrors';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { PocProfileActions } from '../payrent/profile/PocProfileActions';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { suiteRequest } from '../shared/state/suiteRequest';

const fetchAllAvatars = suiteRequest({
  on: PocProfileActions.fetchAllAvatarsReq,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(rentPayUrl('v1/avatars'), headersWithAuthToken(state)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    if (!Array.isArray(data)) throw new Error('The answer has no pictures');
    return PocProfileActions.fetchAllAvatarsSuccess(data.map(textOf).filter(Boolean));
  },
  failed: (error) => PocProfileActions.fetchAllAvatarsFailure(error),
});

const updateProfile = suiteRequest({
  on: PocProfileActions.updateProfile,
  once: true,
  overlap: 'first',
  request: ({ payload: { name, avatar } }, state, { ajax }) =>
    ajax.put(rentPayUrl('v1/payer'), { name, avatar }, headersWithAuthToken(state)),
  done: (_answer, { payload }, state) => [
    PocProfileActions.updateProfileSuccess(payload),
    // The account has the same name, also when its details don't come.
    ...(payload.name ? [storeUserRecord({ ...state.common.user.data, name: payload.name })] : []),
    fetchUserDetails({ loginAuthToken: getLoginAuthToken(state) ?? '' }),
  ],
  failed: (error) => [PocProfileActions.updateProfileFailure(error), showNewToast(loginErrorMessage(error))],
});

/** A payer's name and picture. */
export const payerProfileEpics = [fetchAllAvatars, updateProfile];
