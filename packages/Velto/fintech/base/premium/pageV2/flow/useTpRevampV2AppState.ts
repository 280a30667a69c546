import { useIsFocused } from '@react-navigation/native';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { useAppStateChange, type AppStateHandlers } from '@tavreno/common/shared/utilities/useAppStateChange';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { resumeTpV2Timer, setTpV2TimerPauseState } from '../state/pageV2Actions';

interface TimerFocus {
  readonly isStarted: boolean;
  readonly isFocused: boolean;
  readonly dispatch: Dispatch<never>;
}

/** The countdown stands still while nobody can see it. */
const appStateTpV2HookCallback = ({ isStarted, isFocused, dispatch }: TimerFocus): AppStateHandlers => {
  const pause = (): void => void dispatch(setTpV2TimerPauseState());
  return {
    onBackground: pause,
    onInactive: pause,
    onActive: () => {
      if (isFocused && isStarted) dispatch(resumeTpV2Timer());
    },
  };
};

/** For the main pages of the shop. */
export const useTpRevampV2AppState = (): void =>
  useAppStateChange(appStateTpV2HookCallback, {
    isStarted: useSuiteSelector(({ tpRevampV2 }) => tpRevampV2.isTimerStarted),
    isFocused: useIsFocused(),
    dispatch: useSuiteDispatch(),
  });
