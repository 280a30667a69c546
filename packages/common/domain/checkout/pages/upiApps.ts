import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { isAndroid } from '../../../platform/platform';
import type { KitImageSource } from '../../../ui/images/KitImage';
import { fieldsOf, textOf } from '../../../shared/utilities/answerFields';

/** Stands at the end of the phone's UPI apps for every other one. */
export const getDefaultUpiIntentTemplate = () => ({
  appName: 'Other app',
  appLogo: COMMON_ICONS.bhimUpiIcon,
  isUPIPlaceHolderOnly: true,
});

/** An entry of the list, whichever phone wrote it. */
export const upiItemMapper = (
  entry: object,
): { appName: string; packageName: string; appLogo: KitImageSource; isUPIPlaceHolderOnly: boolean } => {
  const { appName, packageName, appLogo, iconBase64, isUPIPlaceHolderOnly } = fieldsOf(entry);
  // On iOS both names lie one level down.
  const names = fieldsOf(appName);
  return {
    appName: textOf(appName) || textOf(names.appName),
    packageName: textOf(packageName) || textOf(names.appPackageName),
    appLogo: typeof appLogo === 'number' ? appLogo : (isAndroid() && textOf(iconBase64)) || textOf(appLogo),
    isUPIPlaceHolderOnly: isUPIPlaceHolderOnly === true,
  };
};
