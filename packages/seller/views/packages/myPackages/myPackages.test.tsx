/*
 * Runs the page and the hooks around it against a real store with the seller's slices and epics,
 * while the test kit answers the requests. A test can answer some requests itself and leave the
 * others to the kit. Most tests open the page, press by test id and then look at the screen, the
 * sent requests or the dispatched actions; hooks are read through a small component that renders
 * nothing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fetchAdProductsCounts } from '../../listings/listingActions';
import { listingsEpics } from '../../listings/listingsEpics';
import { getListingsMetaInStore } from '../../shared/home';
import { registerModalBox } from '../../shared/modalBox';
import { sellerSlices } from '../../slices';
import { savePackages, setBrokerVisibilityData } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { getMyPackages, parseBrokerPackageData, sectionsOf } from './myPackages';
import { MyPackagesScreen } from './MyPackagesScreen';
import { useAutoBoostListingsEligibility } from './useAutoBoostListingsEligibility';
import { usePackageFinder } from './usePackageFinder';

/**
 * Returning undefined leaves the request to the kit's own answer.
 */
type Instead = (request: SentRequest) => Answer | undefined;

const start = async (instead?: Instead) => {
  const epics = [...packagesEpics, ...listingsEpics];
  const store = await startStore({ slices: sellerSlices, epics, person: 'farah-siddiqui', instead });
  // The user is a broker before anything renders, since projects and auto boost depend on the user
  // type.
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  return store;
};

/**
 * The modal box is mounted beside the page because what a request opens is shown through the
 * registered box. Settling lets the fetches on focus finish before the test looks.
 */
const open = async (store: Awaited<ReturnType<typeof start>>) => {
  const page = renderWith(
    store,
    <>
      <MyPackagesScreen />
      <ModalBox ref={registerModalBox} />
    </>,
  );
  await settle();
  return page;
};

/**
 * Several cards share a test id, so place picks one in the order of the screen.
 */
const press = async (id: string, place = 0): Promise<void> => {
  fireEvent.press(screen.getAllByTestId(id)[place] as never);
  await settle();
};

const nothing = { live: [], upcoming: [], expired: [] };
const entry = (more: object) => ({ package_name: 'Tavreno Value', slot_id: 9, ...more });
/**
 * Answers the packages with the given lists, the others being empty, and the pinnings with no
 * data, so that only the test's own packages make cards.
 */
const having =
  (packages: object): Instead =>
  ({ url }) => {
    if (url.includes('/seller-packages')) return { body: { data: { ...nothing, ...packages } } };
    return url.includes('/opportunities/pinnings') ? { body: { data: {} } } : undefined;
  };

test('two products of one slot are two cards, and each says that too many videos were asked for', async () => {
  const products = [
    { product_id: 53, product_name: 'Tavreno Expert' },
    { product_id: 272, product_name: 'Dizarur Adavuziz' },
  ];
  // One entry in one slot that lists two products, which is what makes two cards.
  const live = entry({
    products_name: products.map(({ product_name }) => product_name),
    product_id_name_list: products,
    dc_video_cap: 5,
  });
  // The counts are keyed by slot 9, so both cards get them: a cap of 5 less 2 completed and 4
  // pending leaves -1.
  const store = await start((request) =>
    request.url.includes('/flat-count')
      ? {
          body: {
            data: {
              dc_video_shorts_completed_count_slot_wise: { 9: 2 },
              dc_video_shorts_pending_count_slot_wise: { 9: 4 },
            },
          },
        }
      : having({ live: [live] })(request),
  );
  // The video counts are fetched by hand here, before the page opens.
  await store.send(fetchAdProductsCounts());
  await open(store);
  expect(screen.getAllByTestId('packageCard')).toHaveLength(2);
  expect(screen.getAllByText('-1/5')).toHaveLength(2);

  // Somebody calls about the slot: both cards know.
  await press('getCallback');
  expect(screen.queryAllByTestId('getCallback')).toEqual([]);
});

test('a package is renewed by its slot, pinnings by their order', async () => {
  const store = await start();
  await open(store);
  // Pinnings come first in the active list, so the first button renews an order and the second a
  // package.
  await press('renewPackage', 0);
  await press('renewPackage', 1);
  const bodies = store.sent
    .filter(({ url }) => url.includes('/broker-packages/renew'))
    .map(({ body }) => JSON.parse(body ?? '') as object);
  // The order of the bodies matters: the first has only an opportunityId, the second only a
  // slotId.
  expect(bodies).toEqual([{ opportunityId: expect.any(Number) as number }, { slotId: 501 }]);
  expect(screen.getByText('We have your request')).toBeTruthy();
});

test('the button of a running package leads to the service with most listings', async () => {
  const store = await start();
  // PG has no count and is taken as 0, so rent wins with 5 against 2.
  await store.send(
    getListingsMetaInStore({ listingsMeta: { listingsBuyActiveCount: 2, listingsRentActiveCount: 5 } }),
  );
  const seen: unknown[] = [];
  const { dispatch } = store.redux;
  // Replaced before the page renders, because components take dispatch from the store while
  // rendering. Each action is still passed on, so the page works as usual.
  store.redux.dispatch = ((action: { type: string; payload?: unknown }) => {
    if (action.type === 'UPDATE_LISTINGS_INITIAL_TAB') seen.push(action.payload);
    return dispatch(action);
  }) as typeof dispatch;
  await open(store);
  await press('promoteListings');
  expect(seen).toEqual([expect.objectContaining({ service: 'rent', listingType: 'Active' })]);
  await press('packagesTab_expired');
  // An expired package has no button, whatever its product allows.
  expect(screen.queryAllByTestId('promoteListings')).toEqual([]);
});

test('packages come although the listings can’t be counted, and can be asked for again', async () => {
  let isFailing = true;
  const store = await start(({ url }) => {
    // The listing search fails during the whole test, so the cards at the end show that packages
    // don't hang on it.
    if (url.includes('/seller/listings/search')) return { status: 500 };
    return isFailing && /seller-packages|pinnings/.test(url) ? { status: 500 } : undefined;
  });
  await open(store);
  expect(screen.queryAllByTestId('packageCard')).toEqual([]);
  // Both services answer from here on, and the button runs the same load as the focus did.
  isFailing = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getAllByTestId('packageCard').length).toBeGreaterThan(1);

  // The next person on this phone begins with nothing.
  act(() => void store.redux.dispatch({ type: RESET_REDUCER }));
  // After the reset all three lists are there and empty, not undefined.
  expect(getMyPackages(store.getState())).toEqual({ active: [], upcoming: [], expired: [] });
});

test('only what there is makes a section', () => {
  // The lists that aren't given fall back to empty ones, and the single expired package is the
  // only content.
  const packages = parseBrokerPackageData({ expired: [{ name: 'Old' } as never] }, {});
  // The active list is empty, so even asking for that tab gives no key.
  expect(sectionsOf(packages, 'active')).toEqual({});
  expect(Object.keys(sectionsOf(packages, 'all'))).toEqual(['expired']);
});

test.each([
  [[272, 53], false, USER_TYPE.BROKER_PC, { activeAutoBoostPackageCount: 2, isAutoBoostActive: false }],
  [[83, 83], false, USER_TYPE.BROKER_PC, { activeAutoBoostPackageCount: 1, isAutoBoostActive: true }],
  [[83], false, USER_TYPE.OWNER_PC, { activeAutoBoostPackageCount: 1, isAutoBoostActive: false }],
  [[272], true, USER_TYPE.BROKER_PC, { activeAutoBoostPackageCount: 0, isAutoBoostActive: false }],
  [[], false, USER_TYPE.BROKER_PC, { activeAutoBoostPackageCount: false, isAutoBoostActive: false }],
])('products %s, for tours alone: %s, %s', async (ids, isBreviloOnly, userType, expected) => {
  const store = await start();
  // Each id becomes a live entry of its own. The same product twice, as in 83 and 83, still counts
  // once, and with no ids the expected count is false and not 0.
  const live = ids.map((product_id) =>
    entry({ products_name: ['A'], product_id_name_list: [{ product_id, product_name: 'A' }] }),
  );
  // Sent before rendering, so the hook finds the user type and the packages on its first run.
  await store.send(setTypeOfUser({ userType }), savePackages({ ...nothing, live }));
  let found: unknown;
  // A hook can run only inside a component, so this one hands the result out through the variable.
  const Probe = () => {
    found = useAutoBoostListingsEligibility(isBreviloOnly);
    return null;
  };
  renderWith(store, <Probe />);
  expect(found).toEqual(expected);
});

test('an order whose pinnings are all in use has none left', async () => {
  const store = await start();
  const order = {
    id: 7,
    productId: 22,
    npPinningProductDetails: [],
    showOppId: true as const,
    total_pinnings_consumed: 10,
    totalCap: 10,
    status: 'live' as const,
  };
  await store.send(setBrokerVisibilityData({ packageData: { ...nothing, live: [order] } }));
  const found: unknown[] = [];
  const Probe = () => {
    // An id of 7 finds the order, and 10 less 10 leaves 0; the string '7' finds nothing, as types
    // have to match. The 0 also proves a find, since a miss would give undefined.
    found.push(usePackageFinder({ packageId: 7 })?.slotsBalance, usePackageFinder({ packageId: '7' }));
    return null;
  };
  renderWith(store, <Probe />);
  // Two values in all, so a second render would fail this as well.
  expect(found).toEqual([0, undefined]);
});
