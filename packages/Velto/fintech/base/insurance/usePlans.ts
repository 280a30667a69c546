import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { InsuranceActions } from './InsuranceActions';
import { getInsurancePlans, type InsurancePlan } from './insurancePlans';

interface Plans {
  plans: readonly InsurancePlan[];
  /** What is wanted isn't there, and won't come by itself. */
  hasFailed: boolean;
  tryAgain: () => void;
}

/** What is sold. It is asked for when there is none yet, or when the wanted plan isn't among it. */
export const usePlans = (wanted?: number): Plans => {
  const dispatch = useStore().dispatch as unknown as Dispatch;
  const plans = useSuiteSelector(getInsurancePlans);
  const [hasFailed, setFailed] = useState(false);
  const isMissing = !plans.some(({ insurancePlanId }) => insurancePlanId === (wanted ?? insurancePlanId));
  useEffect(() => {
    if (!isMissing || hasFailed) return undefined;
    let isOpen = true;
    const fail = (): void => {
      if (isOpen) setFailed(true);
    };
    // An answer without it is no help either.
    createPromiseDispatch(InsuranceActions.fetchInsuranceConfigData, dispatch).then(fail, fail);
    return () => {
      isOpen = false;
    };
  }, [dispatch, isMissing, hasFailed]);
  return { plans, hasFailed: isMissing && hasFailed, tryAgain: () => setFailed(false) };
};
