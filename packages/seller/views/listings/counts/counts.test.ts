/*
 * Runs the counting epics against a store with simulated answers and checks what ends up in the
 * state. The cases cover a broker's full count, two overlapping requests of which one has a
 * callback, and answers that fail or hold no numbers.
 */
import { startStore, type Answer, type SentRequest } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { fetchCommercialListingsCounts, fetchListingsCounts } from '../listingActions';
import { getListings } from '../lists/ListingSelectors';
import { countsEpics } from './countsEpics';
import { getCommercialActiveListingCounts, getResidentialActiveListingCounts } from './countSelectors';
import { getAdProductListingCounts, hasCountingFailed } from './listingCounts';

/**
 * `instead` lets a test supply its own answer to a request.
 */
const start = (instead?: (request: SentRequest) => Answer) =>
  startStore({ slices: sellerSlices, epics: countsEpics, person: 'farah-siddiqui', instead });

test('a broker’s listings are counted by service, status and mark', async () => {
  const { send, getState } = await start();
  // The user type is set before the counts are asked for, because the epics read it from the state
  // when they decide on a broker's extra package requests.
  await send(
    setTypeOfUser({ userType: USER_TYPE.BROKER_PC }),
    fetchListingsCounts(),
    fetchCommercialListingsCounts(),
  );
  const { buy, commercial } = getListings(getState());
  const { active, inactive, underreview, rejected, deleted } = buy.counts;
  expect(active).toBeGreaterThan(0);
  // The five statuses must add up to the total, so a listing may be neither left out nor counted
  // twice.
  expect(active + inactive + underreview + rejected + deleted).toBe(buy.counts.totalListingsCount);
  expect(getResidentialActiveListingCounts(getState()).buy).toBe(active);
  expect(getCommercialActiveListingCounts(getState()).rent).toBe(commercial.rent.counts.active);
  expect(getAdProductListingCounts(getState()).zireruziListingsCount).toBeGreaterThan(0);
  expect(getState().common.loader.showing).toBe(false);
});

test('who waits for the counts to choose a page gets them, whoever else asks', async () => {
  const { send } = await start();
  const uploadFormNavigate = jest.fn();
  // The second request comes while the first may still be running. They have different keys in the
  // epic, so the later one must not replace the one whose callback is awaited.
  await send(
    fetchListingsCounts({ source: SELLER_CONSTANTS.LOGIN_OWNER, uploadFormNavigate }),
    fetchListingsCounts({ isLoaderVisible: false }),
  );
  expect(uploadFormNavigate).toHaveBeenCalledTimes(1);
  expect(uploadFormNavigate.mock.calls[0]).toMatchObject([{ buy: { total: expect.any(Number) as number } }]);
});

/**
 * It has the shape of an answer but no number in it: null counts, a null service and an empty one.
 */
const UNKNOWN = { buy: { total: null, status: { ACTIVE: null } }, rent: null, pg: {} };
test.each([
  ['of an error', () => ({ error: true })],
  ['without numbers', (uuid: string) => ({ data: { [uuid]: UNKNOWN, ...UNKNOWN } })],
])('an answer %s doesn’t say that there are no listings', async (_which, tell) => {
  // Residential counts are looked up under the profile's uuid, so the simulated answer needs the
  // uuid from the request. The same body also has the services at its top level, where commercial
  // counts are read.
  const uuid = (url: string): string => new URLSearchParams(url.split('?')[1]).get('profile_uuids') ?? '';
  const { send, getState } = await start(({ url }) => ({ body: tell(uuid(url)) }));
  const uploadFormNavigate = jest.fn();
  await send(
    fetchListingsCounts({ source: SELLER_CONSTANTS.LOGIN_OWNER, uploadFormNavigate }),
    fetchListingsCounts(),
    fetchCommercialListingsCounts(),
  );
  // The callback would choose a page from these counts, so it must stay silent when there are
  // none.
  expect(uploadFormNavigate).not.toHaveBeenCalled();
  expect([false, true].map((isCommercial) => hasCountingFailed(getState(), isCommercial))).toEqual([
    true,
    true,
  ]);
});
