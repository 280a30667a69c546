/*
 * Turns a listing into the texts and flags for its owner's card. ownerCardFacts gathers them in
 * one go from the listing, its status and its package, and areaLineOf and expiryLineOf then make
 * lines out of them. Nothing here keeps state or changes the listing. A text that can't be had is
 * mostly an empty string, which the callers take as a sign to leave it out.
 */
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getFormattedDate, getPrice, getTitle } from '../../listings/card/listingNames';
import { getPgName, getPgPriceRange, type PgOffering } from '../../shared/pgListing';
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { mustBePaid } from '../../shared/mustBePaid';
import {
  daysRemaining,
  getPackageDetails,
  hasLivePackage,
  isListActive,
} from '../../packages/listingPackage';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const {
  EXPIRING_IN_DAYS,
  FREE_PLAN,
  LISTING_EXPIRED_ON,
  LISTING_EXPIRING_ON,
  LISTING_TYPE_INACTIVE,
  PKG_EXPIRY_TEXT,
  SERVICE_PG,
} = SELLER_CONSTANTS;

/** What an owner’s card says of a listing. */
export interface OwnerCardFacts {
  readonly planTag: string;
  /**
   * Asks for an end date as well as a live package that isn't freemium, so expiryLineOf can use
   * packageExpiryDate without checking it.
   */
  readonly hasPaidPackage: boolean;
  readonly packageExpiryDate: string;
  readonly isExpired: boolean;
  /**
   * Needs an active listing. The mark may then stand on the listing or on its first flat.
   */
  readonly isExpiringSoon: boolean;
  /**
   * Counted from the first flat, and shown only if isExpiringSoon holds.
   */
  readonly daysLeft: number;
  readonly expiryDate: string;
  /** It isn’t live yet: neither it nor its plan can run out. */
  readonly isSecondaryPlan: boolean;
  /** No plan runs: it goes live only with a package that is still to be bought, or is over. */
  readonly hidePlanTag: boolean;
  readonly addressText: string;
  /**
   * Empty for a PG, so that areaLineOf gives the price alone.
   */
  readonly areaValue: string;
  readonly secondValue: string;
}

/** What it is: “2 BHK Apartment”, or the name of a PG. */
export const ownerListingName = (listing: ListingToChoose): string => {
  // A commercial listing takes the other way even under SERVICE_PG. For a PG, the first name that
  // isn't empty wins.
  if (listing.serviceKey === SERVICE_PG && !isCommercial(listing))
    return textOf(listing.pg_name) || getPgName(listing) || textOf(listing.title);
  return getTitle(listing, { isCommercial: isCommercial(listing) });
};

/** Its name may tell the locality already. */
const addressOf = (listing: ListingToChoose): string => {
  const [name, locality] = [ownerListingName(listing), textOf(listing.locality_name)];
  // “2 BHK Apartment”, “Baner” and “Pune” are joined with commas. If the name were “Flat in
  // Baner”, the locality would drop out: “Flat in Baner, Pune”. Empty parts leave no stray comma.
  return [name, name.includes(locality) ? '' : locality, textOf(listing.city_name)]
    .filter(Boolean)
    .join(', ');
};

const priceOf = (listing: ListingToChoose): string => {
  if (listing.serviceKey !== SERVICE_PG || isCommercial(listing))
    return getPrice(listing, listing.serviceKey, { isCommercial: isCommercial(listing) });
  const { minPrice, maxPrice } = getPgPriceRange(
    Object.values(listing.flat_offerings ?? {}) as PgOffering[],
    true,
  );
  // The set merges equal prices, so a PG with a single price shows it once and not as a range. If
  // one end is missing, the other stands alone.
  return [...new Set([minPrice, maxPrice].filter(Boolean))].join(' - ');
};

/**
 * planTag falls back on FREE_PLAN, but hidePlanTag looks at the package name itself. An expired
 * listing without a package therefore hides the tag, although planTag isn't empty.
 */
export const ownerCardFacts = (listing: ListingToChoose): OwnerCardFacts => {
  const { packageName, activeTill, isFreemiumActive } = getPackageDetails(
    listing,
    true,
    isCommercial(listing),
  );
  const packageExpiryDate = activeTill ? formatDate(activeTill, false, true) : '';
  const isExpired = listing.status === LISTING_TYPE_INACTIVE;
  return {
    planTag: packageName || FREE_PLAN,
    hasPaidPackage: hasLivePackage(listing) && !isFreemiumActive && packageExpiryDate !== '',
    packageExpiryDate,
    isExpired,
    isExpiringSoon:
      isListActive(listing) && Boolean(listing.expiring_soon || listing.user_flats?.[0]?.expiring_soon),
    daysLeft: daysRemaining(listing.user_flats?.[0]?.expiry_date),
    expiryDate: getFormattedDate(listing, true),
    isSecondaryPlan: !isExpired && !isListActive(listing),
    hidePlanTag: mustBePaid(listing) || (isExpired && !packageName),
    addressText: addressOf(listing),
    areaValue: listing.serviceKey === SERVICE_PG ? '' : wordOf(listing.area),
    secondValue: priceOf(listing),
  };
};

/** "950 sq.ft. | ₹ 45.5 L" */
export const areaLineOf = (
  { areaValue, secondValue }: OwnerCardFacts,
  { area_unit: unit }: ListingToChoose,
): string =>
  areaValue
    ? `${areaValue} ${AVAILABLE_AREA_UNITS[wordOf(unit)] ?? SQ_FT}${secondValue && ` | ${secondValue}`}`
    : secondValue;

/** How the line about the end looks. */
export type ExpiryLook = 'paid' | 'expiry' | 'soon' | 'plain';

/** Until when the listing, or its package, lasts. Nothing for one whose end nobody knows. */
export const expiryLineOf = (
  facts: OwnerCardFacts,
  isCompact = false,
): { text: string; look: ExpiryLook } | undefined => {
  const { hasPaidPackage, packageExpiryDate, isExpired, isExpiringSoon, daysLeft, expiryDate } = facts;
  // The package goes first: an expired listing whose package still runs shows the end of the
  // package.
  if (hasPaidPackage)
    return { text: PKG_EXPIRY_TEXT(packageExpiryDate), look: isCompact ? 'paid' : 'expiry' };
  // Holds back the countdown too, although that one prints no date.
  if (!expiryDate) return undefined;
  if (isExpired) return { text: LISTING_EXPIRED_ON(expiryDate), look: 'expiry' };
  if (isExpiringSoon) return { text: EXPIRING_IN_DAYS(daysLeft), look: 'soon' };
  // A listing that is neither expired nor active gets no line, even if it has a date.
  return facts.isSecondaryPlan ? undefined : { text: LISTING_EXPIRING_ON(expiryDate), look: 'plain' };
};
