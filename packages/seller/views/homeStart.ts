import { setCurrentFlow, setLoginCurrentState } from '@tavreno/common/frame/state/common/auth';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fetchKycStatus } from './accounts/kyc/kycActions';
import type { HomeStartRow } from './home/HomeStartRow';
import { leadsHomeStart } from './leads/leadsHomeStart';
import { listingsHomeStart } from './listings/listingsHomeStart';
import { packagesHomeStart } from './packages/packagesHomeStart';
import { trackEvent } from './shared/analytics';
import { SELLER_CONSTANTS } from './shared/SELLER_CONSTANTS';
import { Analytics } from './shared/sellerEvents';
import { UserSelectors } from './shared/UserSelectors';

const { LOGIN_STATE_LOGGED_IN, SELLER_FLOW } = SELLER_CONSTANTS;

/**
 * What happens whenever the home's tabs open, and when the connection has returned, in this order. A capability joins
 * with what it has to ask for.
 */
export const homeStart: readonly HomeStartRow[] = [
  ({ common }) =>
    common.auth.currentState === LOGIN_STATE_LOGGED_IN
      ? undefined
      : setLoginCurrentState({ currentState: LOGIN_STATE_LOGGED_IN }),
  () => setCurrentFlow({ currentFlow: SELLER_FLOW }),
  () => () => NewBridgeModule.setCurrentFlow(SELLER_FLOW),
  (state) => () =>
    trackEvent(Analytics.EVENT_CATEGORY.DASHBOARD, Analytics.EVENT_ACTION.OPEN, {
      user_type: UserSelectors.getUserType(state),
    }),
  (state) =>
    [USER_TYPE.OWNER_PC, USER_TYPE.BROKER_PC].some((type) => type === UserSelectors.getUserType(state))
      ? fetchKycStatus()
      : undefined,
  ...listingsHomeStart,
  ...leadsHomeStart,
  ...packagesHomeStart,
];
