import { createAction } from '@reduxjs/toolkit';
import type { Answering } from '../../../shared/utilities/createPromiseDispatch';
import type { GatewayPaymentResult } from '../gatewayContract';
import type { OpenPayment, Standing, Verdict } from './OpenPayment';

const PREFIX = 'OPEN_PAYMENTS/';

/** What the payer decides about a payment in doubt. */
export type DoubtChoice = 'check' | 'pay' | 'close';

/** What a sheet asks the payer. */
export interface DoubtQuestion {
  readonly payment: OpenPayment;
  readonly verdict: Exclude<Verdict, 'free' | 'paid'>;
  /** Somebody wants to pay now, and could do it again. */
  readonly canPay: boolean;
  /** The payer has checked, and there is nothing new. */
  readonly isUnchanged: boolean;
  readonly answer: (choice: DoubtChoice) => void;
}

export const OpenPaymentActions = {
  begun: createAction<OpenPayment>(`${PREFIX}BEGUN`),
  reported: createAction<{
    readonly id: string;
    readonly reported: 'paid' | 'failed';
    readonly result?: GatewayPaymentResult;
  }>(`${PREFIX}REPORTED`),
  /** The back end has said how it stands, or kept silent. */
  answered: createAction<{ readonly id: string; readonly standing: Standing }>(`${PREFIX}ANSWERED`),
  waived: createAction<{ readonly id: string }>(`${PREFIX}WAIVED`),
  /** Its payer has seen how it went. */
  seen: createAction<{ readonly id: string }>(`${PREFIX}SEEN`),

  ask: createAction<DoubtQuestion>(`${PREFIX}ASK`),
  /** The sheet closes; `whenGone` follows. */
  closeQuestion: createAction<{ readonly whenGone: () => void }>(`${PREFIX}CLOSE_QUESTION`),
  /** Of the question with this answer: another one may have come meanwhile. */
  questionGone: createAction<Pick<DoubtQuestion, 'answer'>>(`${PREFIX}QUESTION_GONE`),
};

export interface PaymentQuestion extends Answering<Standing> {
  readonly payment: OpenPayment;
}

export interface PaidPayment {
  readonly payment: OpenPayment;
  /** The payer reads of it elsewhere: no page opens. */
  readonly isQuiet?: boolean;
}

/**
 * What each checkout answers for its own payments: how the back end says that one stands, and what follows when it is
 * paid, with the page that tells of it.
 */
export const createPaymentKind = (kind: string) => ({
  kind,
  ask: createAction<PaymentQuestion>(`${PREFIX}ASK_${kind}`),
  paid: createAction<PaidPayment>(`${PREFIX}PAID_${kind}`),
});
