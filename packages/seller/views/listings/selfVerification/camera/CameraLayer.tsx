/*
 * Covers its parent with a dark, fading layer that holds whatever the caller gives it. It fades in
 * when mounted and out when unmounted, so callers show and hide it by rendering it or not.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

interface CameraLayerProps {
  children: ReactNode;
  /**
   * Applied after the layer's own style, so a caller can replace the background.
   */
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Lies over the camera, and keeps presses from it. */
export const CameraLayer = ({ children, style, testID }: CameraLayerProps) => (
  <Animated.View
    accessibilityViewIsModal
    entering={FadeIn.duration(150)}
    exiting={FadeOut.duration(100)}
    style={[styles.layer, style]}
    testID={testID}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
