import { useEffect, useEffectEvent } from 'react';
import { useSuiteSelector } from './state/useSuiteSelector';

/** For what a page keeps to itself: when it hasn't come, it is asked for again as soon as the connection returns. */
export const useTryOnline = (hasFailed: boolean, tryAgain: () => void): void => {
  const isOnline = useSuiteSelector(({ netInfo }) => netInfo.status === 'online');
  const comeBack = useEffectEvent(() => {
    if (hasFailed) tryAgain();
  });
  useEffect(() => {
    if (isOnline) comeBack();
  }, [isOnline]);
};
