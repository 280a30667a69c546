import { createAction } from '@reduxjs/toolkit';

export const TM_ACTION = {
  CANCEL_RENT_PROTECT_POLICY: 'CANCEL_RENT_PROTECT_POLICY',
} as const;

export interface PolicyCancellation {
  readonly orderId: number | string;
  /** Rupees that come back. */
  readonly amount: number;
  /** Why. */
  readonly comments: string;
  /** Once the policy is cancelled: what shows it has to look again. */
  readonly renderAgain?: () => void;
}

export const cancelRentProtect = createAction<PolicyCancellation>(TM_ACTION.CANCEL_RENT_PROTECT_POLICY);

/** How a search treats homes of owners whose numbers are used up. */
export const TM_SHOW_LESS_FILTER_CONFIG = { NOT_APPLIED: 'NOT_APPLIED' } as const;

export const updateLessOwnerPropFilter = createAction(
  'UPDATE_LESS_OWNER_FILTER_TM',
  (filterValue: string) => ({
    payload: { filterValue },
  }),
);
