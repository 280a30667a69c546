import { createAction } from '@reduxjs/toolkit';
import type { InsuranceConfig } from './insuranceTypes';

const PREFIX = 'RENT_PROTECT/';

export const RentProtectActionTypes = {
  FETCH_RENT_PROTECT_DATA: `${PREFIX}FETCH_RENT_PROTECT_DATA`,
  SET_RENT_PROTECT_DATA: `${PREFIX}SET_RENT_PROTECT_DATA`,
  TOGGLE_RENT_PROTECT: `${PREFIX}TOGGLE_RENT_PROTECT`,
  SET_RENT_PROTECT_ELIGIBILITY: `${PREFIX}SET_RENT_PROTECT_ELIGIBILITY`,
} as const;

const Types = RentProtectActionTypes;

/** What the rent protection covers, costs and says of itself. */
export interface RentProtectDetails {
  readonly policyConfig?: InsuranceConfig;
  readonly policyConfigV2?: InsuranceConfig;
  /** Rupees. */
  readonly monthlyPrice?: number;
  readonly paymentPage?: InsuranceConfig;
  readonly paymentPageV2?: InsuranceConfig;
  readonly claimSteps?: InsuranceConfig;
  readonly basketFlowConfig?: InsuranceConfig;
}

export const RentProtectActions = {
  fetchRentProtectDetails: createAction(Types.FETCH_RENT_PROTECT_DATA),
  /** Without details: there are none. */
  setRentProtectDetails: createAction<RentProtectDetails | undefined>(Types.SET_RENT_PROTECT_DATA),
  /** What was there before still holds. */
  fetchRentProtectDetailsFailure: createAction<unknown>(`${PREFIX}FETCH_RENT_PROTECT_DATA_FAILURE`),
  toggleRentProtect: createAction<boolean>(Types.TOGGLE_RENT_PROTECT),
  setRentProtectEligibility: createAction<boolean | undefined>(Types.SET_RENT_PROTECT_ELIGIBILITY),
};

/** Opens and closes the question whether to cancel a policy. Of the history's own family. */
export const toggleRentProtectCancelModal = createAction<boolean>('MTP/RENT_PROTECT_CANCEL_MODAL');
