import { nativeModuleOr } from './nativeModuleOr';
import { isAndroid } from './platform';

type Call = (...args: unknown[]) => unknown;

interface CallOverlayModule {
  askSystemOverlayPermission: Call;
  checkCallerCardPermissions: Call;
  /** Without data the card is cleared. */
  setDataForChorvelCard(isOn: boolean, ...data: [string, string, string]): void;
  checkOverlayAllowed: Call;
  askDisplayOverlayPermission: Call;
  isStoragePermissionGranted: Call;
}

/** The card that an Android phone shows over a call from a lead. */
export const ChorvelrModule = nativeModuleOr<CallOverlayModule>(
  'ChorvelrModule',
  {},
  { isExpected: isAndroid() },
);
