/*
 * Asks OTPless to prove a phone number as soon as it is mounted, and exchanges the token it gets
 * for a login. Until a code has been sent it shows a loader, and from then on a card to type the
 * code into. Requests go out through ask, and results come back through hear, which leads to check
 * for a code, to logIn for a token, or to onFail. Silence for too long also ends in onFail.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { verifyOtplessToken } from '@tavreno/common/domain/accounts/accountActions';
import { getToastMessage } from '@tavreno/common/domain/accounts/deliveryChannel';
import type { LoginCardHandle } from '@tavreno/common/domain/accounts/gateway/LoginCardHandle';
import { LoginOtpCard } from '@tavreno/common/domain/accounts/gateway/LoginOtpCard';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import type { HeadlessResult } from '@tavreno/common/platform/otplessTypes';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { OPT_LESS_STATES } from '@tavreno/common/shared/strings/loginStrings';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { sendUploadGAEvents, UPLOAD_CTAS } from '../sendUploadGAEvents';
import { otpLessUtility } from './otpLessUtility';

interface ProveNumberProps {
  phoneNumber: string;
  onLoggedIn: () => void;
  /** OTPless can’t prove it. */
  onFail: () => void;
  onEdit: () => void;
}

const INDIA = '91';
const INCORRECT_OTP = 'Incorrect OTP!';
/** How long OTPless may be silent, in milliseconds. */
const PATIENCE = 30_000;

/** Lets OTPless prove a number, and logs its owner in. It may ask for a code. */
export const ProveNumber = ({ phoneNumber, onLoggedIn, onFail, onEdit }: ProveNumberProps) => {
  const dispatch = useSellerDispatch();
  // Empty until a code has been sent, as the card isn't rendered before. logIn relies on this.
  const card = useRef<LoginCardHandle>(null);
  const [isCodeSent, setCodeSent] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const [isLoggingIn, begin] = useAttempt();

  // Exchanges the token for a login. The attempt is ended by the same function whether it succeeds
  // or fails.
  const logIn = (sessionToken: string): void => {
    const end = begin();
    if (!end) return;
    const fail = (): void => end(onFail);
    const succeed = (): void => {
      // With the card on the screen its tick plays first and calls onLoggedIn when it is finished.
      // If the number was proved without a code there is no card, so onLoggedIn is called
      // directly.
      if (card.current) card.current.showCorrectOtpTick();
      else onLoggedIn();
    };
    dispatch(
      verifyOtplessToken({
        sessionToken,
        phone: phoneNumber,
        source: LOGIN_CONSTANTS.LOGIN_WITH_OTP,
        // A request that succeeds may still find no account, and that counts as a failure.
        onSuccess: (isThere) => (isThere ? end(succeed) : fail()),
        onError: fail,
      }),
    );
  };

  const hear = (result: HeadlessResult | undefined): void => {
    const { token, otp } = result?.response ?? {};
    // A code that the device has read is no proof yet: it is sent to OTPless like a typed one. If
    // it is empty nothing happens, and the user can still type it.
    if (result?.responseType === OPT_LESS_STATES.OTP_AUTO_READ) {
      if (textOf(otp)) check(textOf(otp));
    } else if (textOf(token)) logIn(textOf(token));
    else onFail();
  };

  // Serves the first request, the check of a code and the sending of a new one. Only the arguments
  // differ.
  const ask = (more: { otp?: string } = {}, resendOtp = false): void => {
    try {
      otpLessUtility.startHeadless({ phone: phoneNumber, countryCode: INDIA, ...more }, hear, {
        resendOtp,
        // The login’s own sheets send one.
        sendOtpAgain: onFail,
        // Swaps the loader for the card. The channel may be missing, and the toast is shown only
        // if there is a message for it.
        otpLessInitiateAction: (channel = '') => {
          setCodeSent(true);
          const message = getToastMessage(channel);
          if (message) dispatch(showNewToast(message));
          sendUploadGAEvents({ cta: UPLOAD_CTAS.OTP_OPENED });
        },
        // Not an end: the card stays and is unlocked for another try.
        otpVerificationFaild: () => {
          setChecking(false);
          card.current?.showWrongOtpError(INCORRECT_OTP);
        },
      });
    } catch {
      // A call that throws would bring no result, so it is treated like a refusal.
      onFail();
    }
  };

  // Locks the card until OTPless answers. A wrong code unlocks it, and a token leads on to the
  // login.
  const check = (otp: string): void => {
    setChecking(true);
    sendUploadGAEvents({ cta: UPLOAD_CTAS.OTP_SUBMITTED });
    ask({ otp });
  };

  // An effect event, so that the effect below can run once on mounting and still see the current
  // props.
  const start = useEffectEvent(() => ask());
  useEffect(() => {
    start();
    // Also runs when the user goes back to edit the number, since that unmounts this step.
    return () => otpLessUtility.finalAction();
  }, []);

  // True while OTPless owes an answer: before the code is sent, and while one is checked. It is
  // false while the user types, who may take any time, and during the login itself.
  const isWaiting = !isLoggingIn && (!isCodeSent || isChecking);
  const giveUp = useEffectEvent(() => onFail());
  useEffect(() => {
    if (!isWaiting) return undefined;
    // Each wait gets its full 30 seconds. If the code is sent after 20, this timer is cleared, and
    // checking the code later starts a new one.
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isCodeSent ? (
    <LoginOtpCard
      ref={card}
      disableVerify={isChecking || isLoggingIn}
      onEdit={onEdit}
      onNext={check}
      onOtpResend={() => ask({}, true)}
      onTickAnimationFinish={onLoggedIn}
      phoneNumber={phoneNumber}
    />
  ) : (
    <View style={styles.wait} testID="provingNumber">
      <RingLoader />
      <RoleText>{`We’re making sure that ${phoneNumber} is yours`}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  wait: { alignItems: 'center', rowGap: 16, paddingHorizontal: 20, paddingVertical: 40 },
});
