import { createContext } from 'react';

/** Tells what waits further down that its scroll view has moved, or has grown. */
export interface ScrollWatch {
  moved(): void;
  listen(listener: () => void): () => void;
}

export const createScrollWatch = (): ScrollWatch => {
  const listeners = new Set<() => void>();
  return {
    moved: () => listeners.forEach((listener) => listener()),
    listen: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};

/** That of the scroll view around. `Screen` gives it; a screen that scrolls by itself gives its own. */
export const ScrollWatchContext = createContext<ScrollWatch | undefined>(undefined);
