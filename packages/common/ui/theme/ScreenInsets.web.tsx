import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FIRST_METRICS } from './FIRST_METRICS';
import type { ScreenInsetsProps } from './ScreenInsetsProps';

/** Nothing covers the edges of a browser's page: there is nothing to measure once the screen stands. */
export const ScreenInsets = ({ first = FIRST_METRICS.insets, children }: ScreenInsetsProps) => {
  const { width, height } = useWindowDimensions();
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={first}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
