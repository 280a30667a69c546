import { useState } from 'react';
import type { Hook } from './PocCardHookActions';

/** The hooks that have a picture. One whose picture can't be had goes, and leaves no hole in the page. */
export const useShownHooks = (hooks: readonly Hook[]) => {
  const [lost, setLost] = useState<readonly string[]>([]);
  return {
    shown: hooks.filter(({ contentUrl }) => contentUrl && !lost.includes(contentUrl)),
    lose: ({ contentUrl }: Hook): void => setLost((urls) => [...urls, contentUrl]),
  };
};
