import { createContext } from 'react';

/** Tells what waits further down when its scroll view moves, or its content changes in height. */
export interface ScrollWatch {
  hasScrolled(): boolean;
  scrolled(): void;
  resized(): void;
  listen(listener: () => void): () => void;
}

export const createScrollWatch = (): ScrollWatch => {
  const listeners = new Set<() => void>();
  const tell = (): void => listeners.forEach((listener) => listener());
  let hasScrolled = false;
  return {
    hasScrolled: () => hasScrolled,
    scrolled: () => {
      hasScrolled = true;
      tell();
    },
    resized: tell,
    listen: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};

/** That of the scroll view around. `Screen` gives it; a screen that scrolls by itself gives its own. */
export const ScrollWatchContext = createContext<ScrollWatch | undefined>(undefined);
