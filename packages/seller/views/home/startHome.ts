import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { homeStart } from '../homeStart';
import type { SellerState } from '../shared/state/SellerState';

/** Each row is told what the ones before it have changed. */
export const startHome = (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
  for (const row of homeStart) {
    const sent = row(getState());
    if (sent) dispatch(sent);
  }
};
