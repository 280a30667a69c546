import {
  createIsPaidProfile,
  getIsLoggedIn,
  getUserData,
} from '@tavreno/common/domain/accounts/UserSelectors';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { delayedPromise } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchTPUserData } from '../premiumPlanActions';
import { isPremiumUser } from './planConstants';
import type { PremiumUserData } from './planTypes';
import type { PremiumState } from './PremiumState';

/** As the profile tells, which may be an old one. */
export const getIsPaidProfile = createIsPaidProfile('is_tp_paid_profile');

/** Whether whoever is logged in owns a plan. The profile, which may be an old one, only tells until the plan's service does. */
export const ownsPlan = (state: PremiumState): boolean => {
  const { isBuyerKnown, premiumUserData } = state.tenantMonitization;
  if (!getIsLoggedIn(state)) return false;
  return isBuyerKnown ? !isEmpty(premiumUserData) : isPremiumUser(getUserData(state));
};

/** So long a press waits for the answer, in milliseconds. */
const PATIENCE = 3000;

/** Asks the same before a plan is sold. Without an answer, what is known counts. Rejects when the buyer has signed out. */
export const askWhetherOwned =
  () =>
  async (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): Promise<boolean> => {
    const answer = createPromise<{ premiumUserData: PremiumUserData }>((resolve, reject) =>
      dispatch(fetchTPUserData({ resolve, reject })),
    ).then(
      ({ premiumUserData }) => !isEmpty(premiumUserData),
      (error: unknown) => {
        if (error instanceof RequestDropped) throw error;
        return undefined;
      },
    );
    const late = delayedPromise(PATIENCE).then(() => undefined);
    return (await Promise.race([answer, late])) ?? ownsPlan(getState());
  };
