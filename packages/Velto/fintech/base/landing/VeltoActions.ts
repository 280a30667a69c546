/*
 * Names the action types of the landing state and builds a creator for most of them. A request,
 * its success and its failure are separate types, so reducers and epics can each match the step
 * they care about. Failure creators leave the payload undefined and put the cause in error, which
 * is null when none is given.
 */
import { createAction } from '@reduxjs/toolkit';
import type { VeltoService } from './landingContent';

const PREFIX = 'TAVRENO_VELTO/';
const REFERRAL_PREFIX = 'REFERRAL_V2/';

/**
 * Match on these constants, not on the look of their keys: FORCE_UPDATE_WHATSAPP_STATUS, for one,
 * stands for 'TAVRENO_VELTO/UPDATE_WHATSAPP_STATUS'. With 'as const' each value keeps its literal
 * type.
 */
export const VeltoActionsTypes = {
  FETCH_TENANT_DETAILS: `${PREFIX}FETCH_TENANT_DETAILS`,
  FETCH_TENANT_DETAILS_SUCCESS: `${PREFIX}FETCH_TENANT_DETAILS_SUCCESS`,
  FETCH_TENANT_DETAILS_FAILURE: `${PREFIX}FETCH_TENANT_DETAILS_FAILURE`,
  UPDATE_WHATSAPP_STATUS_REQ: `${PREFIX}UPDATE_WHATSAPP_STATUS_REQ`,
  UPDATE_WHATSAPP_STATUS_SUCCESS: `${PREFIX}UPDATE_WHATSAPP_STATUS_SUCCESS`,
  UPDATE_WHATSAPP_STATUS_FAILURE: `${PREFIX}UPDATE_WHATSAPP_STATUS_FAILURE`,
  FORCE_UPDATE_WHATSAPP_STATUS: `${PREFIX}UPDATE_WHATSAPP_STATUS`,
  TOGGLE_PL_TAG: `${PREFIX}TOGGLE_PL_TAG`,
  FETCH_INSTANT_LOAN_SERVICES: `${PREFIX}FETCH_INSTANT_LOAN_SERVICES`,
  FETCH_INSTANT_LOAN_SERVICES_SUCCESS: `${PREFIX}FETCH_INSTANT_LOAN_SERVICES_SUCCESS`,
  FETCH_INSTANT_LOAN_SERVICES_FAILURE: `${PREFIX}FETCH_INSTANT_LOAN_SERVICES_FAILURE`,
  FETCH_COMMON_LENDING_SERVICES_SUCCESS: `${PREFIX}FETCH_COMMON_LENDING_SERVICES_SUCCESS`,

  // Answered elsewhere in the suite.
  LOGIN_WITH_WHATSAPP: 'LOGIN_WITH_WHATSAPP',
  FETCH_USER_DETAILS: 'FETCH_USER_DETAILS',
  UPDATE_INVITE_CODE_TEXT: `${REFERRAL_PREFIX}UPDATE_INVITE_CODE_TEXT`,
  VALIDATE_INVITE_CODE_REQ: `${REFERRAL_PREFIX}VALIDATE_INVITE_CODE_REQ`,
} as const;

const Types = VeltoActionsTypes;

/** The back end's record of a tenant. */
export interface TenantDetails {
  optWhatsapp?: boolean;
  /**
   * Other fields may come along, but as unknown, so a reader has to narrow them before use.
   */
  [field: string]: unknown;
}

/** `cb` is told the tenant's record, or nothing when there is none. */
export interface TenantDetailsRequest {
  /**
   * The callback travels inside the payload, so an action that carries it can't be serialised.
   */
  cb?: (details?: TenantDetails) => void;
}

export interface WhatsAppStatus {
  status: boolean;
}

/** What went wrong stands beside the payload. */
const failure = (type: string) =>
  createAction(type, (error?: unknown) => ({ payload: undefined, error: error ?? null }));

/**
 * Stands by itself so that it can be imported alone; VeltoActions holds the same creator. The
 * payload may be left out altogether, so whoever handles the action must expect undefined.
 */
export const fetchTenantDetails = createAction<TenantDetailsRequest | undefined>(Types.FETCH_TENANT_DETAILS);

export const VeltoActions = {
  fetchTenantDetails,
  fetchTenantDetailsSuccess: createAction<TenantDetails>(Types.FETCH_TENANT_DETAILS_SUCCESS),
  fetchTenantDetailsFailure: failure(Types.FETCH_TENANT_DETAILS_FAILURE),
  updateWhatsAppStatusReq: createAction<WhatsAppStatus>(Types.UPDATE_WHATSAPP_STATUS_REQ),
  updateWhatsAppStatusSuccess: createAction<unknown>(Types.UPDATE_WHATSAPP_STATUS_SUCCESS),
  updateWhatsAppStatusFailure: failure(Types.UPDATE_WHATSAPP_STATUS_FAILURE),
  /** Whether the personal loan still has its tag. */
  togglePlTag: createAction<boolean>(Types.TOGGLE_PL_TAG),
  fetchInstantLoanServices: createAction<object | undefined>(Types.FETCH_INSTANT_LOAN_SERVICES),
  fetchInstantLoanServicesSuccess: createAction<readonly VeltoService[]>(
    Types.FETCH_INSTANT_LOAN_SERVICES_SUCCESS,
  ),
  fetchInstantLoanServicesFailure: failure(Types.FETCH_INSTANT_LOAN_SERVICES_FAILURE),
  fetchCommonLendingServicesSuccess: createAction<unknown>(Types.FETCH_COMMON_LENDING_SERVICES_SUCCESS),
  validateInviteCodeReq: createAction<unknown>(Types.VALIDATE_INVITE_CODE_REQ),
  updateInviteCodeText: createAction<unknown>(Types.UPDATE_INVITE_CODE_TEXT),
};

/**
 * These two keep their bare type strings, without the suite's prefix, because they are matched by
 * that exact text outside the suite's own actions.
 */
export const fetchUserDetails = createAction<unknown>(Types.FETCH_USER_DETAILS);
export const loginUsingWhatsapp = createAction<unknown>(Types.LOGIN_WITH_WHATSAPP);
