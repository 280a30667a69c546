/*
 * Runs the seller's own listing page with a full store and the listings and leads epics, and
 * checks what it shows. Each test gives the store a function that answers chosen requests by their
 * address and returns undefined for the others. Variables such as isOff are read at each request,
 * so a test can make the same address fail first and answer later. Presses and loads are followed
 * by settle, so that the checks see the finished page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { leadsEpics } from '../../leads/leadsEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { initFetchPropertyDetails, singleListingFlatStatusUpdateSuccess } from '../listingActions';
import { listingsEpics } from '../listingsEpics';
import { OwnListingScreen } from './OwnListingScreen';
import { PropDetailsSelectors } from './propDetails';

// Coach marks get a fixed rectangle, as there is no native layout to measure in a test.
jest.mock('@tavreno/common/ui/coachMarks/measure', () => ({
  measure: () => Promise.resolve({ x: 300, y: 40, width: 20, height: 20 }),
}));

const { SERVICE_RENT } = SELLER_CONSTANTS;

type Instead = (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>;

/**
 * Nothing is laid out in a test, so this size is handed to the page by hand.
 */
const ROOM = { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 640 } } };

const start = (instead: Instead) =>
  startStore({
    slices: sellerSlices,
    epics: [...listingsEpics, ...leadsEpics],
    person: 'farah-siddiqui',
    instead,
  });
type Store = Awaited<ReturnType<typeof start>>;

/**
 * Settles twice: once for the first load, and once for what the layout event brings about. The
 * pages may not be there, as after a failed load, and then no layout is sent.
 */
const open = async (store: Store, isCommercial?: boolean) => {
  const page = renderWith(store, OwnListingScreen, { id: 42, type: SERVICE_RENT, isCommercial });
  await settle();
  const ground = screen.queryByTestId('detailPages');
  if (ground) fireEvent(ground, 'layout', ROOM);
  await settle();
  return page;
};
const press = async (what: ReturnType<typeof screen.getByText>): Promise<void> => {
  fireEvent.press(what);
  await settle();
};

const json = (data: object): Answer => ({ status: 200, text: JSON.stringify({ data }) });
/**
 * What is passed in more comes last, so it can replace a default such as status_id 2, which the
 * page shows as Active.
 */
const record = (title: string, more: object = {}) =>
  json({ id: 42, title, status_id: 2, apartment_type_id: 3, property_type_id: 1, ...more });
const lead = (id: number, name: string) => ({ id, lead_demand_user_id: id, name });
/**
 * Ids count up from 1. The count follows the names unless a larger total is given, as when one
 * name of two comes with hasNextPage.
 */
const enquiries = (names: readonly string[], hasNextPage = false, count = names.length): Answer =>
  json({ leads: names.map((name, index) => lead(index + 1, name)), count, hasNextPage });

test('a home and a commercial listing with one number have two pages, and enquiries of their own', async () => {
  const store = await start(({ url }) => {
    // Either mark in the address counts as commercial, so one test serves both details and
    // enquiries.
    const isCommercial = /mondrel|category=commercial/.test(url);
    if (url.includes('/details'))
      return record(isCommercial ? 'An office' : '', { is_commercial: isCommercial });
    if (url.includes('/gostrin/'))
      return enquiries([isCommercial ? 'Asks for the office' : 'Asks for the flat']);
    return undefined;
  });
  const home = await open(store, false);
  expect(screen.getByText('2 BHK Apartment')).toBeTruthy();
  await press(screen.getByTestId('enquiriesTab'));
  expect(screen.getByText('Asks for the flat')).toBeTruthy();
  // The store outlives the first page, so the home's details and enquiries are still in it when
  // the office opens under the same number 42.
  home.unmount();
  await open(store, true);
  expect(screen.getByText('An office')).toBeTruthy();
  await press(screen.getByTestId('enquiriesTab'));
  expect(screen.getByText('Asks for the office')).toBeTruthy();
  expect(screen.queryByText('Asks for the flat')).toBeNull();
});

test('a link to a commercial listing opens its own page and menu', async () => {
  const store = await start(({ url }) =>
    url.includes('/details')
      ? record('An office', { is_commercial: true, zone_type: 'Business', washroom_type_map: { Private: 2 } })
      : undefined,
  );
  // No sector is passed, as with a link, so the page has to learn it from is_commercial in the
  // details.
  await open(store);
  expect(screen.getByText('0 Public, 2 Private')).toBeTruthy();
  await press(screen.getByTestId('listingMenu'));
  expect(screen.getByText('Edit')).toBeTruthy();
  expect(screen.queryByText('Create a copy')).toBeNull();
  // The expected list has one item: enquiries must wait until the sector is known, and an earlier
  // request without it would fail this check too.
  const asked = store.sent.filter(({ url }) => url.includes('/gostrin/'));
  expect(asked.map(({ url }) => /category=(\w+)/.exec(url)?.[1])).toEqual(['commercial']);
});

test('a page of enquiries that failed is added once, when it is asked for again', async () => {
  let isOff = true;
  const store = await start(({ url }) => {
    if (url.includes('/details')) return record('');
    if (!url.includes('/gostrin/')) return undefined;
    // The ampersand keeps page=1 from matching page=10 or the like.
    if (url.includes('page=1&')) return enquiries(['First'], true, 2);
    return isOff ? { status: 500 } : json({ leads: [lead(9, 'Second')], count: 2, hasNextPage: false });
  });
  await open(store, false);
  await press(screen.getByTestId('enquiriesTab'));
  // Reaching the end asks for the second page, which fails while isOff is true. The first page has
  // to stay.
  fireEvent(screen.getByTestId('listingEnquiries'), 'endReached');
  await settle();
  expect(screen.getByText('First')).toBeTruthy();
  isOff = false;
  await press(screen.getByText('Try again'));
  // A length of 1 shows that the second try didn't add the page twice.
  expect(screen.getAllByText('Second')).toHaveLength(1);
  expect(screen.getByText('First')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('what can’t be had says so; what can’t be renewed stays, and can be loaded again', async () => {
  let isOff = true;
  let status = 2;
  const store = await start(({ url }) =>
    url.includes('/details')
      ? isOff
        ? { status: 500, text: '{}' }
        : record('', { status_id: status })
      : undefined,
  );
  await open(store, false);
  isOff = false;
  await press(screen.getByText('Try again'));
  expect(screen.getByText('Active')).toBeTruthy();

  // The status change marks the stored entry as stale, which makes the page load again. That load
  // fails, so the old record stays with its Active status.
  [isOff, status] = [true, 6];
  await act(() => store.send(singleListingFlatStatusUpdateSuccess()));
  expect(screen.getByText('Active')).toBeTruthy();
  // The next load brings status_id 6, so the page turns to Deleted and the button for loading
  // again goes away.
  isOff = false;
  await press(screen.getByTestId('pageReSync'));
  expect(screen.getByText('Deleted')).toBeTruthy();
  expect(screen.queryByTestId('pageReSync')).toBeNull();
});

test('a link to a listing that has gone says so, and offers no second try', async () => {
  // Only a 404 counts as gone; the 500 of the test before leaves a second try open.
  await open(await start(({ url }) => (url.includes('/details') ? { status: 404 } : undefined)));
  expect(screen.getByTestId('detailGone')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('the next user sees nothing of what the last one asked for', async () => {
  // Holds the request open: it does nothing until the request is made, then it becomes the
  // function that lets the answer through.
  let answer = (): void => {};
  const store = await start(({ url }) =>
    url.includes('/details')
      ? new Promise((resolve) => {
          answer = () => resolve(record(''));
        })
      : undefined,
  );
  // Dispatched without waiting, since the answer comes only after the reset. A late answer must
  // not write into the cleared state.
  store.dispatch(initFetchPropertyDetails({ id: 42, type: SERVICE_RENT }));
  store.dispatch({ type: RESET_REDUCER });
  answer();
  await settle();
  expect(PropDetailsSelectors.getPropDetails(store.getState())).toEqual({});
});
