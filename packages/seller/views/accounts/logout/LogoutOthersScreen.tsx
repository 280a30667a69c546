/*
 * Checks a code for a phone number and, if it is right, signs out the other devices. `CodePage`
 * gives the typed code to `verify`, which chains two actions: `verifyPhone`, and on success the
 * prepared `signOutOthersInit`. Both belong to one attempt from `useAttempt`, which is ended on
 * success, on failure and on a wrong code. Wrong codes and failed resends go back to the page
 * through its ref.
 */
import { useRef } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { initSendOtp, signOutOthersInit, verifyPhone } from '@tavreno/common/domain/accounts/accountActions';
import { CodePage, type CodePageHandle } from '@tavreno/common/domain/accounts/CodePage';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { showModal } from '../../shared/modalBox';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { AccountsRoutes } from '../accountsRoutes';
import { LogoutConfirmation } from './LogoutConfirmation';

interface LogoutOthersProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params: AccountsRoutes['logoutOtherDevices'] };
}

const { SOURCE_LOGOUT_OTHER_DEVICES: source } = LOGIN_CONSTANTS;

/** Takes the code with which somebody ends their logins on all other devices. */
export const LogoutOthersScreen = ({ navigation, route }: LogoutOthersProps) => {
  const { phoneNumber } = route.params;
  const dispatch = useSellerDispatch();
  const page = useRef<CodePageHandle>(null);
  const [isBusy, begin] = useAttempt();

  const verify = (otp: string): void => {
    const end = begin();
    // No `end` means no new attempt was given, so nothing is dispatched.
    if (!end) return;
    const logOutOthers = signOutOthersInit({
      onSuccess: () =>
        end(() => {
          // The code page goes first, so the confirmation appears over the screen before it.
          leaveScreen(navigation);
          showModal({ renderedComponent: () => <LogoutConfirmation /> });
        }, true),
      // The code was right by now, so the attempt just ends and no wrong-code mark is shown.
      onFailed: () => end(() => {}),
    });
    const onOtpVerified = (isRight: boolean): void => {
      // A right code leaves the attempt open; the callbacks of `logOutOthers` end it later.
      if (isRight) dispatch(logOutOthers);
      else end(() => page.current?.showWrongCode());
    };
    dispatch(verifyPhone({ userdata: { phone: phoneNumber, otp }, source, onOtpVerified }));
  };

  const resend = (): void => {
    const onOtpSent = (isSent: boolean): void => {
      // A failed send opens the resend again at once.
      if (!isSent) page.current?.allowResend();
    };
    dispatch(initSendOtp({ phone: phoneNumber, resend: true, source, onOtpSent }));
  };

  return (
    <CodePage
      ref={page}
      buttonTitle="Log out"
      isBusy={isBusy}
      note="You stay logged in here. Whoever has your account open elsewhere has to log in again."
      onResend={resend}
      onSubmit={verify}
      phoneNumber={phoneNumber}
      testID="logoutOthers"
      text="We’ve sent a code to"
      title="Log out all other devices"
    />
  );
};
