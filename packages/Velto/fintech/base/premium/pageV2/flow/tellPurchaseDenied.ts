import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import type { PremiumState } from '../../state/PremiumState';
import { storeActions } from '../state/pageV2Actions';

/** The host goes on without a plan. It hears so once a visit, and never of who has paid. */
export const tellPurchaseDenied =
  () =>
  (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): void => {
    if (getState().tpRevampV2.outcome !== 'open') return;
    dispatch(storeActions.setTpV2Denied());
    NewBridgeModule.sendNavigationEvent({ action: 'premiumPurchaseDenied' });
  };
