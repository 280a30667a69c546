import { useEffect, useState } from 'react';

/** In milliseconds. */
const PATIENCE = 15_000;

/** Whether the phone has taken too long to say where it is. */
export const usePositionDelay = (isKnown: boolean): boolean => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isKnown) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isKnown]);
  return isLate && !isKnown;
};
