/*
 * Follows the keyboard's "will" events and gives an empty view the keyboard's height, or 0 once it
 * hides; on other systems nothing is mounted, so nothing is subscribed.
 */
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { isIos } from '../../platform/platform';

const KeyboardSpacer = () => {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardWillShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    // Without this, a closed sheet would leave its listeners behind.
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return <View style={{ left: 0, bottom: 0, right: 0, height }} />;
};

/** Keeps room for the keyboard where the system doesn't: on iOS. */
export const IosKeyboardSpacer = () => (isIos() ? <KeyboardSpacer /> : null);
