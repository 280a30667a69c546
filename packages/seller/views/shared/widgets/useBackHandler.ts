import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@tavreno/common/platform/backButton';

/** Hears the phone’s back button while its view is there. The answer tells whether the press was taken. */
export const useBackHandler = (handler: () => boolean): void => {
  const press = useEffectEvent(handler);
  // Listening anew for each new handler would put it in front of what has opened since.
  useEffect(() => onBackPress(() => press()), []);
};
