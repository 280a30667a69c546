import { LoginActions, type ProfileOtpParams } from '@tavreno/common/domain/accounts/accountActions';
import { sendOwnerSignUpEventsToBranch } from '@tavreno/common/domain/accounts/accountEvents';
import { createPhoneVerification } from '@tavreno/common/domain/accounts/createCodeRequests';
import { createLoginEpics } from '@tavreno/common/domain/accounts/createLoginEpics';
import { createProfileCompletion } from '@tavreno/common/domain/accounts/createProfileCompletion';
import type { LoginOptions } from '@tavreno/common/domain/accounts/LoginOptions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { getSuiteNavigator } from '../shared/getSuiteNavigator';
import type { SuiteState } from '../shared/state/SuiteState';
import { accountOptions } from './accountOptions';

const options: LoginOptions<SuiteState> = {
  ...accountOptions,
  actions: LoginActions,
  method: 'BROKER_SIGNIN',
  openProfileOtp: (params: ProfileOtpParams) => getSuiteNavigator()?.navigate('profileOtp', params),
  truecallerBody: ({ authCode, codeVerifier, packageName }) => ({
    authorizationCode: authCode,
    codeVerifier,
    package_name: packageName,
    source: LOGIN_CONSTANTS.TRUECALLER,
  }),
  onSignUp: () => sendOwnerSignUpEventsToBranch(LOGIN_CONSTANTS.OWNER_SIGNUP_INIT),
};

/** Logging in as the seller app does it, for owners who want to post their home. */
export const brokerAuthEpics: readonly AppEpic<SuiteState>[] = [
  ...createLoginEpics(options),
  createPhoneVerification(options),
  ...createProfileCompletion(options),
];
