import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { razorpayResultOf } from '../razorpayResultOf';
import { OpenPaymentActions } from './openPaymentActions';
import { beginPayment, lookAgain, type NewPayment, type PaymentStore } from './settleOpenPayments';

/** How a visit at the gateway ended, by what the back end says of it too. */
export type GatewayEnd<Answer> =
  /** Without an answer the gateway has told of a failure, and the money had gone all the same. */
  | { readonly isPaid: true; readonly answer?: Answer }
  /** In doubt, nobody knows yet whether the money has gone. */
  | { readonly isPaid: false; readonly isInDoubt: boolean; readonly error: unknown };

interface Visit<Answer> {
  /** Nothing for an order that is followed elsewhere. */
  readonly payment: NewPayment | undefined;
  readonly open: () => Promise<Answer>;
  /** The gateway has told of a failure, and the back end is asked. */
  readonly onAsk?: () => void;
}

/** Opens the gateway for an order that stays on record until its payer has seen how it went. */
export const payOnRecord = async <Answer>(
  store: PaymentStore,
  { payment, open, onAsk = EMPTY_STATE.METHOD }: Visit<Answer>,
): Promise<GatewayEnd<Answer>> => {
  if (payment) await beginPayment(store, payment);
  const report = (reported: 'paid' | 'failed', answer?: Answer): void => {
    const result = answer && razorpayResultOf(answer);
    if (payment) store.dispatch(OpenPaymentActions.reported({ id: payment.id, reported, result }));
  };
  try {
    const answer = await open();
    report('paid', answer);
    return { isPaid: true, answer };
  } catch (error) {
    report('failed');
    if (!payment) return { isPaid: false, isInDoubt: false, error };
    onAsk();
    const doubt = await lookAgain(store, payment.id);
    if (doubt?.payment.standing === 'paid') return { isPaid: true };
    return { isPaid: false, isInDoubt: doubt !== undefined, error };
  }
};
