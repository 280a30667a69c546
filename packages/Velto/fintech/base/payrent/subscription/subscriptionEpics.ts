/*
 * Connects the subscription to the back end: it loads the plan, orders it, loads the questions and
 * terms, and finds out whether an open payment went through. A plan answer is cleaned by
 * readSubscription, corrected by keepBought and then put into the slice, from which the order
 * takes its product id. A paid purchase runs through finishSubscription, whose setPOCSubscribed
 * makes askWhenChanged load the plan anew. Answers that could lead to a wrong sale or charge throw
 * instead of passing on half-filled data.
 */
import { filter, map, type Observable } from 'rxjs';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { createPaidEpic } from '@tavreno/common/domain/checkout/openPayments/createPaidEpic';
import type { OpenPayment, Standing } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { readSavedCards } from '../checkout/checkoutAnswers';
import { askByVerification } from '../payment/askByVerification';
import { getPaiseOf } from '../payment/getPaymentOptions';
import { readOrder } from '../payment/paymentAnswers';
import { POCActions } from '../state/POCActions';
import { DuruvoZivoActions, type SubscriptionDetails, type SubscriptionOrder } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { finishSubscription } from './finishSubscription';
import { subscriptionPayments, type SubscriptionFacts } from './subscriptionPayment';
import {
  subscriptionFaqsUrl,
  subscriptionOrdersUrl,
  subscriptionTermsUrl,
  subscriptionUrl,
} from './subscriptionUrls';

type Answer = { data?: unknown } | null;

const NUMBERS = [
  'displayPrice',
  'discount',
  'maxDiscount',
  'usedDiscount',
  'totalSavings',
  'maxSavingsOnSinglePurchase',
  'validityInMonths',
  'maxQuotaTimes',
] as const;

/** Throws when the plan has no price: then nothing can be sold. */
const readSubscription = (answer: Answer): SubscriptionDetails => {
  const data = fieldsOf(answer?.data);
  // They come as numbers or as text.
  const numbers = Object.fromEntries(NUMBERS.map((name) => [name, Number(data[name] ?? 0) || 0]));
  if (!((numbers.displayPrice ?? 0) > 0)) throw new Error('The subscription has no price');
  // The numbers must follow the raw data, or the unconverted values would win. Only a real true
  // makes a subscriber; the text 'true' doesn't.
  return { ...data, ...numbers, subscribed: data.subscribed === true };
};

/** Who has just paid is a subscriber, also when the back end hasn't heard of it yet. */
const keepBought = (details: SubscriptionDetails, state: SuiteState): SubscriptionDetails =>
  DuruvoZivoSelectors.getPocSubscriptionDetails(state).newSubscribed
    ? { ...details, subscribed: true, newSubscribed: true }
    : details;

const fetchSubscription = suiteRequest({
  on: DuruvoZivoActions.getFendlowSubscriptionData,
  overlap: 'latest',
  // Who isn't logged in has no plan to ask for, so no request is built.
  request: (_action, state, { ajax }) =>
    UserSelectors.getIsLoggedIn(state)
      ? ajax.get<Answer>(subscriptionUrl(), headersWithAuthToken(state))
      : undefined,
  done: (answer, _action, state) =>
    DuruvoZivoActions.setFendlowSubscriptionData(keepBought(readSubscription(answer), state)),
});

/** Throws when there is no order that the gateway could take: then nobody may be charged. */
const readSubscriptionOrder = (answer: Answer): SubscriptionOrder => {
  const order = readOrder(fieldsOf(answer?.data));
  const { orderId } = order?.responseDtos[0]?.initiatePaymentResponse ?? {};
  // The amount test is negated on purpose: NaN fails every comparison, so it is refused here,
  // whereas a check for "at most 0" would let it through.
  if (!order || !orderId || !(getPaiseOf(order.responseDtos) > 0))
    throw new Error('There is no order to pay');
  return { ...readSavedCards(answer), responseDtos: order.responseDtos };
};

const orderSubscription = suiteRequest({
  on: DuruvoZivoActions.createSubscriptionOrder,
  // Two orders can be two charges.
  once: true,
  request: (_action, state, { ajax }) => {
    // The plan has to be loaded before the order, because its product id is read from the state
    // and not from the action.
    const { productId } = DuruvoZivoSelectors.getPocSubscriptionDetails(state);
    return ajax.post<Answer>(subscriptionOrdersUrl(), { productId }, headersWithAuthToken(state));
  },
  answer: readSubscriptionOrder,
});

const fetchQuestions = suiteRequest({
  on: DuruvoZivoActions.fetchFaq,
  overlap: 'latest',
  public: true,
  // Sent with the default headers and no token, so the questions can be read before a login.
  request: (_action, _state, { ajax }) => ajax.get<Answer>(subscriptionFaqsUrl(), defaultHeaders),
  done: (answer) => DuruvoZivoActions.fetchFaqSuccess(recordsOf(answer?.data)),
  failed: (error) => DuruvoZivoActions.fetchFaqFailure(error),
});

const fetchTerms = suiteRequest({
  on: DuruvoZivoActions.fetchTnc,
  overlap: 'latest',
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<Answer>(subscriptionTermsUrl(), defaultHeaders),
  done: (answer) => {
    const terms = fieldsOf(answer?.data);
    recordsOf(terms.tnCsDesc);
    return DuruvoZivoActions.fetchTncSuccess(terms);
  },
  failed: (error) => DuruvoZivoActions.fetchTncFailure(error),
});

/** With everything else that paying rent knows of its payer, and once they have bought it. */
const CHANGES = [POCActions.fetchPocUserProfile.type, DuruvoZivoActions.setPOCSubscribed.type] as string[];

/**
 * Can't feed itself: neither the request it sends out nor the action that stores the answer is
 * among CHANGES.
 */
const askWhenChanged: AppEpic = (actions) =>
  actions.pipe(
    filter(({ type }) => CHANGES.includes(type)),
    map(() => DuruvoZivoActions.getFendlowSubscriptionData()),
  );

/** Whoever has paid for it has it, or has it for longer than before. */
const askForSubscription = (payment: OpenPayment, state: SuiteState, ajax: Ajax): Observable<Standing> =>
  ajax.get<Answer>(subscriptionUrl(), headersWithAuthToken(state)).pipe(
    map(({ response }) => {
      const { subscribed, endDate } = fieldsOf(response?.data);
      // A payer who had no subscription before has no end date in the facts, which counts as 0.
      const before = Number((payment.facts as SubscriptionFacts | undefined)?.endDate ?? 0);
      // Being subscribed isn't enough for a renewal, since the old subscription may still run.
      // With an earlier end of 1000, an answer of 1000 is unpaid and 2000 is paid. An answer
      // without an end date gives NaN, for which the comparison is false, so subscribed alone then
      // decides.
      return subscribed === true && !(Number(endDate) <= before) ? 'paid' : 'unpaid';
    }),
  );

const askIfPaid = askByVerification(
  subscriptionPayments,
  orderTypes.CREDIT_PLUS_SUBSCRIPTION,
  'pocSubscriptionData',
  askForSubscription,
);

/**
 * The quiet flag is handed through, so a payment can make its payer a subscriber without opening a
 * screen.
 */
const showPaid = createPaidEpic<SuiteState>(subscriptionPayments, ({ payment, isQuiet }, store) =>
  finishSubscription(store, payment, isQuiet),
);

/** The subscription that lowers the fees: what the payer has, its order, and what is told of it. */
export const subscriptionEpics = [
  fetchSubscription,
  orderSubscription,
  fetchQuestions,
  fetchTerms,
  askWhenChanged,
  askIfPaid,
  showPaid,
];
