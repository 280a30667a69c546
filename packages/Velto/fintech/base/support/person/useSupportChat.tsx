import { useState, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import type { SuiteState } from '../../shared/state/SuiteState';
import { talkToPerson } from './openSupportChat';

interface SupportChat {
  open: () => void;
  /** The sheet in which a guest logs in first. It belongs at the end of the screen. */
  login: ReactNode;
}

/** The way from a screen to a person of our support. */
export const useSupportChat = (): SupportChat => {
  const { getState } = useStore<SuiteState>();
  const dispatch = useSuiteDispatch();
  const [isLoginOpen, setLoginOpen] = useState(false);

  const talk = (): void => dispatch(talkToPerson());
  const afterLogin = (hasLoggedIn: boolean): void => {
    setLoginOpen(false);
    if (hasLoggedIn) talk();
  };

  return {
    open: () => (getIsLoggedIn(getState()) ? talk() : setLoginOpen(true)),
    login: <PocLoginModal isOpen={isLoginOpen} onClose={afterLogin} />,
  };
};
