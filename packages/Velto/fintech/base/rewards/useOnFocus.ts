import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';

/** Each time the page gains focus, the first time included. What it answers is called once the focus is gone. */
export const useOnFocus = (begin: () => void | (() => void)): void => {
  const isFocused = useIsFocused();
  const start = useEffectEvent(begin);
  useEffect(() => (isFocused ? start() : undefined), [isFocused]);
};
