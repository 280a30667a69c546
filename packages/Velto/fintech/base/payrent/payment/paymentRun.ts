import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { POCActions } from '../state/POCActions';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import type { CategoryOption, InitiatePaymentResult } from '../state/pocTypes';
import type { CurrentPayment } from './currentPayment';

/** What a pay button has fixed: the form and the categories may change while the payment is on its way. */
export interface FixedPayment {
  readonly payment: CurrentPayment;
  /** By the card page's button also the fee and the add-ons. */
  readonly isPriced: boolean;
  readonly paymentFlow?: PocPaymentFlow;
  /** Of a payment that is repeated. */
  readonly repeatedOrderId?: number | string;
}

/** An order that was handed to the gateway. */
export interface OrderedPayment {
  readonly payment: CurrentPayment;
  /** What the gateway charged, in rupees. */
  readonly total: number;
  readonly paymentFlow?: PocPaymentFlow;
  readonly isCashfreePayment: boolean;
  readonly orderId?: number | string;
  /** The rent's order, and those of what is bought with it. */
  readonly parts: readonly { readonly entityId?: unknown; readonly entityType?: unknown }[];
  readonly orderedAt: number;
  readonly category: CategoryOption | null;
  /** Before this payment. */
  readonly wasReturningUser: boolean;
}

/** An order that came back dearer than the pay button had said: the payer sees its sum before they pay it. */
export interface DearerOrder {
  readonly order: InitiatePaymentResult;
  readonly payment: CurrentPayment;
  /** Rupees that the button said, and that the order wants. */
  readonly shown: number;
  readonly total: number;
}

export interface PaymentRunState {
  /** Another number for each press on a pay button, and for each user. */
  run: number;
  isPaying: boolean;
  /** The gateway is through, or was before: the payer waits to hear whether their money has come. */
  isAsking: boolean;
  fixed: FixedPayment | null;
  dearer: DearerOrder | null;
  /** The last one that was verified, for the pages that tell of it. */
  paid: OrderedPayment | null;
}

const START: PaymentRunState = {
  run: 0,
  isPaying: false,
  isAsking: false,
  fixed: null,
  dearer: null,
  paid: null,
};

const PREFIX = 'PAYMENT_RUN/';

export const PaymentRunActions = {
  begin: createAction(`${PREFIX}BEGIN`),
  end: createAction(`${PREFIX}END`),
  asks: createAction<boolean>(`${PREFIX}ASKS`),
  fix: createAction<FixedPayment>(`${PREFIX}FIX`),
  /** The payment isn't on its way any more: what stands in the form counts again. */
  release: createAction(`${PREFIX}RELEASE`),
  dearer: createAction<DearerOrder>(`${PREFIX}DEARER`),
  verified: createAction<OrderedPayment>(`${PREFIX}VERIFIED`),
};

/** Between two presses, who types is back in the form. */
const released = (state: PaymentRunState): PaymentRunState =>
  state.isPaying || !state.fixed ? state : { ...state, fixed: null };

/** The payment that was begun last, on its way from the pay button to its outcome. */
export const paymentRun: Slice<PaymentRunState> = {
  reducer: createImmutableReducer<PaymentRunState>(START, (on) => {
    on(PaymentRunActions.begin, (state) => ({ ...state, run: state.run + 1, isPaying: true }));
    on(PaymentRunActions.end, (state) => ({ ...state, isPaying: false, isAsking: false }));
    on(PaymentRunActions.asks, (state, isAsking) => ({ ...state, isAsking }));
    on(PaymentRunActions.fix, (state, fixed) => ({ ...state, fixed }));
    on(PaymentRunActions.release, (state) => ({ ...state, fixed: null }));
    on(PaymentRunActions.dearer, (state, dearer) => ({ ...state, dearer }));
    on(PaymentRunActions.verified, (state, paid) => ({ ...state, paid, dearer: null }));

    on([POCActions.updateInputValue, POCActions.updateAccountNos, POCActions.updateUpiInputValue], released);
    on(POCActions.fetchConvFee, (state, { fromCheckoutScreen }) => ({
      ...(fromCheckoutScreen ? state : released(state)),
      // Another card, or other add-ons: the order was for something else.
      dearer: null,
    }));
  }),
  // What still runs for the one who has left must not be taken for a payment of the next.
  onSignOut: ({ run }) => ({ ...START, run: run + 1 }),
};

interface State {
  readonly paymentRun: PaymentRunState;
}

/** A payment is worked on, from a press on a pay button until the next page or the outcome: nothing else may begin. */
export const getIsPaying = (state: State): boolean => state.paymentRun.isPaying;

/** What was paid last, for the outcome pages. It stays when the form is emptied. */
export const getPaidPayment = (state: State): OrderedPayment | null => state.paymentRun.paid;

/** The order that waits for its payer to agree to its sum, as long as it is for the payment at hand. */
export const getDearerOrder = ({ paymentRun }: State, payment: CurrentPayment): DearerOrder | null => {
  const { dearer } = paymentRun;
  return dearer && JSON.stringify(dearer.payment) === JSON.stringify(payment) ? dearer : null;
};
