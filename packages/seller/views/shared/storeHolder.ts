import { createStoreHolder } from '@tavreno/common/frame/state/createStoreHolder';
import type { SellerState } from './state/SellerState';

/** The seller app's store, for code that stands outside its screens and epics. */
export const { setStoreInstance, storeGetState, getStoreDispatch } = createStoreHolder<SellerState>();
