import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { OfferCoupon, OwnerOffer } from '../pricing/offers';
import { getFlashData, getFlashDis } from '../pricing/vouchers';

const [FOR_ALL_LISTINGS] = SELLER_CONSTANTS.OFFER_TYPE;

/** For what an owner chooses an offer, and whether a link has promised one. */
export interface OfferWish {
  readonly item?: Partial<ListingRecord>;
  readonly originalSource?: string;
  readonly hasDeeplinkDiscount?: boolean;
  readonly deepLinkCouponCode?: string;
}

const codeOf = ({ coupons }: OfferCoupon = {}): string => wordOf(coupons?.[0]?.code).toUpperCase();

export const isSameOffer = (one: OfferCoupon | undefined, other: OfferCoupon | undefined): boolean =>
  codeOf(one) !== '' && codeOf(one) === codeOf(other);

/** What a link has promised. Nothing, when it isn't for this owner. */
export const getPromisedOffer = (
  state: SellerState,
  { hasDeeplinkDiscount = false, deepLinkCouponCode = '' }: OfferWish,
): OfferCoupon | undefined =>
  hasDeeplinkDiscount && deepLinkCouponCode
    ? HomeSelectors.getGenericDiscountOwner(state).find((offer) => codeOf(offer) === deepLinkCouponCode)
    : undefined;

/** The offers among which an owner chooses for a listing: those for it alone come first. */
export const getOwnerOffers = (state: SellerState, wish: OfferWish): readonly OwnerOffer[] => {
  const { item, originalSource } = wish;
  const { shouldShowVoucher, voucherData } = HomeSelectors.getFlashDiscountData(state);
  const promised = getPromisedOffer(state, wish);
  const offers = HomeSelectors.getOwnerOffers(state).filter(({ coupon }) => coupon?.coupons?.length);
  const ofListing = [
    ...(shouldShowVoucher ? [{ coupon: getFlashData(getFlashDis(voucherData)) }] : []),
    ...(promised ? [{ coupon: promised }] : []),
    ...offers.filter(({ listingIds }) => listingIds?.some((id) => String(id) === String(item?.id))),
  ];
  const ofAll = offers.filter(({ listingIds }) => !listingIds?.length);
  // Whoever has come for an offer of that kind finds it on top.
  const chosen = HomeSelectors.getSelectedOffer(state);
  const isWanted =
    originalSource === FOR_ALL_LISTINGS &&
    offers.some(({ category, coupon }) => category === FOR_ALL_LISTINGS && isSameOffer(coupon, chosen));
  return isWanted ? [...ofAll, ...ofListing] : [...ofListing, ...ofAll];
};

interface Preselection extends OfferWish {
  readonly autoSelectBestOffer?: boolean;
  readonly bestPreSelectOffer?: OfferCoupon | null;
}

/**
 * The offer that is chosen for an owner who hasn't chosen: what a link has promised, the best one, or the voucher that
 * runs out. Nothing when one is chosen already, or none of those holds for the listing.
 */
export const getOfferToSelect = (
  state: SellerState,
  { autoSelectBestOffer = false, bestPreSelectOffer, ...wish }: Preselection,
): { readonly offer: OfferCoupon; readonly isPromised: boolean } | undefined => {
  const offers = getOwnerOffers(state, wish).flatMap(({ coupon }) => (coupon ? [coupon] : []));
  const chosen = HomeSelectors.getSelectedOffer(state);
  const promised = getPromisedOffer(state, wish);
  // The page before may have reckoned with what was promised: it still has to be told of.
  if (!isSameOffer(promised, chosen) && offers.some((offer) => isSameOffer(offer, chosen))) return undefined;

  if (promised) return { offer: promised, isPromised: true };
  const offer = autoSelectBestOffer
    ? offers.find((one) => isSameOffer(one, bestPreSelectOffer ?? undefined))
    : offers.find(({ coupons }) => coupons?.[0]?.isflashVoucher);
  return offer && { offer, isPromised: false };
};
