import { startTransition, useEffect, useState } from 'react';
import { whenIdle } from '@tavreno/common/platform/whenIdle';

/** What lies below the fold waits until the top of its page stands, and gives way to whatever the person does. */
export const useIsTopDrawn = (): boolean => {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    let isGone = false;
    whenIdle(() => {
      if (!isGone) startTransition(() => setDrawn(true));
    });
    return () => {
      isGone = true;
    };
  }, []);
  return isDrawn;
};
