import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { ownsPlan } from '../../state/ownsPlan';
import type { PremiumState } from '../../state/PremiumState';
import { storeActions } from '../state/pageV2Actions';

/** The host goes on without a plan. It hears so once a visit, and never of who has paid or owns the plan already. */
export const tellPurchaseDenied =
  () =>
  (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): void => {
    const state = getState();
    if (state.tpRevampV2.outcome !== 'open' || ownsPlan(state)) return;
    dispatch(storeActions.setTpV2Denied());
    NewBridgeModule.sendNavigationEvent({ action: 'premiumPurchaseDenied' });
  };
