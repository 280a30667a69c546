/*
 * Opens the logout modal and carries out what is picked in it. Both ways close the modal before
 * the loader appears; this device then signs out directly, while the others need a code sent and a
 * screen to enter it. As plain functions outside React, they take dispatch and navigator from
 * shared holders.
 */
import { initSendOtp } from '@tavreno/common/domain/accounts/accountActions';
import { signOutUser } from '@tavreno/common/frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { hideModal, showModal } from '../../shared/modalBox';
import { getStoreDispatch } from '../../shared/storeHolder';
import { LogoutModal } from './LogoutModal';

const logOutHere = (): void => {
  hideModal();
  const dispatch = getStoreDispatch();
  dispatch(showLoader());
  dispatch(signOutUser());
};

/** They prove first that it is them. */
const logOutElsewhere = (phoneNumber: string): void => {
  hideModal();
  const dispatch = getStoreDispatch();
  const onOtpSent = (isSent: boolean): void => {
    // Hidden on both outcomes; a failed send then leaves the user where they were.
    dispatch(hideLoader());
    if (isSent) getSellerNavigator()?.navigate('logoutOtherDevices', { phoneNumber });
  };
  dispatch(showLoader());
  dispatch(
    initSendOtp({ phone: phoneNumber, source: LOGIN_CONSTANTS.SOURCE_LOGOUT_OTHER_DEVICES, onOtpSent }),
  );
};

/** Asks where somebody wants to be logged out, and does it. */
export const askToLogOut = (): void =>
  showModal({
    renderedComponent: () => (
      <LogoutModal onLogoutOtherDevices={logOutElsewhere} onLogoutThisDevice={logOutHere} />
    ),
  });
