import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface SheetFocus {
  view: RefObject<View | null>;
  /** Else it has a window of its own, which keeps the focus by itself. */
  isInPage: boolean;
  onEscape?: () => void;
}
