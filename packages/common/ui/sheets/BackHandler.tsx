import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { onBackPress as listenToBack } from '../../platform/backButton';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';

interface BackHandlerProps {
  onBackPress?: () => void;
  children?: ReactNode;
  returnChildren?: boolean;
}

/** Takes every press of the phone's back button while it is mounted. */
export const BackHandler = ({
  onBackPress = EMPTY_STATE.METHOD,
  children,
  returnChildren = false,
}: BackHandlerProps) => {
  useEffect(
    () =>
      listenToBack(() => {
        onBackPress();
        return true;
      }),
    [onBackPress],
  );
  return returnChildren ? children : null;
};
BackHandler.displayName = 'BackHandler';
