/*
 * Turns the raw `sellers_info` of a listing into what a card says about its seller: plan, label,
 * badge, picture and button title. Apart from the sorting, the uuids and the button title for
 * several sellers, the first record stands for the home, so the order of the list matters.
 * `getSubscriptionType` decides who counts as paying, and `sellerLook` builds label and badge on
 * its answer. The records come unchecked from the back end, so their fields are read through
 * helpers.
 */
import { APP_CONSTANTS } from '../../../shared/constants/APP_CONSTANTS';
import { LISTING_ORDER_SUBSCRIPTION_TYPES, USER_TYPE } from '../../../shared/constants/vocabulary';
import { textOf, type AnswerFields } from '../../../shared/utilities/answerFields';
import { getImageUrlWithSize } from '../../../shared/utilities/imageLinks';
import { isEmpty } from '../../../shared/utilities/isEmpty';
import { recordsIn, textsIn, wordOf, type Listing } from '../listingFields';
import { CARD_IMAGES } from './CARD_IMAGES';

/** Who sells a home, as the back end tells it. */
export type Seller = AnswerFields;
type Sellers = readonly Seller[] | null | undefined;

const { OWNER_ID, PREMIUM, PREMIUM_PLUS, PREMIUM_FC, PREMIUM_PLUS_FC } = APP_CONSTANTS;
const { OWNER_PC: OWNER, BUYER_PC: BUYER } = USER_TYPE;
const LANDLORD = 'Landlord';
const EXPERT = USER_TYPE.TAVRENO_EXPERT_AGENT_PC;

const PREMIUM_LISTINGS: readonly unknown[] = [
  PREMIUM_FC,
  PREMIUM_PLUS_FC,
  LISTING_ORDER_SUBSCRIPTION_TYPES.PREMIUM_PLUS,
];
/**
 * Compares exactly, so a plan in another spelling or case doesn't count.
 */
export const isPremiumListingType = (subscription: unknown): boolean =>
  PREMIUM_LISTINGS.includes(subscription);

/**
 * `Number` accepts the id as a number or as digits in a string. A missing id becomes NaN, which
 * equals nothing.
 */
export const isOwner = ({ contact_person_id: id }: Seller): boolean => Number(id) === OWNER_ID;

export interface SubscriptionType {
  hasAdTag: boolean;
  /**
   * Empty for a paying agent of a home that isn't commercial, so test `hasAdTag` to learn whether
   * somebody pays.
   */
  type: string;
  badgeImage: number | null;
}

const paying = (type: string): SubscriptionType => ({
  hasAdTag: true,
  type,
  badgeImage: CARD_IMAGES.primeBrokerBadge,
});

/** What the seller of a home pays for. */
export const getSubscriptionType = ({ item }: { item?: Listing | null }): SubscriptionType => {
  const sellers = recordsIn(item?.sellers_info);
  // Without sellers an empty record stands in, which is no owner and has no plan, so the checks
  // below fall through to the last line.
  const [seller = {}] = sellers;
  const subscription = seller.listing_order_subscription_type;
  const isCommercial = Boolean(item?.isCommercial);
  const isPremium = isPremiumListingType(subscription);
  // The owner's checks have to come before the commercial one: an owner of an office on the higher
  // plan would otherwise be given `PREMIUM`.
  if (isOwner(seller) && subscription === PREMIUM_FC) return paying(PREMIUM);
  if (isOwner(seller) && subscription === PREMIUM_PLUS_FC) return paying(PREMIUM_PLUS);
  if (isCommercial && (seller.is_commercial_zireruzi || isPremium)) return paying(PREMIUM);
  // An agent's plan counts only if no second seller shares the home. The commercial check above
  // has no such limit.
  if (!isOwner(seller) && !isCommercial && sellers.length < 2 && isPremium) return paying('');
  return { hasAdTag: false, type: '', badgeImage: null };
};

/**
 * Passes no `isCommercial`, so the rules for homes apply and two paying agents give false.
 */
export const profileImageBadgeHookHelper = (sellers: Sellers): boolean =>
  getSubscriptionType({ item: { sellers_info: sellers } }).hasAdTag;

const thumbnailOf = ({ profile_picture_url: url }: Seller): string => getImageUrlWithSize(textOf(url));

/**
 * Gives a remote source if the seller has a picture, otherwise the number of a bundled image.
 * React Native takes both as an image source.
 */
export const getProfileImageHookHelper = (sellers: Sellers): { uri: string } | number => {
  const uri = thumbnailOf(recordsIn(sellers)[0] ?? {});
  return uri ? { uri } : CARD_IMAGES.brokerProfile;
};

/**
 * `trim` is for an empty label, which would leave a space after "Prime".
 */
const primeLabel = (label: string): string => (label === OWNER ? label : `Tavreno Prime ${label}`.trim());

/** What the first seller is called. */
export const getProfileBrandTagNames = (sellers: Sellers, label = '', hasAdTag = false): string | null => {
  const [seller] = recordsIn(sellers);
  // An empty record is treated like a missing one. Null tells the caller that there is no seller,
  // unlike an empty label.
  if (!seller || isEmpty(seller)) return null;
  if (seller.is_certified) return EXPERT;
  const shown = label || textOf(seller.seller_label);
  return hasAdTag || seller.is_zireruzi ? primeLabel(shown) : shown;
};

export const getContactButtonTitle = (listing?: Listing | null): string => {
  // Without a list the number of sellers is unknown, hence the plural. An empty list passes on and
  // ends as "Contact Seller".
  if (!Array.isArray(listing?.sellers_info)) return 'Contact Sellers';
  const sellers = recordsIn(listing.sellers_info);
  if (sellers.length > 1) return 'Contact Sellers';
  return `Contact ${textOf(sellers[0]?.seller_label) || 'Seller'}`;
};

export const getDefaultSellerIcon = (label: unknown): number =>
  label === OWNER || label === BUYER || label === LANDLORD
    ? CARD_IMAGES.buyerProfile
    : CARD_IMAGES.brokerProfile;

export const getSellerName = (listing?: Listing | null): string =>
  textOf(recordsIn(listing?.sellers_info)[0]?.name);

export const getSellerProfileUUIDs = (listing?: Listing | null): string[] =>
  textsIn(recordsIn(listing?.sellers_info).map(({ profile_uuid: uuid }) => uuid));

/** The owner first, then the others by their labels. Equals stay in their order. */
export const sortSellers = (sellers: Sellers, key = 'seller_label', first: string = OWNER): Seller[] =>
  recordsIn(sellers).toSorted((one, other) => {
    const [a, b] = [wordOf(one[key]), wordOf(other[key])];
    // For "Owner" against "Agent" the first part is 0 - 1 = -1, which puts the owner in front. If
    // both or neither are `first` it is 0, and the labels decide.
    return Number(b === first) - Number(a === first) || (a < b ? -1 : Number(a > b));
  });

/** The seller of a row of a card: one picture, one label, one badge. */
export const sellerLook = (
  sellers: Sellers,
  { isCommercial = false, pgSellerLabel = '' }: { isCommercial?: boolean; pgSellerLabel?: string } = {},
) => {
  const [seller] = recordsIn(sellers);
  const { hasAdTag } = getSubscriptionType({ item: { sellers_info: sellers, isCommercial } });
  // Offices have a certificate field of their own, so being certified for homes doesn't count
  // there.
  const isCertified = Boolean(isCommercial ? seller?.is_commercial_certified : seller?.is_certified);
  const isPrime = hasAdTag || Boolean(seller?.is_zireruzi);
  const own = pgSellerLabel || textOf(seller?.seller_label);

  const labelOf = (): string => {
    if (!seller) return '';
    if (isCertified) return EXPERT;
    // For an office the label depends on the plan alone; `is_zireruzi` is looked at only for other
    // homes.
    if (isCommercial) return hasAdTag ? APP_CONSTANTS.TAVRENO_PREMIUM_AGENT : own;
    return isPrime ? primeLabel(own) : own;
  };
  // Being certified is checked first, so a certified owner gets that badge and not the owner's.
  const badgeOf = (): number | undefined => {
    if (isCertified) return CARD_IMAGES.badgeCertified;
    if (!isPrime) return undefined;
    return seller && isOwner(seller) ? CARD_IMAGES.verifiedOwnerBadge : CARD_IMAGES.primeBrokerBadge;
  };

  return {
    name: textOf(seller?.name),
    label: labelOf(),
    badge: badgeOf(),
    picture: thumbnailOf(seller ?? {}),
    defaultPicture: getDefaultSellerIcon(seller?.seller_label),
    isCertified,
  };
};
