import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const SECOND_TAP = 300;

/** False for a moment after a page has come to the front: the second tap on what led there isn't meant for it. */
export const useSettled = (): boolean => {
  const isFocused = useIsFocused();
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => setSettled(true), SECOND_TAP);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isFocused]);
  return isFocused && isSettled;
};
