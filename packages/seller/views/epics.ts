import { introBoxEpics } from '@tavreno/common/domain/shell/introBoxEpics';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { signOutEpics } from './accounts/signOutEpics';
import { homeEpics } from './home/homeEpics';
import { appDataEpics } from './shell/appDataEpics';
import type { SellerState } from './shared/state/SellerState';

/** Every action reaches the epics in this order. */
export const sellerRootEpic: readonly AppEpic<SellerState>[] = [
  createToastEpics({ drawsToasts: true }),
  ...introBoxEpics,
  ...signOutEpics,
  ...homeEpics,
  ...appDataEpics,
  callbackEpics,
];
