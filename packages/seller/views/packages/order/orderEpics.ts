/*
 * Asks the back end to make orders and to say how payments ended, and follows up on those that
 * were paid. `makeOrder` and `verify` share their headers and query, and each turns the raw answer
 * into a checked value before it is passed on: `readOrder` throws on an unusable order,
 * `standingOf` brings the status down to a `Standing`. `followPaid` then clears and refreshes what
 * a purchase makes stale.
 */
import { createOpenPaymentsEpic } from '@tavreno/common/domain/checkout/openPayments/createOpenPaymentsEpic';
import { createPaidEpic } from '@tavreno/common/domain/checkout/openPayments/createPaidEpic';
import type { OpenPayment, Standing } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { initFetchHpData, showErrorMessage, syncListings } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { loginCookie } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { setOpportunityID } from '../owner/opportunityActions';
import { packageUrls } from '../packageUrls';
import { intitiatePaymentOwner, type MadeOrder } from './orderActions';
import { boughtPackageOf, ownerPayments } from './ownerPayment';

const asked = (url: string): string =>
  addExtraQueryParamsGostrin(
    url + queryOf({ platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME }),
  );

/**
 * Without a login token the header is sent empty, not left out.
 */
const headersOf = (state: SellerState) => ({
  ...loginCookie(state),
  'tavreno-auth-token': UserSelectors.getLoginAuthToken(state) ?? '',
});

/** An order that nobody could pay is none. */
const readOrder = (answer: unknown): MadeOrder => {
  const { apiKeyId, amount, payerDetail, orderId } = fieldsOf(fieldsOf(answer).data);
  const payer = fieldsOf(payerDetail);
  const [email, contact] = [textOf(payer.email), wordOf(payer.phone)];
  // Email and contact are added only when they hold something, so whoever reads the order finds
  // them filled or absent.
  const order = {
    key_id: textOf(apiKeyId),
    order_id: textOf(orderId),
    amount: numberOf(amount),
    ...(email && { email }),
    ...(contact && { contact }),
  };
  // An amount of 0 counts as a failure too. Throwing here means that whoever waits for a
  // `MadeOrder` never gets half of one.
  if (!order.key_id || !order.order_id || order.amount <= 0) throw new Error('No order was made');
  return order;
};

const makeOrder = sellerRequest({
  on: intitiatePaymentOwner,
  once: true,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(asked(packageUrls.initiatePaymentOwner()), body, headersOf(state)),
  answer: readOrder,
  // The owner reads the reason from this message; `makeOwnerOrder` just throws.
  failed: (err) => showErrorMessage({ err }),
});

/**
 * Any other status, or none, becomes 'unknown' in `standingOf`, so a new word from the back end is
 * never taken for an end.
 */
const STANDINGS: Readonly<Record<string, Standing | undefined>> = { PAID: 'paid', UNPAID: 'unpaid' };

/** One that the gateway has reported as paid, and that the back end knows as unpaid, buys nothing any more. */
const standingOf = (answer: unknown, { reported }: OpenPayment): Standing => {
  // PAID gives 'paid' whatever the gateway reported. UNPAID gives 'over' after a reported 'paid',
  // and 'unpaid' otherwise.
  const standing = STANDINGS[textOf(fieldsOf(fieldsOf(answer).data).status)] ?? 'unknown';
  return standing === 'unpaid' && reported === 'paid' ? 'over' : standing;
};

const verify = sellerRequest({
  on: ownerPayments.ask,
  resumes: false,
  // A payment that has no result from the gateway is asked about by its order id alone.
  request: ({ payload: { payment } }, state, { ajax }) =>
    ajax.post(
      asked(packageUrls.verifyPaymentOwner()),
      { razorpay_order_id: payment.id, ...payment.result },
      headersOf(state),
    ),
  answer: (answer, { payload: { payment } }) => standingOf(answer, payment),
});

/** However it was found out: the next purchase is another one, and what was bought shows everywhere. */
const followPaid = createPaidEpic<SellerState>(ownerPayments, ({ payment, isQuiet }, { dispatch }) => {
  // `getOpportunity` reuses an id that it finds in the store. Left there, it would tie the next
  // purchase to this paid one.
  dispatch(setOpportunityID({ opportunityId: null }));
  dispatch(initFetchHpData());
  dispatch(syncListings());
  // A quiet payment refreshes the data too, but leaves the owner on the page where they are.
  if (isQuiet) return;
  const { packageName = '', service } = boughtPackageOf(payment);
  getSellerNavigator()?.navigate('PAYMENT_STATUS_SCREEN', {
    paymentStatus: true,
    packageName,
    wish: { service },
  });
});

export const orderEpics: readonly AppEpic<SellerState>[] = [
  makeOrder,
  verify,
  followPaid,
  createOpenPaymentsEpic<SellerState>(),
];
