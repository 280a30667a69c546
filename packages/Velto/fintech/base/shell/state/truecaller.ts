import {
  truecaller as plainTruecaller,
  type TruecallerState,
} from '@tavreno/common/frame/state/common/commonReducers';
import { POCLoginActionTypes } from '@tavreno/common/frame/state/common/POCLoginActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';

/** The pay-rent login says the same under names of its own. */
const PLAIN_TYPES: Partial<Record<string, string>> = {
  [POCLoginActionTypes.SET_TRUECALLER_STATUS]: 'SET_TRUECALLER_STATUS',
  [POCLoginActionTypes.SET_TRUECALLER_DETAILS]: 'SET_TRUECALLER_DETAILS',
};

/** How far the caller-ID app has got with telling who the user is. */
export const truecaller: Slice<TruecallerState> = {
  reducer: (state, action) =>
    plainTruecaller(state, { ...action, type: PLAIN_TYPES[action.type] ?? action.type }),
  // Whether the phone has that app doesn't change with its user.
  onSignOut: ({ isTrueCallerPresentOnDevice }) => ({
    ...plainTruecaller(undefined, { type: '' }),
    isTrueCallerPresentOnDevice,
  }),
};
