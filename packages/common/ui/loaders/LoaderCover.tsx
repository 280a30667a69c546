import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { LottieAnimation } from '../images/LottieAnimation';

interface LoaderCoverProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** Lies over its whole parent and keeps touches from it. */
export const LoaderCover = ({ style, testID, children }: LoaderCoverProps) => (
  <View
    accessible
    accessibilityLabel="Loading"
    accessibilityRole="progressbar"
    style={[StyleSheet.absoluteFill, styles.above, style]}
    testID={testID}
  >
    {children}
  </View>
);

interface FullAnimationProps {
  source: number;
  style?: StyleProp<ViewStyle>;
}

/** An animation as large as the cover. */
export const FullAnimation = ({ source, style }: FullAnimationProps) => (
  <LottieAnimation autoPlay loop renderMode="SOFTWARE" source={source} style={[styles.full, style]} />
);

const styles = StyleSheet.create({
  above: { zIndex: 99 },
  full: { width: '100%', height: '100%', elevation: 99 },
});
