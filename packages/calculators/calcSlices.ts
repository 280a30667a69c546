/*
 * Names the parts of the calculators' state and derives its type from them. Both parts outlive a
 * sign-out.
 */
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import type { Slice, StateOf } from '@tavreno/common/frame/state/createBundleStore';
import { calculatorReducer, type BankOffersState } from './offers/bankOffers';

interface CalcSlices {
  abTesting: Slice<{ sentryErrorTracking: boolean }>;
  calculatorReducer: Slice<BankOffersState>;
}

/**
 * Error tracking is on from the start, until another value is stored.
 */
export const calcSlices: CalcSlices = {
  abTesting: { reducer: createAbTesting({ sentryErrorTracking: true }), onSignOut: 'keep' },
  calculatorReducer: { reducer: calculatorReducer, onSignOut: 'keep' },
};

/** What the calculators' store holds. */
export type CalcState = StateOf<CalcSlices>;
