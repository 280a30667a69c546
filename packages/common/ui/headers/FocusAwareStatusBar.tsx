import { useEffect } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { isEdgeToEdge, setStatusBarColor } from '../../platform/statusBar';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

interface FocusAwareStatusBarProps {
  /** Null leaves the colour to the system. */
  backgroundColor?: string | null;
  barStyle?: StatusBarStyle;
}

/** The status bar of one screen: it goes with the screen's focus, so that the next screen's wins. */
export const FocusAwareStatusBar = ({
  backgroundColor = VELTO_COLORS.transparent,
  barStyle = 'light-content',
}: FocusAwareStatusBarProps) => {
  const isFocused = useIsFocused();

  // At every drawing: another screen may have coloured the bar since.
  useEffect(() => {
    if (isFocused && backgroundColor !== null && isEdgeToEdge()) setStatusBarColor(backgroundColor);
  });

  return isFocused ? <StatusBar backgroundColor={backgroundColor ?? undefined} barStyle={barStyle} /> : null;
};
