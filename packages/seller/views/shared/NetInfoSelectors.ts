import type { PartialSellerState as State } from './state/SellerState';

const getNetInfo = (state: State) => state?.netInfo;
const getNetInfoStatus = (state: State) => getNetInfo(state)?.status;

export const NetInfoSelectors = {
  getNetInfo,
  getNetInfoStatus,
  /** Our services can be reached. Until somebody has found out, they can't. */
  isNetConnected: (state: State): boolean => getNetInfoStatus(state) === 'online',
  /** Somebody has found out that they can’t. */
  isOffline: (state: State): boolean => getNetInfoStatus(state) === 'offline',
};
