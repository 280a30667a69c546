import { useEffect, useState } from 'react';

const SECOND_TAP = 300;

/**
 * Says for a moment after a press that a second tap may follow: it isn't meant for what has come into the place of what
 * was pressed.
 */
export const useSecondTap = (): [mayFollow: boolean, notePress: () => void] => {
  const [pressedAt, setPressedAt] = useState<number>();
  useEffect(() => {
    if (pressedAt === undefined) return undefined;
    const timer = setTimeout(() => setPressedAt(undefined), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [pressedAt]);
  return [pressedAt !== undefined, () => setPressedAt(performance.now())];
};
