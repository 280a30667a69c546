import { useState, type Ref } from 'react';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { otherServicesStrings } from '../../../shared/strings/otherServicesStrings';
import { LoginInputBox } from '../../../ui/fields/login/LoginInputBox';
import type { LoginCardHandle } from './LoginCardHandle';
import { useVerdict } from './useVerdict';
import { CardLink, VerifyCard } from './VerifyCard';

export interface LoginPasswordCardProps {
  ref?: Ref<LoginCardHandle>;
  phoneNumber: string;
  onNext: (password: string) => void;
  onEdit: () => void;
  /** The password was right, and the person has seen it. */
  onTickAnimationFinish: () => void;
  onLoginWithOTP: () => void;
  disableVerify?: boolean;
  /** Leads to another password. */
  onForgotPassword?: () => void;
}

/** Takes the password of who has an account. */
export const LoginPasswordCard = ({
  ref,
  phoneNumber,
  onNext,
  onEdit,
  onTickAnimationFinish,
  onLoginWithOTP,
  disableVerify = false,
  onForgotPassword,
}: LoginPasswordCardProps) => {
  const [password, setPassword] = useState('');
  const { field, isRight } = useVerdict(ref, otherServicesStrings.pleaseEnterCorrectPassword);
  const isLocked = disableVerify || isRight;

  const submit = (): void => {
    if (isLocked) return;
    if (password) onNext(password);
    else field.current?.showError(commonStrings.ENTER_PASSWORD);
  };

  return (
    <VerifyCard
      buttonTitle={commonStrings.LOGIN}
      isBusy={disableVerify}
      isDone={isRight}
      onEdit={onEdit}
      onSubmit={submit}
      onTickAnimationFinish={onTickAnimationFinish}
      options={
        <>
          <CardLink disabled={isLocked} onPress={onLoginWithOTP} title={commonStrings.LOGIN_WITH_OTP} />
          {onForgotPassword && (
            <CardLink
              disabled={isLocked}
              onPress={onForgotPassword}
              testID="loginForgotPassword"
              title="Forgot password?"
            />
          )}
        </>
      }
      testID="loginPassword"
      text={`For ${phoneNumber}`}
      title={commonStrings.ENTER_PASSWORD}
    >
      <LoginInputBox
        ref={field}
        autoFocus
        editable={!isLocked}
        // An old password may be weaker than today's rule.
        ignoreValidation
        onChangeText={setPassword}
        onSubmitEditing={() => {
          field.current?.hideError();
          submit();
        }}
        placeholder="Password"
        resourceId="loginPasswordField"
        showEyeForSecureEntry
        type="password"
        value={password}
      />
    </VerifyCard>
  );
};
