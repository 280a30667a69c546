/*
 * Names the actions that the lending screens share and builds their creators. Three kinds are in
 * use: plain creators that carry what they are given, creators with a default payload, and
 * creators without any payload. The last kind is a bare function with its type attached, so code
 * can read the type from it as from the others, but it has no match method.
 */
import { createAction } from '@reduxjs/toolkit';

/**
 * The landing page's reducer repeats this prefix in a literal for FETCH_SERVICES_SUCCESS, so the
 * two must change together.
 */
const PREFIX = 'COMMON_LENDING_ACTION/';

/**
 * The const assertion keeps each value a literal type, which withoutPayload passes on to the
 * action it makes.
 */
export const CommonLendingActionTypes = {
  FETCH_SPONSORS_REQ: `${PREFIX}FETCH_SPONSORS_REQ`,
  FETCH_SPONSORS_SUCCESS: `${PREFIX}FETCH_SPONSORS_SUCCESS`,
  FETCH_SPONSORS_FAILURE: `${PREFIX}FETCH_SPONSORS_FAILURE`,
  FETCH_OFFERS_SUCCESS: `${PREFIX}FETCH_OFFERS_SUCCESS`,
  FETCH_SERVICES_SUCCESS: `${PREFIX}FETCH_SERVICES_SUCCESS`,
  FETCH_OFFERS_FAILURE: `${PREFIX}FETCH_OFFERS_FAILURE`,
  FETCH_SERVICES_FAILURE: `${PREFIX}FETCH_SERVICES_FAILURE`,
  SET_IS_FETCHING_SERVICES_AFTER_LOGIN: `${PREFIX}SET_IS_FETCHING_SERVICES_AFTER_LOGIN`,
  POST_LOANS_FORM_DATA: `${PREFIX}POST_LOANS_FORM_DATA`,
  SET_LOANS_FORM_DATA_FILLED: `${PREFIX}SET_LOANS_FORM_DATA_FILLED`,
  SAVE_MULTIPLE_OFFERS: `${PREFIX}SAVE_MULTIPLE_OFFERS`,
  FETCH_MULTIPLE_OFFERS: `${PREFIX}FETCH_MULTIPLE_OFFERS`,
  CLEAR_MULTIPLE_OFFERS: `${PREFIX}CLEAR_MULTIPLE_OFFERS`,
  SAVE_MULTI_OFFER_INPUT_DATA: `${PREFIX}SAVE_MULTI_OFFER_INPUT_DATA`,
  CLEAR_MULTI_OFFER_INPUT_DATA: `${PREFIX}CLEAR_MULTI_OFFER_INPUT_DATA`,
} as const;

const Types = CommonLendingActionTypes;

/** Without an argument it carries an empty record. */
const withRecord = (type: string) => createAction(type, (payload: unknown = {}) => ({ payload }));

/** Its action has nothing but a type. */
const withoutPayload = <Type extends string>(type: Type) =>
  Object.assign((): { type: Type } => ({ type }), { type });

/**
 * The default stands in for undefined only, so null remains null in the payload. This creator is
 * also a member of CommonLendingActions below.
 */
export const postLoansFormDataAction = withRecord(Types.POST_LOANS_FORM_DATA);
/**
 * The default is false, and other falsy values are kept: 0 stays 0. Unlike its neighbour, it is
 * exported only under its own name.
 */
export const setLoansFormDataFilledAction = createAction(
  Types.SET_LOANS_FORM_DATA_FILLED,
  (payload: unknown = false) => ({ payload }),
);

/** What the loans of all kinds have in common. */
export const CommonLendingActions = {
  fetchSponsorsReq: createAction<unknown>(Types.FETCH_SPONSORS_REQ),
  fetchSponsorsSuccess: createAction<unknown>(Types.FETCH_SPONSORS_SUCCESS),
  fetchSponsorsFailure: createAction<unknown>(Types.FETCH_SPONSORS_FAILURE),
  fetchOffersSuccess: createAction<unknown>(Types.FETCH_OFFERS_SUCCESS),
  fetchServicesSuccess: createAction<unknown>(Types.FETCH_SERVICES_SUCCESS),
  fetchOffersFailure: createAction<unknown>(Types.FETCH_OFFERS_FAILURE),
  fetchServicesFailure: createAction<unknown>(Types.FETCH_SERVICES_FAILURE),
  setIsFetchingServicesAfterLogin: createAction<unknown>(Types.SET_IS_FETCHING_SERVICES_AFTER_LOGIN),
  postLoansFormDataAction,
  fetchMultipleOffers: withRecord(Types.FETCH_MULTIPLE_OFFERS),
  saveMultipleOffers: withRecord(Types.SAVE_MULTIPLE_OFFERS),
  clearMultipleOffers: withoutPayload(Types.CLEAR_MULTIPLE_OFFERS),
  saveMultipleOffersInputData: withRecord(Types.SAVE_MULTI_OFFER_INPUT_DATA),
  clearMultipleOffersInputData: withoutPayload(Types.CLEAR_MULTI_OFFER_INPUT_DATA),
};
