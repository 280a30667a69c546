import { nativeModuleOr } from './nativeModuleOr';
import { isAndroid } from './platform';

type Call = (...args: unknown[]) => unknown;
type Answer = (isGranted: boolean) => void;

interface CallOverlayModule {
  /** Leads to where apps may be let draw over others, and answers when the person is back. */
  askSystemOverlayPermission(answer: Answer): void;
  /** Whether the card may show by now. */
  checkCallerCardPermissions(answer: Answer): void;
  /** Whose leads it may show: the person, their profile, and their name. Without data the card is cleared. */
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
