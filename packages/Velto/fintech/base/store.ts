import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { veltoRootEpic } from './epics';
import { veltoRootReducers } from './slices';

export const store = createBundleStore({ slices: veltoRootReducers, epics: veltoRootEpic });
