import { StackActions } from '@react-navigation/native';
import { createPasswordEpics } from '@tavreno/common/domain/accounts/createPasswordEpics';
import { createPlainLoginEpics } from '@tavreno/common/domain/accounts/createPlainLoginEpics';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { getSellerNavigator } from '../shared/getSellerNavigator';
import type { SellerState } from '../shared/state/SellerState';
import { accountOptions } from './accountOptions';

/** Logging in by number and country, and other passwords. */
export const userAuthEpics: readonly AppEpic<SellerState>[] = [
  ...createPlainLoginEpics(accountOptions),
  ...createPasswordEpics({
    ...accountOptions,
    // Who is logged in already isn’t logged in once more, but out.
    openChangePassword: (params) =>
      getSellerNavigator()?.navigate('CHANGE_PASSWORD_SCREEN', {
        ...params,
        source: LOGIN_CONSTANTS.CHANGE_PASSWORD,
      }),
    // In place of the form, which has nothing more to ask.
    openPasswordChanged: () =>
      getSellerNavigator()?.dispatch(StackActions.replace('passwordChangedSuccesfully')),
  }),
];
