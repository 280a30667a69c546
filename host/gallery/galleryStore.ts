import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { toastV1 } from '@tavreno/common/ui/toasts/toastV1';

/** As a bundle has one, for the toasts. Nothing of it is stored. */
export const galleryStore = createBundleStore({
  slices: { toastV1: { reducer: toastV1, onSignOut: 'keep' } },
  epics: [createToastEpics({ drawsToasts: true })],
});
