import { EA, EC } from '../../frame/analytics/suiteEvents';
import type { Tracker } from '../../frame/analytics/createTracker';
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { signOutUser } from '../../frame/state/common/userActions';
import { phoneOS } from '../../platform/platform';
import { validateAuthToken } from './accountActions';
import { accountUrls } from './accountUrls';
import type { WithUser } from './LoginOptions';

interface TokenCheckOptions {
  trackEvent: Tracker['trackEvent'];
  /** The login still holds, as far as anybody knows. */
  afterCheck?: (token: string) => readonly FluxAction[];
}

const tokenOf = ({ common }: WithUser): string => common.user.data.login_auth_token ?? '';

/** Only the back end's own word ends a login: it may be away, and the phone offline. */
export const createTokenCheck = <State extends WithUser>({
  trackEvent,
  afterCheck = () => [],
}: TokenCheckOptions) =>
  requestEpic.withTypes<State>()({
    on: validateAuthToken,
    overlap: 'latest',
    once: true,
    request: (_action, state, { ajax }) => {
      const token = tokenOf(state);
      return token
        ? ajax.get(accountUrls.validate(), { login_auth_token: token, source: phoneOS() })
        : undefined;
    },
    done: (_answer, _action, state) => afterCheck(tokenOf(state)),
    failed: ({ status }, _action, state, asked) => {
      const token = tokenOf(state);
      // What is said of an earlier login is nothing against this one.
      if (status !== 401 || token !== tokenOf(asked)) return afterCheck(token);
      trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
      return signOutUser({ login_auth_token: token });
    },
  });
