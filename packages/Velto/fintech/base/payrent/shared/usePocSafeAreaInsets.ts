/*
 * Gives screens the safe-area insets, with a bottom of verticalScale(62) instead of the measured
 * one on Android 15 and later; elsewhere the library's insets pass through unchanged.
 */
import { useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context';
import { isAndroid, osRelease } from '@tavreno/common/platform/platform';
import { verticalScale } from '@tavreno/common/ui/theme/wholeScaling';

/** From there on apps are drawn beneath the system's bars. */
export const isAndroid15OrGreater = (): boolean => isAndroid() && parseInt(osRelease(), 10) >= 15;

export const usePocSafeAreaInsets = (): EdgeInsets => {
  const insets = useSafeAreaInsets();
  return isAndroid15OrGreater() ? { ...insets, bottom: verticalScale(62) } : insets;
};
