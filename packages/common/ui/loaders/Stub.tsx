import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Loading } from './Loading';

/** Holds grey blocks, which react to nothing. */
export const Stub = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <Loading pointerEvents="none" style={style}>
    {children}
  </Loading>
);
