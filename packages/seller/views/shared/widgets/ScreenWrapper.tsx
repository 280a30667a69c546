import type { ReactNode } from 'react';
import { StyleSheet, View, type StatusBarStyle, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FocusAwareStatusBar } from '@tavreno/common/ui/headers/FocusAwareStatusBar';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface ScreenWrapperProps {
  children: ReactNode;
  statusBarColor?: string;
  statusBarStyle?: StatusBarStyle;
  /** Colours the room under the status bar, too. */
  renderSafeArea?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A screen that is drawn up to the phone’s edges, with a status bar of its own while it is in front. */
export const ScreenWrapper = ({
  children,
  statusBarColor = VELTO_COLORS.transparent,
  statusBarStyle = 'light-content',
  renderSafeArea = true,
  style,
}: ScreenWrapperProps) => (
  <View style={[styles.screen, style]}>
    <FocusAwareStatusBar backgroundColor={statusBarColor} barStyle={statusBarStyle} />
    {renderSafeArea && <SafeAreaView edges={['top']} style={{ backgroundColor: statusBarColor }} />}
    {children}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
