/*
 * Asks in the shared modal whether to log out; a yes for this device closes the modal, shows the
 * loader and then dispatches the sign-out.
 */
import { signOutUser } from '@tavreno/common/frame/state/common/userActions';
import { showLoader } from '../../shared/generalActions';
import { hideModal, showModal } from '../../shared/modalBox';
import { getStoreDispatch } from '../../shared/storeHolder';
import { LogoutModal } from './LogoutModal';

const logOutHere = (): void => {
  hideModal();
  const dispatch = getStoreDispatch();
  dispatch(showLoader());
  dispatch(signOutUser());
};

export const askToLogOut = (): void =>
  showModal({ renderedComponent: () => <LogoutModal onLogoutThisDevice={logOutHere} /> });
