/*
 * Answers the checkout's actions with calls to the rent payment addresses, each sent with the
 * headers that headersWithAuthToken builds from the state. Some requests store their result by a
 * further action that checkoutReducer takes up, such as the payment methods or a deleted card;
 * others, such as the down time and the instalment plans, name no such action here. The issuer
 * look-up leans on the reducer: getIinData also writes the asked digits into iinData, and an
 * answer counts only while they still stand there.
 */
import { triggerCallback } from '@tavreno/common/frame/state/callbackEpics';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getCurrentPayment } from '../payment/currentPayment';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { CheckoutActions, type IinRequest, type MethodsRequest } from './CheckoutActions';
import { readCardIssuer, readMethods, readSavedCards } from './checkoutAnswers';
import { CheckoutSelectors } from './CheckoutSelectors';
import type { OrderDetails } from './checkoutTypes';
import {
  bureauCheckUrl,
  cardIssuerUrl,
  deviceScoreUrl,
  downTimeUrl,
  emiPlansUrl,
  paymentModesUrl,
  savedCardsUrl,
  savedCardUrl,
} from './checkoutUrls';

// The ways to pay

const fetchPaymentMethods = suiteRequest({
  on: CheckoutActions.fetchPaymentMethods,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(paymentModesUrl(orderTypes.TAVRENO_RENT), headersWithAuthToken(state)),
  answer: readMethods,
  // The reducer takes apiKeyId out of this payload and keeps all the rest as the methods.
  done: (answer) => CheckoutActions.fetchPaymentMethodsSuccess(readMethods(answer)),
});

const fetchDownTime = suiteRequest({
  on: CheckoutActions.fetchDownTime,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => ajax.post(downTimeUrl(), payload, headersWithAuthToken(state)),
});

// Saved cards

/** What the pages say of the payment before its order exists. */
const orderDetailsOf = (payment: MethodsRequest, state: SuiteState): OrderDetails => {
  const { amount, payeeName, payeeAccount } = getCurrentPayment(state, payment);
  return {
    rentInformation: { amount },
    landlordInformation: { name: payeeName, accountInformation: payeeAccount },
  };
};

const fetchSavedCards = suiteRequest({
  on: CheckoutActions.fetchSavedCards,
  overlap: 'latest',
  // Replaces the order details as a whole, so the amount and payee come from the current payment
  // and not from the cards' answer.
  begin: ({ payload }, state) => CheckoutActions.setOrderDetails(orderDetailsOf(payload, state)),
  request: (_action, state, { ajax }) =>
    ajax.get(savedCardsUrl(orderTypes.TAVRENO_RENT), headersWithAuthToken(state)),
  answer: readSavedCards,
});

const fetchCategorySavedCards = suiteRequest({
  on: CheckoutActions.fetchCategorySavedCards,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) =>
    ajax.get(savedCardsUrl(payload.orderType ?? orderTypes.TAVRENO_RENT), headersWithAuthToken(state)),
  answer: readSavedCards,
  // Unlike fetchSavedCards, this one writes the cards to the store, where they replace the whole
  // of paymentData.
  done: (answer) => CheckoutActions.setPaymentData(readSavedCards(answer)),
});

const deleteCard = suiteRequest({
  on: CheckoutActions.postDeleteCard,
  once: true,
  request: ({ payload: { tokenId, rentTypeId } }, state, { ajax }) =>
    ajax.delete(savedCardUrl(tokenId, rentTypeId), headersWithAuthToken(state)),
  // The token comes from the action, not from the answer. The reducer then drops that card, counts
  // the rest anew and, if it was the chosen one, clears the choice and its CVV.
  done: (_answer, { payload }) => CheckoutActions.deleteCardSuccess(payload.tokenId),
});

// A new card

/** The payer may have erased the card since, or typed another. */
const isAwaited = ({ number }: IinRequest, state: SuiteState): boolean =>
  CheckoutSelectors.iinData(state).init6 === number.slice(0, 6);

const findCardIssuer = suiteRequest({
  on: CheckoutActions.getIinData,
  overlap: 'latest',
  // Nine digits are sent, but the look-up is filed under six: 123456789012 asks about 123456789
  // and stands in iinData as 123456.
  request: ({ payload: { number, transactionId } }, state, { ajax }) =>
    ajax.get(cardIssuerUrl(number.slice(0, 9), transactionId), headersWithAuthToken(state)),
  done: (answer, { payload }, state) => {
    const data = readCardIssuer(answer);
    // Once the field no longer starts with the asked digits, the reducer has emptied init6. An
    // answer for 123456 that comes when only 1234 is left is dropped, and the callback isn't
    // called.
    if (!isAwaited(payload, state)) return undefined;
    const { number, callback } = payload;
    // The issuer is listed ahead of the callback, which gets the full number and not just its
    // first digits.
    return [
      CheckoutActions.setIinData({ init6: number.slice(0, 6), status: reqStatus.success, data }),
      triggerCallback({ callback: () => callback?.(data, number) }),
    ];
  },
  // Keeps the digits beside the error, so the failure belongs to the number still in the field.
  // The callback isn't called.
  failed: (_error, { payload }, state) =>
    isAwaited(payload, state)
      ? CheckoutActions.setIinData({
          init6: payload.number.slice(0, 6),
          status: reqStatus.error,
          data: null,
        })
      : undefined,
});

const fetchEmiPlans = suiteRequest({
  on: POCActions.fetchEMIPlans,
  overlap: 'latest',
  request: ({ payload: { rentTypeId, orderType, amount, bankCode } }, state, { ajax }) =>
    ajax.get(emiPlansUrl({ rentTypeId, orderType, amount, bankCode }), headersWithAuthToken(state)),
  answer: (answer) => {
    const { data } = fieldsOf(answer);
    // Throws instead of handing on empty data: fetchEmiPlans reads its plans and bank name from
    // what is returned here.
    if (isEmpty(data)) throw new Error('The answer tells no plans');
    return data;
  },
});

// The payer

const checkPayer = suiteRequest({
  on: CheckoutActions.sendBureau,
  once: true,
  // Without a tenant's name, or with an empty one, no call is made.
  request: ({ payload: { tenantName } }, state, { ajax }) =>
    tenantName ? ajax.post(bureauCheckUrl(), { tenantName }, headersWithAuthToken(state)) : undefined,
});

const sendDeviceToken = suiteRequest({
  on: CheckoutActions.sentJuicyScore,
  once: true,
  request: (_action, state, { ajax }) => {
    // The action carries no token that is used here: it has to be in the state before the action
    // is sent, or nothing is posted.
    const token = POCSelectors.getJuicySdkToken(state);
    return token ? ajax.post(deviceScoreUrl(), { token }, headersWithAuthToken(state)) : undefined;
  },
});

/**
 * A new request has to be added to this list too, as the constants above aren't exported one by
 * one.
 */
export const checkoutEpics = [
  fetchPaymentMethods,
  fetchDownTime,
  fetchSavedCards,
  fetchCategorySavedCards,
  deleteCard,
  findCardIssuer,
  fetchEmiPlans,
  checkPayer,
  sendDeviceToken,
];
