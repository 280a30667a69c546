/*
 * Runs the package epics against a store from the test kit and checks what ends up in the
 * selectors: vouchers, offers, listing discounts and package prices. The kit signs in a named
 * person and lets a test steer the answers in two ways, by deciding a named case or by replacing
 * the answer for certain urls. The parser for segments is tested directly, without a store.
 */
import { startStore, type Answer } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { setAccountAsPaid } from '../../accounts/profile/profileEditActions';
import { profileEditEpics } from '../../accounts/profile/profileEditEpics';
import { HomeSelectors } from '../../shared/home';
import { sellerSlices } from '../../slices';
import { getPackageCities, getPackagePricesInfo } from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { parseSegmentedOffersData } from '../pricing/parseSegmentedOffersData';
import {
  fetchOwnerDiscountAndVouchers,
  fetchRenewDiscount,
  fetchUpsellDiscount,
  fetchUserGenericDiscount,
} from './offerActions';

const UNPAID = 'ananya-menon';

const start = async (person: string, instead?: (url: string) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, ...profileEditEpics],
    person,
    // A test may answer some urls itself; for the others its function returns undefined.
    instead: ({ url }) => instead?.(url),
  });
  // The person is made an owner before a test sends anything, since the epics and selectors under
  // test serve owners.
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  return store;
};

test('an owner has a voucher or an offer, until it ends or they have paid', async () => {
  const { decide, send, getState } = await start(UNPAID);
  const told = () => ({
    voucher: HomeSelectors.getFlashDiscountData(getState()).shouldShowVoucher,
    offers: HomeSelectors.getOwnerOffers(getState()).map(({ couponCode }) => couponCode),
  });
  await decide('ownerDiscount', 'flash');
  await send(fetchOwnerDiscountAndVouchers());
  // The flash case has no offers, which is what lets the voucher show.
  expect(told()).toEqual({ voucher: true, offers: [] });
  await decide('ownerDiscount', 'festive');
  await send(fetchOwnerDiscountAndVouchers());
  // As soon as there is an offer, the voucher gives way to it.
  expect(told()).toEqual({ voucher: false, offers: ['HOME15'] });
  // The festive case is still in force here, so the offers vanish because of the payment and not
  // because the answer changed. The fetch has to follow, as the epic applies the paid state when
  // it handles an answer.
  await send(setAccountAsPaid(), fetchOwnerDiscountAndVouchers());
  expect(told()).toEqual({ voucher: false, offers: [] });
});

test('only an exclusive offer is one for an owner alone', async () => {
  const { decide, send, getState } = await start(UNPAID);
  const codes = () =>
    HomeSelectors.getGenericDiscountOwner(getState()).map(({ coupons }) => coupons?.[0]?.code);
  await send(fetchUserGenericDiscount());
  // Without an exclusive offer the list stays empty, which shows that the code below comes from
  // the decided case.
  expect(codes()).toEqual([]);
  await decide('ownerDiscount', 'exclusive');
  await send(fetchUserGenericDiscount());
  expect(codes()).toEqual(['JUSTYOU20']);
});

test('discounts for a renewal and an upgrade know their listing', async () => {
  const { send, getState } = await start('arjun-mehta');
  // Both fetches are sent together, which also checks that neither pushes the other out.
  await send(fetchRenewDiscount(), fetchUpsellDiscount());
  const [renewal] = HomeSelectors.getOwnerRenewData(getState());
  const [upgrade] = HomeSelectors.getOwnerUpsellData(getState());
  // The discount names exactly one listing, and the listing joined to it has that same id.
  expect(renewal?.renewInfo?.promoted_listings).toEqual([renewal?.listingInfo?.id]);
  expect(upgrade?.upsellInfo?.amount).toBe(500);
  expect(upgrade?.listingInfo?.id).toBe(renewal?.listingInfo?.id);
});

test('a listing that is let counts before its twin for sale, and a search that fails finds nothing', async () => {
  // Both searches return a listing with id 7, and the from field shows which of them was used. It
  // is reassigned below to make the rent search fail.
  let rents: Answer = { body: { data: { hits: { properties: [{ id: 7, from: 'rent' }] } } } };
  let searches = 0;
  const { send, getState } = await start('arjun-mehta', (url) => {
    // The second discount names no listing, so it has to end with an empty one instead of
    // borrowing number 7.
    if (url.includes('/renewals')) return { body: { data: [{ promoted_listings: [7] }, {}] } };
    if (!url.includes('/listings/search')) return undefined;
    searches += 1;
    // The epic starts the rent search before the one for sale, so odd counts are rent and even
    // ones are sale. The count runs on over both fetches: 1 and 2 belong to the first, 3 and 4 to
    // the second.
    return searches % 2 ? rents : { body: { data: { hits: { properties: [{ id: 7, from: 'buy' }] } } } };
  });
  const found = () => HomeSelectors.getOwnerRenewData(getState()).map(({ listingInfo }) => listingInfo);
  await send(fetchRenewDiscount());
  expect(found()).toEqual([{ id: 7, from: 'rent' }, {}]);
  rents = { status: 500 };
  await send(fetchRenewDiscount());
  // With rent failing, the twin for sale steps in, and the discount without a listing is still
  // kept.
  expect(found()).toEqual([{ id: 7, from: 'buy' }, {}]);
});

test('an owner in several segments has each offer once', () => {
  const [one, two] = [{ couponCode: 'A' }, { couponCode: 'B' }];
  // Offer A is in two segments but comes out once, in the place where it was first seen. A segment
  // without offers adds nothing.
  expect(parseSegmentedOffersData({ segments: [{ offers: [one, two] }, { offers: [one] }, {}] })).toEqual({
    offers: [one, two],
  });
  expect(parseSegmentedOffersData(undefined)).toEqual({ offers: [] });
});

test('packages are sorted, and known to be sold where they are', async () => {
  const { send, getState } = await start('arjun-mehta', (url) =>
    url.includes('/prices')
      ? {
          body: {
            data: {
              results: { SELL: { FIELD_ASSIST: { packageId: 1 }, BASIC: { packageId: 2 } } },
              taxDto: { gst: 18 },
            },
          },
        }
      : undefined,
  );
  await send(fetchOwnerPackagePrices());
  const { morePackages, excludeMorePackage } = getPackagePricesInfo(getState());
  // Of the two packages for SELL, FIELD_ASSIST lands in morePackages and BASIC in
  // excludeMorePackage, so each is in one group only.
  expect([morePackages?.SELL, excludeMorePackage?.SELL].map((some) => Object.keys(some ?? {}))).toEqual([
    ['FIELD_ASSIST'],
    ['BASIC'],
  ]);
  // Cities are kept by package id, and the numeric ids 1 and 2 read back as strings because they
  // are object keys.
  expect(Object.keys(getPackageCities(getState()))).toEqual(['1', '2']);
});
