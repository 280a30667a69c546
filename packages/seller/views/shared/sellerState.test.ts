/*
 * Runs the seller slices in a real store, without epics, and reads the results through the same
 * functions the views use. One test follows which listings tab is chosen as counts change, the
 * other decides who may start selling. Each case of the second begins with a store of its own,
 * whereas the first keeps one store throughout.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord, setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { sellerSlices } from '../slices';
import { getListingsMetaInStore, setCommercialListingMetaInStore } from './home';
import { listingStatusPayload } from './listingStatusPayload';
import { isReadyToSell } from './sellerProfile';

const start = () => createBundleStore({ slices: sellerSlices, epics: [] });

test('the listings tab opens with the first list that has some', () => {
  const { dispatch, getState } = start();
  const openedWith = (counts: Record<string, number>) => {
    dispatch(getListingsMetaInStore({ listingsMeta: counts }));
    return listingStatusPayload(getState());
  };
  expect(openedWith({})).toBeUndefined();
  // Four deleted listings open nothing, so the single inactive one decides, and its tab is called
  // `Expired`.
  expect(openedWith({ listingsBuyDeletedCount: 4, listingsPgInactiveCount: 1 })).toEqual({
    service: 'pg',
    listingType: 'Expired',
    isCommercial: false,
  });
  // Listings that expire soon belong to the `Active` tab, so two of them are enough although the
  // active count is 0.
  expect(openedWith({ listingsBuyActiveCount: 0, listingBuyExpiringSoonCount: 2 })).toMatchObject({
    service: 'buy',
    listingType: 'Active',
  });
  // This count stays in the store for the rest of the test: one active commercial listing goes
  // before nine inactive homes.
  dispatch(setCommercialListingMetaInStore({ listingsMeta: { listingsRentActiveCount: 1 } }));
  expect(openedWith({ listingsRentInactiveCount: 9 })).toEqual({
    service: 'rent',
    listingType: 'Active',
    isCommercial: true,
  });
  // Nobody knows what homes they have.
  expect(openedWith({})).toBeUndefined();
});

const CITY = { operating_cities: [{ uuid: 'pune' }] };
const FIRM = { firm_name: 'Rao Homes', in_business_since: 2012 };

// An owner needs a name, a broker also the firm and its starting year, a builder a project name in
// place of their own. `User` has no list of needed fields, so a city is enough.
test.each([
  ['Owner', 'Asha', CITY, true],
  ['Owner', '', CITY, false],
  ['Owner', 'Asha', { operating_cities: [] }, false],
  ['Broker', 'Asha', { ...CITY, ...FIRM }, true],
  ['Broker', 'Asha', { ...CITY, firm_name: 'Rao Homes' }, false],
  ['Builder', '', { ...CITY, ...FIRM, project_name: 'Rao Towers' }, true],
  ['User', '', CITY, true],
])('%s %p with %j is ready to sell: %p', (userType, name, profile_details, isReady) => {
  const { dispatch, getState } = start();
  expect(isReadyToSell(getState())).toBe(false);
  dispatch(storeUserRecord({ login_auth_token: 't1', name, profile: { profile_details } }));
  dispatch(setTypeOfUser({ userType }));
  expect(isReadyToSell(getState())).toBe(isReady);
});
