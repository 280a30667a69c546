import { useReducedMotion } from 'react-native-reanimated';

const DURATION = 200;

/** Lets the named properties of an animated view's style glide to their new values. */
export const useEase = (isAnimated = true) => {
  const isStill = useReducedMotion() || !isAnimated;
  return (...transitionProperty: string[]) =>
    isStill
      ? undefined
      : {
          transitionProperty,
          transitionDuration: DURATION,
          transitionTimingFunction: 'ease-in-out' as const,
        };
};
