import { createAction } from '@reduxjs/toolkit';
import { RG_ACTIONS as STATE_ACTIONS } from '@tavreno/common/domain/places/requirmentGathering';

export const RG_ACTIONS = {
  ...STATE_ACTIONS,
  FETCH_LANGUAGE: 'FETCH_LANGUAGE',
  FETCH_RG_DATA: 'FETCH_RG_DATA',
  POST_RG_DATA: 'POST_RG_DATA',
  FETCH_RM_CONNECT: 'FETCH_RM_CONNECT',
  POST_RM_CONNECT: 'POST_RM_CONNECT',
  SET_RG_DATA: 'SET_RG_DATA',
} as const;

/** One that may carry a promise: see `createPromiseDispatch`. */
const withRecord = (type: string) => createAction(type, (payload: object = {}) => ({ payload }));

export const getLanguage = createAction(RG_ACTIONS.FETCH_LANGUAGE);
/** Fetches what was saved, for who shows it. */
export const getRGData = withRecord(RG_ACTIONS.FETCH_RG_DATA);
export const postRGData = withRecord(RG_ACTIONS.POST_RG_DATA);
/** When and in which language to call. */
export const getRMconnect = withRecord(RG_ACTIONS.FETCH_RM_CONNECT);
export const postRMconnect = withRecord(RG_ACTIONS.POST_RM_CONNECT);
/** Prepares what the form starts with. */
export const manageRgData = createAction(RG_ACTIONS.SET_RG_DATA);
