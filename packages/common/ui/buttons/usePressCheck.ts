import { createContext, use, useEffect, useRef } from 'react';
import { STATUS_BAR_HEIGHT } from '../theme/dimensions';

/** What is known of a finger. A key, a screen reader and a script have no place. */
export interface Touch {
  pageX?: number;
  pageY?: number;
  timestamp?: number;
  /** A browser's name for it. */
  timeStamp?: number;
  /** Of a click: how many have come in a row, and 0 when a key made it. */
  detail?: number;
}

interface Press {
  /** What was pressed. */
  on: object;
  window: string;
  x: number;
  y: number;
  at: number;
}

/** So far from each other, in points, two presses of one finger may be. */
const SPOT = 24;
/** All in milliseconds. A second tap follows the first within this time … */
const SECOND_TAP = 350;
/** … and what hasn't stood for so long has been seen by nobody. */
const UNSEEN = 300;
/** A busy app may hear of a touch so late. More is another clock: some phones have one for touches. */
const LATEST = 1000;

/** The name of the window in which something is drawn. */
export const PressWindow = createContext('');

/** The last press that counted, whatever it was on. */
let last: Press | undefined;

const timeOf = ({ timestamp, timeStamp = timestamp }: Touch): number => {
  const now = performance.now();
  return timeStamp !== undefined && timeStamp <= now && now - timeStamp < LATEST ? timeStamp : now;
};

const isAtOneSpot = (one: Press, other: Press): boolean => {
  const [across, down] = [one.x - other.x, Math.abs(one.y - other.y)];
  if (Math.hypot(across, down) <= SPOT) return true;
  // On Android some windows count from below the status bar.
  return one.window !== other.window && Math.hypot(across, down - (STATUS_BAR_HEIGHT ?? 0)) <= SPOT;
};

/**
 * Tells whether a press is meant for what it is on: not when something else was pressed at the same spot, and this has only
 * just come under the finger. One thing may be pressed at any speed. When its meaning changes, such as a price to pay, give
 * it a new `key`: then it is another.
 */
export const usePressCheck = () => {
  const window = use(PressWindow);
  const pressed = useRef<{ appearedAt: number; touchedAt?: number }>({ appearedAt: -Infinity });
  useEffect(() => {
    pressed.current.appearedAt = performance.now();
  }, []);

  return {
    /** To be told when the finger comes down. */
    touch: (touch: Touch = {}): void => {
      pressed.current.touchedAt = timeOf(touch);
    },
    /** Whether the press counts. Ask once for each. */
    isMeant: (touch: Touch = {}): boolean => {
      const { pageX: x, pageY: y, detail } = touch;
      const { appearedAt, touchedAt = timeOf(touch) } = pressed.current;
      pressed.current.touchedAt = undefined;
      if (x === undefined || y === undefined || detail === 0) return true;
      const press: Press = { on: pressed, window, x, y, at: performance.now() };
      const isUnmeant =
        last !== undefined &&
        last.on !== press.on &&
        isAtOneSpot(last, press) &&
        (touchedAt - last.at < SECOND_TAP || touchedAt - appearedAt < UNSEEN);
      if (isUnmeant) return false;
      last = press;
      return true;
    },
  };
};
