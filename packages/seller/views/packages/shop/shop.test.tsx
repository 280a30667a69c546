/*
 * Runs the packages page against a real set of seller slices and epics, with payment replaced by a
 * mock. start prepares a store with an owner, their listings and the remote switches; its open
 * draws the page and gives back the screens that were opened from it. Since the store outlives a
 * page, a test can unmount and open again to see what is remembered between visits.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderWith, settle, startStore, type StoreOptions } from 'test-kit';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { RESET_ALL_REDUCERS } from '@tavreno/common/frame/state/action';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import type { ListingRecord } from '../../listings/ListingRecord';
import { HomeSelectors } from '../../shared/home';
import { registerModalBox } from '../../shared/modalBox';
import { ownerListingsCame } from '../../shared/ownerListings';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { sellerSlices } from '../../slices';
import { setSelectedOffer } from '../offers/offerActions';
import { getOwnerOrder } from '../order/getOwnerOrder';
import { payOwnerOrder } from '../order/payOwnerOrder';
import { packagesEpics } from '../packagesEpics';
import { OwnerPackagePage } from './OwnerPackagePage';
import { keepCouponForLogin } from './ownerShop';
import type { ShopWay } from './shopRoutes';

// Jest lifts this above the imports, so the page’s own code gets the mock, too, and no payment is
// started.
jest.mock('../order/payOwnerOrder', () => ({ payOwnerOrder: jest.fn() }));
const payments = jest.mocked(payOwnerOrder);

beforeEach(() => {
  // Takes away both the recorded calls and the answers that an earlier test has set.
  payments.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// The reference is shared by the whole module; left in place, it would still point to the
// navigation of a finished test.
afterEach(() => navigationRefs.removeNavigationRef(MODULES.SELLER));

/**
 * planServiceOf reads is_rent of the first flat, so this counts as RENT with isToLet and as SELL
 * without.
 */
const payable = (id: number, isToLet = false): ListingRecord => ({
  id,
  is_listing_payable: true,
  property_category_id: 1,
  user_flats: [{ is_rent: isToLet }],
});

/**
 * The modal box must be drawn along with the page: the trial sheet appears in it, and buys only
 * after the box has closed it.
 */
const PageWithBox = (props: Parameters<typeof OwnerPackagePage>[0]) => (
  <>
    <OwnerPackagePage {...props} />
    <ModalBox ref={registerModalBox} />
  </>
);

/**
 * A test names only what matters to it: by default there are no listings, no switches are set and
 * the usual answers come.
 */
interface Start {
  listings?: readonly ListingRecord[];
  config?: object;
  instead?: StoreOptions<object>['instead'];
}

/** An owner who has bought nothing yet: both an offer and the countdown hold for them. */
const start = async ({ listings = [], config = {}, instead }: Start = {}) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'kiran-dutta',
    instead,
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  store.dispatch(ownerListingsCame(listings));
  store.dispatch(saveRemoteConfig(config));
  await store.decide('ownerDiscount', 'both');
  return {
    ...store,
    // Takes texts as well, as a link would bring them. It may be called again on the same store,
    // after the earlier page was unmounted.
    open: async (params?: ShopWay | Record<string, string>) => {
      const page = renderWith(store, PageWithBox, params);
      // Set before settling, because code outside the components navigates through this reference.
      navigationRefs.setNavigationRef(MODULES.SELLER, { current: page.navigation });
      await settle();
      return page;
    },
  };
};

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const goBack = async (): Promise<void> => {
  fireEvent.press(screen.getByLabelText(/back/i));
  await settle();
};

// The page opens on homes for sale. A single listing to let therefore doesn’t fit, and the item
// stays undefined; next to it, listing 2 is the only one that does. With three that fit, the owner
// is asked.
test.each<[string, readonly ListingRecord[], string, object]>([
  ['for later', [payable(1, true)], 'ORDER_REVIEW_SCREEN', { item: undefined }],
  ['for the only one', [payable(1, true), payable(2)], 'ORDER_REVIEW_SCREEN', { item: { id: 2 } }],
  [
    'for one of three',
    [payable(1), payable(2), payable(3)],
    'PROERTY_SELECTION_SCREEN',
    { listings: [{ id: 1 }, { id: 2 }, { id: 3 }] },
  ],
])('a package is bought %s', async (_for, listings, name, params) => {
  const { open } = await start({ listings });
  const { opened } = await open();
  await press('plan_BASIC');
  await press('buyPackage');
  expect(opened).toMatchObject([{ name, params: { ...params, packageType: 'BASIC', service: 'sell' } }]);
});

test('without the review, too, the order costs what the card says', async () => {
  const prices: number[] = [];
  // The price is worked out inside the mock, at the moment of payment, because it depends on the
  // offer that checkOut has selected in the state just before.
  payments.mockImplementation(async (wish, { store }) => {
    prices.push(getOwnerOrder(store.getState(), wish).price.subTotal);
    return 'left';
  });
  const { open } = await start({ listings: [payable(7)], config: { skipORScreen: true } });
  const { opened } = await open();
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toHaveTextContent(/₹2,550/);
  await press('buyPackage');
  expect(prices).toEqual([2550]);
  expect(payments.mock.calls[0]?.[0]).toMatchObject({ packageType: 'PREMIUM_PLUS', item: { id: 7 } });
  // Neither the review nor the choice of a listing was opened on the way.
  expect(opened).toEqual([]);
});

test('a listing that waits to go live is the one that is paid for, and its order is always reviewed', async () => {
  const body = { id: 2, service: 'buy', status: 'ACTIVE' };
  const { open } = await start({ listings: [payable(1), payable(2)], config: { skipORScreen: true } });
  // There is no listingInfo here, so listing 2 is found by the id in the body. Two listings could
  // be paid for, yet the owner isn’t asked, and skipORScreen doesn’t skip the review.
  const { opened } = await open({ serviceType: 'buy', statusUpdateData: { body } });
  await press('buyPackage');
  expect(opened).toMatchObject([
    { name: 'ORDER_REVIEW_SCREEN', params: { item: { id: 2 }, statusChangeRequest: body } },
  ]);
});

test('a trial bought for the listing that waits makes it go live, too', async () => {
  const body = { id: 2, service: 'buy', status: 'ACTIVE' };
  const listings = [payable(1), payable(2)];
  const { open } = await start({ listings });
  const statusUpdateData = { body, listingInfo: payable(2) };
  const { opened } = await open({ serviceType: 'buy', showTrial: true, statusUpdateData });
  // Listing 1 comes first in the list, so this shows that the waiting one is preferred.
  expect(screen.getByTestId('trialListing_2')).toBeChecked();
  // There is one such button for each trial plan; the first will do.
  fireEvent.press(screen.getAllByTestId(SELLER_TEST_IDS.BUY_AND_TRY_BUTTON)[0] as never);
  await settle();
  expect(opened).toMatchObject([{ params: { item: { id: 2 }, statusChangeRequest: body } }]);
});

test.each([
  ['with the review', {}],
  ['without', { skipORScreen: true }],
])('what a link promises makes the page’s prices lower, and those of the order: %s', async (_way, config) => {
  payments.mockResolvedValue('left');
  const { decide, dispatch, getState, open } = await start({ config });
  await decide('ownerDiscount', 'exclusive');
  // An older link, from before the login.
  dispatch(keepCouponForLogin('OLD10'));
  // The coupon of this link must win over the one kept in the state.
  const { opened } = await open({ hasDeepLinkCoupon: 'true', couponCode: 'JUSTYOU20' });
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toHaveTextContent(/₹2,400/);
  await press('buyPackage');
  // With the review the order is in the params of the opened screen, without it in the call to the
  // payment.
  const order = opened[0]?.params ?? payments.mock.calls[0]?.[0] ?? {};
  expect(getOwnerOrder(getState(), order).price.subTotal).toBe(2400);
});

test('nobody buys before it is known what their link promises', async () => {
  // The answer about the link’s offer is held back for three seconds and then fails; requests to
  // other addresses get undefined here and go the usual way.
  const store = await start({
    instead: ({ url }) =>
      url.includes('/exclusive')
        ? new Promise((resolve) => {
            setTimeout(() => resolve({ status: 500, body: {} }), 3000);
          })
        : undefined,
  });
  // The prices are known from an earlier visit.
  (await store.open()).unmount();
  const way = { hasDeepLinkCoupon: 'true', couponCode: 'JUSTYOU20' };
  // Drawn without open, which would settle first: the press has to come while the answer is still
  // awaited.
  const { navigation, opened } = renderWith(store, PageWithBox, way);
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: navigation });
  fireEvent.press(screen.getByTestId('buyPackage'));
  await settle();
  expect(opened).toEqual([]);
  // There is none.
  await press('buyPackage');
  // The failed answer counts as no promise, so the same press now leads on.
  expect(opened).toMatchObject([{ name: 'ORDER_REVIEW_SCREEN' }]);
});

test('a recommended package is for the listing that it was recommended for', async () => {
  const { open } = await start({ listings: [payable(1), payable(2), payable(3, true)] });
  const way = { isRecommendedFlow: 'true', serviceType: 'buy' };
  // Listing 3 comes first but is to let, so it doesn’t fit a package for sale and 2 is taken.
  const page = await open({ ...way, listingId: '3,2' });
  await press('buyPackage');
  expect(page.opened).toMatchObject([{ name: 'ORDER_REVIEW_SCREEN', params: { item: { id: 2 } } }]);
  page.unmount();

  // An unknown id recommends nothing. The choice falls back to the payable listings for sale, 1
  // and 2, and with two of them the owner is asked.
  const { opened } = await open({ ...way, listingId: '99' });
  await press('buyPackage');
  expect(opened).toMatchObject([{ name: 'PROERTY_SELECTION_SCREEN' }]);
});

test('a link speaks in texts', async () => {
  const { open } = await start();
  // The flags would be truthy if taken as they are, 'basic' is in lower case, and the item isn’t a
  // record.
  await open({
    serviceType: 'rent',
    isCommercial: 'false',
    blockedToggle: 'false',
    packageType: 'basic',
    item: '7',
  });
  expect(screen.getByTestId('plan_BASIC')).toBeChecked();
  expect(screen.getByTestId('pill-For Rent')).toBeSelected();
  await press('pill-Commercial Listing');
  expect(screen.getByTestId('pill-For Lease')).toBeSelected();
  // Offers are for homes.
  expect(screen.getByTestId('priceWithGst')).toHaveTextContent('₹2699 + 18% GST');
  // BASIC was checked on the shelf before; the change of shelf doesn’t carry it over.
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toBeChecked();
});

test('what a guest has chosen is chosen once they are logged in', async () => {
  const { decide, dispatch, getState, open } = await start();
  await decide('ownerDiscount', 'exclusive');
  // Put aside before the reset below makes a guest of them, and stored again later as the login.
  const { data } = getState().common.user;
  dispatch({ type: RESET_ALL_REDUCERS });
  const before = await open({ hasDeepLinkCoupon: 'true', couponCode: 'JUSTYOU20' });
  await press('pill-For Rent');
  await press('plan_BASIC');
  await press('buyPackage');
  expect(before.opened).toEqual([{ name: 'OWNER_LOGIN_SCREEN' }]);
  act(() => {
    dispatch(storeUserRecord(data));
    dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  });
  before.unmount();

  // Opened without params, so the tab, the plan and the lower price can come only from what was
  // kept in the store.
  const after = await open();
  expect(screen.getByTestId('pill-For Rent')).toBeSelected();
  expect(screen.getByTestId('plan_BASIC')).toBeChecked();
  // What their link has promised counts, too.
  expect(screen.getByTestId('plan_BASIC')).toHaveTextContent(/₹480/);
  after.unmount();
  await open();
  // The kept choice is used up by one visit: the next one starts on the default tab.
  expect(screen.getByTestId('pill-For Sell')).toBeSelected();
});

test('who leaves without a choice may try a package: once a day', async () => {
  const { open } = await start({ listings: [payable(4)] });
  const first = await open();
  // No package was bought, so going back brings up the trial sheet instead of leaving.
  await goBack();
  await press(SELLER_TEST_IDS.BUY_AND_TRY_BUTTON);
  expect(first.opened).toMatchObject([
    { name: 'ORDER_REVIEW_SCREEN', params: { packageType: 'TRIAL_PACKAGE_1', item: { id: 4 } } },
  ]);
  first.unmount();

  const second = await open();
  await goBack();
  // The sheet was shown a moment ago, so this time the page is really left.
  expect(second.navigation.getCurrentRoute()?.name).toBe('before');
  second.unmount();

  // 90,000,000 milliseconds are 25 hours, just over a day.
  jest.setSystemTime(Date.now() + 90_000_000);
  await open();
  await goBack();
  expect(screen.getByTestId('trialPlans')).toBeOnTheScreen();
});

test('the offer of an earlier order doesn’t count for the next one', async () => {
  const { dispatch, getState, open } = await start();
  const coupons = [{ code: 'C500', meta_data: { value: 500, valueMetric: 'AMOUNT' } }];
  // Stands for what an earlier order has left in the state; opening the page is enough to clear
  // it.
  dispatch(setSelectedOffer({ coupons }));
  await open();
  expect(HomeSelectors.getSelectedOffer(getState())).toEqual({});
});

test('prices that don’t come can be asked for again; those for homes show without the others', async () => {
  // Prices for homes to sell only, which leaves the commercial tab without plans later on.
  const results = { SELL: { BASIC: { packageId: 1, discountedPrice: 999 } } };
  // Nobody is to pay a price without its taxes.
  let answer: object | undefined = { data: { results, taxDto: { gst: null } } };
  // Reads the variable at each request, so the test changes the answer between two tries by
  // setting it anew.
  const { open } = await start({
    instead: ({ url }) => (url.includes('/owner-packages/prices') && answer ? { body: answer } : undefined),
  });
  const page = await open();
  // The same prices, now with their tax: this alone makes the plans appear.
  answer = { data: { results, taxDto: { gst: 18 } } };
  fireEvent.press(within(page.getByTestId('noPlans')).getByText('Try again'));
  await settle();
  expect(screen.getByTestId('plan_BASIC')).toBeChecked();
  await press('pill-Commercial Listing');
  // Without an answer of its own the request gets the kit’s usual one, which has commercial prices
  // as well.
  answer = undefined;
  await press('noPlansTryAgain');
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toBeChecked();
});
