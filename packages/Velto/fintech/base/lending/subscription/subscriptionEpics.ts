import { filter, map } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { readSavedCards } from '../../checkout/checkoutAnswers';
import { getPaiseOf } from '../../payrent/payment/getPaymentOptions';
import { readOrder } from '../../payrent/payment/paymentAnswers';
import { POCActions } from '../../payrent/state/POCActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { UserSelectors } from '../../shared/selectors/UserSelectors';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { DuruvoZivoActions, type SubscriptionDetails, type SubscriptionOrder } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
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
  if (!order || !orderId || !(getPaiseOf(order.responseDtos) > 0))
    throw new Error('There is no order to pay');
  return { ...readSavedCards(answer), responseDtos: order.responseDtos };
};

const orderSubscription = suiteRequest({
  on: DuruvoZivoActions.createSubscriptionOrder,
  // Two orders can be two charges.
  once: true,
  request: (_action, state, { ajax }) => {
    const { productId } = DuruvoZivoSelectors.getPocSubscriptionDetails(state);
    return ajax.post<Answer>(subscriptionOrdersUrl(), { productId }, headersWithAuthToken(state));
  },
  answer: readSubscriptionOrder,
});

const fetchQuestions = suiteRequest({
  on: DuruvoZivoActions.fetchFaq,
  overlap: 'latest',
  public: true,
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

const askWhenChanged: AppEpic = (actions) =>
  actions.pipe(
    filter(({ type }) => CHANGES.includes(type)),
    map(() => DuruvoZivoActions.getFendlowSubscriptionData()),
  );

/** The subscription that lowers the fees: what the payer has, its order, and what is told of it. */
export const subscriptionEpics = [
  fetchSubscription,
  orderSubscription,
  fetchQuestions,
  fetchTerms,
  askWhenChanged,
];
