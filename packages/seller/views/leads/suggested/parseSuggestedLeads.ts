/*
 * Joins suggested leads to the listings they are about and shapes each pair into a card. Listings
 * are first parsed into a map by id, then each lead looks up its home there, so the cards keep the
 * order of the leads. A lead that finds no home is dropped, and the ids returned are those of the
 * cards alone.
 */
import { SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { isProject, isRent, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getPriceToRender } from '@tavreno/common/domain/listings/listingPrices';
import { getStreetInfo } from '@tavreno/common/domain/listings/listingTexts';
import { PRICE_ON_REQUEST } from '@tavreno/common/shared/format/amountText';
import { recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { parseDedicatedResponse, type ListingDetail } from '../../listings/details/parseDedicatedResponse';
import { formatPrice } from '../../shared/formatPrice';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SuggestedLead, SuggestedLeadCard } from './SuggestedLead';

const { SERVICE_BUY, SERVICE_RENT, LISTING_TYPE_INACTIVE } = SELLER_CONSTANTS;

const serviceOf = (listing: Listing): string => (isRent(listing) ? SERVICE_RENT : SERVICE_BUY);

/** "45lac" and "1,20,00,000" as "45 Lac" and "1.2 Cr". What reads well stays. */
const shortPrice = (price: string): string => {
  // Neither an empty price nor the on-request wording holds an amount to shorten.
  if (!price || price === PRICE_ON_REQUEST) return price;
  if (price.includes(',')) {
    // The commas must go first: Number('1,20,00,000') is NaN, while Number('12000000') can be
    // scaled.
    const { value, suffix } = formatPrice(Number(price.replaceAll(',', '')), 2);
    return [value, suffix].filter(Boolean).join(' ');
  }
  // Only the first letter is touched, and only a small one: "45lac" splits into "45" and "l" and
  // becomes "45 Lac", while "45Lac" comes back unchanged.
  return /[\s-]/.test(price)
    ? price
    : price.replace(/^([^a-z]*)([a-z])/i, (all, amount: string, letter: string) =>
        letter === letter.toLowerCase() ? `${amount} ${letter.toUpperCase()}` : all,
      );
};

const areaOf = (home: ListingDetail): string => {
  if (!isProject(home)) return home.property_area;
  const { minArea, maxArea } = home.areaRange;
  // Compared with undefined so that a bound of 0 still counts.
  if (minArea === undefined || maxArea === undefined) return '';
  return minArea === maxArea ? String(minArea) : `${minArea} - ${maxArea} ${home.unit_of_area || SQ_FT}`;
};

const cardOf = (row: SuggestedLead, home: ListingDetail, isPriceText: boolean): SuggestedLeadCard => ({
  ...row,
  type: home.type,
  name: home.name,
  bhkInfo: home.title,
  coverImageUrl: home.coverImageUrl,
  builtUpArea: areaOf(home),
  price: isPriceText ? shortPrice(home.property_price) : getPriceToRender(home),
  address: getStreetInfo(home, serviceOf(home)),
});

/** The bonus leads of listings that are still there, and their ids. */
export const parseSuggestedLeadData = (
  listings: readonly Listing[],
  rows: readonly SuggestedLead[] = [],
  isPriceText = false,
): { data: SuggestedLeadCard[]; allLeadIds: Readonly<Record<string, true>> } => {
  const homes = new Map<string, ListingDetail>();
  for (const listing of listings) {
    // Ids are compared as text, so a lead's '42' finds a listing numbered 42.
    const id = String(listing.id);
    // Of listings with the same id the first active one wins. Inactive ones stay out of the map,
    // which is what drops their leads below.
    if (listing.status !== LISTING_TYPE_INACTIVE && !homes.has(id))
      homes.set(id, parseDedicatedResponse(listing, serviceOf(listing), true));
  }
  const data = rows.flatMap((row) => {
    const home = homes.get(String(row.service_object_id));
    return home ? [cardOf(row, home, isPriceText)] : [];
  });
  return { data, allLeadIds: Object.fromEntries(data.map(({ lead_id: id }) => [id, true])) };
};

/** For the list of all services. None has a place there yet. */
export const parseSuggestedLeadsRevamp = (rows: unknown): SuggestedLead[] =>
  recordsOf(rows).map((row) => ({ ...(row as SuggestedLead), isSuggestedLead: false }));
