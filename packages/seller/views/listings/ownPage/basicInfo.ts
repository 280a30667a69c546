/*
 * Works out the title, price, facts and address at the head of a listing's page. One entry point
 * chooses between three readers, for commercial listings, PGs and homes, because each kind keeps
 * these in different fields. They share small writers that yield an empty text for an unknown
 * value, so no lone unit or rupee sign is shown.
 */
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { textsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isPlot } from '../card/listingFacts';
import {
  formatOfferings,
  getPgAddress,
  getPgName,
  getPgPriceRange,
  type PgOffering,
} from '../../shared/pgListing';
import type { ListingRecord } from '../ListingRecord';
import { getFurnishLabelFromId, getPropertyLabelFromId } from '../photos/propertyLabels';
import { getBhkNameFromId } from '../propertyMaps/mappings';

/** What a listing’s page says first. Empty where nothing is known. */
export interface BasicInfo {
  title: string;
  price: string;
  /**
   * An unknown fact stays in the list as an empty text, so each fact keeps its place: a PG without
   * an area gives an empty text and then its rooms.
   */
  facts: readonly string[];
  address: string;
}

const { SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
const LONG = 32;

/**
 * A text of 32 characters stays whole; one of 33 is cut to 32 and gets the ellipsis.
 */
const shorten = (text: string): string => (text.length > LONG ? `${text.slice(0, LONG)}…` : text);

/**
 * A unit that is absent or not in the table falls back to square feet.
 */
const unitOf = ({ area_unit: unit }: ListingRecord): string => AVAILABLE_AREA_UNITS[wordOf(unit)] ?? SQ_FT;
/**
 * The && returns the empty word itself when there is no area, so the unit is never written alone.
 */
const areaOf = (area: unknown, listing: ListingRecord): string =>
  wordOf(area) && `${wordOf(area)} ${unitOf(listing)}`;
/**
 * A leading rupee sign is taken off before the commas are put in and one sign is added, so "₹
 * 4500" and "4500" read alike.
 */
const rateOf = (rate: unknown, listing: ListingRecord): string =>
  wordOf(rate) && `₹${numberWithCommas(wordOf(rate).replace(/^₹\s*/, ''))} / ${unitOf(listing)}`;
/**
 * Takes amounts that are already formatted, with or without the sign: "₹ 6,000" and "6,000" both
 * give "₹ 6,000".
 */
const priceOf = (price: unknown): string => wordOf(price) && `₹ ${wordOf(price).replace(/^₹\s*/, '')}`;

const commercialInfo = (listing: ListingRecord, service: string): BasicInfo => {
  // Decides the price field, and also whether a rate per area is told: only when not to let.
  const isToLet = service === SERVICE_RENT;
  const own = fieldsOf(listing.user_flats?.[0]?.user_flat_details);
  // Only the first text of the address is used, and the street stands in when there is none.
  const [address] = textsIn(listing.address);
  return {
    title: textOf(listing.title),
    price: priceOf(isToLet ? listing.formatted_expected_rent || own.formatted_rent : listing.formatted_price),
    facts: [
      areaOf(listing.super_built_up_area, listing),
      isToLet ? '' : rateOf(listing.per_unit_rate, listing),
    ],
    address: address ?? textOf(listing.street_info),
  };
};

const pgInfo = (listing: ListingRecord): BasicInfo => {
  const offerings = Object.values(fieldsOf(listing.offerings)) as PgOffering[];
  const { minPrice, maxPrice } = getPgPriceRange(offerings, true);
  // priceOf brings both ends to one form, and slice(2) takes its "₹ " off again so that the sign
  // is written once for the range. The Set merges equal ends: 6000 and 6000 give "₹ 6,000", while
  // 6000 and 9000 give "₹ 6,000 - 9,000". Unknown ends are filtered out.
  const prices = [...new Set([minPrice, maxPrice].map((price) => priceOf(price).slice(2)).filter(Boolean))];
  return {
    title: getPgName(listing) || textOf(listing.title),
    price: prices.length ? `₹ ${prices.join(' - ')}` : '',
    facts: [areaOf(listing.built_up_area, listing), shorten(formatOfferings(offerings, false).join(', '))],
    address: getPgAddress(listing),
  };
};

const homeInfo = (listing: ListingRecord, service: string): BasicInfo => {
  // Prices and the rate come from the seller's own record, the first of user_flats, and not from
  // the listing itself.
  const own = fieldsOf(listing.user_flats?.[0]?.user_flat_details);
  const flat = fieldsOf(listing.flat_details);
  const { apartment_type_id: size, property_type_id: type } = listing;
  const isToLet = service === SERVICE_RENT;
  // A plot has no building to measure, so its own area is told.
  const area = isPlot(type) ? listing.plot_area : listing.built_up_area;
  return {
    title: [size === undefined ? '' : getBhkNameFromId(size), getPropertyLabelFromId(type)]
      .filter(Boolean)
      .join(' '),
    price: priceOf(isToLet ? own.formatted_rent : own.formatted_price),
    facts: [
      areaOf(area, listing),
      isToLet
        ? getFurnishLabelFromId(flat.furnish_type_id ?? listing.furnish_type_id)
        : rateOf(own.per_square_feet_rate_buy, listing),
    ],
    address: textOf(flat.street_info) || textOf(listing.street_info),
  };
};

/** What it is, what it costs, how large it is, and where. */
export const getBasicInfo = (listing: ListingRecord, service: string): BasicInfo => {
  // Must come first: a commercial listing is read as such whatever its service.
  if (listing.is_commercial) return commercialInfo(listing, service);
  return service === SERVICE_PG ? pgInfo(listing) : homeInfo(listing, service);
};
