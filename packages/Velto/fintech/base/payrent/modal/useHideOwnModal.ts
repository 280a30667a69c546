import { useEffect, useRef } from 'react';
import { hideModal } from './showPocModal';

/** For what a sheet waits for: it closes its own sheet, not the one that has been opened meanwhile. */
export const useHideOwnModal = (): (() => void) => {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => {
    if (isShown.current) hideModal();
  };
};
