import { useEffect, useRef, useState } from 'react';

/** Until a person may ask for another code, in milliseconds. */
export const RESEND_PAUSE = 30_000;

/** One attempt at a time, and only for as long as its screen is there. */
export const useAttempt = () => {
  const current = useRef<object>(undefined);
  const [isBusy, setBusy] = useState(false);
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );
  /** Answers with how to end it. Nothing, while another one runs. One that is the last stays the last. */
  const begin = () => {
    if (current.current) return undefined;
    const attempt = {};
    current.current = attempt;
    setBusy(true);
    return (act: () => void, isLast = false): void => {
      if (current.current !== attempt) return;
      if (!isLast) {
        current.current = undefined;
        setBusy(false);
      }
      act();
    };
  };
  return [isBusy, begin] as const;
};
