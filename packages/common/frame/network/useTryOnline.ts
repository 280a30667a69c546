import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { NetInfoState } from './netInfo';

/** For what a page keeps to itself: when it hasn't come, it is asked for again as soon as the connection returns. */
export const useTryOnline = (hasFailed: boolean, tryAgain: () => void): void => {
  const isOnline = useSelector(({ netInfo }: { netInfo?: NetInfoState }) => netInfo?.status === 'online');
  const comeBack = useEffectEvent(() => {
    if (hasFailed) tryAgain();
  });
  useEffect(() => {
    if (isOnline) comeBack();
  }, [isOnline]);
};
