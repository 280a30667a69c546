/*
 * Takes the code sent to a sub-broker's phone and moves the surrounding steps on through
 * onValidate. The phone number and what is known of it come from the store; the code being typed
 * lives here and is copied to the store once it is complete. A number that already exists is
 * submitted from here, while a new one goes on to step 3 first. Going back clears the number and
 * its validity, and asking for another code repeats the validity check.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CODE_LENGTH, OtpCodeInput } from './OtpCodeInput';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import type { SubBrokerValidity } from './SubBrokerRecord';
import { createSubBroker, isSubBrokerValid, setIsSubBrokerValid, setSubBrokerData } from './teamActions';

const { CHANGE_CODE_NUMBER, NEW_CODE_SENT, NO_NEW_CODE, OTP, OTP_SHARED, PHONE_NUMBER_VERIFY, RESEND } =
  SELLER_CONSTANTS;

/** The code shows that the other one wants it, too. */
export const VerifyOtp = ({ onValidate }: { onValidate: (step: number) => void }) => {
  const dispatch = useSellerDispatch();
  const validity = useSellerSelector(SubBrokerManagementSelectors.getValidity);
  const { phone } = useSellerSelector(SubBrokerManagementSelectors.getSubBrokerDetails);
  const [code, setCode] = useState('');
  const [isBusy, setBusy] = useState(false);
  /** What was known of the number when another code was asked for. */
  const [before, setBefore] = useState<SubBrokerValidity>();
  // Compares identity, not content. Asking again keeps the present object in before, so the two
  // are equal until the store holds another one. Say it was A: before is A and the resend button
  // is off; when B arrives, A differs from B, the button is back and B.valid picks the message.
  // Until the first resend before is undefined, so there is no message.
  const isAsking = before === validity;

  // onValidate passes on nothing but a step number, so a complete code has to lie in the store
  // before submit moves to step 3. Shortening it afterwards leaves the last full one there, but
  // the verify button stays off until another full one has replaced it.
  const change = (typed: string): void => {
    setCode(typed);
    if (typed.length === CODE_LENGTH) dispatch(setSubBrokerData({ data: { otp: typed } }));
  };
  const goBack = (): void => {
    // A code that is still on its way would lead here again.
    dispatch(setSubBrokerData({ data: { phone: '' } }));
    // Takes away the answer for the number being left, so that it can't be taken for an answer to
    // the next one.
    dispatch(setIsSubBrokerValid({ validity: {} }));
    Keyboard.dismiss();
    onValidate(1);
  };
  const resend = (): void => {
    // The old digits go at once, which also turns the verify button off until a full code has been
    // typed again.
    setCode('');
    setBefore(validity);
    dispatch(isSubBrokerValid({ phone: phone ?? '' }));
  };
  // The button is off below CODE_LENGTH, so code is complete here. For an existing number the
  // action itself calls onValidate with the step; busy ends here on failure alone.
  const submit = (): void => {
    Keyboard.dismiss();
    // Of somebody new more is asked first.
    if (!validity.exists) return onValidate(3);
    setBusy(true);
    const body = { phone: phone ?? '', otp: code };
    dispatch(createSubBroker({ body, callback: onValidate, onFailed: () => setBusy(false) }));
  };

  return (
    <View style={styles.step}>
      <RoleText kind="heading">{PHONE_NUMBER_VERIFY}</RoleText>
      <View style={styles.line}>
        <RoleText style={styles.words} tone="quiet">{`${OTP_SHARED} ${phone ?? ''}`}</RoleText>
        <PressArea disabled={isBusy} hitSlop={12} onPress={goBack} testID="changeSubBrokerPhone">
          <RoleText tone="accent">{CHANGE_CODE_NUMBER}</RoleText>
        </PressArea>
      </View>
      <OtpCodeInput editable={!isBusy} name={OTP} onChange={change} testID="subBrokerCode" value={code} />
      <View style={styles.line}>
        <RoleText accessibilityLiveRegion="polite" kind="note" style={styles.words} tone="quiet">
          {before && !isAsking ? (validity.valid ? NEW_CODE_SENT : NO_NEW_CODE) : ''}
        </RoleText>
        <PressArea disabled={isBusy || isAsking} hitSlop={12} onPress={resend} testID="resendSubBrokerCode">
          <RoleText tone={isAsking ? 'quiet' : 'accent'}>{RESEND}</RoleText>
        </PressArea>
      </View>
      <PrimaryButton
        disabled={code.length < CODE_LENGTH}
        isBusy={isBusy}
        onPress={submit}
        testID="verifySubBroker"
        title={SELLER_CONSTANTS.VERIFY_OTP}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  step: { rowGap: 16, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  words: { flex: 1 },
});
