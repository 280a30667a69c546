/*
 * Words for payments whose end isn't known or hasn't been seen: a line for the place where one
 * stands, the sheet's title and text, and the message for one that bought nothing. They share the
 * same way of writing a sum and of naming what was paid for.
 */
import { formatTimeStampToDate } from '../../../shared/dates/formatDate';
import { formatPrice } from '../../../shared/format/formatPrice';
import type { OpenPayment } from './OpenPayment';
import type { DoubtQuestion } from './openPaymentActions';

/**
 * 25250 goes on as a number, 99.5 as "99.50": paise get two digits or none.
 */
export const rupeesText = (sum: number): string =>
  formatPrice(Number.isInteger(sum) ? sum : sum.toFixed(2), { noNotation: true });

/**
 * A sign-out removes `names`, and "to Ravi" becomes the plainer `what`, such as "to your payee".
 */
const whatOf = ({ what, names }: OpenPayment): string => names?.what ?? what;

/** Where the payment stands until its payer has seen how it went. */
export const doubtText = (payment: OpenPayment): string => {
  // `amount` wins over `total` whenever it is set, even at 0.
  const sum = `${rupeesText(payment.amount ?? payment.total)} ${whatOf(payment)}`;
  return payment.standing === 'paid' ? `${sum}: it is paid` : `${sum}: we are still checking`;
};

/** The money has gone, and the order has failed all the same. */
export const comesBackText = (total: number): string =>
  `Your bank has taken ${rupeesText(total)}, it comes back to you`;

/** How a payment ended that bought nothing. */
export const endedText = ({ total, reported }: OpenPayment): string =>
  reported === 'paid' ? comesBackText(total) : `Your payment of ${rupeesText(total)} didn’t go through`;

export const questionTexts = ({ payment, verdict }: Pick<DoubtQuestion, 'payment' | 'verdict'>) => {
  const sum = `${rupeesText(payment.total)} ${whatOf(payment)}`;
  switch (verdict) {
    case 'paidBefore':
      return {
        title: 'You have paid this already',
        text: `${sum} went through on ${formatTimeStampToDate(payment.at)}. You can still pay again.`,
      };
    case 'unconfirmed':
      return {
        title: 'Your payment isn’t confirmed yet',
        text: `${sum} was sent. Until we know that it has arrived, please don’t pay for it again.`,
      };
    // Takes 'doubtful', where paying twice is possible but not forbidden.
    default:
      return {
        title: 'Your last payment may still go through',
        text: `We don’t know yet whether your payment of ${sum} has gone through. If you pay again, you may pay twice.`,
      };
  }
};
