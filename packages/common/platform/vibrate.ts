import { Vibration } from 'react-native';

/** Once, as long as the phone does by itself. */
export const vibrate = (): void => Vibration.vibrate();
