/*
 * Ties both picker routes to their screens, each handed over through a function rather than as the
 * component itself.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { CityPickerScreen } from './CityPickerScreen';
import { LocalitySelectScreen } from './LocalitySelectScreen';
import type { PickerRoutes } from './pickerRoutes';

export const pickerScreens: ScreenRows<PickerRoutes> = {
  citySelect: { getComponent: () => CityPickerScreen },
  localitySelect: { getComponent: () => LocalitySelectScreen },
};
