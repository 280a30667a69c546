import { useRef, useState } from 'react';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { PLACEHOLDERS } from '../../../shared/strings/formStrings';
import type { FieldControl } from '../../../ui/fields/core/FieldControl';
import { INDIA } from '../../../ui/fields/core/shapeText';
import { LoginInputBox } from '../../../ui/fields/login/LoginInputBox';
import { VerifyCard } from './VerifyCard';

export interface TypedPhone {
  dialCode: string;
  number: string;
}

/** Abroad the number says itself where it belongs. */
export const wholeNumber = ({ dialCode, number }: TypedPhone): string =>
  dialCode === INDIA ? number : dialCode + number;

interface LoginPhoneCardProps {
  /** As it was typed before. */
  phone: TypedPhone;
  onNext: (phone: TypedPhone) => void;
  isBusy: boolean;
}

const INDIAN_LENGTH = 10;

/** Asks for the phone number of who logs in. */
export const LoginPhoneCard = ({ phone, onNext, isBusy }: LoginPhoneCardProps) => {
  const field = useRef<FieldControl>(null);
  const [dialCode, setDialCode] = useState(phone.dialCode);

  const submit = (): void => {
    if (!isBusy && field.current?.checkValidation()) onNext({ dialCode, number: field.current.value });
  };

  return (
    <VerifyCard
      buttonTitle={commonStrings.SEND_OTP}
      isBusy={isBusy}
      onSubmit={submit}
      testID="loginPhone"
      text="We’ll send a code to your phone. If you’re new, it opens your account."
      title="Log in or sign up"
    >
      <LoginInputBox
        ref={field}
        autoFocus
        countryCode={dialCode}
        countryCodeVisible
        editable={!isBusy}
        fullScreenCountryCode
        maxlength={dialCode === INDIA ? INDIAN_LENGTH : undefined}
        onCountryCodeChange={(_isoCode, chosen = INDIA) => setDialCode(chosen)}
        onSubmitEditing={submit}
        placeholder={PLACEHOLDERS.PHONE_NUMBER}
        resourceId="loginPhoneField"
        showRenderCross
        type="tel"
        value={phone.number}
      />
    </VerifyCard>
  );
};
