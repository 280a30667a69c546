/*
 * Takes a phone number and turns off the new login form in favour of the other login, with or
 * without Truecaller. The form's own button and whoever holds the ref both run `submit`, which
 * lets the field judge the number and tells whether it went on. The Truecaller link bypasses the
 * field by calling `openLogin` directly. The outcome reaches the rest of the app as two flags in
 * the store.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { toggleNewLoginForm, toggleSkipTruCaller } from '../preLoginActions';
import type { FormHandle } from './FormHandle';
import { PreLoginPhoneField, type PhoneHandle } from './PreLoginPhoneField';
import { SellerTermsLine } from './SellerTermsLine';

/** Agents and builders have more to tell than their number: they log in first. */
export const BrokerPhoneForm = ({ ref }: { ref?: Ref<FormHandle> }) => {
  const dispatch = useSellerDispatch();
  const phoneField = useRef<PhoneHandle>(null);

  const hasTruecaller = useSellerSelector(({ truecaller }) => truecaller.isTrueCallerPresentOnDevice);

  const openLogin = (skipTrueCaller: boolean): void => {
    // The skip flag is set before the form is switched off, so whatever takes the form's place
    // finds it ready.
    dispatch(toggleSkipTruCaller({ skipTrueCaller }));
    dispatch(toggleNewLoginForm({ showNewLoginForm: false }));
  };
  const submit = (): boolean => {
    // `take` gives `undefined` when there is no number to go on with; a field that isn't mounted
    // counts the same.
    const hasNumber = phoneField.current?.take() !== undefined;
    if (hasNumber) openLogin(true);
    return hasNumber;
  };
  // With no dependency list the handle is renewed on each render and so holds the current
  // `submit`.
  useImperativeHandle(ref, () => ({ submit }));

  return (
    <View style={styles.form} testID="brokerPhoneForm">
      <View style={styles.words}>
        <RoleText kind="heading">Sell and let more with Tavreno</RoleText>
        <RoleText tone="quiet">
          Log in with your number, and you find your listings, leads and packages in one place.
        </RoleText>
      </View>
      <PreLoginPhoneField ref={phoneField} onSubmit={submit} />
      <PrimaryButton onPress={submit} testID="brokerContinue" title="Continue" />
      {hasTruecaller && (
        <PressArea
          hitSlop={8}
          onPress={() => openLogin(false)}
          style={styles.other}
          testID="brokerTruecaller"
        >
          <RoleText tone="accent">Or continue with Truecaller</RoleText>
        </PressArea>
      )}
      <SellerTermsLine />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { rowGap: 18, minHeight: 382 },
  words: { rowGap: 6 },
  other: { alignItems: 'center' },
});
