import { createAction } from '@reduxjs/toolkit';

/** How many visits a seller may ask for. The back end's other fields pass through. */
export interface DCVerificationInfo {
  readonly dc_cap_available: boolean;
  readonly total_dc_verified_listing_cap: number;
  readonly total_dc_cap_used: number;
  readonly total_listings_boosted: number;
  readonly total_listings_boosted_available: number;
  readonly infinite_dc_verified_listing_available?: boolean;
  readonly [field: string]: unknown;
}

/** The visits to each listing, by its id. */
export type DCVerificationHistory = Readonly<Record<string, unknown>>;

/** How many listings a broker who hasn't paid may activate. */
export interface ListingActivations {
  readonly total_activations?: number;
  readonly used_activations?: number;
  readonly [field: string]: unknown;
}

/** Asks for a visit that verifies a listing. */
export const requestDCVerification = createAction<{
  service: string;
  listingId: number | string;
  isTavrenoExpertProProperty?: boolean;
}>('REQUEST_DC_VERFICATION');
export const getDCAvailability = createAction('GET_DC_AVAILABILITY');
export const saveDCAvailabilityInfo = createAction<DCVerificationInfo>('SAVE_DC_AVAILABILITY_INFO');
export const fetchDCVerificationHistory = createAction<{ properties: readonly (number | string)[] }>(
  'FETCH_DC_VERIFICATION_HISTORY',
);
export const saveDCVerificationHistory = createAction<DCVerificationHistory>('SAVE_DC_VERIFICATION_HISTORY');
/** The sheet that offers both ways to verify is open … */
export const updateDCFlowInitiated = createAction<boolean>('NEW_DC_FLOW_INITIATED');
/** … and what was asked for there has gone through. */
export const updateDCFlowCompleted = createAction<boolean>('NEW_DC_FLOW_COMPLETED');
export const saveUnpaidListingsActivationInfo = createAction<ListingActivations>(
  'SAVE_UNPAID_LISTINGS_ACTIVATION_INFO',
);
