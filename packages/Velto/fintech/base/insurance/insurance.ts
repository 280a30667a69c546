/*
 * Keeps the state of the protections' own pages: the order being bought, the payer's policies, the
 * texts around them and whether the last purchase went through. Handlers return new state for each
 * action, and keepRequests wraps the reducer to follow the fetching of policies through its asked,
 * came and failed actions. Success can arrive in two ways, set directly or found in a fresh list
 * of policies, and starting or naming another order takes it back. Signing out clears the slice.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { InsuranceActions } from './InsuranceActions';
import type { OrderId, Policy } from './insuranceTypes';

/**
 * Fields are unknown, so a reader has to check each value before using it.
 */
type Open = Readonly<Record<string, unknown>>;

export interface LoadedList {
  readonly loading: boolean;
  readonly data: readonly Open[];
}

export interface InsurancePagesState {
  /**
   * The id is wrapped in an object and null until one is saved, hence the optional chaining where
   * it is compared.
   */
  orderId: { readonly orderId?: OrderId } | null;
  /** The order being bought. */
  insuranceData: Open;
  testimonials: LoadedList;
  mediaCoverage: LoadedList;
  faqs: LoadedList;
  /** All that the payer has, or had. */
  policies: readonly Policy[];
  /**
   * Kept up to date by keepRequests, not by the handlers below.
   */
  requests: { policies: Asked };
  /** The order whose insured person was last edited. */
  updatedOrder: Open;
  /** The last order was paid, and its policy stands. */
  successState: boolean;
}

/**
 * Ids can be numbers or strings, so both sides are compared as text: 7 matches '7'. The order must
 * also have the status SUCCESS; being in the list isn't enough.
 */
const isNewestDone =
  (newest: OrderId | undefined) =>
  ({ order }: Policy): boolean =>
    String(order.orderId) === String(newest) && order.status === orderStatus.SUCCESS;

const NOT_LOADED: LoadedList = { loading: false, data: [] };

/** The protections on their own pages. */
export const insurance: Slice<InsurancePagesState> = {
  reducer: keepRequests(
    createImmutableReducer<InsurancePagesState>(
      {
        orderId: null,
        insuranceData: {},
        testimonials: NOT_LOADED,
        mediaCoverage: NOT_LOADED,
        faqs: NOT_LOADED,
        policies: [],
        requests: { policies: NOT_ASKED },
        updatedOrder: {},
        successState: false,
      },
      (on) => {
        // The last order's success isn't the next one's.
        on(InsuranceActions.createInsuranceOrder, (state) => ({ ...state, successState: false }));
        // Success belongs to one order, so a new id must not inherit it.
        on(InsuranceActions.saveInsuranceOrderId, (state, orderId) => ({
          ...state,
          orderId,
          successState: false,
        }));
        on(InsuranceActions.saveCurrentInsuranceOrder, (state, insuranceData) => ({
          ...state,
          insuranceData,
        }));
        // Once true, success survives a later list that lacks the order. A list can only turn it
        // on.
        on(InsuranceActions.saveInsurancePolicies, (state, policies) => ({
          ...state,
          policies,
          // They may know it when nobody asks about the order any more.
          successState: state.successState || policies.some(isNewestDone(state.orderId?.orderId)),
        }));

        // The three lists behave alike, so one loop registers both handlers for each. "as const"
        // keeps the names literal, which lets them index InsuranceActions and the state with their
        // exact types.
        for (const [name, ask, came] of [
          ['testimonials', 'getInsuranceTestimonials', 'saveInsuranceTestimonials'],
          ['mediaCoverage', 'getInsuranceMediaCoverage', 'saveInsuranceMediaCoverage'],
          ['faqs', 'getInsuranceFaqs', 'saveInsuranceFaqs'],
        ] as const) {
          // Only the flag changes, so a list that was loaded before stays on view during a reload.
          on(InsuranceActions[ask], (state) => ({ ...state, [name]: { ...state[name], loading: true } }));
          // A missing list becomes an empty one, so data is always an array. This action is also
          // what takes loading down again.
          on(InsuranceActions[came], (state, list) => ({
            ...state,
            [name]: { loading: false, data: list ?? [] },
          }));
        }

        // resolve and reject serve whoever sent the request; only the edited data goes into the
        // state.
        on(InsuranceActions.saveInsuranceUpdatedOrder, (state, request) => {
          const { resolve: _resolve, reject: _reject, ...updatedOrder } = request;
          return { ...state, updatedOrder };
        });
        // Dispatched without a value, it means false.
        on(InsuranceActions.saveInsuranceSuccessState, (state, successState = false) => ({
          ...state,
          successState,
        }));
      },
    ),
    {
      policies: {
        asked: InsuranceActions.fetchInsurancePolicies,
        came: InsuranceActions.saveInsurancePolicies,
        failed: InsuranceActions.fetchInsurancePoliciesFailure,
      },
    },
  ),
  onSignOut: 'clear',
};
