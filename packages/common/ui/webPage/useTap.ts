import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Further than this the finger has scrolled. */
const SLACK = 10;
/** So long a tap lets a page do what needs one: it may have asked its server first. */
const LASTS = 5000;

/** Tells whether what a page does now can be the answer to a tap on it. */
export const useTap = () => {
  const touch = useRef({ x: 0, y: 0 });
  const tappedAt = useRef(-Infinity);
  return {
    isFresh: (): boolean => performance.now() - tappedAt.current < LASTS,
    /** For the view around the page. */
    handlers: {
      onTouchStart: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): void => {
        touch.current = { x: pageX, y: pageY };
      },
      onTouchEnd: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): void => {
        const moved = Math.hypot(pageX - touch.current.x, pageY - touch.current.y);
        if (moved <= SLACK) tappedAt.current = performance.now();
      },
    },
  };
};
