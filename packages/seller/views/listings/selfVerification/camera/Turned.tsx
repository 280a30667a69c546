import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getHeight, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

interface TurnedProps {
  /** The phone is held sideways, while the app’s screen stays upright. */
  isSideways: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Covers the screen, and reads correctly however the phone is held. */
export const Turned = ({ isSideways, style, children }: TurnedProps) => {
  const height = getHeight();
  const shift = (height - WINDOW_WIDTH) / 2;
  const box: ViewStyle = isSideways
    ? {
        width: height,
        height: WINDOW_WIDTH,
        transform: [{ translateX: -shift }, { translateY: shift }, { rotate: '90deg' }],
      }
    : { width: WINDOW_WIDTH, height };
  return <View style={[styles.layer, box, style]}>{children}</View>;
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
});
