import { createContext, use, useEffect, useEffectEvent } from 'react';

interface PageWays {
  /** The page lies on top. */
  isFocused: boolean;
  /** Takes the back button and the swipe back for the page. Answers with how to give them up. */
  takeBack(goBack: () => void): () => void;
}

/** What the pager tells the parts of a page. */
export const PageFocus = createContext<PageWays>({ isFocused: true, takeBack: () => () => {} });

/** Runs each time the page comes to lie on top; what it answers runs when the page no longer does. */
export const useModalNavigationFocus = (onFocus: () => (() => void) | void): void => {
  const { isFocused } = use(PageFocus);
  const focus = useEffectEvent(onFocus);
  useEffect(() => (isFocused ? focus() : undefined), [isFocused]);
};

/** A page's own way out, for the back button and the swipe back alike. Without one the page just goes. */
export const usePageBack = (onBack: () => void): void => {
  const { takeBack } = use(PageFocus);
  const goBack = useEffectEvent(onBack);
  useEffect(() => takeBack(() => goBack()), [takeBack]);
};
