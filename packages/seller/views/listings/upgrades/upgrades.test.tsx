/*
 * Checks which add-ons, vouchers, upgrades and expert calls an owner is offered. The first test
 * calls filterBoostListing directly with made-up listings; the others start a store with the
 * seller slices and package epics, answer chosen requests by hand and look at what is rendered or
 * sent. Time is moved by hand too, so a voucher can run out within a test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { BannerCarousel } from '../../home/header/BannerCarousel';
import { HomeSelectors } from '../../shared/home';
import { fetchOwnerDiscountAndVouchers, setUpsellDiscount } from '../../packages/offers/offerActions';
import { PackagePriceTag } from '../../packages/home/PackagePriceTag';
import { TalkToExpertRow } from '../../packages/home/TalkToExpertRow';
import { fetchOwnerPackagePriceSuccess } from '../../packages/packageActions';
import { packagesEpics } from '../../packages/packagesEpics';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { sellerSlices } from '../../slices';
import type { ListingToChoose } from '../chosen/ownerListingChoice';
import { filterBoostListing } from './addOnOffers';
import { UpgradeBanner } from './ListingDiscountBanners';
import { hasFlashVoucher } from './FlashVoucherBanner';
import { upgradesHomeBanners } from './upgradesHomeBanners';

/**
 * An active rented home that takes add-ons unless a field in more says otherwise, since more is
 * spread last.
 */
const flat = (id: number, more: Partial<ListingToChoose> = {}): ListingToChoose => ({
  id,
  serviceKey: 'rent',
  status: 'ACTIVE',
  property_category_id: 1,
  user_flats: [{ is_rent: true }],
  ...more,
});
/**
 * One active slot with a subscription type and the products that came with it. A test can thus
 * give a home an add-on either as the subscription itself or as a product within a package.
 */
const having = (subscription_type: string, ...products: string[]): Partial<ListingToChoose> => ({
  flat_slot_details: [
    {
      status: 'ACTIVE',
      extra_info: { subscription_type, products: products.map((product_name) => ({ product_name })) },
    },
  ],
});

// In the last case the boost is held by home 1 as 'boost_listing' and by home 2 as a product, so
// it falls to home 3. Home 1 lacks the other four and comes first, so it gets them.
test.each<[string, readonly ListingToChoose[], Record<string, number>]>([
  ['nothing', [], {}],
  [
    'what can’t have any',
    [
      flat(1, { serviceKey: 'pg' }),
      flat(2, { is_commercial: true }),
      flat(3, { status: 'INACTIVE' }),
      flat(4, { status: 'DELETED' }),
    ],
    {},
  ],
  [
    'some add-ons already, one of them in a package',
    [
      flat(1, having('boost_listing')),
      flat(2, having('premium', 'MATCHING_BUYER', 'BOOST_LISTING')),
      flat(3),
    ],
    { BOOST_LISTING: 3, MATCHING_BUYER: 1, PHOTOSHOOT: 1, AUDIENCE_MAXIMIZER: 1, PROPERTY_REPORT: 1 },
  ],
])('add-ons for who has %s', (_what, listings, expected) => {
  const offers = filterBoostListing(listings).map(({ key, listing }) => [key, listing.id]);
  // Made into an object of add-on key to listing id, the comparison doesn't check the order of the
  // offers.
  expect(Object.fromEntries(offers)).toEqual(expected);
});

type Instead = (request: SentRequest) => Answer | undefined;

/**
 * The optional callback sees requests and may answer them itself. The user type is set before the
 * store is handed out, so each test begins as an owner.
 */
const start = async (instead?: Instead) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'ananya-menon',
    instead,
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  return store;
};

/**
 * Moves the fake clock, not real time. The async form lets promises settle between timers, and act
 * flushes the renders that follow.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test.each([
  ['names it once more', false],
  ['fails', true],
])(
  'a voucher ends, with its banner and the lower price, also when the next answer %s',
  async (_how, fails) => {
    // One minute ahead on the fake clock; the stubbed answer and the voucher share this moment.
    const end = Date.now() + 60_000;
    // The back end’s clock is behind.
    const voucher = {
      id: 1,
      amount: 10,
      discountAmountType: 'percentage',
      expiryDate: end,
      entityType: { name: 'flash_discount_offer' },
    };
    const store = await start(({ url }) => {
      if (!url.includes('/owner-discounts')) return undefined;
      // Before the end both cases get the voucher. From the end on, one case gets a 400 and the
      // other gets the same expired voucher again, and neither may bring the banner back.
      if (fails && Date.now() >= end) return { status: 400, body: {} };
      return { body: { data: { discountList: [voucher] } } };
    });
    await store.send(fetchOwnerDiscountAndVouchers());
    // Takes the first entry of upgradesHomeBanners, so this test relies on the flash voucher
    // standing first in that list.
    const Home = () => {
      const isOffered = useSellerSelector(hasFlashVoucher);
      return (
        <>
          <BannerCarousel cards={isOffered ? upgradesHomeBanners.slice(0, 1) : []} />
          <PackagePriceTag price={{ discountedPrice: 1999.99 }} />
        </>
      );
    };
    renderWith(store, <Home />);
    await settle();
    screen.getByText('10% off all packages');
    // Ten per cent off 1999.99 leaves 1799.991, shown as ₹1800 beside the full price without its
    // fraction.
    expect(screen.getByTestId('packagePrice')).toHaveTextContent('₹1999₹1800');

    const asked = () => store.sent.filter(({ url }) => url.includes('/owner-discounts')).length;
    // Counted after the first load, so that the check at the end sees just the requests made
    // since.
    const before = asked();
    // 30 seconds past the end of the voucher, which is 60 seconds away.
    await pass(90);
    expect(screen.queryByText('10% off all packages')).toBeNull();
    expect(screen.getByTestId('packagePrice')).toHaveTextContent('₹1999');
    expect(asked()).toBe(before + 1);
  },
);

// Follows betterThan: a key without ASSIST leads to ASSISTED, ASSISTED to SUPER_ASSIST, and the
// best package to an empty key, which firstOffer skips.
test.each([
  ['premium', 'ASSISTED'],
  ['assisted', 'SUPER_ASSIST'],
  ['super_assist', undefined],
])('who has the package %s is offered %s', async (package_type, packageType) => {
  const store = await start();
  // The first record has no listing id and is passed over, so the offer has to come from the
  // third. That is why the order is expected to carry id 7.
  store.dispatch(
    setUpsellDiscount([
      { listingInfo: {}, upsellInfo: { amount: 100, package_type } },
      // No package is sold for it.
      { listingInfo: { id: 5, user_flats: [{ is_rent: false }] }, upsellInfo: { amount: 900, package_type } },
      { listingInfo: flat(7), upsellInfo: { amount: 500, package_type } },
    ]),
  );
  // Prices exist for RENT alone, with both packages that can be offered.
  store.dispatch(
    fetchOwnerPackagePriceSuccess({ data: { results: { RENT: { ASSISTED: {}, SUPER_ASSIST: {} } } } }),
  );
  const page = renderWith(store, UpgradeBanner);
  setNavigationRef('SELLER', { current: page.navigation } as never);
  // A query that may find nothing, because the owner of the best package must see no banner.
  const banner = screen.queryByTestId('upsell_banner');
  if (banner) fireEvent.press(banner);
  await settle();
  const params = { packageType, item: { id: 7 }, service: 'rent', originalSource: 'owner_upsell_banner' };
  if (packageType) expect(page.opened.at(-1)).toMatchObject({ name: 'ORDER_REVIEW_SCREEN', params });
  else expect(banner).toBeNull();
  // Takes this page's navigation away again, so the next case doesn't start with it.
  setNavigationRef('SELLER', { current: null });
});

test('an expert can be asked for once the sales team knows the owner', async () => {
  // Read anew on each request, so setting it to false later mends the same store without a
  // restart.
  let isBroken = true;
  const store = await start(({ url }) =>
    isBroken && url.includes('/owner-opportunities') ? { status: 400, body: {} } : undefined,
  );
  renderWith(store, TalkToExpertRow);
  const callbacks = () => store.sent.filter(({ url }) => url.includes('/callback')).length;
  fireEvent.press(screen.getByText('Talk to an expert'));
  await settle();
  // Without an opportunity from the back end, the press must not send a callback.
  expect(callbacks()).toBe(0);

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  // The retry has to leave an opportunity id in the store; the next press then sends exactly one
  // callback.
  expect(HomeSelectors.getOpportunityId(store.getState())).not.toBeNull();
  await pass(1);
  fireEvent.press(screen.getByText('Talk to an expert'));
  await settle();
  expect(callbacks()).toBe(1);
});
