/*
 * Checks that a price changed on the web site reaches the app's own list. The test loads a list
 * through the listings epics, changes the price of its first item by a request to the edit page,
 * dispatches refreshListings as if the page had been closed, and reads the same listing from the
 * store again.
 */
import { settle, startStore } from 'test-kit';
import { defaultListingsFilterOf } from '../../listings/filters/defaultFilters';
import { fetchCommercialSellerListing, fetchSellerListings } from '../../listings/listingActions';
import { listingKey } from '../../listings/listingKeys';
import { listingsEpics } from '../../listings/listingsEpics';
import { getPrice } from '../../listings/card/listingNames';
import { findListing, getListingList } from '../../listings/lists/listingLists';
import { sellerSlices } from '../../slices';
import { refreshListings } from './refreshListings';

test.each([
  ['a home', false],
  ['an office', true],
])('a new price of %s stands in its list once the page is closed', async (_what, isCommercial) => {
  const { send, ask, getState, dispatch } = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
  });
  const fetchList = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
  await send(fetchList(1, 'buy', defaultListingsFilterOf('buy')));
  const key = listingKey('buy', isCommercial);
  const { id = 0 } = getListingList(getState(), key).items[0] ?? {};
  const token = getState().common.user.data.login_auth_token;
  // The site answers with a page, which isn't for us.
  const page = `seller-site/my-listings/${id}/edit/details?service=buy&login_auth_token=${token}`;
  await ask(`${page}&price=43210000`).catch(() => undefined);

  dispatch(refreshListings({ flatID: id, service: 'buy' }));
  // refreshListings dispatches only after a timer of 1000 ms, so the clock has to get that far
  // before settle has anything to wait for.
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  // 43210000 is 4.321 crore, which shows as 4.32 Cr.
  expect(getPrice(findListing(getState(), id, key) ?? {}, 'buy', { isCommercial })).toMatch(/4\.32 Cr/);
});
