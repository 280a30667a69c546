import { useEffect, useEffectEvent } from 'react';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import type { Open } from '../../state/planTypes';
import { checkIsRmReported } from './checkIsRmReported';

/** For the pages that links to the plan open. */
export const useRmReport = (params: Open | undefined): void => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const check = useEffectEvent(() => dispatch(checkIsRmReported(params, navigation)));
  useEffect(() => {
    // A navigator forgets what its first page opens while both are being mounted.
    const timer = setTimeout(() => check());
    return () => clearTimeout(timer);
  }, []);
};
