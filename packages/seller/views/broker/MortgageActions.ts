import { createAction } from '@reduxjs/toolkit';

const PREFIX = 'MORTGAGE/';

/** The programme in which brokers bring customers for home loans. */
export const MortgageActions = {
  updateUserEligibility: createAction<{ isUserEligible: boolean }>(`${PREFIX}UPDATE_USER_ELIGIBILITY`),
};
