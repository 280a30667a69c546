/*
 * Collects a name and an address in local state and hands them on, trimmed, once both pass their
 * checks. The button and the keyboard's submit on the second field share one submit, which asks
 * each field through its ref to check itself and to show its own error.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PLACEHOLDERS } from '../../../shared/strings/formStrings';
import type { FieldControl } from '../../../ui/fields/core/FieldControl';
import { LoginInputBox } from '../../../ui/fields/login/LoginInputBox';
import { VerifyCard } from './VerifyCard';

export interface OwnerDetails {
  name: string;
  email: string;
}

interface LoginDetailsCardProps {
  /** As they were typed before. */
  details: OwnerDetails;
  onNext: (details: OwnerDetails) => void;
  isBusy: boolean;
}

/**
 * Counted after trimming, so two letters with spaces around them are still too short.
 */
const SHORTEST_NAME = 3;

/** Asks an owner who has just signed up for their name and address. */
export const LoginDetailsCard = ({ details, onNext, isBusy }: LoginDetailsCardProps) => {
  // The details are only read on mount; later changes of the prop don't replace what is being
  // typed.
  const [name, setName] = useState(details.name);
  const [email, setEmail] = useState(details.email);
  const nameField = useRef<FieldControl>(null);
  const emailField = useRef<FieldControl>(null);

  const submit = (): void => {
    // A field that isn't mounted counts as wrong, so nothing is handed on.
    const isNameRight = nameField.current?.checkValidation() ?? false;
    const isLongEnough = name.trim().length >= SHORTEST_NAME;
    // Shown only when the field's own check has passed, so that this message doesn't replace that
    // one.
    if (isNameRight && !isLongEnough)
      nameField.current?.showError(`A name has ${SHORTEST_NAME} letters at least`);
    // Checked even when the name is wrong, so that both errors show after a single press.
    const isEmailRight = emailField.current?.checkValidation() ?? false;
    if (isNameRight && isLongEnough && isEmailRight) onNext({ name: name.trim(), email: email.trim() });
  };

  return (
    <VerifyCard
      buttonTitle="Continue"
      isBusy={isBusy}
      onSubmit={submit}
      testID="loginDetails"
      text="Tenants and buyers see your name. Next you tell us about your home."
      title="You’re logged in"
    >
      <View style={styles.fields}>
        <LoginInputBox
          ref={nameField}
          autoFocus
          blurOnSubmit={false}
          editable={!isBusy}
          errorText="Enter a valid name"
          onChangeText={setName}
          onSubmitEditing={() => emailField.current?.focus()}
          placeholder={PLACEHOLDERS.NAME}
          resourceId="loginName"
          returnKeyType="next"
          type="name"
          value={name}
        />
        <LoginInputBox
          ref={emailField}
          editable={!isBusy}
          errorText="Enter a valid email id"
          onChangeText={setEmail}
          onSubmitEditing={submit}
          placeholder={PLACEHOLDERS.EMAIL_ID}
          resourceId="loginEmail"
          type="mail"
          value={email}
        />
      </View>
    </VerifyCard>
  );
};

const styles = StyleSheet.create({ fields: { rowGap: 12 } });
