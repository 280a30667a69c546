/*
 * Drives the selection and review screens through a store with the seller’s slices and the
 * listings epics, and checks the requests sent, the lists in the state and where the seller ends
 * up. `start` builds the store and a small navigator, `open` renders a bulk flow on top of it, and
 * `press` acts and waits until the screen has settled. Each test starts a store of its own, so
 * ticks and deleted listings do not carry over.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { assignPackageToListing } from '../../packages/assign/assignActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { Question } from '../../shell/shellRoutes';
import { sellerSlices } from '../../slices';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { updateStatusTags } from '../filters/queryBuilders';
import { fetchSellerListings } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import { getListingList } from '../lists/listingLists';
import { ListingReviewPage } from './ListingReviewPage';
import { ListingsSelectionScreen } from './ListingsSelectionScreen';
import type { SelectionFlow } from './selectionFlows';

const {
  ASSIGN_PACKAGE_FLOW,
  BULK_DELETION_FLOW,
  BULK_UNMARK_ZIRERUZI_FLOW,
  LISTING_FILTER_ACTIVE,
  LISTING_TYPE_ACTIVE_PREMIER,
  LISTING_TYPE_DELETED,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
} = SELLER_CONSTANTS;

/** Where one listing’s status is changed. */
const STATUS = /v1\/status(\?|$)/;

/**
 * Answers a request in place of the usual back end. Undefined lets the request take its usual
 * course.
 */
type Instead = (request: SentRequest) => Answer | undefined;

/**
 * Returns the store with two probes: `front` records where a reset leads, and `bodyOf` reads what
 * was sent.
 */
const start = async (person: string, instead?: Instead) => {
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person, instead });
  const front = jest.fn();
  const navigator = {
    isReady: () => true,
    getRootState: () => ({ routes: [{ name: 'sellerHome' }] }),
    getCurrentRoute: () => ({ name: 'sellerHome' }),
    // Only the params of the last route are recorded, which is enough to tell the screen that a
    // reset puts in front.
    resetRoot: ({ routes }: { routes: { name: string; params?: object }[] }) => front(routes.at(-1)?.params),
  };
  setNavigationRef('SELLER', { current: navigator } as never);
  // Takes the latest request that matches, so after a second try it gives the second body. Without
  // a match it gives an empty object, and the test fails at its expectation, not in the parsing.
  const bodyOf = (address: RegExp): Record<string, unknown> => {
    const sent = store.sent.findLast(({ url }) => address.test(url));
    return JSON.parse(sent?.body ?? '{}') as Record<string, unknown>;
  };
  return { ...store, front, bodyOf };
};

/**
 * `place` counts from 0 among elements with the same testID, as the boxes of a list have.
 */
const press = async (id: string, place = 0): Promise<void> => {
  fireEvent.press(screen.getAllByTestId(id)[place] as never);
  await settle();
};

/**
 * Opens a bulk flow as a seller who came from the listings of `previousStatus`.
 */
const open = async (flow: SelectionFlow, service: string, previousStatus: string, instead?: Instead) => {
  const store = await start('farah-siddiqui', instead);
  const page = renderWith(store, ListingsSelectionScreen, { flow, service, previousStatus });
  await settle();
  return {
    ...store,
    ...page,
    /** Presses the button below, and answers with yes. */
    change: async (): Promise<Question> => {
      // The dialog is not drawn: its params are read from the last opened route, and its yes is
      // called by hand.
      await press('changeSelected');
      const question = page.opened.at(-1)?.params as Question;
      act(() => question.onConfirm?.());
      // Lets timers of up to a second run out before the result is looked at.
      await act(() => jest.advanceTimersByTimeAsync(1000));
      await settle();
      return question;
    },
  };
};

// Three listings are chosen, but the first answer names two for sale and none to let. The count
// must stay at 3 and the seller on the page.
test('what the back end deletes only in part leaves the selection as it is', async () => {
  let isPartial = true;
  const { change, front, bodyOf, getState } = await open(
    BULK_DELETION_FLOW,
    SERVICE_BUY,
    LISTING_TYPE_DELETED,
    ({ url }) =>
      isPartial && url.endsWith('status/bulk')
        ? { body: { successfully_updated_flats: { buy: [1, 2], rent: [] } } }
        : undefined,
  );
  await press('selectListing', 0);
  await press('selectListing', 1);
  await press('topTab_rent');
  await press('selectListing', 0);
  expect((await change()).dialogText).toBe('You’re about to delete 3 listings.');
  expect(screen.getByText('Delete (3)')).toBeTruthy();
  expect(front).not.toHaveBeenCalled();

  // The next request takes its usual course. No box is pressed again, so the body checked below
  // also proves that all three ticks were kept.
  isPartial = false;
  await change();
  const { buy, rent } = bodyOf(/status\/bulk$/).user_flats as Record<string, object[]>;
  expect([buy?.length, rent?.length]).toEqual([2, 1]);
  expect(front).toHaveBeenCalledWith(expect.objectContaining({ screen: 'listingsTab' }));
  // The tab shows where the seller came from. Its other lists open anew.
  const listOf = (service: string) => getListingList(getState(), listingKey(service));
  expect([...new Set(listOf(SERVICE_BUY).items.map(({ status }) => status))]).toEqual(['DELETED']);
  expect(listOf(SERVICE_RENT).state).toBe('closed');
});

// The id is chosen under PG but has to arrive under `rent`, with `buy` empty. A single listing
// also takes the singular text.
test('places in a PG are deleted as homes to let', async () => {
  const { change, bodyOf } = await open(BULK_DELETION_FLOW, SERVICE_PG, LISTING_TYPE_DELETED);
  await press('selectListing');
  expect((await change()).dialogText).toBe('You’re about to delete 1 listing.');
  expect(bodyOf(/status\/bulk$/).user_flats).toMatchObject({ buy: [], rent: [{ status: 'DELETED' }] });
});

test('marks are taken off, and the tab shows all listings again', async () => {
  const { change, bodyOf, getState } = await open(
    BULK_UNMARK_ZIRERUZI_FLOW,
    SERVICE_BUY,
    LISTING_TYPE_ACTIVE_PREMIER,
  );
  // Taken before the change, while the list is still narrowed to marked listings.
  const marked = getListingList(getState(), listingKey(SERVICE_BUY)).items;
  expect(marked.every(({ is_zireruzi: isMarked }) => isMarked)).toBe(true);
  await press('selectListing');
  await change();
  expect(bodyOf(/zireruzi\/bulk$/).flat_ids).toEqual([marked[0]?.id]);
  // One listing has just lost its mark, yet the list is longer than before: it is no longer
  // narrowed to marked ones.
  expect(getListingList(getState(), listingKey(SERVICE_BUY)).items.length).toBeGreaterThan(marked.length);
});

test('leaving changes nothing, and the tab shows all listings again', async () => {
  const { front, getState } = await open(BULK_DELETION_FLOW, SERVICE_BUY, LISTING_TYPE_DELETED);
  const total = () => getListingList(getState(), listingKey(SERVICE_BUY)).total ?? 0;
  // The total while the list is narrowed for the deletion flow. It has to grow once leaving lifts
  // that filter.
  const live = total();
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(front).toHaveBeenCalledWith(expect.objectContaining({ screen: 'listingsTab' }));
  expect(total()).toBeGreaterThan(live);
});

test('a bought package goes to one listing that has none', async () => {
  const store = await start('arjun-mehta');
  // Set before the page renders, so that the page dispatches through the spy.
  const sent = jest.spyOn(store.redux, 'dispatch');
  const packageInfo = { service: 'RENT', packageName: 'ASSISTED' };
  renderWith(store, ListingsSelectionScreen, { flow: ASSIGN_PACKAGE_FLOW, packageInfo });
  await settle();
  const assigned = () =>
    sent.mock.calls.flatMap(([action]) => (assignPackageToListing.match(action) ? [action.payload] : []));
  // Nothing is chosen yet, so this press must not lead to an assignment.
  await press('assignPackage');
  expect(assigned()).toEqual([]);
  await press('selectListing', 0);
  await press('selectListing', 1);
  // Two listings were pressed, and the second took the place of the first.
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  await press('assignPackage');
  expect(assigned()).toMatchObject([{ packageInfo: { packageName: 'ASSISTED' } }]);
});

describe('a review', () => {
  const openReview = async () => {
    const store = await start('arjun-mehta');
    const fetchLive = (service: string) =>
      store.send(
        fetchSellerListings(
          1,
          service,
          updateStatusTags(service, defaultListingsFilterOf(SERVICE_RENT), LISTING_FILTER_ACTIVE),
        ),
      );
    // The list is filled first: the ids to review are taken from its rows, and the test later
    // watches one of them leave it.
    await fetchLive(SERVICE_RENT);
    const idsOf = () => getListingList(store.getState(), listingKey(SERVICE_RENT)).items.map(({ id }) => id);
    // The zeros are there for the type checker. The test counts on at least three live homes to
    // let.
    const [first = 0, second = 0, third = 0] = idsOf();
    const listings = [first, second, third].map((id) => ({ id, type: SERVICE_RENT }));
    const page = renderWith(store, ListingReviewPage, { listings });
    await settle();
    return { ...store, ...page, first, idsOf };
  };
  // A button without an accessibility state counts as enabled.
  const isDeletable = (): boolean => !screen.getByTestId('reviewDelete').props.accessibilityState?.disabled;

  test('deletes one of three listings, which leaves its list once the seller has left', async () => {
    const { first, idsOf, bodyOf, sent, navigation } = await openReview();
    // No reason is chosen yet.
    expect(isDeletable()).toBe(false);
    await press('reason-31');
    fireEvent.changeText(screen.getByTestId('reasonText'), ' My sister lives there ');
    await press('reviewDelete');
    expect(bodyOf(STATUS)).toMatchObject({
      flat_id: first,
      service: SERVICE_RENT,
      reason_id: 31,
      reason: 'My sister lives there',
      user_flat_status: 'DELETED',
      profile_type: 'Owner',
    });
    expect(screen.getByText('2 of 3')).toBeTruthy();
    // The second listing starts without the reason given for the first.
    expect(isDeletable()).toBe(false);
    // The deletion has been sent, but the row stays in the list for as long as the review is open.
    expect(idsOf()).toContain(first);

    await press('reviewAvailable');
    await press('reviewSkip');
    expect(navigation.getCurrentRoute()?.name).toBe('before');
    expect(idsOf()).not.toContain(first);
    // Three answers, one request: available and skip do not change a status.
    expect(sent.filter(({ url }) => STATUS.test(url))).toHaveLength(1);
  });

  test('deletes an office as one, not the home with its number', async () => {
    // The details say that listing 7 is commercial, and that alone has to steer its deletion.
    const store = await start('arjun-mehta', ({ url }) =>
      url.includes('/details')
        ? { body: { data: { id: 7, status: 'ACTIVE', is_commercial: true } } }
        : undefined,
    );
    renderWith(store, ListingReviewPage, { listings: [{ id: 7, type: SERVICE_RENT }] });
    await settle();
    await press('reason-128');
    await press('reviewDelete');
    // Gathers writes to either address, so a status change sent besides the DELETE would show up
    // as a second entry.
    const written = store.sent.filter(({ url }) => STATUS.test(url) || url.includes('listing_id=7'));
    expect(written.map(({ method }) => method.toUpperCase())).toEqual(['DELETE']);
  });
});
