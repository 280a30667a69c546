import { useEffect, useRef } from 'react';

/** For what follows an answer: it happens only while the view that asked is still there. */
export const useWhileThere = (): ((follow: () => void) => () => void) => {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return (follow) => () => {
    if (isThere.current) follow();
  };
};
