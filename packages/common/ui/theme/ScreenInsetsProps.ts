import type { ReactNode } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

export interface ScreenInsetsProps {
  /** Until they are measured. The whole window's, by default. */
  first?: EdgeInsets;
  children: ReactNode;
}
