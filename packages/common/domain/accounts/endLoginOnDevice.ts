import { ChorvelrModule } from '../../platform/ChorvelrModule';
import { clearCookies } from '../../platform/cookies';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { isAndroid } from '../../platform/platform';
import { UtilNativeModule } from '../../platform/UtilNativeModule';
import { MoEngageAttributes } from './MoEngageAttributes';

/** What the phone keeps of a person outside the store. */
export const clearDevice = (): void => {
  if (isAndroid()) {
    UtilNativeModule?.clearRentPayNotifPref?.();
    ChorvelrModule.setDataForChorvelCard(false, '', '', '');
  }
  clearCookies();
};

/** The end of a login that was begun here: the host and the campaigns don't know of it yet. */
export const endLoginOnDevice = (): void => {
  clearDevice();
  NewBridgeModule.loggedOut();
  MoEngageAttributes.moEngageLogout();
};
