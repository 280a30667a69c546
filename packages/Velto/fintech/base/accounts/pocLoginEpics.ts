import { map } from 'rxjs';
import { accountUrls } from '@tavreno/common/domain/accounts/accountUrls';
import { createLoginEpics } from '@tavreno/common/domain/accounts/createLoginEpics';
import { loginErrorMessage } from '@tavreno/common/domain/accounts/loginErrors';
import { EC } from '@tavreno/common/frame/analytics/suiteEvents';
import type { AppEpic, EpicDependencies } from '@tavreno/common/frame/state/epics';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { phoneOS } from '@tavreno/common/platform/platform';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { loginUsingWhatsapp } from '../landing/VeltoActions';
import { togglePOCFullScreenLoader, togglePOCLoader } from '../payrent/state/POCActions';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { suiteRequest } from '../shared/state/suiteRequest';
import type { SuiteState } from '../shared/state/SuiteState';
import { accountOptions } from './accountOptions';

const lowerLoaders = () => [togglePOCLoader(false), togglePOCFullScreenLoader(false)];

interface WhatsAppLogin {
  /** The sealed text of the link. */
  token?: string;
  cb?: (login: { onboardingIndex?: number; dispatch: EpicDependencies['dispatch'] }) => void;
}

/** The answer is a text of pairs; the first one holds the login token. */
const tokenIn = (data: unknown): string => {
  const [first = ''] = textOf(data).split('&', 1);
  return first.includes('=') ? first.slice(first.indexOf('=') + 1) : '';
};

const loginWithWhatsapp = suiteRequest({
  on: loginUsingWhatsapp,
  public: true,
  once: true,
  request: ({ payload }, state, { ajax, dispatch }) => {
    const { token = '', cb } = fieldsOf(payload) as WhatsAppLogin;
    const onboardingIndex = POCSelectors.getPocOnboardingIndex(state);
    const onSuccess = (isLoggedIn: boolean): void => {
      if (isLoggedIn) cb?.({ onboardingIndex, dispatch });
      else dispatch(showNewToast(LOGIN_CONSTANTS.ERROR_MSG));
    };
    return ajax.get(accountUrls.whatsappLogin(token)).pipe(
      map(({ response }) => ({
        response: POCLoginActions.fetchUserDetails({
          loginAuthToken: tokenIn(fieldsOf(response).data),
          fromWhatsappLogin: true,
          onSuccess,
        }),
      })),
    );
  },
  done: (whoIsIt) => whoIsIt,
  failed: (error) => [showNewToast(loginErrorMessage(error)), togglePOCFullScreenLoader(false)],
});

/** Logging in on the way to paying rent. */
export const pocLoginEpics: readonly AppEpic<SuiteState>[] = [
  ...createLoginEpics<SuiteState>({
    ...accountOptions,
    actions: POCLoginActions,
    method: 'USER_SIGNIN',
    ownCategory: EC.POC_LOGIN,
    codeState: LOGIN_CONSTANTS.LOGIN_STATE_OTP,
    codeFields: () => ({ source: phoneOS(), country_url_name: 'in' }),
    lowerLoaders,
  }),
  loginWithWhatsapp,
];
