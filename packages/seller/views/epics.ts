import { introBoxEpics } from '@tavreno/common/domain/shell/introBoxEpics';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { brokerAuthEpics } from './accounts/brokerAuthEpics';
import { ownerEpics } from './accounts/owner/ownerEpics';
import { placeEpics } from './accounts/placeEpics';
import { profileEpics } from './accounts/profileEpics';
import { signOutEpics } from './accounts/signOutEpics';
import { userAuthEpics } from './accounts/userAuthEpics';
import { whatsAppEpics } from './accounts/whatsAppEpics';
import { homeEpics } from './home/homeEpics';
import { appDataEpics } from './shell/appDataEpics';
import { linkEpics } from './shell/links/linkEpics';
import type { SellerState } from './shared/state/SellerState';

/** Every action reaches the epics in this order. */
export const sellerRootEpic: readonly AppEpic<SellerState>[] = [
  createToastEpics({ drawsToasts: true }),
  ...introBoxEpics,
  ...profileEpics,
  ...signOutEpics,
  ...userAuthEpics,
  ...brokerAuthEpics,
  ...whatsAppEpics,
  ...placeEpics,
  ...ownerEpics,
  ...homeEpics,
  ...appDataEpics,
  ...linkEpics,
  callbackEpics,
];
