import type { Slice } from '../../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../../frame/state/createImmutableReducer';
import { isOver, type OpenPayment } from './OpenPayment';
import { OpenPaymentActions, type DoubtQuestion } from './openPaymentActions';

export interface OpenPaymentsState {
  /** The oldest first. Those of others who use this phone lie beside the payer's own. */
  readonly payments: readonly OpenPayment[];
  readonly question: (DoubtQuestion & { readonly whenGone?: () => void }) | null;
}

const START: OpenPaymentsState = { payments: [], question: null };

const change = (state: OpenPaymentsState, id: string, fields: Partial<OpenPayment>): OpenPaymentsState => ({
  ...state,
  payments: state.payments
    .map((payment) => (payment.id === id ? { ...payment, ...fields } : payment))
    .filter((payment) => !isOver(payment)),
});

/** A bundle's record of the payments of which nobody knows yet how they went. */
export const createOpenPaymentsSlice = (): Slice<OpenPaymentsState> => ({
  reducer: createImmutableReducer<OpenPaymentsState>(START, (on) => {
    on(OpenPaymentActions.begun, (state, payment) => ({
      ...state,
      payments: [...state.payments.filter(({ id }) => id !== payment.id), payment],
    }));
    on(OpenPaymentActions.reported, (state, { id, ...report }) => change(state, id, report));
    // Who gets no answer still knows the last one.
    on(OpenPaymentActions.answered, (state, { id, standing }) =>
      standing === 'unknown' ? state : change(state, id, { standing, toldAt: Date.now() }),
    );
    on(OpenPaymentActions.waived, (state, { id }) => change(state, id, { isWaived: true }));
    on(OpenPaymentActions.seen, (state, { id }) => ({
      ...state,
      payments: state.payments.filter((payment) => payment.id !== id),
    }));

    on(OpenPaymentActions.ask, (state, question) => ({ ...state, question }));
    on(OpenPaymentActions.closeQuestion, (state, { whenGone }) => ({
      ...state,
      question: state.question && { ...state.question, whenGone },
    }));
    on(OpenPaymentActions.questionGone, (state, { answer }) =>
      state.question?.answer === answer ? { ...state, question: null } : state,
    );
  }),
  stored: { key: 'openPayments', only: ['payments'] },
  // Who logs in again still must not pay twice. Nobody else can tell whose they are, or for what.
  onSignOut: ({ payments }) => ({
    ...START,
    payments: payments.map(({ names: _names, ...payment }) => payment),
  }),
});
