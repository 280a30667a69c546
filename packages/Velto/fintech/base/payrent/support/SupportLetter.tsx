/*
 * Shows a form with an email address and a message, and sends both to support with the subject and
 * kind of order given by its parent. `submit` checks the address, then the message, and only then
 * calls `sendToSupport`. Both texts live in local state that sending doesn't clear, so a failed
 * attempt can be repeated without typing again.
 */
import { use, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { sendToSupport } from './sendToSupport';

interface SupportLetterProps {
  subject: string;
  /** The kind of the order that it is about. */
  serviceName?: string;
  onSent: () => void;
}

/** A letter to our support. What was written stays until it has been sent. */
export const SupportLetter = ({ subject, serviceName, onSent }: SupportLetterProps) => {
  const dispatch = useDispatch();
  const isDark = use(DarkLook);
  const emailField = useRef<FieldControl>(null);
  const knownEmail = useSuiteSelector(UserSelectors.getEmail);
  // The known address is only the starting value: a later change in the store doesn't overwrite
  // what the payer has typed.
  const [email, setEmail] = useState(knownEmail ?? '');
  const [message, setMessage] = useState('');
  const [isSending, setSending] = useState(false);

  const submit = (): void => {
    // Makes the field show its own error, since a press may come before the field has checked
    // itself. The decision to stop is taken by `isValidEmail` on the next line.
    emailField.current?.checkValidation();
    if (!isValidEmail(email)) return;
    // A message of spaces alone counts as empty. Trimming serves this test only; the message is
    // sent as it was typed.
    if (message.trim() === '') return void dispatch(showNewToast(payRentStrings.pleaseEnterAMessage));
    setSending(true);
    // Only a failure ends the busy state. After a success `onSent` decides what happens next, and
    // the button stays busy until the parent removes the form.
    sendToSupport(dispatch, { message, email, serviceName, subject }).then(onSent, () => setSending(false));
  };

  return (
    <>
      <FormInput
        ref={emailField}
        darkMode={isDark}
        errorText={payRentStrings.pleaseEnterValidEmail}
        onChangeText={setEmail}
        placeholder={payRentStrings.emailId}
        resourceId="supportFormEmail"
        type="mail"
        value={email}
      />
      <TextBox
        height={119}
        label="Your message"
        onChangeText={setMessage}
        testID="supportFormMessage"
        value={message}
      />
      <PrimaryButton
        isBusy={isSending}
        onPress={submit}
        testID="supportFormSubmit"
        title={payRentStrings.submit}
      />
    </>
  );
};
