import { useEffect, useLayoutEffect, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';
import { getHeight } from '../theme/dimensions';
import type { SheetCloser, SheetOptions, SheetPhase } from './createSheetControl';
import { createSheetControl } from './createSheetControl';

export interface SheetState {
  phase: SheetPhase;
  snapHeights: readonly number[] | undefined;
  place: SharedValue<number>;
  away: SharedValue<number>;
  open: () => void;
  close: (closer?: SheetCloser, whenGone?: () => void) => void;
  isOpen: () => boolean;
  measured: (height: number) => void;
}

interface Options extends SheetOptions {
  /** Opens and closes it, where a state of its owner does. */
  isOpen?: boolean;
}

/**
 * The one engine behind everything that rises from the bottom of the screen. `Sheet` draws it. What that can't draw is put
 * together of the same parts: a `SheetWindow` or a `SheetStage`, in it a `SheetBackdrop` and a `SheetPanel`, and a
 * `SheetGrip` where it's dragged.
 */
export const useSheet = ({ isOpen: shouldBeOpen, ...options }: Options = {}): SheetState => {
  const place = useSharedValue(getHeight());
  const away = useSharedValue(options.travel ?? getHeight());
  const [phase, setPhase] = useState<SheetPhase>('closed');
  const [control] = useState(() => createSheetControl({ place, away, onPhase: setPhase }));

  useLayoutEffect(() => control.configure(options));
  useEffect(() => {
    if (phase === 'closed') control.offScreen();
  }, [phase, control]);
  useEffect(() => control.mounted(), [control]);

  const { open, close, isOpen, measured } = control;
  useEffect(() => {
    if (shouldBeOpen === undefined) return;
    if (shouldBeOpen) open();
    else close();
  }, [shouldBeOpen, open, close]);

  return { phase, snapHeights: options.snapHeights, place, away, open, close, isOpen, measured };
};
