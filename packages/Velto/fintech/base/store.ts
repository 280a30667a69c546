/*
 * Builds the suite's store from its root reducers and epics on import, then hands it to the store
 * holder.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { veltoRootEpic } from './epics';
import { setStoreInstance } from './shared/storeHolder';
import { veltoRootReducers } from './slices';

export const store = createBundleStore({ module: 'VELTO', slices: veltoRootReducers, epics: veltoRootEpic });
setStoreInstance(store);
