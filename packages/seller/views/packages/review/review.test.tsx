import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { fetchedCitiesList, type CityList } from '@tavreno/common/domain/cities/cityActions';
import { beginPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { HomeSelectors } from '../../shared/home';
import * as modalBox from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { setFomoDiscountConfig } from '../countdown/fomoActions';
import {
  fetchOwnerDiscountAndVouchers,
  fetchOwnerFestiveDisountSuccess,
  fetchRenewDiscount,
  flashDiscountFetchedSuccess,
  setRenewDiscount,
  setSelectedAddOn,
} from '../offers/offerActions';
import { getOwnerOrder } from '../order/getOwnerOrder';
import { openPackageOf } from '../order/ownerPayment';
import type { OrderEnd, OrderWish } from '../order/OwnerOrder';
import { payOwnerOrder, type PayOptions } from '../order/payOwnerOrder';
import { setOpportunityID } from '../owner/opportunityActions';
import { fetchOwnerPackagePrices } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { ListingSelectionScreen } from './ListingSelectionScreen';
import { OrderReviewScreen } from './OrderReviewScreen';
import type { ReviewedOrder } from './reviewRoutes';

// Keeps the native module out of the tests; logging a purchase does nothing here.
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logPurchase: jest.fn() } }));
// Jest lifts this above the imports, so the screen is given the mocked function, too.
jest.mock('../order/payOwnerOrder', () => ({ payOwnerOrder: jest.fn() }));
const payments = jest.mocked(payOwnerOrder);

const { OWNER_RENEW_BANNER } = SELLER_CONSTANTS;

/**
 * The base order. Tests spread it and change single fields, so a new field here reaches them as
 * well.
 */
const ORDER: ReviewedOrder = { service: 'sell', packageType: 'PREMIUM_PLUS', item: { id: 7 } };

interface Opening {
  /**
   * Handed to the test kit as its `ownerDiscount` decision before the offers are fetched; 'both'
   * and 'festive' are used below.
   */
  discount?: string;
  params?: ReviewedOrder;
  /** The listing may be paid for already. */
  isInDoubt?: boolean;
  /**
   * Answers a request by its url. Undefined leaves the request to the usual answer of the test
   * kit.
   */
  instead?: (url: string) => Answer | undefined;
}

/**
 * The order of steps matters: prices and offers are fetched before the page is rendered, so the
 * screen finds them at its first render.
 */
const open = async ({ discount = '', params = ORDER, isInDoubt = false, instead }: Opening = {}) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'kiran-dutta',
    instead: ({ url }) => instead?.(url),
  });
  // Puts the store of this opening in the holder, in place of one that an earlier `open` has left
  // there.
  setStoreInstance(store);
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  store.dispatch(netStatusChanged('online', true));
  // Has to come before the requests below, whose answers depend on it.
  await store.decide('ownerDiscount', discount);
  await store.send(fetchOwnerPackagePrices(), fetchOwnerDiscountAndVouchers(), fetchRenewDiscount());
  // `getOwnerOrder` reads the prices from the state, so this can only follow the fetching. It
  // precedes the rendering, so that the screen meets the open payment from the start.
  if (isInDoubt) {
    const payment = openPackageOf(getOwnerOrder(store.getState(), params));
    await beginPayment(store as never, { ...payment, id: 'order_1', total: 3538 });
  }
  const page = renderWith(
    store,
    <>
      <OrderReviewScreen route={{ params }} />
      <ModalBox ref={modalBox.registerModalBox} />
    </>,
  );
  // These two stand for the navigation of the whole app, while `page.navigation` belongs to the
  // rendered page. A test has to look at the right one of them.
  const resetRoot = jest.fn();
  const navigate = jest.fn();
  setNavigationRef('SELLER', {
    current: { resetRoot, navigate, getRootState: () => undefined, getCurrentRoute: () => undefined },
  } as never);
  await settle();
  // Matches part of a url: 'owner-opportunities' also counts the requests to
  // 'owner-opportunities/update', while the longer form counts only the updates.
  const told = (part: string) =>
    store.sent
      .filter(({ url }) => url.includes(part))
      .map(
        ({ body }) => JSON.parse(body ?? '{}') as { id?: number; opportunityData: Record<string, unknown> },
      );
  return {
    ...store,
    told,
    resetRoot,
    // Throws if no control has this test id. The second settling lets the work finish that the
    // advanced timers have set off.
    press: async (id: string): Promise<void> => {
      fireEvent.press(screen.getByTestId(id));
      await settle();
      // What the sales team is told waits for something newer.
      await act(() => jest.advanceTimersByTimeAsync(250));
      await settle();
    },
    goBack: async (): Promise<void> => {
      fireEvent.press(screen.getByLabelText(/back/i));
      await settle();
    },
    navigate,
    // Leaves through the navigator, not by the button, and doesn't settle. It can therefore be
    // called in the middle of a payment that is still running.
    walkAway: () => act(() => page.navigation.goBack()),
    // The reviewed page is the route named 'shown'; any other current route means that it has been
    // left.
    isOpen: () => page.navigation.getCurrentRoute()?.name === 'shown',
  };
};

/** The road ends so, once the checkout was open. */
const endWith = (...ends: OrderEnd[]): void => {
  // Queues one end for each payment, in the given order: `endWith('failed', 'paid')` fails the
  // first and completes the second.
  for (const end of ends)
    payments.mockImplementationOnce(async (_wish: OrderWish, { onOpen }: PayOptions) => {
      // Reports the checkout as open before the end is given. Without this call a 'failed' counts
      // as an order that wasn't made, and no retry dialog appears.
      onOpen?.();
      return end;
    });
};

/**
 * A function and not a value, so each look finds the button as it is after the last render.
 */
const button = () => screen.getByTestId('confirmPay');
/**
 * Keeps the first argument of each call, the wish, in the order of the payments.
 */
const paid = () => payments.mock.calls.map(([wish]) => wish);

beforeEach(() => {
  // Also drops ends that an earlier test queued but didn't use. It removes the default as well,
  // which is why 'left' is set again right after it.
  payments.mockReset();
  payments.mockResolvedValue('left');
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// The second press takes off only the offer. The countdown stays, which leaves ₹3,361, ₹177 below
// the ₹3,538 of the plain order.
test('offer and countdown count in the break-up and on the button alike; an offer is taken off by another press', async () => {
  const { press, dispatch } = await open({ discount: 'both' });
  act(() => dispatch(setFomoDiscountConfig({ discountIndex: 2 })));
  await press('offer_HOME10');
  expect(button()).toHaveTextContent('Confirm and pay ₹3,009');
  expect(screen.getByTestId('priceTotal')).toHaveTextContent('₹3,009');
  await press('offer_HOME10');
  expect(button()).toHaveTextContent('Confirm and pay ₹3,361');
});

// With the add-on in the order, the ₹6,000 of the offer leave ₹587 to pay. Pressing `addOn_106`
// takes the add-on out; the offer would then cover the rest, so it drops out and the full ₹7,078
// is due.
test('an offer that is worth the whole order can’t be used for it: nobody could pay ₹0', async () => {
  const { dispatch, press } = await open({ params: { ...ORDER, packageType: 'ASSISTED' } });
  const coupon = { coupons: [{ code: 'FREE', meta_data: { value: 6000, valueMetric: 'AMOUNT' } }] };
  act(() => dispatch(fetchOwnerFestiveDisountSuccess({ offers: [{ couponCode: 'FREE', coupon }] })));
  await press('offer_FREE');
  expect(button()).toHaveTextContent('Confirm and pay ₹587');
  // Now the package stands alone.
  await press('addOn_106');
  expect(button()).toHaveTextContent('Confirm and pay ₹7,078');
  expect(screen.getByTestId('offer_FREE')).toHaveTextContent(/can’t be used/);
});

// Here a renewal discount of ₹3,000 alone uses up the price. The press must not reach the payment
// mock, and the reason has to be on the screen.
test('an order that costs nothing without an offer, too, can’t be paid', async () => {
  const { dispatch, press } = await open({ params: { ...ORDER, originalSource: OWNER_RENEW_BANNER } });
  act(() => dispatch(setRenewDiscount([{ listingInfo: { id: 7 }, renewInfo: { amount: 3000 } }])));
  await press('confirmPay');
  expect(paid()).toEqual([]);
  expect(screen.getByTestId('paymentBlocked')).toHaveTextContent(/₹0/);
});

// The offers are fetched again after the press, while `autoSelectBestOffer` is still set in the
// params. Choosing on each fetch would bring HOME15 back.
test('the best offer is chosen once: who doesn’t want it keeps it off', async () => {
  const [best] = [{ coupons: [{ code: 'HOME15' }] }];
  const params = { ...ORDER, autoSelectBestOffer: true, bestPreSelectOffer: best };
  const { press, send, getState } = await open({ discount: 'festive', params });
  expect(HomeSelectors.getSelectedOffer(getState()).coupons?.[0]?.code).toBe('HOME15');
  await press('offer_HOME15');
  await send(fetchOwnerDiscountAndVouchers());
  expect(HomeSelectors.getSelectedOffer(getState())).toEqual({});
});

// The payment ends as 'left', yet the lower price of ₹3,361 stays on the button. The second way
// back then leaves at once, without another offer.
test('whoever goes back is offered the order for less, once', async () => {
  const { goBack, press, isOpen } = await open();
  await goBack();
  expect(screen.getByTestId('dropOffPay')).toHaveTextContent('Pay ₹3,538 ₹3,361');
  await press('dropOffPay');
  expect(paid()).toMatchObject([{ optOutDiscount: 3361 }]);
  expect(button()).toHaveTextContent('Confirm and pay ₹3,361');
  await goBack();
  expect(isOpen()).toBe(false);
});

// Sets each voucher to 100 percent, so the lowered price would be zero and going back has to leave
// directly.
test('nobody is offered an order that would cost nothing', async () => {
  const { dispatch, getState, goBack, isOpen } = await open();
  const { voucherData = [], ...more } = HomeSelectors.getFlashDiscountData(getState());
  const free = voucherData.map((voucher) => ({ ...voucher, amount: 100, discountAmountType: 'percentage' }));
  act(() => dispatch(flashDiscountFetchedSuccess({ ...more, voucherData: free as never })));
  await goBack();
  expect(isOpen()).toBe(false);
});

// The page is left while the payment is running, so its own retry dialog can't be used. The wish
// has to travel to the status screen, with the chosen add-ons in it.
test('who is led away from the checkout can try again for the same order', async () => {
  const { dispatch, navigate, press, walkAway } = await open();
  const addOns = [{ data: { pkg: { packageId: 5, discountedPrice: 499 } } }];
  act(() => dispatch(setSelectedAddOn(addOns)));
  payments.mockImplementationOnce(async (_wish, { onOpen }) => {
    onOpen?.();
    walkAway();
    return 'failed';
  });
  await press('confirmPay');
  expect(navigate).toHaveBeenCalledWith(
    'PAYMENT_STATUS_SCREEN',
    expect.objectContaining({ wish: expect.objectContaining({ selectedAddOns: addOns }) as object }),
  );
});

// Moves the clock on by 61 seconds, past the life of the offer. Running out is neither turning
// down nor accepting: the review stays open and nothing is paid.
test('an offer that has run out closes and leaves its reader where they are', async () => {
  const { goBack, isOpen } = await open();
  await goBack();
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  await settle();
  expect(screen.queryByTestId('dropOffDiscount')).toBeNull();
  expect([isOpen(), paid()]).toEqual([true, []]);
});

// Opens the review twice: the first leaves after the offer is closed, the second is a trial
// package that leaves without one.
test('who turns the offer down leaves; no package without discounts is held back', async () => {
  const first = await open();
  await first.goBack();
  fireEvent.press(screen.getAllByLabelText('Close')[0] as never);
  await settle();
  expect(first.isOpen()).toBe(false);
  const trial = await open({ params: { ...ORDER, packageType: 'TRIAL_PACKAGE_1' } });
  await trial.goBack();
  expect(trial.isOpen()).toBe(false);
});

// The listing has no package yet after a failure, so its id must not be in the update. The retry
// then uses the second queued end.
test('a failed payment is told to the sales team without the listing, and can be tried again', async () => {
  const params = { ...ORDER, originalSource: OWNER_RENEW_BANNER };
  const { press, told } = await open({ params });
  endWith('failed', 'paid');
  await press('confirmPay');
  // The default lets the test fail at the expected stage name if no update was sent, and not at
  // reading a property of undefined.
  const [{ opportunityData } = { opportunityData: {} }] = told('owner-opportunities/update');
  expect(opportunityData.ownerOpportunityStageName).toBe('PAYMENT_FAILED');
  expect(opportunityData).not.toHaveProperty('ownerPromotedListingIds');
  await press('retryPayment');
  expect(paid()).toHaveLength(2);
  expect(screen.getByText('Thank you for your payment!')).toBeTruthy();
});

// Unlike `endWith`, this failure comes without `onOpen`. No dialog and no report may follow, and
// the button has to work for a second try.
test('an order that isn’t made is no failed payment', async () => {
  const { press, told } = await open();
  payments.mockResolvedValueOnce('failed');
  await press('confirmPay');
  expect(screen.queryByTestId('dropOffDiscount')).toBeNull();
  expect(screen.queryByTestId('retryPayment')).toBeNull();
  expect(told('owner-opportunities/update')).toEqual([]);
  await press('confirmPay');
  expect(paid()).toHaveLength(2);
});

// The opportunity's id is cleared from the state before the check. The update must still carry
// 800001, so it has to come from what was kept with the payment.
test('a payment in doubt that turns out to have failed is told to the sales team, too', async () => {
  const { press, told, dispatch } = await open();
  endWith('unconfirmed');
  await press('confirmPay');
  act(() => dispatch(setOpportunityID({ opportunityId: null })));
  await press('checkPayment');
  expect(told('owner-opportunities/update')).toMatchObject([
    { id: 800_001, opportunityData: { ownerOpportunityStageName: 'PAYMENT_FAILED' } },
  ]);
});

// The add-ons are there at first and vanish when the discount for listing 7 arrives, without the
// page being opened again.
test('an upgrade with a discount of its own offers nothing besides', async () => {
  const params = { ...ORDER, packageType: 'ASSISTED', originalSource: OWNER_RENEW_BANNER };
  const { dispatch } = await open({ params });
  expect(screen.getByTestId('addOns')).toBeTruthy();
  act(() => dispatch(setRenewDiscount([{ listingInfo: { id: 7 }, renewInfo: { amount: 300 } }])));
  expect(screen.queryByTestId('addOns')).toBeNull();
});

// `isCommercial` has to survive the way to the other packages, or their prices would be the wrong
// ones.
test('a package for an office is changed at the prices for offices', async () => {
  const { press } = await open({
    params: { ...ORDER, isCommercial: true, originalSource: OWNER_RENEW_BANNER },
  });
  await press('changePackage');
  expect(screen.getByTestId('package_PREMIUM_PLUS')).toHaveTextContent(/₹4,499/);
});

// One request begins the opportunity at the opening. Its id is cleared after the payment, so the
// name can reach the right order only through an id remembered elsewhere.
test('the name of who has helped goes to the paid order, which nobody else knows any more', async () => {
  const { press, told, dispatch, resetRoot } = await open();
  expect(told('owner-opportunities')).toHaveLength(1);
  endWith('paid');
  await press('confirmPay');
  expect(screen.queryByTestId('confirmPay')).toBeNull();
  act(() => dispatch(setOpportunityID({ opportunityId: null })));
  // Sent without a name: the dialog has to keep its reader, so the navigation isn't reset until
  // 'Asha' is entered.
  await press('sendExecutive');
  expect(resetRoot).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByTestId('executiveName'), 'Asha');
  await press('sendExecutive');
  expect(told('owner-opportunities/update')).toMatchObject([
    { id: 800_001, opportunityData: { ownerOpportunityClosingAgentname: 'Asha' } },
  ]);
  expect(resetRoot).toHaveBeenCalledTimes(1);
});

// An ordinary opening sends one request for an opportunity; with an open payment for the listing
// there must be none.
test('while the listing may be paid already, nothing new is begun for it', async () => {
  const { told } = await open({ isInDoubt: true });
  expect(screen.getByTestId('open_payment_notice')).toHaveTextContent(/₹3,538 for your Premium/);
  expect(told('owner-opportunities')).toEqual([]);
});

// The large cities are put under `buy`, because `getBillingCity` looks there for an order of the
// service 'sell'. Until they arrive it returns undefined, and the label names no city.
test('the bill goes to where the owner sells, as soon as the large cities are known', async () => {
  const { dispatch, getState } = await open();
  expect(screen.getByLabelText('Billing city')).toBeTruthy();
  const cities = UserSelectors.getOperatingCities(getState());
  act(() => dispatch(fetchedCitiesList({ buy: { top_cities: cities, other_cities: [] } } as CityList)));
  expect(screen.getByLabelText('Billing city: Pune')).toBeTruthy();
});

test('a boost ends with a notice of its own', async () => {
  const { press, isOpen } = await open({ params: { ...ORDER, packageType: 'BOOST_LISTING' } });
  // Watched only after the opening, so the count of one covers just what the payment brings up.
  const show = jest.spyOn(modalBox, 'showModal');
  endWith('paid');
  await press('confirmPay');
  expect([isOpen(), show.mock.calls.length]).toEqual([false, 1]);
});

// `isDown` is read at each request, so turning it off lets the next fetch through on the same
// store.
test('without prices it says so, and asks again', async () => {
  let isDown = true;
  const { press } = await open({
    instead: (url) =>
      isDown && url.includes('owner-packages/prices') ? { status: 500, body: {} } : undefined,
  });
  expect(screen.queryByTestId('confirmPay')).toBeNull();
  isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  await press('confirmPay');
  expect(paid()).toHaveLength(1);
});

// Confirming without a choice opens nothing, and the second press on a listing replaces the first,
// so listing 8 becomes the `item`.
test('of several listings one is chosen, and goes into the order with all else', async () => {
  const listings = [
    { id: 7, title: 'Flat in Baner' },
    { id: 8, title: 'Flat in Wakad' },
  ];
  const params = { service: 'sell', packageType: 'PREMIUM', originalSource: 'shop', listings };
  const { opened } = renderWith(undefined, <ListingSelectionScreen route={{ params }} />);
  fireEvent.press(screen.getByTestId('orderForListing'));
  expect(opened).toEqual([]);
  fireEvent.press(screen.getByText('Flat in Baner'));
  fireEvent.press(screen.getByText('Flat in Wakad'));
  fireEvent.press(screen.getByTestId('orderForListing'));
  // Takes the list out of the params, since the review gets the one chosen listing and the
  // remaining fields unchanged.
  const { listings: _listings, ...order } = params;
  expect(opened).toEqual([{ name: 'ORDER_REVIEW_SCREEN', params: { ...order, item: listings[1] } }]);
});
