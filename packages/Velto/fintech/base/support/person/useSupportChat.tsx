import { useState, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import { getIsLoggedIn } from '../../shared/selectors/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { supportStrings } from '../supportStrings';
import { openSupportChat } from './openSupportChat';

interface SupportChat {
  open: () => void;
  /** The sheet in which a guest logs in first. It belongs at the end of the screen. */
  login: ReactNode;
}

/** The way from a screen to a person of our support. */
export const useSupportChat = (): SupportChat => {
  const { getState, dispatch } = useStore<SuiteState>();
  const [isLoginOpen, setLoginOpen] = useState(false);

  const talk = (): void => {
    if (!openSupportChat(getState())) dispatch(showNewToast(supportStrings.personFailed));
  };
  const afterLogin = (hasLoggedIn: boolean): void => {
    setLoginOpen(false);
    if (hasLoggedIn) talk();
  };

  return {
    open: () => (getIsLoggedIn(getState()) ? talk() : setLoginOpen(true)),
    login: <PocLoginModal isOpen={isLoginOpen} onClose={afterLogin} />,
  };
};
