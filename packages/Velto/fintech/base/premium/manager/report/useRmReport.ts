import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import type { Open } from '../../state/planTypes';
import { checkIsRmReported } from './checkIsRmReported';

/** For the pages that links to the plan open. Who has to log in first finds the report afterwards. */
export const useRmReport = (params: Open | undefined): void => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const isFocused = useIsFocused();
  const isOpened = useRef(false);
  const check = useEffectEvent(() => {
    isOpened.current ||= dispatch(checkIsRmReported(params, navigation));
  });
  useEffect(() => {
    if (!isLoggedIn || !isFocused) return undefined;
    // A navigator forgets what its first page opens while both are being mounted.
    const timer = setTimeout(() => check());
    return () => clearTimeout(timer);
  }, [isLoggedIn, isFocused]);
};
