/*
 * Keeps a watch on the phone's position while it's mounted: positions go to the store, and the
 * latest failure stays in local state until a position arrives.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PositionFailure } from '@tavreno/common/platform/position';
import { watchPosition } from '@tavreno/common/platform/watchPosition';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { setCurrentPosition } from '../selfVerificationActions';

/** Follows the phone for as long as the flow is open. */
export const useSVPosition = () => {
  const dispatch = useSellerDispatch();
  const [failure, setFailure] = useState<PositionFailure>();
  const stop = useRef<() => void>(undefined);
  // The old watch stops before the new one starts, so two don't report side by side.
  const lookAgain = (): void => {
    stop.current?.();
    stop.current = watchPosition((position) => {
      setFailure(undefined);
      dispatch(setCurrentPosition(position));
    }, setFailure);
  };
  // lookAgain is a new function at each render; as an effect event it can be called without
  // starting the watch again each time.
  const begin = useEffectEvent(lookAgain);
  useEffect(() => {
    begin();
    return () => stop.current?.();
  }, []);
  return { failure, lookAgain };
};
