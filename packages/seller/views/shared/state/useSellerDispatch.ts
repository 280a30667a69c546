import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { useStore } from 'react-redux';
import type { SellerState } from './SellerState';

/** Sends actions, and functions of dispatch and the seller app's state. */
export const useSellerDispatch = (): Dispatch<SellerState> =>
  useStore<SellerState>().dispatch as Dispatch<SellerState>;
