/*
 * Gathers the shell's parts of the store in one object. Its keys are the names that selectors
 * read: RatingPopupContainer takes playStoreRating from the state and MoreTab takes moreTabRoute,
 * so a renamed key must change there too.
 */
import { pushNotificationDetails } from '@tavreno/common/domain/shell/push/pushNotificationDetails';
import { devMenuSlice } from '@tavreno/common/frame/developer/devMenu';
import { netInfo } from '@tavreno/common/frame/network/netInfo';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { introBox } from '@tavreno/common/ui/coachMarks/introBox';
import { toastV1, type ToastState } from '@tavreno/common/ui/toasts/toastV1';
import { globalPersistReducer } from '../shared/globalPersistReducer';
import { home } from '../shared/home';
import { keptLink } from '../shared/keptLink';
import { moreTabRoute } from '../shared/moreTabRoute';
import { playStoreRating } from '../shared/playStoreRating';
import { abTesting } from '../shared/sellerConfig';

/**
 * The imported toastV1 goes in as the reducer, and this wrapper adds what is to happen to it on
 * sign-out.
 */
const toasts: Slice<ToastState> = { reducer: toastV1, onSignOut: 'keep' };

export const shellSlices = {
  abTesting,
  devMenu: devMenuSlice,
  globalPersistReducer,
  home,
  introBox,
  keptLink,
  moreTabRoute,
  netInfo,
  playStoreRating,
  pushNotificationDetails,
  toastV1: toasts,
};
