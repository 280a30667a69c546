import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { InsuranceActions } from './InsuranceActions';
import type { Policy } from './insuranceTypes';

type Open = Readonly<Record<string, unknown>>;

export interface LoadedList {
  readonly loading: boolean;
  readonly data: readonly Open[];
}

export interface InsurancePagesState {
  orderId: { readonly orderId?: number | string } | null;
  /** The order being bought. */
  insuranceData: Open;
  testimonials: LoadedList;
  mediaCoverage: LoadedList;
  faqs: LoadedList;
  /** All that the payer has, or had. */
  policies: readonly Policy[];
  /** The order whose insured person was last edited. */
  updatedOrder: Open;
  /** The last order was paid, and its policy stands. */
  successState: boolean;
}

const NOT_LOADED: LoadedList = { loading: false, data: [] };

/** The protections on their own pages. */
export const insurance: Slice<InsurancePagesState> = {
  reducer: createImmutableReducer<InsurancePagesState>(
    {
      orderId: null,
      insuranceData: {},
      testimonials: NOT_LOADED,
      mediaCoverage: NOT_LOADED,
      faqs: NOT_LOADED,
      policies: [],
      updatedOrder: {},
      successState: false,
    },
    (on) => {
      on(InsuranceActions.saveInsuranceOrderId, (state, orderId) => ({ ...state, orderId }));
      on(InsuranceActions.saveCurrentInsuranceOrder, (state, insuranceData) => ({ ...state, insuranceData }));
      on(InsuranceActions.saveInsurancePolicies, (state, policies) => ({ ...state, policies }));

      for (const [name, ask, came] of [
        ['testimonials', 'getInsuranceTestimonials', 'saveInsuranceTestimonials'],
        ['mediaCoverage', 'getInsuranceMediaCoverage', 'saveInsuranceMediaCoverage'],
        ['faqs', 'getInsuranceFaqs', 'saveInsuranceFaqs'],
      ] as const) {
        on(InsuranceActions[ask], (state) => ({ ...state, [name]: { ...state[name], loading: true } }));
        on(InsuranceActions[came], (state, list) => ({
          ...state,
          [name]: { loading: false, data: list ?? [] },
        }));
      }

      on(InsuranceActions.saveInsuranceUpdatedOrder, (state, updatedOrder = {}) => ({
        ...state,
        updatedOrder,
      }));
      on(InsuranceActions.saveInsuranceSuccessState, (state, successState = false) => ({
        ...state,
        successState,
      }));
    },
  ),
  onSignOut: 'clear',
};
