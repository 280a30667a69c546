import { useEffect, useRef } from 'react';
import { hideModal } from './showPocModal';

/**
 * For what a sheet waits for: it closes its own sheet, not the one that has been opened meanwhile. Says whether it was
 * still its own.
 */
export const useHideOwnModal = (): ((whenGone?: () => void) => boolean) => {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return (whenGone) => {
    if (isShown.current) hideModal(whenGone);
    return isShown.current;
  };
};
