/*
 * Checks the reference epics through the store: localities and team counts, how long reasons are
 * kept, and languages. Each test starts its own store with all seller slices, sends the fetch
 * action and reads the state it leaves. `instead` swaps in answers where a test needs its own.
 */
import { startStore, type SentRequest } from 'test-kit';
import { initSubBrokersData } from '@tavreno/common/domain/accounts/subBrokers';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { fetchLanguages, fetchListingLocalities, fetchReasonsForStatus } from '../listingActions';
import { ReferenceSelectors } from './listingReference';
import { referenceEpics } from './referenceEpics';

const { SERVICE_BUY, LISTING_TYPE_DELETED } = SELLER_CONSTANTS;

const start = (instead?: (request: SentRequest) => { body: object } | undefined) =>
  startStore({ slices: sellerSlices, epics: referenceEpics, person: 'farah-siddiqui', instead });

// The same fetch action is sent both times. With `isCommercial` true the localities epic hands it
// on to the commercial one, so this covers both paths.
test.each([false, true])(
  'filters know where the listings are, and who has them (commercial: %s)',
  async (isCommercial) => {
    const { send, getState } = await start();
    const uuid = getState().common.user.data?.profile_uuid ?? '';
    // The counts start out wrong on purpose: 0 has to rise for the user, and 4 has to fall to 0
    // for a member who has no bucket.
    const team = {
      [uuid]: { name: 'Farah', profile_uuid: uuid, count: 0 },
      gone: { name: 'Ravi', profile_uuid: 'gone', count: 4 },
    };
    // The team has to be in the store before the localities are asked for, because the answer is
    // counted against it.
    await send(
      initSubBrokersData({
        subBrokersDataToStoreLeadsRent: {},
        subBrokersDataToStoreLeadsBuy: {},
        subBrokersDataToStoreLeadsPG: {},
        subBrokersDataToStoreListingsRent: {},
        subBrokersDataToStoreListingsBuy: team,
        subBrokersDataToStoreListingsPG: {},
      }),
      fetchListingLocalities({ service: SERVICE_BUY, isCommercial }),
    );
    const [first] = ReferenceSelectors.getLocalities(getState(), SERVICE_BUY, isCommercial);
    expect(first?.localityName).toMatch(/[a-z]/);
    const { [uuid]: farah, gone } = getState().subBrokers.listings.buy;
    expect(farah?.count).toBeGreaterThan(0);
    expect(gone?.count).toBe(0);
  },
);

test('reasons are kept for a week, the last one first', async () => {
  const reasons = [
    { id: 1, name: 'Sold' },
    { id: 2, name: 'Other' },
  ];
  // Each request that goes out takes the next answer, so the second one sent gets the empty list.
  const answers = [reasons, [], reasons];
  const { send, getState, sent } = await start(({ url }) =>
    url.includes('status-reasons') ? { body: { result: answers.shift() } } : undefined,
  );
  const ask = () => send(fetchReasonsForStatus({ status: LISTING_TYPE_DELETED }));
  const kept = () => getState().listingStatus.reasonsForDeletion.map(({ id }) => id);
  const DAY = 86_400_000;
  await ask();
  expect(kept()).toEqual([2, 1]);
  // Six days are within the week, so the next ask sends no request.
  jest.setSystemTime(Date.now() + 6 * DAY);
  await ask();
  expect(sent).toHaveLength(1);
  // Now 6 + 2 = 8 days have passed since the reasons came, and the next ask goes out.
  jest.setSystemTime(Date.now() + 2 * DAY);
  await ask();
  // An empty answer takes nothing away, and the next one is asked for.
  expect(kept()).toEqual([2, 1]);
  // The empty answer didn't renew the sync time, so this ask goes out too, with no further wait.
  // That makes three requests for four asks.
  await ask();
  expect(sent).toHaveLength(3);
});

test('languages are offered for calls', async () => {
  const { send, getState } = await start();
  await send(fetchLanguages());
  expect(ReferenceSelectors.getLanguages(getState()).length).toBeGreaterThan(0);
});
