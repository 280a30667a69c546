import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { onBackPress } from '../../platform/backButton';

/**
 * Sends the phone's back button to a screen's own way out, for as long as the screen has focus. Without one, the press
 * goes on to what lies inside the screen, or to the navigator.
 */
export const useFocusedBack = (goBack: (() => void) | undefined): void => {
  const isHeard = useIsFocused() && goBack !== undefined;
  const press = useEffectEvent(() => goBack?.());
  useEffect(
    () =>
      isHeard
        ? onBackPress(() => {
            press();
            return true;
          })
        : undefined,
    [isHeard],
  );
};
