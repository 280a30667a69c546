import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { PLACEHOLDERS } from '@tavreno/common/shared/strings/formStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FIELD_RULES } from '@tavreno/common/ui/fields/core/fieldRules';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { PocProfileActions } from '../payrent/profile/PocProfileActions';
import { LOGIN_MODAL_IDS } from './LOGIN_MODAL_IDS';
import type { LoginStepProps } from './LoginStepProps';

const INDIAN_LENGTH = 10;

/** Asks for the phone number. */
export const PhoneStep = ({ login, onSubmit, styles }: LoginStepProps) => {
  const dispatch = useDispatch();
  const field = useRef<FieldControl>(null);
  const { mobileNo, countryCode, error, isBusy, hideError } = login;

  useEffect(() => {
    if (error) field.current?.showError(error);
  }, [error]);

  const judge = (phone: string, dialCode: string): void => {
    dispatch(PocProfileActions.updateIsMobileNoValid(FIELD_RULES.login.tel(phone, dialCode)));
  };

  return (
    <View testID={LOGIN_MODAL_IDS.CONTENT_CONTAINER}>
      <View style={styles.heading} testID={LOGIN_MODAL_IDS.CONTENT_HEADER}>
        <RoleText kind="title">{commonStrings.LOGIN_TO_PROCEED}</RoleText>
        <RoleText tone="quiet">
          We’ll send a code to your phone. If you’re new, it opens your account.
        </RoleText>
      </View>
      <View style={styles.field}>
        <LoginInputBox
          ref={field}
          autoFocus
          countryCode={countryCode}
          countryCodeVisible
          editable={!isBusy}
          fullScreenCountryCode
          maxlength={countryCode === INDIA ? INDIAN_LENGTH : undefined}
          onChangeText={(phone) => {
            hideError();
            dispatch(PocProfileActions.updateMobileNo(phone));
            judge(phone, countryCode);
          }}
          onCountryCodeChange={(_isoCode, dialCode = INDIA) => {
            dispatch(PocProfileActions.setCountryCode(dialCode));
            judge(mobileNo, dialCode);
          }}
          onSubmitEditing={onSubmit}
          placeholder={PLACEHOLDERS.PHONE_NUMBER}
          resourceId={LOGIN_MODAL_IDS.MODAL_PHONE_INPUT}
          showDarkMode
          type="tel"
          value={mobileNo}
        />
      </View>
    </View>
  );
};
