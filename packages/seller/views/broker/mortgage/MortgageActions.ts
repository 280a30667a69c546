import { createAction } from '@reduxjs/toolkit';
import { createAsyncActions, createAsyncTypes, type AsyncTypes } from '../../shared/asyncActions';

import type { SellerRoutes } from '../../shared/SellerRoutes';
import type {
  AssignedSubBroker,
  PartnerDetails,
  PartnerStatus,
  RejectionReason,
  SubBrokerProfile,
  SupportContact,
} from './partnerAnswers';

const asyncTypes = (name: string): AsyncTypes => createAsyncTypes(`MORTGAGE/${name}`);

/** Types of the programme in which brokers bring customers for home loans. */
export const MortgageActions = {
  CHECK_USER_MORTGAGE_ELEGIBILITY: 'MORTGAGE/CHECK_USER_MORTGAGE_ELEGIBILITY',
  UPDATE_USER_ELIGIBILITY: 'MORTGAGE/UPDATE_USER_ELIGIBILITY',
  UNSET_USER_DATA: 'MORTGAGE/UNSET_USER_DATA',
  UPDATE_BOTTOMSHEET_TOGGLE_STATE: 'MORTGAGE/UPDATE_BOTTOMSHEET_TOGGLE_STATE',
  DISABLE_AGREEMENT_RENEW_MODAL_SUCCESS_VISIBLITY: 'MORTGAGE/DISABLE_AGREEMENT_RENEW_MODAL_SUCCESS_VISIBLITY',
  DISABLE_BANK_ACC_UPDATE_MODAL_SUCCESS_VISIBLITY: 'MORTGAGE/DISABLE_BANK_ACC_UPDATE_MODAL_SUCCESS_VISIBLITY',
  GET_USER_STATS: asyncTypes('GET_USER_STATS'),
  GET_PARTNER_DETAILS: asyncTypes('GET_PARTNER_DETAILS'),
  GET_ONBOARDING_STATUS: asyncTypes('GET_ONBOARDING_STATUS'),
  GET_HELP_AND_SUPPORT_CONTACT_INFO: asyncTypes('GET_HELP_AND_SUPPORT_CONTACT_INFO'),
  GET_USER_INVOICE_READY_STATUS: asyncTypes('GET_USER_INVOICE_READY_STATUS'),
  GET_ALL_SUBBROKERS: asyncTypes('GET_ALL_SUBBROKERS'),
  GET_ASSIGNED_SUBBROKERS: asyncTypes('GET_ASSIGNED_SUBBROKERS'),
  UPDATE_ASSIGNED_SUBBROKERS: asyncTypes('UPDATE_ASSIGNED_SUBBROKERS'),
  REQUEST_RENEW_AGREEMENT: asyncTypes('REQUEST_RENEW_AGREEMENT'),
  GET_REASONS_FOR_REJECTION: asyncTypes('GET_REASONS_FOR_REJECTION'),
} as const;

/** Whether a broker may take part. */
export const checkIsUserEligibileForMortgage = createAction(MortgageActions.CHECK_USER_MORTGAGE_ELEGIBILITY);
export const updateUserEligibility = createAction<{ isUserEligible: boolean }>(
  MortgageActions.UPDATE_USER_ELIGIBILITY,
);
export const unsetUserData = createAction(MortgageActions.UNSET_USER_DATA);

/** Opens or closes one of the programme’s sheets, by its name in `MORTGAGE_BS_NAMES`. Without a value it turns. */
export const toggleMortgageBS = createAction(
  MortgageActions.UPDATE_BOTTOMSHEET_TOGGLE_STATE,
  (name: string, value?: boolean) => ({ payload: { name, value } }),
);
/** The partner has seen that their agreement is renewed … */
export const disableAgreementRenewModal = createAction(
  MortgageActions.DISABLE_AGREEMENT_RENEW_MODAL_SUCCESS_VISIBLITY,
);
/** … or that their bank account has changed. */
export const disableBankAccUpdateSuccessModal = createAction(
  MortgageActions.DISABLE_BANK_ACC_UPDATE_MODAL_SUCCESS_VISIBLITY,
);

export const getUserStats = createAsyncActions<undefined, { totalCustomers: number; totalEarnings: number }>(
  MortgageActions.GET_USER_STATS,
);
export const getPartnerDetails = createAsyncActions<undefined, PartnerDetails>(
  MortgageActions.GET_PARTNER_DETAILS,
);
export const getOnboardingStatus = createAsyncActions<undefined, PartnerStatus>(
  MortgageActions.GET_ONBOARDING_STATUS,
);
export const getHelpAndSupportContactInfo = createAsyncActions<undefined, readonly SupportContact[]>(
  MortgageActions.GET_HELP_AND_SUPPORT_CONTACT_INFO,
);
/** Whether earnings wait for the partner to confirm them. */
export const getUserInvoiceReadyStatus = createAsyncActions<undefined, { isUserInvoiceReady: boolean }>(
  MortgageActions.GET_USER_INVOICE_READY_STATUS,
);
/** The broker’s whole team … */
export const getAllSubbrokers = createAsyncActions<undefined, readonly SubBrokerProfile[]>(
  MortgageActions.GET_ALL_SUBBROKERS,
);
/** … and those of them who add customers. With a route’s name, that page opens once they have come. */
export const getAssignedSubBrokers = createAsyncActions<
  { navigateTo?: keyof SellerRoutes } | undefined,
  { assignedSubBrokers: readonly AssignedSubBroker[] }
>(MortgageActions.GET_ASSIGNED_SUBBROKERS);
/** Takes the ids of all who shall be assigned, also of those who are. */
export const updateAssignedSubBrokers = createAsyncActions<
  readonly string[] | undefined,
  undefined,
  { message: string } | undefined
>(MortgageActions.UPDATE_ASSIGNED_SUBBROKERS);
export const requestRenewAgreement = createAsyncActions<{ onSuccess: () => void }, undefined>(
  MortgageActions.REQUEST_RENEW_AGREEMENT,
);
export const getReasonsForRejection = createAsyncActions<
  undefined,
  { reasonsForRejection: readonly RejectionReason[] }
>(MortgageActions.GET_REASONS_FOR_REJECTION);
