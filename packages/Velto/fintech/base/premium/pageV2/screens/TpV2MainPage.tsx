/*
 * Runs one visit to the shop, from its first tasks to its cleanup, and draws the page around it.
 * On mount the visit dispatches the start tasks; their success swaps the skeleton for the
 * sections, starts the page's own tasks, and lets the card game open and the timer resume. All of
 * these hang on isStarted, which never goes back to false within a mount. Visits share one counter
 * in the module, by which a page that goes can tell whether another has already taken over.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useInAppNotificationOnFocus } from '../../../shared/useInAppNotificationOnFocus';
import {
  setGamificationConfigAction,
  setGamificationDiscountAction,
  setGamificationScreenSeenAction,
} from '../../premiumPlanActions';
import type { PremiumState } from '../../state/PremiumState';
import { runInitTpV2Tasks, runInitTPV2PageTasks } from '../flow/startTpV2';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { useTpRevampV2AppState } from '../flow/useTpRevampV2AppState';
import { useTpV2BackHandlerCallback } from '../flow/useTpV2BackHandlerCallback';
import { useTpV2BuyCallBack } from '../flow/useTpV2BuyCallBack';
import type { TpV2MainParams } from '../pageV2Routes';
import { TpRevampV2Bg } from '../sections/TpRevampV2Bg';
import { resumeTpV2Timer } from '../state/pageV2Actions';
import { getTpV2ListSection } from '../state/tpV2Selectors';
import { TpSkeletonShimmerContainer } from './TpSkeletonShimmerContainer';
import { TpV2Template } from './TpV2Template';

/** A page that takes another's place opens before that one is gone, and has begun anew by then. */
let lastVisit = 0;

/** What the card game gave is for one visit. */
const useVisit = (params: TpV2MainParams): boolean => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const navigation = usePageV2Navigation();
  const [isStarted, setStarted] = useState(false);
  // Reads the params of the latest render, while the effect that calls it runs once per mount: new
  // params don't start the visit again.
  const start = useEffectEvent(() => {
    const onSuccess = (): void => {
      // The page shows itself before its own tasks are dispatched, so the sections don't wait for
      // what those load.
      setStarted(true);
      dispatch(runInitTPV2PageTasks());
    };
    dispatch(runInitTpV2Tasks({ screenName: params?.rountName, params, onSuccess }));
  });
  useEffect(() => {
    lastVisit += 1;
    // This mount's own number, to be compared with the shared counter on the way out.
    const visit = lastVisit;
    start();
    return () => {
      // Stands before the check below, so that a page that was replaced tells the native side as
      // well.
      if (isAndroid()) NewBridgeModule.setTpLandingPageSeenTime();
      // Say page A is visit 1 and B takes its place as visit 2. When A unmounts, 1 is no longer
      // the last, and the game's state is left to B. When B goes, 2 still is, and the three resets
      // run. Without this, A would wipe what B has already begun.
      if (visit !== lastVisit) return;
      dispatch(setGamificationDiscountAction({}));
      dispatch(setGamificationConfigAction({}));
      dispatch(setGamificationScreenSeenAction(false));
    };
  }, [dispatch]);

  const openGame = useEffectEvent(() => {
    // Taken from the store when the game opens, because the start tasks run before that and the
    // page needn't render again for it.
    const { isLanding } = store.getState().tpRevampV2;
    if (boolenChecker(params?.isGameFlow)) navigation.navigate('GAMIFICATION_HOOK_SCREEN', { isLanding });
  });
  // While the page itself opens, no other one can.
  useEffect(() => {
    // Runs at most once per mount, so coming back from the game doesn't open it again.
    if (isStarted) openGame();
  }, [isStarted]);

  useFocusEffect(
    useCallback(() => {
      // Runs on every return to the page, and also when isStarted turns true while the page is in
      // focus. Before that there is no timer to resume.
      if (isStarted) dispatch(resumeTpV2Timer());
    }, [dispatch, isStarted]),
  );
  return isStarted;
};

/** The page that sells the plan, as landing page or in the way of something else. */
export const TpV2MainPage = ({ params }: { params: TpV2MainParams }) => {
  const isStarted = useVisit(params);
  const sections = useSuiteSelector(getTpV2ListSection);
  useTpRevampV2AppState();
  useTpV2BuyCallBack();
  useFocusedBack(useTpV2BackHandlerCallback());
  useInAppNotificationOnFocus({ screenName: 'TP_LANDING' });
  return (
    <DarkLook value>
      <TpRevampV2Bg>
        <SafeAreaView edges={['top', 'bottom']} style={{ flex: 1 }}>
          <StatusBarView backgroundColor={Generic.bgHighImpact} barStyle="light-content" />
          {isStarted ? <TpV2Template sections={sections} /> : <TpSkeletonShimmerContainer />}
        </SafeAreaView>
      </TpRevampV2Bg>
    </DarkLook>
  );
};
