/*
 * Creates the seller's store when first imported and hands it to the store holder, from which code
 * such as useSitePage reads the state without a hook.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { signOut401Middleware } from './accounts/signOut401Middleware';
import { sellerRootEpic } from './epics';
import { setStoreInstance } from './shared/storeHolder';
import { sellerSlices } from './slices';

export const sellerStore = createBundleStore({
  module: 'SELLER',
  // The suite has slices of the same names.
  keyOf: (key) => `seller:${key}`,
  slices: sellerSlices,
  epics: sellerRootEpic,
  middleware: [signOut401Middleware],
});
setStoreInstance(sellerStore);
