import { use } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isAndroid, osRelease } from '../../platform/platform';
import { verticalScale } from '../theme/wholeScaling';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system's bars cover. From Android 15 on, screens reach under the navigation bar, whatever it reports. */
export const useDeviceInsets = (): EdgeInsets => {
  const insets = use(SafeAreaInsetsContext) ?? NO_INSETS;
  return isAndroid() && Number.parseInt(osRelease(), 10) >= 15
    ? { ...insets, bottom: verticalScale(62) }
    : insets;
};
