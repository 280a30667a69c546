const PREFIX = 'TAVRENO_VELTO/';
const REFERRAL_PREFIX = 'REFERRAL_V2/';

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
  [field: string]: unknown;
}

/** `cb` is told the tenant's record, or nothing when there is none. */
export interface TenantDetailsRequest {
  cb?: (details?: TenantDetails) => void;
}

export interface WhatsAppStatus {
  status: boolean;
}

const withPayload =
  <Type extends string>(type: Type) =>
  <Payload>(payload?: Payload) => ({ type, payload });

const withError =
  <Type extends string>(type: Type) =>
  (error?: unknown) => ({ type, error });

export const fetchTenantDetails = (payload?: TenantDetailsRequest) => ({
  type: Types.FETCH_TENANT_DETAILS,
  payload,
});

export const VeltoActions = {
  fetchTenantDetails,
  fetchTenantDetailsSuccess: (payload: TenantDetails) => ({
    type: Types.FETCH_TENANT_DETAILS_SUCCESS,
    payload,
  }),
  fetchTenantDetailsFailure: withError(Types.FETCH_TENANT_DETAILS_FAILURE),
  updateWhatsAppStatusReq: (payload: WhatsAppStatus) => ({ type: Types.UPDATE_WHATSAPP_STATUS_REQ, payload }),
  updateWhatsAppStatusSuccess: withPayload(Types.UPDATE_WHATSAPP_STATUS_SUCCESS),
  updateWhatsAppStatusFailure: withError(Types.UPDATE_WHATSAPP_STATUS_FAILURE),
  /** Whether the personal loan still has its tag. */
  togglePlTag: (payload: boolean) => ({ type: Types.TOGGLE_PL_TAG, payload }),
  fetchInstantLoanServices: withPayload(Types.FETCH_INSTANT_LOAN_SERVICES),
  fetchInstantLoanServicesSuccess: withPayload(Types.FETCH_INSTANT_LOAN_SERVICES_SUCCESS),
  fetchInstantLoanServicesFailure: withError(Types.FETCH_INSTANT_LOAN_SERVICES_FAILURE),
  fetchCommonLendingServicesSuccess: withPayload(Types.FETCH_COMMON_LENDING_SERVICES_SUCCESS),
  validateInviteCodeReq: withPayload(Types.VALIDATE_INVITE_CODE_REQ),
  updateInviteCodeText: withPayload(Types.UPDATE_INVITE_CODE_TEXT),
};

export const fetchUserDetails = withPayload(Types.FETCH_USER_DETAILS);
export const loginUsingWhatsapp = withPayload(Types.LOGIN_WITH_WHATSAPP);
