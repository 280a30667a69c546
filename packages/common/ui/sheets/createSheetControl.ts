import { Easing, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getHeight } from '../theme/dimensions';
import { restingPlaces } from './sheetPlaces';

export type SheetPhase = 'closed' | 'open' | 'closing';

/** Who closed it: a caller, a button in it, the finger, a press beside it, the back button, or the screen that went. */
export type SheetCloser = 'caller' | 'button' | 'drag' | 'outside' | 'back' | 'leaving';

export interface SheetOptions {
  /** The heights that the sheet can be dragged to; it opens at the first. Without them it is as high as its content. */
  snapHeights?: readonly number[];
  /** How far it slides to be out of sight, when that isn't its own height. */
  travel?: number;
  /** Tells of a close before the slide instead of after it. */
  reportsFirst?: boolean;
  onOpened?: () => void;
  /** Once for each time that it closes. */
  onClosed?: (closer: SheetCloser) => void;
}

interface SheetValues {
  /** How far the sheet is moved down. */
  place: SharedValue<number>;
  /** The place at which it is out of sight. */
  away: SharedValue<number>;
  onPhase: (phase: SheetPhase) => void;
}

const EASING = Easing.out(Easing.cubic);
const SLIDE_IN = { duration: 300, easing: EASING };
const SLIDE_OUT = { duration: 220, easing: EASING };

/** Opens and closes one sheet. The functions stay the same for as long as the sheet lives. */
export const createSheetControl = ({ place, away, onPhase }: SheetValues) => {
  let options: SheetOptions = {};
  let phase: SheetPhase = 'closed';
  let unreported: SheetCloser | undefined;
  let isMounted = false;
  let isGone = true;
  let followers: (() => void)[] = [];
  let isMeasured = false;
  let closes = 0;

  const enter = (next: SheetPhase): void => {
    phase = next;
    onPhase(next);
  };

  const reportClose = (): void => {
    const closer = unreported;
    unreported = undefined;
    if (closer) options.onClosed?.(closer);
  };

  const startFollowers = (): void => {
    const starting = followers;
    followers = [];
    starting.forEach((start) => start());
  };

  const left = (): void => {
    isGone = true;
    reportClose();
    startFollowers();
  };

  const opened = (): void => options.onOpened?.();

  const slideIn = (): void => {
    const rest = restingPlaces(options.snapHeights)[0] ?? 0;
    place.set(
      withTiming(rest, SLIDE_IN, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(opened);
      }),
    );
  };

  const gone = (close: number): void => {
    if (phase !== 'closing' || close !== closes) return;
    enter('closed');
    // Far down, so that whatever it shows next is out of sight until it's measured.
    place.set(getHeight());
    if (!isMounted) left();
  };

  return {
    configure: (next: SheetOptions): void => {
      options = next;
    },
    /** To be called when a closed sheet is off the screen. */
    offScreen: (): void => {
      if (phase === 'closed') left();
    },
    /** The answer is to be called when the sheet is unmounted, which may be while it still slides out. */
    mounted: () => {
      isMounted = true;
      return (): void => {
        isMounted = false;
        if (phase !== 'open') left();
      };
    },
    /** Also slides an open sheet back to where it opens. */
    open: (): void => {
      const isOnScreen = phase !== 'closed';
      // What is still sliding out has closed, and whoever hears of it must not close what comes next.
      if (phase === 'closing') phase = 'closed';
      left();
      isGone = false;
      if (!isOnScreen) isMeasured = options.travel !== undefined;
      enter('open');
      slideIn();
    },
    /** `whenGone` is called once, when the sheet is off the screen: there begins what follows it. */
    close: (closer: SheetCloser = 'caller', whenGone?: () => void): void => {
      if (whenGone) followers.push(whenGone);
      // One of them may open it again.
      if (isGone) return startFollowers();
      if (phase !== 'open') return;
      unreported = closer;
      enter('closing');
      closes += 1;
      const thisClose = closes;
      place.set(
        // A finger that still holds the sheet stops the slide, but not the close.
        withTiming(away.get(), SLIDE_OUT, () => {
          'worklet';
          scheduleOnRN(gone, thisClose);
        }),
      );
      // Last, for whoever hears of it may open the sheet again.
      if (options.reportsFirst) reportClose();
    },
    isOpen: (): boolean => phase === 'open',
    measured: (height: number): void => {
      if (options.travel !== undefined) return;
      away.set(height);
      if (isMeasured || phase !== 'open') return;
      isMeasured = true;
      place.set(height);
      slideIn();
    },
  };
};
