import { filter, map } from 'rxjs';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { userDetailsSuccess } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { POCActions } from '../state/POCActions';

/** On the way to paying rent, and anywhere else. */
const LOGINS: readonly string[] = [POCLoginActions.userDetailsSuccess.type, userDetailsSuccess.type];

/** Who logs in may have paid before. */
const askAfterLogin: AppEpic = (actions) =>
  actions.pipe(
    filter(({ type, error }) => LOGINS.includes(type) && !error),
    map(() => POCActions.fetchPocUserProfile()),
  );

const askAfterPayment: AppEpic = (actions) =>
  actions.pipe(
    filter(POCActions.fetchPaymentSignatureSuccess.match),
    map(() => POCActions.fetchPocUserProfileWithDelay()),
  );

/** The profile is asked for again where it changes. */
export const profileEpics = [askAfterLogin, askAfterPayment];
