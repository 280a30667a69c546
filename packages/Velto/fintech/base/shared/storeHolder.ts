import { createStoreHolder } from '@tavreno/common/frame/state/createStoreHolder';
import type { SuiteState } from './state/SuiteState';

/** The suite's store, for payments that are started outside its screens. */
export const { setStoreInstance, storeGetState, getStoreDispatch } = createStoreHolder<SuiteState>();
