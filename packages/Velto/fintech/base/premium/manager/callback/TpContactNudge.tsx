import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { getSuiteNavigator } from '../../../shared/getSuiteNavigator';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { setNonNpoState } from '../../premiumPlanActions';
import { NON_NPO_NUDGE } from '../../state/planConstants';
import { TpCallbackRequestSheet, type TpCallbackRequestSheetHandle } from './TpCallbackRequestSheet';

/** Over the screens, mounted once: leads to the plan who has just contacted a seller without it. */
export const TpContactNudge = () => {
  const dispatch = useSuiteDispatch();
  const navigator = use(NavigationContainerRefContext);
  const sheet = useRef<TpCallbackRequestSheetHandle>(null);
  const isPopup = useSuiteSelector(({ nonNpoState }) => nonNpoState.isPopup);
  const show = useEffectEvent(() => {
    // A root of the suite that lies beneath another one has nothing to say.
    if (getSuiteNavigator() === navigator) sheet.current?.open();
  });
  useEffect(() => {
    if (isPopup) show();
  }, [isPopup]);
  return (
    <TpCallbackRequestSheet
      ref={sheet}
      onClosed={() => void dispatch(setNonNpoState({ isPopup: false }))}
      openPlan={() => getSuiteNavigator()?.navigate('TM_LANDING_PAGE', { fromPage: NON_NPO_NUDGE })}
    />
  );
};
