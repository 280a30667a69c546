import { useEffect, type RefObject } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { selfClearTimeout } from '@tavreno/common/shared/utilities/selfClearTimeout';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';

/** Opens the keyboard for the page's first field, once the page has come to rest. The navigator closes it. */
export const useFocusOnEntry = (field: RefObject<FieldControl | null>, isWanted = true): void => {
  const isFocused = useIsFocused();
  const isMoving = useSuiteSelector(POCSelectors.getOnboardingNavigationInProgress);
  const isReady = isWanted && isFocused && !isMoving;
  useEffect(() => {
    if (!isReady) return undefined;
    const timer = selfClearTimeout(() => field.current?.focus(), 0);
    return () => clearTimeout(timer);
  }, [field, isReady]);
};
