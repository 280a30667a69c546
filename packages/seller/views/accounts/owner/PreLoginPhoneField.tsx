/*
 * Asks for a phone number and keeps it in the store once it is valid. Blur, submit and the
 * parent's ref all go through take, which checks the field, stores what is new and returns the
 * number. The stored number and country flow back into the input as its starting values.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { countryOfDialCode } from '@tavreno/common/ui/fields/countries/COUNTRY_LIST';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { storeGetState } from '../../shared/storeHolder';
import { PreLoginSelectors } from '../ownerPreLogin';
import { setpreLoginInfo } from '../preLoginActions';
import { inputs } from './landingTexts';
import { CTAs, sendGAEvents } from './sendGAEvents';

export interface PhoneHandle {
  /** Keeps the number if it is right, and answers with it. Else it is marked, and there is none. */
  take(): string | undefined;
}

interface PreLoginPhoneFieldProps {
  ref?: Ref<PhoneHandle>;
  onSubmit?: () => void;
}

/** The number of who wants to post. It stands there again when they come back. */
export const PreLoginPhoneField = ({ ref, onSubmit }: PreLoginPhoneFieldProps) => {
  const dispatch = useSellerDispatch();
  const { value, countryData } = useSellerSelector(PreLoginSelectors.getPreLoginData).phone;
  const field = useRef<FieldControl>(null);

  const take = (): string | undefined => {
    const { current } = field;
    if (!current?.checkValidation()) return undefined;
    // The country comes from the field's own state, because the user may have picked another than
    // the stored one.
    const phone = { value: current.value, countryData: { ...countryOfDialCode(current.state.countryCode) } };
    // Take often runs twice for one number, on blur and then on the button. The second time it
    // equals the stored one, so it is returned without another dispatch or event.
    if (phone.value !== value || phone.countryData.country_code !== countryData.country_code) {
      dispatch(setpreLoginInfo({ phone }));
      // Read at the moment of the event, so the field need not subscribe to the city. Without a
      // store or a city it is undefined.
      const { city } = storeGetState()?.common.city ?? {};
      sendGAEvents({ cta: CTAs.LOGIN_BASIC_PHONE, labels: { phone: phone.value, city } });
    }
    return phone.value;
  };
  useImperativeHandle(ref, () => ({ take }));

  return (
    <LoginInputBox
      ref={field}
      countryCode={countryData.country_code}
      countryCodeVisible
      errorText={inputs.num.errt}
      fullScreenCountryCode
      onBlur={() => {
        // Who has only looked at it has made no mistake.
        if (field.current?.value) take();
      }}
      onSubmitEditing={() => {
        // An invalid number gives undefined, and the form is not submitted.
        if (take() !== undefined) onSubmit?.();
      }}
      placeholder={inputs.num.plc}
      resourceId={inputs.num.resId}
      type="tel"
      value={value}
    />
  );
};
