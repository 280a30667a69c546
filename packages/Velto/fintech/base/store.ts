import { pocCardHook } from '@tavreno/common/domain/campaigns/pocCardHook';
import { stories } from '@tavreno/common/domain/campaigns/stories/stories';
import { devMenu, devMenuStored } from '@tavreno/common/frame/developer/devMenu';
import { netInfo } from '@tavreno/common/frame/network/netInfo';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { introBox } from '@tavreno/common/ui/coachMarks/introBox';
import { toastV1 } from '@tavreno/common/ui/toasts/toastV1';
import { veltoRootEpic } from './epics';
import { veltoSpotlights } from './landing/spotlights/veltoSpotlights';
import { veltoLanding } from './landing/veltoLanding';
import { abTesting } from './shared/suiteConfig';
import { pushNotificationDetails } from './shell/push/pushNotificationDetails';
import { veltoCommonReducer } from './shell/restrictedUser/veltoCommonReducer';
import { appUpdateReducer } from './shell/state/appUpdateReducer';
import { configData } from './shell/state/configData';
import { containerStyles } from './shell/state/containerStyles';
import { globalPersistReducer } from './shell/state/globalPersistReducer';
import { truecaller } from './shell/state/truecaller';
import { videoStoryConfig } from './shell/state/videoStoryConfig';

/** All that the suite's store holds beside `common`. Each slice says itself what is stored and what a sign-out clears. */
export const veltoRootReducers = {
  // The shell
  abTesting,
  appUpdateReducer,
  configData,
  containerStyles,
  devMenu: { reducer: devMenu, stored: devMenuStored, onSignOut: 'keep' },
  globalPersistReducer,
  introBox,
  netInfo,
  pushNotificationDetails,
  toastV1: { reducer: toastV1, onSignOut: 'keep' },
  truecaller,
  veltoCommonReducer,
  videoStoryConfig,

  // The landing page
  pocCardHook,
  stories,
  veltoLanding,
  veltoSpotlights,
} as const;

export const store = createBundleStore({ slices: veltoRootReducers, epics: veltoRootEpic });
