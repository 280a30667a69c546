import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';

/** Says what to send when the home starts. Nothing, for those whom it isn't for. */
export type HomeStartRow = (state: SellerState) => Dispatchable<SellerState> | undefined;
