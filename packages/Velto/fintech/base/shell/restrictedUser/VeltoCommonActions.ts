/*
 * Defines the actions that ask whether the user is restricted, store the answer and switch the
 * loader. setRestrictedCountry may be called with nothing, which yields an empty payload.
 */
import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'VELTO_COMMON_ACTION/';

/**
 * FETCH_RESTRICTED_USER_REQ differs from its own string, so match on the constant.
 */
export const VeltoCommonActionTypes = {
  SET_RESTRICTED_COUNTRY: `${PREFIX}SET_RESTRICTED_COUNTRY`,
  FETCH_RESTRICTED_USER_REQ: `${PREFIX}FETCH_IS_RESTRICTED_USER_REQ`,
  SET_RESTRICTED_USER_LOADER: `${PREFIX}SET_RESTRICTED_USER_LOADER`,
} as const;

const Types = VeltoCommonActionTypes;

export interface RestrictedCountry {
  isRestrictedUser?: boolean;
  firstApiCallSuccess?: boolean;
}

export const VeltoCommonActions = {
  setRestrictedCountry: createAction(Types.SET_RESTRICTED_COUNTRY, (payload: RestrictedCountry = {}) => ({
    payload,
  })),
  fetchRestrictedUserReq: createAction(Types.FETCH_RESTRICTED_USER_REQ),
  setRestrictedUserLoader: createAction<boolean>(Types.SET_RESTRICTED_USER_LOADER),
};
