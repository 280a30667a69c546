/*
 * Decides the one ribbon shown above an owner's listing, as plain data that a view can draw. Homes
 * go through a fixed order of cases, while other listings either have a package to name or get no
 * ribbon. Both ways share the step that turns package details into a named ribbon with an end
 * date.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import {
  daysRemaining,
  getAddOnPckgName,
  getPackageDetails,
  showRestrictFreeListingRibbon,
  type PackageLook,
} from '../../packages/listingPackage';
import type { ListingDiscount } from '../../packages/pricing/listingDiscounts';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';

const { ACTIVE_TILL, SERVICE_PG, COMMERCIAL_LC } = SELLER_CONSTANTS;

/** What an owner’s card says of the listing’s package, above all else. */
export type ListingRibbon =
  | { kind: 'renewal'; daysLeft: number }
  | { kind: 'trial' }
  | { kind: 'package'; look: PackageLook; name: string; end: string; hasAddOn: boolean }
  /** One is bought, and begins when the listing goes live … */
  | { kind: 'waiting' }
  /** … or is still to be bought. */
  | { kind: 'unpaid' };

const packageRibbon = (
  { packageName, activeTill, imagebgName }: ReturnType<typeof getPackageDetails>,
  addOn = '',
): ListingRibbon | undefined => {
  const end = formatDate(activeTill);
  // A ribbon needs all three parts; without a name, a look or a readable date there is none.
  if (!packageName || !imagebgName || !end) return undefined;
  const name = addOn ? `${packageName} with ${addOn}` : packageName;
  // For 2027-03-03 the end reads "|  active till 3 Mar '27".
  return { kind: 'package', look: imagebgName, name, end: ACTIVE_TILL + end, hasAddOn: addOn !== '' };
};

/** `renewInfo`: the discount for whoever renews this listing’s package now. */
export const homeRibbon = (
  listing: ListingRecord,
  renewInfo?: ListingDiscount,
): ListingRibbon | undefined => {
  // The order matters: a renewal discount comes before a trial, and a trial before the package's
  // name. If the details make no ribbon, control falls through to the payment cases below.
  if (!isEmpty(listing.flat_slot_details?.[0]?.extra_info)) {
    const details = getPackageDetails(listing);
    if (renewInfo) return { kind: 'renewal', daysLeft: daysRemaining(details.activeTill) };
    if (details.isFreemiumActive) return { kind: 'trial' };
    const ribbon = packageRibbon(details, getAddOnPckgName({ item: listing })?.name);
    if (ribbon) return ribbon;
  }
  if (!showRestrictFreeListingRibbon(listing)) return undefined;
  return { kind: listing.is_listing_ad_package_bought ? 'waiting' : 'unpaid' };
};

/** PG and commercial listings have a package or none. */
export const plainRibbon = (listing: ListingRecord, service: string): ListingRibbon | undefined => {
  const isCommercial = service !== SERVICE_PG;
  // PG keeps its package in the flat slots, any other service in the listing slots; only the first
  // slot is tested.
  const slots = isCommercial ? listing.listing_slot_details : listing.flat_slot_details;
  if (isEmpty(slots?.[0]?.extra_info)) return undefined;
  const details = getPackageDetails(listing, true, isCommercial);
  // A nameless commercial package gets a general name. A nameless PG package keeps the empty one
  // and so gets no ribbon.
  return packageRibbon({
    ...details,
    packageName: details.packageName || (isCommercial ? COMMERCIAL_LC : ''),
  });
};
