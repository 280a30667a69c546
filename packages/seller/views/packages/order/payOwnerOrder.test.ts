/*
 * Runs whole purchases through the store with a mocked gateway, and checks how they end, how many
 * orders were made and what was charged. `startPurchase` gives each test its app: `decide` and
 * `answerWith` set how the back end answers, `begin` starts a purchase, `press` pays and `leave`
 * goes out of the checkout. `begin` hands back a list that fills only when the purchase ends, so a
 * test has to wait before it reads the list.
 */
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { updateSingleListingStatusOwner } from '../../listings/listingActions';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { ownerCheckout } from '../checkout/ownerCheckout';
import { setFomoDiscountConfig } from '../countdown/fomoActions';
import {
  fetchOwnerFestiveDisountSuccess,
  resetSelectedOffer,
  setRenewDiscount,
  setSelectedAddOn,
  setSelectedOffer,
  setUpsellDiscount,
} from '../offers/offerActions';
import type { AddOnCombo } from './addOns';
import { getOwnerOrder } from './getOwnerOrder';
import type { SellerStore } from './makeOwnerOrder';
import { getVoucherIds } from './orderBodies';
import type { OrderEnd } from './OwnerOrder';
import { DECLINED, startPurchase, wait, WISH } from './testKit/startPurchase';
import { checkOwnerPayment, getMayRetry } from './verifyOwnerPayment';

// Jest lifts this above the imports, so the checkout code gets the mocked gateway too.
jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
const gateway = jest.mocked(RazorpaySdk.open);

const { selectors, stack } = ownerCheckout;
const { OWNER_RENEW_BANNER, OWNER_UPSELL_BANNER } = SELLER_CONSTANTS;

// `mockReset` also removes what the mock was told to do, so a gateway that charges in one test
// doesn't charge in the next. The checkout's stack belongs to the module and would otherwise
// outlive a test as well.
beforeEach(() => {
  gateway.mockReset();
  stack.drop();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('offer, countdown and taxes make one sum: shown, ordered, and taken by the gateway', async () => {
  const app = await startPurchase({ person: 'new-owner', ownerDiscount: 'both' });
  const [offer] = HomeSelectors.getOwnerOffers(app.getState());
  app.dispatch(setSelectedOffer(offer?.coupon ?? {}));
  app.dispatch(setFomoDiscountConfig({ discountIndex: 2 }));
  expect(getOwnerOrder(app.getState(), WISH).price).toMatchObject({ total: 3009, salesPrice: 2700 });
  gateway.mockImplementation(app.charge);
  const ends = app.begin();
  await wait();
  expect(selectors.getCheckout(app.getState())).toMatchObject({
    razorPayConfig: { amount: 3009 },
    dearerOrder: null,
  });
  await app.press();
  await wait();
  // The gateway counts in paise: 3009 rupees are 300900.
  expect(gateway.mock.calls).toMatchObject([[{ amount: 300_900 }]]);
  expect(ends).toEqual(['paid']);
  expect(HomeSelectors.getOpportunityId(app.getState())).toBeNull();
  expect([app.doubts(), app.pages]).toEqual([[], []]);
});

test('an offer that was chosen for another listing takes nothing off', async () => {
  const { dispatch, getState } = await startPurchase();
  const coupon = { coupons: [{ code: 'ONE', meta_data: { value: 500, valueMetric: 'AMOUNT' } }] };
  dispatch(fetchOwnerFestiveDisountSuccess({ offers: [{ couponCode: 'ONE', listingIds: ['8'], coupon }] }));
  dispatch(setSelectedOffer(coupon));
  // Item 7 isn't in the offer's list and saves 0. Item 8 is, although its id is a number here and
  // text there, and saves 500.
  const savings = [7, 8].map((id) => getOwnerOrder(getState(), { ...WISH, item: { id } }).price.totalSavings);
  expect(savings).toEqual([0, 500]);
});

test('whoever goes back from an order that costs more reads the new price, also of an add-on', async () => {
  const app = await startPurchase();
  const wish = { ...WISH, packageType: 'ASSISTED' };
  const [data] = getOwnerOrder(app.getState(), wish).plan.addOnData as readonly AddOnCombo[];
  app.dispatch(setSelectedAddOn([{ data }]));
  await app.decide('orderSum', 'dearer');
  const price = { packageId: 103, discountedPrice: 6999 };
  const addOn = { name: data?.name, pkg: { ...data?.pkg, discountedPrice: 599 } };
  const prices = { results: { SELL: { ASSISTED: price } }, taxDto: { gst: 18 }, comboMap: { 103: [addOn] } };
  // An undefined answer leaves a request to the usual back end, so only the prices change.
  app.answerWith((url) => (url.includes('owner-packages/prices') ? { body: { data: prices } } : undefined));
  expect(getOwnerOrder(app.getState(), wish).price.total).toBe(7667);
  app.begin(wish);
  await wait();
  // The package at 6999 and the add-on at 599 make 7598, and 18% tax brings that to 8965.64. The
  // add-on was chosen at its old price, so this sum also shows that `atPricesNow` has replaced it.
  expect(getOwnerOrder(app.getState(), wish).price.total).toBe(8965);
});

test('a renewal has its own discount, and no offer, countdown or add-on', async () => {
  const app = await startPurchase({ ownerDiscount: 'both' });
  const [discount] = HomeSelectors.getOwnerRenewData(app.getState());
  // The countdown is set as well, so the sum below would be another one if a renewal let it in.
  app.dispatch(setFomoDiscountConfig({ discountIndex: 2 }));
  gateway.mockImplementation(app.charge);
  const ends = app.begin({ ...WISH, item: discount?.listingInfo, originalSource: OWNER_RENEW_BANNER });
  await wait();
  await app.press();
  await wait();
  expect([ends, await app.ledger()]).toMatchObject([['paid'], [{ amount: 3184 }]]);
});

type Gateway = 'pays' | 'declines' | 'is left' | 'pays and reports a failure';
type Word = '' | 'late' | 'silent';

// The back end's word decides. A failure that the gateway reports still ends as paid when the back
// end says so, and without its word neither a success nor a decline is believed.
test.each<[Gateway, Word, OrderEnd]>([
  ['pays', '', 'paid'],
  ['pays', 'late', 'paid'],
  ['pays', 'silent', 'unconfirmed'],
  ['declines', '', 'failed'],
  ['declines', 'silent', 'unconfirmed'],
  ['is left', '', 'left'],
  ['pays and reports a failure', '', 'paid'],
  ['pays and reports a failure', 'late', 'paid'],
  ['pays and reports a failure', 'silent', 'unconfirmed'],
])(
  'when the gateway %s, and the back end’s word is "%s", the purchase is %s',
  async (how, word, expected) => {
    const app = await startPurchase();
    await app.decide('ownerPayment', word);
    gateway.mockImplementation(async (options) => {
      // Charging first and throwing afterwards makes the case where money is taken although the
      // gateway reports a failure. It throws the same cancellation as 'is left', so only the back
      // end can tell those two apart.
      const answer = how.startsWith('pays') ? await app.charge(options) : {};
      if (how === 'pays') return answer;
      throw how === 'declines' ? DECLINED : { error: { reason: 'payment_cancelled', description: 'Gone' } };
    });
    const ends = app.begin();
    await wait();
    await app.press();
    await wait(5000);
    // A try that was declined or left can keep the checkout open for another one, and the purchase
    // has no end until the owner goes.
    if (app.isInCheckout()) app.leave();
    await wait(40_000);
    expect(ends).toEqual([expected]);
    expect(app.isVerifying()).toBe(false);
    // What may be paid must not become the next purchase.
    const isKept = HomeSelectors.getOpportunityId(app.getState()) !== null;
    expect(isKept).toBe(expected === 'failed' || expected === 'left');
    expect(app.doubts()).toHaveLength(expected === 'unconfirmed' ? 1 : 0);
    // The ledger follows the gateway alone: an unconfirmed purchase may well have been charged,
    // but never more than once.
    expect(await app.ledger()).toHaveLength(how.startsWith('pays') ? 1 : 0);
  },
);

test('what is told late of a declined try says nothing of the next one, which was paid', async () => {
  const app = await startPurchase();
  const ends = app.begin();
  await wait();
  const unpaid = { body: { data: { status: 'UNPAID' } } };
  let isFirst = true;
  // The first question is about the declined card, and its UNPAID arrives only after the wallet
  // was charged. Later questions fail with 503, so nothing confirms the wallet. Were the late
  // answer taken for the second try, the purchase would end as failed.
  app.answerWith((url) => {
    if (!url.includes('/verify')) return undefined;
    if (!isFirst) return { status: 503 };
    isFirst = false;
    return wait(6000).then(() => unpaid);
  });
  gateway.mockRejectedValueOnce(DECLINED);
  await app.press('card');
  await wait(3000);
  gateway.mockImplementation(app.charge);
  await app.press('wallet');
  await wait(40_000);
  expect(ends).toEqual(['unconfirmed']);
});

test('who leaves the checkout before the gateway has paid nothing, and is asked nothing', async () => {
  const app = await startPurchase();
  const ends = app.begin();
  await wait();
  app.leave();
  await wait();
  // The gateway was never opened, so there is no payment to ask about.
  expect([ends, app.bodies('verify')]).toEqual([['left'], []]);
});

test('two presses, a decline, then another way to pay: one order in all', async () => {
  const app = await startPurchase();
  const ends = [app.begin()];
  await wait(1000);
  // The second press comes while the first order is still being made. Both calls get the end of
  // the same purchase.
  ends.push(app.begin());
  await wait();
  gateway.mockRejectedValueOnce(DECLINED);
  // A decline leaves the checkout and its order as they are, so the wallet pays the order that the
  // card couldn't.
  await app.press('card');
  gateway.mockImplementation(app.charge);
  await app.press('wallet');
  await wait();
  expect([ends, app.orders(), await app.ledger()]).toMatchObject([[['paid'], ['paid']], 1, [{}]]);
});

test('who goes back while an order is made, and takes another package, pays that one', async () => {
  const app = await startPurchase();
  let release = (): void => {};
  app.answerWith((url) =>
    url.includes('owner-opportunities/update')
      ? new Promise((resolve) => {
          // The confirmation of the first purchase hangs until `release` is called, which keeps
          // `makeOwnerOrder` at that step while the owner goes elsewhere.
          release = () => resolve(undefined);
        })
      : undefined,
  );
  let isThere = true;
  const first = app.begin(WISH, { isAwaited: () => isThere });
  await wait(1000);
  // `isAwaited` reads this variable anew at each check. Once the confirmation is answered, the
  // first purchase stops before its order is made, which is why one order is expected in all.
  isThere = false;
  app.answerWith(() => undefined);
  const second = app.begin({ ...WISH, packageType: 'BASIC' });
  release();
  await wait();
  expect(selectors.getCheckout(app.getState()).razorPayConfig.amount).toBe(1178);
  gateway.mockImplementation(app.charge);
  await app.press();
  await wait();
  expect([first, second, app.orders()]).toEqual([['left'], ['paid'], 1]);
});

test('a success that nobody confirms keeps the listing from another order', async () => {
  const app = await startPurchase();
  await app.decide('ownerPayment', 'silent');
  gateway.mockImplementation(app.charge);
  app.begin();
  await wait();
  await app.press();
  await wait(40_000);
  expect(getMayRetry(app.getState(), WISH)).toBe(false);
  // Another package makes no difference: `packageThing` names the listing alone, so the open
  // payment stands in the way of this one too.
  const again = app.begin({ ...WISH, packageType: 'BASIC' });
  await wait();
  expect(app.getState().openPayments.question).toMatchObject({ verdict: 'unconfirmed' });
  app.getState().openPayments.question?.answer('close');
  await wait();
  expect([again, app.orders()]).toEqual([['left'], 1]);
  await app.decide('ownerPayment', '');
  // Now that the back end answers again, asking once more finds the payment paid and takes it off
  // the doubts.
  const found = checkOwnerPayment(app.store, WISH);
  await wait();
  expect([await found, app.doubts()]).toEqual(['paid', []]);
});

test('an earlier payment that was paid after all ends the next purchase', async () => {
  const app = await startPurchase();
  await app.decide('ownerPayment', 'silent');
  // The money is taken, yet the gateway reports a decline and the back end says nothing, so the
  // first purchase stays in doubt.
  gateway.mockImplementation(async (options) => {
    await app.charge(options);
    throw DECLINED;
  });
  app.begin();
  await wait();
  await app.press();
  await wait(5000);
  app.leave();
  await wait(40_000);
  await app.decide('ownerPayment', '');
  const again = app.begin();
  await wait();
  // The earlier payment turns out to be paid before a second order is made. The new purchase ends
  // with it, and the ledger holds a single charge.
  expect([again, app.orders(), app.pages, await app.ledger()]).toMatchObject([['paid'], 1, [], [{}]]);
});

test('the listing’s status is changed for the first try alone', async () => {
  const app = await startPurchase();
  const changes: unknown[] = [];
  // Answers the change of status itself and passes other actions on. `changeStatus` waits for the
  // `resolve` that came with the payload, so without this call the purchase would never get to its
  // order.
  const dispatch = (action: { type: string }) => {
    if (!updateSingleListingStatusOwner.match(action)) return app.dispatch(action);
    changes.push(action.payload.status);
    (action.payload as unknown as { resolve: (value: unknown) => void }).resolve({});
    return action;
  };
  const store = { ...app, dispatch } as unknown as SellerStore;
  // Both rounds have to share this very object. `changeStatus` remembers requests by identity, so
  // a copy with equal fields would be sent again.
  const statusChangeRequest = { id: 7, service: 'buy', status: 'ACTIVE' };
  gateway.mockRejectedValue(DECLINED);
  for (const _try of [1, 2]) {
    const ends = app.begin(WISH, { store, statusChangeRequest });
    await wait();
    await app.press();
    app.leave();
    await wait(20_000);
    expect(ends).toEqual(['failed']);
  }
  // Two orders, but one change: the second round finds the request among those already done.
  expect([changes, app.orders()]).toEqual([['ACTIVE'], 2]);
});

test('an order that costs something else than was shown names both sums, and the old one isn’t paid', async () => {
  const app = await startPurchase();
  await app.decide('orderSum', 'dearer');
  app.begin();
  await wait();
  expect(selectors.getDearerOrder(app.getState())).toEqual({ shown: 3538, total: 3638 });
});

test('a price that changes while an earlier payment is in doubt is told beside the old one', async () => {
  const app = await startPurchase({ person: 'new-owner', ownerDiscount: 'both' });
  await app.decide('ownerPayment', 'silent');
  gateway.mockRejectedValue(DECLINED);
  app.begin();
  await wait();
  await app.press();
  await wait(5000);
  app.leave();
  await wait(40_000);
  const [offer] = HomeSelectors.getOwnerOffers(app.getState());
  app.dispatch(setSelectedOffer(offer?.coupon ?? {}));
  app.begin();
  await wait();
  // The offer goes while the question about the earlier payment is still open. The purchase was
  // begun at 3186, and the order that follows the answer costs 3538.
  app.dispatch(resetSelectedOffer());
  app.getState().openPayments.question?.answer('pay');
  await wait();
  expect(selectors.getDearerOrder(app.getState())).toEqual({ shown: 3186, total: 3538 });
});

test('an upgrade without a discount of its own sends the voucher that makes it cheaper', async () => {
  const app = await startPurchase();
  const voucher = (id: number, amount: number) => ({ id, amount, discountAmountType: 'flat' });
  const listingInfo = { id: 7 };
  // The upgrade's voucher is worth nothing, so the renewal's 300 applies although the owner comes
  // from the upgrade banner. The ids that are sent have to name the voucher that was counted.
  app.dispatch(setUpsellDiscount([{ listingInfo, upsellInfo: voucher(1, 0) }]));
  app.dispatch(setRenewDiscount([{ listingInfo, renewInfo: voucher(2, 300) }]));
  const order = getOwnerOrder(app.getState(), { ...WISH, originalSource: OWNER_UPSELL_BANNER });
  expect([order.price.totalSavings, getVoucherIds(order)]).toEqual([300, [2]]);
});

test.each(['owner-opportunities', 'owner-opportunities/update', 'owner-orders'])(
  'when %s refuses, no checkout opens, and the next press begins anew',
  async (part) => {
    const app = await startPurchase();
    // The question mark and `endsWith` keep 'owner-opportunities' from also matching its own
    // 'update' address, so a single step refuses in each case.
    app.answerWith((url) => (url.includes(`${part}?`) || url.endsWith(part) ? { status: 500 } : undefined));
    const ends = app.begin();
    await wait();
    expect([ends, app.isInCheckout()]).toEqual([['failed'], false]);
    // With the usual answers back, the same wish has to get through, so nothing of the failed try
    // may linger.
    app.answerWith(() => undefined);
    app.begin();
    await wait();
    expect(app.isInCheckout()).toBe(true);
  },
);
