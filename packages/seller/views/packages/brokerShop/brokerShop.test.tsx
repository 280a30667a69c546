/*
 * Runs the shop page against a store with the real slices and epics, while the test kit answers
 * the requests. The purchase tests press cards and then look at two things: the order requests
 * sent and the screens opened. Single answers are delayed or replaced to reach the moments between
 * a press and its result. The tables at the end check the benefit texts and the sections on the
 * home screen without rendering the page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { UserSelectors } from '../../shared/UserSelectors';
import { sellerSlices } from '../../slices';
import { savePackages } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { benefitsOf } from './benefitsOf';
import { BrokerBenefitsPage } from './BrokerBenefitsPage';
import { setBrokerDigitizationKey } from './brokerShopActions';
import { brokerShopHomeSections } from './brokerShopHomeSections';
import { parseBrokerPacksResponse } from './readBrokerShop';

/**
 * Stands in for an answer. Undefined leaves the request to the kit’s usual one.
 */
type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

/**
 * Each test gets its own store, with the user type set to a broker before the page is rendered.
 */
const start = async (instead?: Instead) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'farah-siddiqui',
    instead,
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  // Finds sent requests by a part of their address and parses their bodies, so tests can compare
  // order ids and contents.
  const bodies = (part: string) =>
    store.sent
      .filter(({ url }) => url.includes(part))
      .map(({ body }) => JSON.parse(body ?? '') as { id: number; opportunityData: Record<string, unknown> });
  return { ...store, orders: () => bodies('/broker-opportunities/update') };
};

/**
 * Holds back matching requests for the given milliseconds, then lets the usual answer through.
 * Other requests aren’t delayed.
 */
const late =
  (part: string, time: number): Instead =>
  ({ url }) =>
    url.includes(part)
      ? new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), time))
      : undefined;

const press = (id: string) => fireEvent.press(screen.getByTestId(id));

// The request for the order number takes 3 seconds, so both presses fall into the wait and must
// still lead to one order.
test('an order waits for its number, is made once, and the next package gets another', async () => {
  const store = await start(late('/broker-opportunities?', 3000));
  const page = renderWith(store, BrokerBenefitsPage);
  await settle();
  press('buy_Select Plus');
  press('buy_Select Plus');
  await settle();
  const [order, ...others] = store.orders();
  expect(others).toEqual([]);
  expect(order?.opportunityData).toMatchObject({
    account: { tavrenoProfileId: UserSelectors.getProfileUuid(store.getState()), gstin: '', pan: '' },
    name: 'Select Plus',
    opportunityPackageMappingV2Details: [{ packageId: 902, ratePrice: 19_999, salesPrice: 19_999 }],
  });
  // The page opened has to carry the id of the order that was sent, or the broker would pay for
  // another one.
  expect(page.opened).toEqual([
    {
      name: 'SELLER_WEBVIEW_SCREEN',
      params: expect.objectContaining({
        url: expect.stringContaining(`/review-order/${order?.id}`) as string,
      }) as object,
    },
  ]);
  press('buy_Pinning');
  await settle();
  // Two different ids among the orders show that the second package didn’t reuse the first one’s
  // number.
  expect(new Set(store.orders().map(({ id }) => id)).size).toBe(2);
});

test('of two packages that are one product, the pressed one is ordered', async () => {
  // Both have 9 for rent and for resale, so a press buys without the modal and just the package id
  // tells them apart.
  const packages = [1, 2].map((id) => ({
    id,
    packTitle: `No. ${id}`,
    discountedPrice: id,
    rentId: 9,
    resaleId: 9,
  }));
  // Keeps the order unfinished, so that the busy state can be seen.
  const slowly = late('/broker-opportunities/update', 3000);
  const store = await start((request) =>
    request.url.includes('/broker-packages/list')
      ? { status: 200, body: { packageGroups: [{ packageCategory: 'A', packages }] } }
      : slowly(request),
  );
  renderWith(store, BrokerBenefitsPage);
  await settle();
  press('buy_No. 2');
  const isBusy = (id: string): unknown => screen.getByTestId(id).props.accessibilityState?.busy;
  // Checked straight after the press: settling first would let the order finish and clear the
  // state.
  expect(['buy_No. 1', 'buy_No. 2'].map(isBusy)).toEqual([false, true]);
  await settle();
});

test('who has paid, and comes back without knowing it, doesn’t pay for the same package again', async () => {
  const store = await start();
  const page = renderWith(store, BrokerBenefitsPage);
  await settle();
  press('buy_Select Plus');
  await settle();
  const [first] = store.orders();
  // Marks the order as paid on the answering side while the app isn’t told. What this call itself
  // returns or throws doesn’t matter.
  await store.ask(`seller-site/review-order/${first?.id}/paid`).catch(() => {});
  press('buy_Select Plus');
  await settle();
  // They have read that it is paid: the next press is for another one.
  press('buy_Select Plus');
  await settle();
  // The second press tries the old number again, and the third has a new one.
  expect(store.orders().map(({ id }) => id === first?.id)).toEqual([true, true, false]);
  // Three orders but two pages: the press that met the paid order opened none.
  expect(page.opened).toHaveLength(2);
});

test('who has gone back isn’t led to an order any more', async () => {
  const store = await start(late('/broker-opportunities/update', 3000));
  const page = renderWith(store, BrokerBenefitsPage);
  await settle();
  press('buy_Select Plus');
  // Leaves while the order is still held back, so its answer arrives after the page has gone.
  act(() => page.navigation.goBack());
  await settle();
  expect(page.opened).toEqual([]);
});

test('an order that didn’t begin begins with the press', async () => {
  let isFailing = true;
  // The address part fits both the request for a number and the order itself, so neither can
  // succeed until the flag changes.
  const store = await start(({ url }) =>
    isFailing && url.includes('/broker-opportunities') ? { status: 500 } : undefined,
  );
  const page = renderWith(store, BrokerBenefitsPage);
  await settle();
  press('buy_Select Plus');
  await settle();
  expect(page.opened).toEqual([]);
  isFailing = false;
  // The failure must not leave the purchase locked: the same button works again.
  press('buy_Select Plus');
  await settle();
  expect(page.opened).toHaveLength(1);
});

// The answer has status 200 but no package groups, so the status alone must not count as success.
// The page has to show its notice with the retry button, not an empty shop.
test('an answer without packages is none: a broker can ask again', async () => {
  let isDown = true;
  const store = await start(({ url }) =>
    isDown && url.includes('/broker-packages/list') ? { status: 200, body: { message: 'Busy' } } : undefined,
  );
  renderWith(store, BrokerBenefitsPage);
  await settle();
  isDown = false;
  press('packagesFailedTryAgain');
  await settle();
  // The three cards come from the kit’s usual answer, which the retry reaches once the flag is
  // off.
  expect(screen.getAllByTestId('brokerPackage')).toHaveLength(3);
});

test('a newcomer who skips the packages gets on', async () => {
  const goOn = jest.fn();
  const page = renderWith(await start(), BrokerBenefitsPage, { goOn });
  await settle();
  press('skipPackages');
  expect(goOn).toHaveBeenCalledTimes(1);
  // The route beneath the page is current again, so skipping has left the page as well as called
  // goOn.
  expect(page.navigation.getCurrentRoute()?.name).toBe('before');
});

/**
 * Has each benefit except pinning, since pinning would take away the line for seller tags.
 */
const everything = {
  id: 1,
  discountedPrice: 500,
  packageValidity: 30,
  slotCount: 10,
  brevilos: 2,
  featuredVisibility: true,
  propertyBoost: 3,
  uniqueSellerTags: 1,
};

// Fields left out give no line. A price of null drops the whole package, however much it contains,
// and tags of null count as none.
test.each([
  [
    everything,
    [
      '30 days',
      '10 listings at once',
      'A mark that makes you stand out',
      '2 Brevilos',
      'A place among the featured listings',
      '3 boosts for your listings',
    ],
  ],
  [{ ...everything, discountedPrice: null }, []],
  [
    { id: 1, discountedPrice: 500, npPinningCount: 4, uniqueSellerTags: 1 },
    ['4 new projects that stand first'],
  ],
  [{ id: 1, discountedPrice: 500, uniqueSellerTags: null }, []],
])('%j gives %j', (told, texts) => {
  // Goes through the parser, so reading and wording are checked together. The group has to remain
  // even when its package is dropped: without it the result would be undefined and not an empty
  // list.
  const [group] = parseBrokerPacksResponse({ packageGroups: [{ packageCategory: 'A', packages: [told] }] });
  expect(group?.packages.flatMap(benefitsOf).map(({ text }) => text)).toEqual(texts);
});

// In these cases a paid profile hides both sections. Otherwise the first needs the right to buy
// here and the second needs packages.
test.each([
  [false, true, true, ['HOME_SECTION_10', 'HOME_SECTION_11']],
  [false, false, true, ['HOME_SECTION_11']],
  [false, false, false, []],
  [true, true, true, []],
])('paying: %s, can buy here: %s, packages: %s: the home shows %j', async (isPaid, canBuy, has, shown) => {
  const { send, getState } = await start();
  const user = UserSelectors.getUserData(getState());
  // One live package is enough to count as having some.
  const live = has ? [{ package_name: 'Old', slot_id: 1 }] : [];
  await send(
    storeUserRecord({ ...user, profile: { profile_details: { is_paid_profile: isPaid } } }),
    setBrokerDigitizationKey({ showBrokerDigitizationCard: canBuy, brokerCategory: 1 }),
    savePackages({ live, upcoming: [], expired: [] }),
  );
  // The names are compared in the order in which the sections are declared, so moving one there
  // changes the result here.
  const sections = Object.entries(brokerShopHomeSections);
  expect(sections.filter(([, { isShown }]) => isShown(getState())).map(([name]) => name)).toEqual(shown);
});
