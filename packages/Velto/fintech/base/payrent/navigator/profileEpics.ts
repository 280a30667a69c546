import { filter, map } from 'rxjs';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { POCActions } from '../state/POCActions';

/** Who logs in on the way may have paid before. */
const askAfterLogin: AppEpic = (actions) =>
  actions.pipe(
    filter(POCLoginActions.userDetailsSuccess.match),
    filter(({ error }) => !error),
    map(() => POCActions.fetchPocUserProfile()),
  );

const askAfterPayment: AppEpic = (actions) =>
  actions.pipe(
    filter(POCActions.fetchPaymentSignatureSuccess.match),
    map(() => POCActions.fetchPocUserProfileWithDelay()),
  );

/** The profile is asked for again where it changes. */
export const profileEpics = [askAfterLogin, askAfterPayment];
