import { BackHandler } from 'react-native';

/** Listens to the phone's back button; the newest listener hears it first. Answer true when the press is handled. */
export const onBackPress = (listener: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
