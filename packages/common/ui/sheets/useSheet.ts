import { useEffect, useLayoutEffect, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';
import { getHeight } from '../theme/dimensions';
import type { SheetCloser, SheetOptions, SheetPhase } from './createSheetControl';
import { createSheetControl } from './createSheetControl';

export interface Sheet {
  phase: SheetPhase;
  snapHeights: readonly number[] | undefined;
  place: SharedValue<number>;
  away: SharedValue<number>;
  open: () => void;
  close: (closer?: SheetCloser, whenGone?: () => void) => void;
  isOpen: () => boolean;
  measured: (height: number) => void;
}

/**
 * The one engine behind everything that rises from the bottom of the screen. Its parts are put together as each needs
 * them: a `SheetWindow` or a `SheetStage`, in it a `SheetBackdrop` and a `SheetPanel`, and a `SheetGrip` where it's
 * dragged.
 */
export const useSheet = (options: SheetOptions = {}): Sheet => {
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
  return { phase, snapHeights: options.snapHeights, place, away, open, close, isOpen, measured };
};
