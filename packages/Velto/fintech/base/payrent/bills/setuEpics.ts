/*
 * Makes the two requests behind the bills screen: one for Setu's link, one for the order. Each
 * action carries its own callback, so answers go straight to the screen and aren't put into the
 * store here.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { readSetuLink, readSetuOrder } from './setuAnswers';
import { SetuBillPaymentActions } from './SetuBillPaymentActions';
import { setuLinkUrl, setuOrderUrl } from './setuUrls';

/**
 * Passed as the error when a request succeeds but its answer can't be used.
 */
const NOTHING_CAME = 'The answer holds nothing';

const fetchLink = suiteRequest({
  on: SetuBillPaymentActions.getSetuOneTimeUrl,
  // Each answer is another link.
  once: true,
  request: (_action, state, { ajax }) => ajax.post<unknown>(setuLinkUrl(), {}, headersWithAuthToken(state)),
  done: (answer, { payload: { cb } }) => {
    // The content sits under `data`, inside the answer's body.
    const link = readSetuLink(fieldsOf(answer).data);
    cb(link ? null : NOTHING_CAME, link);
  },
  failed: (error, { payload: { cb } }) => cb(error),
});

const orderBill = suiteRequest({
  on: SetuBillPaymentActions.triggerSetuPaymentFlow,
  once: true,
  // The whole parsed redirect goes along as `urlData`, beside the amount taken from it.
  request: ({ payload: { amount, sessionId, urlData } }, state, { ajax }) =>
    ajax.post<unknown>(setuOrderUrl(), { amount, sessionId, urlData }, headersWithAuthToken(state)),
  done: (answer, { payload: { finalCb } }) => {
    const order = readSetuOrder(fieldsOf(answer).data);
    // Error first: the screen gets either null and an order, or an error and undefined.
    finalCb(order ? null : NOTHING_CAME, order);
  },
  failed: (error, { payload: { finalCb } }) => finalCb(error),
});

export const setuEpics = [fetchLink, orderBill];
