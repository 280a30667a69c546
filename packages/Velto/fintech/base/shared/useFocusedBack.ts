import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { onBackPress } from '@tavreno/common/platform/backButton';

/** Sends the phone's back button to a screen's own way out, for as long as the screen has focus. */
export const useFocusedBack = (goBack: () => void): void => {
  const isFocused = useIsFocused();
  const press = useEffectEvent(goBack);
  useEffect(
    () =>
      isFocused
        ? onBackPress(() => {
            press();
            return true;
          })
        : undefined,
    [isFocused],
  );
};
