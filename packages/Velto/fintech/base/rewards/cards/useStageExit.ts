import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type { Frame } from './measureSoon';

/** Milliseconds of each of the four steps in which the opened card goes back to its page. */
const SlideDownDuration = 250;
/** They are over. */
const EXIT = 1200;
const FADE = 200;
/** How far the texts sink, in points. */
const SLIDE = 300;

interface StageExitOptions {
  measurePlace: () => Promise<Frame | undefined>;
  /** The middle of the card, while it is on the stage. */
  middle: { readonly x: number; readonly y: number };
  onClosed: () => void;
}

type Exit = 'none' | 'fading' | { readonly place?: Frame };

/** How the stage leaves: a card that stayed closed fades with it, an opened one lands on its place. */
export const useStageExit = ({ measurePlace, middle, onClosed }: StageExitOptions) => {
  const [exit, setExit] = useState<Exit>('none');
  const isLeaving = useRef(false);
  const slideDown = useSharedValue(0);
  const breakCardLottieScale = useSharedValue(1);
  const openGiftCardScale = useSharedValue(0);
  /** From the stage, at 1, to the place, at 0. */
  const openGiftCardWay = useSharedValue(1);
  const openGiftCardOpacity = useSharedValue(1);
  const bgImageOpacity = useSharedValue(1);

  const landOnPlace = (): void => {
    const step = { duration: SlideDownDuration };
    slideDown.set(withTiming(SLIDE, step));
    breakCardLottieScale.set(withDelay(SlideDownDuration, withTiming(0, step)));
    openGiftCardScale.set(withDelay(SlideDownDuration, withTiming(1, step)));
    openGiftCardWay.set(withDelay(2 * SlideDownDuration, withTiming(0, step)));
    openGiftCardOpacity.set(withDelay(3 * SlideDownDuration, withTiming(0, step)));
    bgImageOpacity.set(withDelay(3 * SlideDownDuration, withTiming(0, step)));
  };

  const closed = useEffectEvent(onClosed);
  useEffect(() => {
    if (exit === 'none') return undefined;
    const timer = setTimeout(() => closed(), exit === 'fading' ? FADE : EXIT);
    return () => clearTimeout(timer);
  }, [exit]);

  const leave = async (isOpened: boolean): Promise<void> => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    if (isOpened) {
      const place = await measurePlace();
      landOnPlace();
      setExit({ place });
    } else {
      bgImageOpacity.set(withTiming(0, { duration: FADE }));
      setExit('fading');
    }
  };

  const place = typeof exit === 'object' ? exit.place : undefined;
  const [fromX, fromY] = place
    ? [middle.x - place.x - place.width / 2, middle.y - place.y - place.height / 2]
    : [0, 0];

  return {
    leave,
    place,
    stage: useAnimatedStyle(() => ({ opacity: bgImageOpacity.get() })),
    brokenCard: useAnimatedStyle(() => ({ transform: [{ scale: breakCardLottieScale.get() }] })),
    info: useAnimatedStyle(() => ({
      opacity: interpolate(slideDown.get(), [0, SLIDE / 2], [1, 0], 'clamp'),
      transform: [{ translateY: slideDown.get() }],
    })),
    openedCard: useAnimatedStyle(() => ({
      opacity: openGiftCardOpacity.get(),
      transform: [
        { translateX: openGiftCardWay.get() * fromX },
        { translateY: openGiftCardWay.get() * fromY },
        { scale: openGiftCardScale.get() },
      ],
    })),
  };
};
