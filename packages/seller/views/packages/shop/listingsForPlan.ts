import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { ListingRecord } from '../../listings/ListingRecord';
import { HomeSelectors } from '../../shared/home';
import { mustBePaid } from '../../shared/mustBePaid';
import { getOwnerListings } from '../../shared/ownerListings';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { PlanChoice, PlanService } from './ownerShop';
import type { ShopWay } from './shopRoutes';

const [, FOR_SOME_LISTINGS] = SELLER_CONSTANTS.OFFER_TYPE;
const PG = 3;
const TO_LET = 1;

type Id = number | string;
type Some = Partial<ListingRecord>;

/** Under which its packages are sold. */
export const planServiceOf = ({
  property_category_id: category,
  user_flats: flats,
  service_id: id,
}: Some): PlanService => {
  if (Number(category) === PG) return 'PG';
  return flats?.[0]?.is_rent || Number(id) === TO_LET ? 'RENT' : 'SELL';
};

const isSoldAs = (listing: Some, { service, isCommercial }: Omit<PlanChoice, 'packageType'>): boolean =>
  planServiceOf(listing) === service &&
  (listing.is_commercial === true ||
    String(listing.property_category_id) === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id) === isCommercial;

const withIds = (listings: readonly ListingRecord[], ids: readonly Id[]): readonly ListingRecord[] =>
  ids.flatMap((id) => {
    const listing = listings.find((one) => wordOf(one.id) === String(id));
    return listing ? [listing] : [];
  });

/** Those that go live only with a package of that service. */
export const getPayableListings = (
  state: SellerState,
  shelf: Omit<PlanChoice, 'packageType'>,
): readonly ListingRecord[] =>
  getOwnerListings(state).filter((listing) => mustBePaid(listing) && isSoldAs(listing, shelf));

/** The listing that waits to go live, if such a package is for it. */
export const getWaitingListing = (
  state: SellerState,
  { statusUpdateData }: ShopWay,
  choice: PlanChoice,
): ListingRecord | undefined => {
  if (!statusUpdateData) return undefined;
  const { body, listingInfo } = statusUpdateData;
  const known = [...(listingInfo?.id ? [listingInfo as ListingRecord] : []), ...getOwnerListings(state)];
  return withIds(known, [body.id]).find((listing) => isSoldAs(listing, choice));
};

/** Those that the offer is for with which an owner has come. */
const getOfferedIds = (state: SellerState): readonly Id[] =>
  HomeSelectors.getOwnerOffers(state).find(({ category }) => category === FOR_SOME_LISTINGS)?.listingIds ??
  [];

/** For which listings a chosen package may be. With several, its owner says for which one. */
export const getListingsForPlan = (
  state: SellerState,
  way: ShopWay,
  choice: PlanChoice,
): readonly ListingRecord[] => {
  const recommendedFor = way.isRecommendedFlow
    ? withIds(getOwnerListings(state), way.listingId ?? []).find((listing) => isSoldAs(listing, choice))
    : undefined;
  if (recommendedFor) return [recommendedFor];
  const payable = getPayableListings(state, choice);
  return way.originalSource === FOR_SOME_LISTINGS ? withIds(payable, getOfferedIds(state)) : payable;
};
