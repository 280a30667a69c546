import type { AppStateHandlers } from '../../shared/utilities/useAppStateChange';

interface CountdownFocus {
  setPauseState(isPaused: boolean): void;
  /** Its screen is on top. */
  isFocused: boolean;
}

/** A countdown stands still while nobody can see it. */
export const appStateHookCallback = ({ setPauseState, isFocused }: CountdownFocus): AppStateHandlers => {
  const pause = (): void => setPauseState(true);
  return {
    onBackground: pause,
    onInactive: pause,
    onActive: () => {
      if (isFocused) setPauseState(false);
    },
  };
};
