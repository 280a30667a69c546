/*
 * Asks React Native for window and screen sizes and, on Android alone, the status bar's height.
 */
import { Dimensions, StatusBar } from 'react-native';
import { isAndroid } from '../../platform/platform';

export const windowMetrics = () => Dimensions.get('window');
export const screenMetrics = () => Dimensions.get('screen');
/**
 * A null height becomes undefined, so callers meet one absent value.
 */
export const statusBarHeight = (): number | undefined =>
  isAndroid() ? (StatusBar.currentHeight ?? undefined) : undefined;
