import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import type { SuiteState } from '../../shared/state/SuiteState';
import {
  setCurrentPaymentFlow,
  setOnboardingNavigationInProgress,
  updateOnboardingIndex,
} from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';

/** So long a page slides in. A keyboard that opens meanwhile makes it stumble. */
const PAGE_STANDS = 350;

/** Keeps how far the payer has come, so that they go on there the next time. */
export const useOnboardingStep = (step: number): void => {
  const dispatch = useDispatch();
  const { getState } = useStore<SuiteState>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const { ONBOARDING } = pocPaymentFlows;
    if (POCSelectors.getCurrentPaymentFlow(getState()) !== ONBOARDING)
      dispatch(setCurrentPaymentFlow(ONBOARDING));
    dispatch(updateOnboardingIndex(step));

    const move = (isMoving: boolean): void => void dispatch(setOnboardingNavigationInProgress(isMoving));
    move(true);
    const timer = setTimeout(move, PAGE_STANDS, false);
    return () => {
      clearTimeout(timer);
      move(false);
    };
  }, [dispatch, getState, isFocused, step]);
};
