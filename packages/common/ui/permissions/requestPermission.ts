import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { nativeModule } from '../../platform/nativeModule';
import { askForPermissions } from '../../platform/permissions';
import { isAndroid } from '../../platform/platform';
import { showAlert } from '../../platform/showAlert';
import { reportFault } from '../../frame/reports/nonFatalReports';

interface StorageCheck {
  isStoragePermissionGranted?(onGranted: () => void): void;
}

/** The host knows more of the storage than the permission says. */
const checkStorage = (onGranted: () => void): void => {
  const host = nativeModule<StorageCheck>('ChorvelrModule');
  if (host?.isStoragePermissionGranted) host.isStoragePermissionGranted(onGranted);
  else onGranted();
};

/** Asks for permissions of Android, and goes on with what needs them. Who refuses is told where to change it. */
export const requestPermission = async (
  onGranted: () => void,
  permissions: readonly string[],
  message: string,
  checksStorage = true,
  onDenied: () => void = () => {},
): Promise<void> => {
  let isGranted = !isAndroid();
  try {
    isGranted = await askForPermissions(permissions);
  } catch (error) {
    reportFault('Asking for permissions', error);
  }
  if (!isGranted) {
    onDenied();
    showAlert('', message, [
      { text: 'Not now' },
      { text: 'Open settings', onPress: () => NewBridgeModule.openSettings() },
    ]);
  } else if (isAndroid() && checksStorage) checkStorage(onGranted);
  else onGranted();
};
