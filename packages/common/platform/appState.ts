import { AppState, type AppStateStatus } from 'react-native';

/** "active", "background" or, on iOS on the way between them, "inactive". */
export type AppStateName = AppStateStatus;

export const currentAppState = (): AppStateName => AppState.currentState;

export const onAppStateChange = (listener: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
