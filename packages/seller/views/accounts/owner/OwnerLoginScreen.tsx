import { useState } from 'react';
import { useStore } from 'react-redux';
import { disableOnboardingAuth } from '@tavreno/common/frame/state/common/commonActions';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import type { SellerState } from '../../shared/state/SellerState';
import { PreLoginSelectors } from '../ownerPreLogin';
import { loggedInOwner } from './ownerLogin';
import { OwnerLoginSheets } from './OwnerLoginSheets';
import type { OwnerLoginParams } from './ownerRoutes';
import { VerifyNumberSheet } from './phone/VerifyNumberSheet';

interface OwnerLoginScreenProps {
  route: { params?: OwnerLoginParams };
}

/** Logs an owner in on a sheet: the page that wants to know who they are stays beneath. */
export const OwnerLoginScreen = ({ route: { params = {} } }: OwnerLoginScreenProps) => {
  const { phoneNumber = '', onLoginSuccessCallback } = params;
  const { dispatch, getState } = useStore<SellerState>();
  const [dialCode] = useState(() => {
    const { value, countryData } = PreLoginSelectors.getPreLoginData(getState()).phone;
    return (value === phoneNumber && countryData.country_code) || INDIA;
  });
  /** The number that OTPless couldn’t prove. Empty when somebody wants to log in otherwise. */
  const [unproved, setUnproved] = useState<string>();

  // OTPless proves Indian numbers only.
  const hasOtpless = buildConfig.OTPLESS_APP_KEY && dialCode === INDIA;
  if (!onLoginSuccessCallback || !hasOtpless || unproved !== undefined)
    return (
      <OwnerLoginSheets
        onLoginSuccessCallback={onLoginSuccessCallback}
        phone={{ dialCode, number: unproved || phoneNumber }}
        sendsCode={Boolean(unproved)}
      />
    );
  return (
    <VerifyNumberSheet
      onLoggedIn={() => {
        dispatch(disableOnboardingAuth());
        onLoginSuccessCallback(true, loggedInOwner(getState().common.user));
      }}
      onOtherLogin={setUnproved}
      phoneNumber={phoneNumber}
    />
  );
};
