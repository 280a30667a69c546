/*
 * Checks which offers a listing gets, in what order, and which one is chosen beforehand. Each test
 * fills a real store with the seller slices through the offer actions, without epics, and then
 * calls the selectors on its state. Listing 5 is the one being asked about throughout.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import type { OfferCoupon, OwnerOffer } from '../pricing/offers';
import { getOfferToSelect, getOwnerOffers, type OfferWish } from './getOwnerOffers';
import {
  fetchOwnerFestiveDisountSuccess,
  flashDiscountFetchedSuccess,
  setGenericDiscount,
  setSelectedOffer,
} from './offerActions';

const [FOR_ALL] = SELLER_CONSTANTS.OFFER_TYPE;

const couponOf = (code: string): OfferCoupon => ({ coupons: [{ code }] });
const offer = (couponCode: string, more: OwnerOffer = {}): OwnerOffer => ({
  couponCode,
  coupon: couponOf(couponCode),
  ...more,
});

const start = () => {
  const store = createBundleStore({ slices: sellerSlices, epics: [] });
  store.dispatch(
    flashDiscountFetchedSuccess({
      shouldShowVoucher: true,
      voucherData: [{ id: 1, amount: 10, entityType: { name: 'flash_discount_offer' } }],
    }),
  );
  // The ids are strings in some offers and numbers in others, since both have to match the
  // listing's numeric 5. EMPTY has no coupon, so it must never show up.
  const offers = [
    offer('ALL', { category: FOR_ALL }),
    offer('THIS', { listingIds: ['5'] }),
    offer('THIS2', { listingIds: [5, 6] }),
    offer('OTHER', { listingIds: ['6'] }),
    { couponCode: 'EMPTY' },
  ];
  store.dispatch(fetchOwnerFestiveDisountSuccess({ offers }));
  store.dispatch(setGenericDiscount({ genericDiscount: [couponOf('LINK')] }));
  const codes = (wish: OfferWish) =>
    getOwnerOffers(store.getState(), { item: { id: 5 }, ...wish }).map(
      ({ coupon }) => coupon?.coupons?.[0]?.code,
    );
  return { ...store, codes };
};

test('a listing has all offers for it, and whoever comes for a general one finds that first', () => {
  const { codes, dispatch } = start();
  // Voucher first, then the offers that name listing 5, then the one without listings. OTHER names
  // only listing 6 and drops out.
  expect(codes({})).toEqual(['FLASH10', 'THIS', 'THIS2', 'ALL']);
  expect(codes({ hasDeeplinkDiscount: true, deepLinkCouponCode: 'LINK' })).toContain('LINK');
  dispatch(setSelectedOffer(couponOf('ALL')));
  // ALL is both the chosen offer and of the general category, so the offers for all listings move
  // ahead of the listing's own.
  expect(codes({ originalSource: FOR_ALL })[0]).toBe('ALL');
});

test('an owner who hasn’t chosen gets what a link has promised, the best offer, or the voucher', () => {
  const { getState, dispatch } = start();
  const first = (wish: Parameters<typeof getOfferToSelect>[1]) =>
    getOfferToSelect(getState(), { item: { id: 5 }, ...wish })?.offer.coupons?.[0]?.code;
  const best = { autoSelectBestOffer: true, bestPreSelectOffer: couponOf('THIS2') };
  // The promise wins although a best offer is asked for as well.
  expect(first({ ...best, hasDeeplinkDiscount: true, deepLinkCouponCode: 'LINK' })).toBe('LINK');
  expect(first(best)).toBe('THIS2');
  // OTHER isn't offered for listing 5, and the voucher doesn't step in for a best offer that can't
  // be found.
  expect(first({ ...best, bestPreSelectOffer: couponOf('OTHER') })).toBeUndefined();
  expect(first({})).toBe('FLASH10');
  dispatch(setSelectedOffer(couponOf('OTHER')));
  // A chosen offer that doesn't hold for this listing counts as no choice, so the voucher is still
  // proposed.
  expect(first({})).toBe('FLASH10');
  dispatch(setSelectedOffer(couponOf('ALL')));
  // ALL holds for each listing, so this choice stands and nothing is proposed over it.
  expect(first(best)).toBeUndefined();
});
