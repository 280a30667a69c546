/*
 * Holds the wording that the subscription's sheet and its payment messages show, as fixed strings
 * and small functions that fill in sums and months. `subscribedFor` and `paidWith` take a sum that
 * is already text, while `getMonthlyCharge`, `feeFalls` and `saves` take numbers and format them
 * with `amountWithRupee` themselves.
 */
import { amountWithRupee } from '../../rewards/promos/duruvoZivoStrings';
import { SUBSCRIPTION_IMAGES } from './SUBSCRIPTION_IMAGES';

/** The words of the subscription's sheet. Sums are in rupees. */
export const subscriptionTexts = {
  subscribedFor: (price: string): string => `Subscribe for ${price}`,
  // The monthly share is rounded up to a whole rupee, so months times share is never below the
  // price: 500 for 3 months is 166.67, shown as 167. With no months the text is empty, which also
  // keeps the division away from zero.
  getMonthlyCharge: (price = 0, months = 0): string =>
    months > 0 ? `${amountWithRupee(Math.ceil(price / months))} a month` : '',
  remindLater: 'Remind me later',
  estimatedMessage: 'You pay once',
  getValidityInMonths: (months: number): string => `for ${months} ${months === 1 ? 'month' : 'months'}`,
  only: 'only',
  purifyBenefits: [
    { id: 'fee', icon: SUBSCRIPTION_IMAGES.fee, text: 'A lower fee on each payment by card' },
    {
      id: 'term',
      icon: SUBSCRIPTION_IMAGES.calendar,
      text: 'It counts by itself, until the plan ends',
    },
    { id: 'more', icon: SUBSCRIPTION_IMAGES.reward, text: 'Your coupons and rewards come on top' },
  ],

  /** Under the buttons: what a press does. */
  addedToPayment: 'Added to this payment',
  paidWith: (amount: string): string => `Paid with your payment of ${amount}`,
  paysWithout: 'Go on with the payment alone',

  feeFalls: (fee: number, lower: number): string =>
    `The fee of this payment falls from ${amountWithRupee(fee)} to ${amountWithRupee(lower)}`,
  saves: (savings: number, months: number): string =>
    `Pay the same each month, and you save about ${amountWithRupee(savings)} in ${months} months`,

  faq: 'Questions and answers',
  terms: 'Terms and conditions',
  moreDetails: 'More details',
  lessDetails: 'Less details',
  planFailed: 'The plan didn’t load',
  termsFailed: 'The terms didn’t load',
  faqFailed: 'The answers didn’t load',

  pending:
    'We are waiting for your bank. Your subscription starts once it has confirmed. Please don’t pay again.',
} as const;
