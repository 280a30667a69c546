import { useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { isGameDue, isThresholdReached } from '../../game/isGameDue';
import type { PremiumState } from '../../state/PremiumState';
import { hitTpRevampEvents } from '../state/pageV2Events';
import { getDefaultSelectedProduct, tpV2Selectors } from '../state/tpV2Selectors';
import { TP_SCREENS } from '../TP_SCREENS';
import { tellPurchaseDenied } from './tellPurchaseDenied';
import { usePageV2Navigation } from './usePageV2Navigation';

const BUY = 2;

/** What the back button and the header's arrow do. Somebody who leaves may be held back once more. */
export const useTpV2BackHandlerCallback = () => {
  const navigation = usePageV2Navigation();
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();

  const leave = (state: PremiumState): void => {
    const { fromPage, isLanding, fromScreen } = tpV2Selectors.getTpRevampV2HookName(state);
    if (!isLanding) dispatch(tellPurchaseDenied());
    hitTpRevampEvents(2, isLanding, { hook_name: fromPage, from_screen: fromScreen });
    backPress(navigation);
  };

  return (): void => {
    const state = store.getState();
    const { isPackageSpecific, isLanding, isPg, flashSale } = state.tpRevampV2;
    const discounts = tpV2Selectors.getTpV2MultipleDiscounts(state);
    const isRent = Number(getDefaultSelectedProduct(state)?.service_id) !== BUY;
    if (isPackageSpecific && isRent) navigation.navigate('PACKAGE_SCREEN_DROP_OFF');
    else if (isThresholdReached(state, discounts) && getIsLoggedIn(state))
      navigation.navigate('TM_SURVEY_SCREEN_MODAL', {
        seenFrom: isLanding ? TP_SCREENS.TP_LANDING_V2 : TP_SCREENS.TP_BLOCKER_V2,
      });
    else if (!isPg && !flashSale && !isPackageSpecific && isGameDue(state, discounts))
      navigation.navigate('GAMIFICATION_HOOK_SCREEN', { isLanding, isLeaving: true });
    else leave(state);
  };
};
