/*
 * Animates a shared value to the height that the keyboard hides of a view. Keyboard events and
 * layouts both lead to the same calculation from the last known bottom and keyboard, so they may
 * come in either order. The caller has to put `view` and `onLayout` on the same view.
 */
import { useEffect, useRef, useState } from 'react';
import type { KeyboardMetrics, View } from 'react-native';
import { Keyboard } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { isIos } from '../../platform/platform';

const createCover = (cover: SharedValue<number>) => {
  let bottom: number | undefined;
  let keyboard: KeyboardMetrics | undefined;

  const follow = (duration: number): void => {
    // Before the first measurement the keyboard's full height counts. Afterwards a bottom of 800
    // and a keyboard from 500 give 300, and a view that ends higher up gives 0, not less.
    const covered =
      keyboard && (bottom === undefined ? keyboard.height : Math.max(0, bottom - keyboard.screenY));
    cover.set(withTiming(covered ?? 0, { duration }));
  };
  return {
    /** Android may have made the window shorter already. */
    laidOut: (view: View | null): void =>
      view?.measureInWindow((_x, y, _width, height) => {
        bottom = y + height;
        if (keyboard) follow(0);
      }),
    shown: (metrics: KeyboardMetrics | undefined, duration = 150): void => {
      keyboard = metrics;
      follow(duration);
    },
  };
};

/** How much the keyboard covers of a view that reaches down to the window's end. */
export const useKeyboardCover = (isFollowed: boolean) => {
  const view = useRef<View>(null);
  const cover = useSharedValue(0);
  // Kept in state so that bottom and keyboard outlast a render and `shown` stays the same for the
  // effect.
  const [{ laidOut, shown }] = useState(() => createCover(cover));

  useEffect(() => {
    if (!isFollowed) return undefined;
    // It may have been up before.
    if (Keyboard.isVisible()) shown(Keyboard.metrics(), 0);
    const when = isIos() ? 'Will' : 'Did';
    const listeners = [
      Keyboard.addListener(`keyboard${when}Show`, (event) => shown(event.endCoordinates, event.duration)),
      Keyboard.addListener(`keyboard${when}Hide`, (event) => shown(undefined, event.duration)),
    ];
    return () => {
      listeners.forEach((listener) => listener.remove());
      // Without this the cover would keep its last height when following stops.
      shown(undefined, 0);
    };
  }, [isFollowed, shown]);

  return { view, cover, onLayout: () => laidOut(view.current) };
};
