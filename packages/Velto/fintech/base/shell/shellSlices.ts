/*
 * Gathers the shell's slices under the names they have in the state. A slice says how it reduces
 * and what becomes of it at sign-out.
 */
import { pushNotificationDetails } from '@tavreno/common/domain/shell/push/pushNotificationDetails';
import { devMenuSlice } from '@tavreno/common/frame/developer/devMenu';
import { netInfo } from '@tavreno/common/frame/network/netInfo';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { introBox } from '@tavreno/common/ui/coachMarks/introBox';
import { toastV1, type ToastState } from '@tavreno/common/ui/toasts/toastV1';
import { abTesting } from '../shared/suiteConfig';
import { veltoCommonReducer } from './restrictedUser/veltoCommonReducer';
import { appUpdateReducer } from './state/appUpdateReducer';
import { configData } from './state/configData';
import { containerStyles } from './state/containerStyles';
import { globalPersistReducer } from './state/globalPersistReducer';
import { truecaller } from './state/truecaller';
import { videoStoryConfig } from './state/videoStoryConfig';

/**
 * toastV1 is a bare reducer, so it is wrapped here to say that toasts outlive a sign-out.
 */
const toasts: Slice<ToastState> = { reducer: toastV1, onSignOut: 'keep' };

/**
 * The keys are part of the contract: selectors read state.veltoCommonReducer by this name, so
 * renaming a key would make them yield undefined.
 */
export const shellSlices = {
  abTesting,
  appUpdateReducer,
  configData,
  containerStyles,
  devMenu: devMenuSlice,
  globalPersistReducer,
  introBox,
  netInfo,
  pushNotificationDetails,
  toastV1: toasts,
  truecaller,
  veltoCommonReducer,
  videoStoryConfig,
};
