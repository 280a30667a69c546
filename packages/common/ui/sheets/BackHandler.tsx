import type { ReactNode } from 'react';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress as listenToBack } from '../../platform/backButton';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';

interface BackHandlerProps {
  onBackPress?: () => void;
  children?: ReactNode;
  returnChildren?: boolean;
}

/** Takes every press of the phone's back button while it is mounted, unless something that came later takes it first. */
export const BackHandler = ({
  onBackPress = EMPTY_STATE.METHOD,
  children,
  returnChildren = false,
}: BackHandlerProps) => {
  const goBack = useEffectEvent(onBackPress);
  // Listening anew for each new function would put it in front of what has opened since.
  useEffect(
    () =>
      listenToBack(() => {
        goBack();
        return true;
      }),
    [],
  );
  return returnChildren ? children : null;
};
BackHandler.displayName = 'BackHandler';
