/*
 * Starts a seller store with an owner signed in, loads prices and offers, and returns handles that
 * drive payOwnerOrder as a person would. Requests pass through a replaceable answer function, and
 * navigation calls are collected in a list instead of opening pages. A test begins a purchase,
 * presses or leaves in the checkout, lets time pass with wait, then reads the ends, the ledger or
 * the payments in doubt. Jest's fake timers have to be on, since wait advances them.
 */
import { startStore, type Answer } from 'test-kit';
import { filter, mergeMap } from 'rxjs';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { getDoubts } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { getPaymentConfig } from '@tavreno/common/domain/checkout/variant/getPaymentConfig';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { SellerState } from '../../../shared/state/SellerState';
import { setStoreInstance } from '../../../shared/storeHolder';
import { sellerSlices } from '../../../slices';
import { ownerCheckout } from '../../checkout/ownerCheckout';
import { fetchOwnerDiscountAndVouchers, fetchRenewDiscount } from '../../offers/offerActions';
import { fetchOwnerPackagePrices } from '../../packageActions';
import { packagesEpics } from '../../packagesEpics';
import type { SellerStore } from '../makeOwnerOrder';
import { ownerPayments } from '../ownerPayment';
import type { OrderEnd, OrderWish } from '../OwnerOrder';
import { payOwnerOrder, type PayOptions } from '../payOwnerOrder';

const { actions, selectors, stack, payAction } = ownerCheckout;

export const WISH: OrderWish = { service: 'sell', packageType: 'PREMIUM_PLUS', item: { id: 7 } };
/**
 * The reason isn't 'payment_cancelled', the one for which payOwnerOrder turns a 'failed' end into
 * 'left'.
 */
export const DECLINED = { error: { reason: 'payment_error', description: 'Declined' } };

/** In place of the sheet that asks about a payment in doubt: it is gone at once. */
const questionsGo: AppEpic<SellerState> = (received, state) =>
  received.pipe(
    filter(OpenPaymentActions.closeQuestion.match),
    mergeMap(({ payload }) => {
      // Read before whenGone runs, so nothing that callback dispatches can change which question
      // is reported as gone.
      const { question } = state.value.openPayments;
      payload.whenGone();
      return question ? [OpenPaymentActions.questionGone(question)] : [];
    }),
  );

/**
 * verifyOwnerPayment spaces its questions 5000 ms apart, so the default covers those at 0, 5000
 * and 10000 when answers come at once. All six need 25000.
 */
export const wait = (time = 10_000): Promise<void> =>
  jest.advanceTimersByTimeAsync(time).then(() => undefined);

/** An owner, the services, and the road of a purchase. Its pages and sheets are written down. */
export const startPurchase = async ({ person = 'arjun-mehta', ownerDiscount = '' } = {}) => {
  let answer: (url: string) => Answer | undefined | Promise<Answer | undefined> = () => undefined;
  const app = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, questionsGo],
    person,
    // The arrow looks up the variable at each request, so a function set later through answerWith
    // counts from the next request on.
    instead: ({ url }) => answer(url),
  });
  setStoreInstance(app);
  const pages: unknown[] = [];
  const navigate = (name: string, params: object): void => void pages.push([name, params]);
  setNavigationRef('SELLER', { current: { navigate, getCurrentRoute: () => undefined } } as never);
  app.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // Settled before the offers are fetched below, so that they can already reflect it.
  await app.decide('ownerDiscount', ownerDiscount);
  // Without a loaded packageId the purchase would stop at a toast and end as 'left', so prices
  // come first.
  await app.send(fetchOwnerPackagePrices(), fetchOwnerDiscountAndVouchers(), fetchRenewDiscount());

  const store = app as unknown as SellerStore;
  // Pages on their way out are skipped. Once no other page remains this is undefined, which
  // isInCheckout takes as closed.
  const top = () => stack.getPages().findLast(({ isLeaving }) => !isLeaving)?.navigation;
  const bodies = (part: string) =>
    app.sent.filter(({ url }) => url.includes(part)).map(({ body }) => JSON.parse(body ?? '{}') as object);
  return {
    ...app,
    store,
    pages,
    answerWith: (next: typeof answer): void => void (answer = next),
    /** The stand-in gateway takes the money. */
    charge: (options: object): Promise<Record<string, unknown>> => {
      const { order_id: orderId, amount } = options as { order_id: string; amount: number };
      return app.ask('gateways/charges', { orderId, amount, card: '4111 1111' });
    },
    ledger: () => app.ask<{ amount: number }[]>('_control/ledger'),
    // Other requests to the same path carry no packageId and aren't counted as orders.
    orders: () => bodies('owner-orders').filter((body) => 'packageId' in body).length,
    bodies,
    begin: (wish = WISH, more: Partial<PayOptions> = {}) => {
      // Returned at once and filled later: empty means the purchase still runs, ['paid'] that it
      // has ended. Beginning the same wish again meanwhile joins the running purchase, and both
      // lists get its end.
      const ends: OrderEnd[] = [];
      void payOwnerOrder(wish, { store, ...more }).then((end) => ends.push(end));
      return ends;
    },
    isInCheckout: () => top() !== undefined,
    press: async (method = 'wallet'): Promise<void> => {
      const navigation = top();
      if (!navigation) throw new Error('The checkout is closed');
      const order = selectors.getCheckout(app.getState()).razorPayConfig;
      const paymentConfig = getPaymentConfig(order, { method });
      const shown = Number(order.amount);
      // A rejected payment is swallowed here, because tests read the outcome from the list that
      // begin returned.
      createPromiseDispatch(payAction, app.dispatch, { paymentConfig, navigation, shown }).catch(() => {});
      await wait(1000);
    },
    leave: () => void app.dispatch(actions.hitHandleNavigationCustomCheckoutFlow({ navigation: top() })),
    isVerifying: () => app.getState().ownerPayment.isVerifying,
    doubts: () => getDoubts(app.getState(), [ownerPayments.kind]),
  };
};
