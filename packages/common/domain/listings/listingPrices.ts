/*
 * Turns the price fields of a home into the text on its card. getPropPrice lets priceOf pick one
 * source, strips its rupee signs and puts a single one back; getPriceToRender adds the month for
 * rentals. Rates per area take a separate path: getRatePerArea yields a number still to be
 * formatted or a text already written, and getFormattedPerSqftPrice tells them apart by type.
 */
import {
  addRupeeSymbol,
  getFormattedPrice,
  PRICE_ON_REQUEST,
  removeRupeeSymbolFromAmount,
} from '../../shared/format/amountText';
import { formatPrice } from '../../shared/format/formatPrice';
import { numberOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { AVAILABLE_AREA_UNITS, getAreaUnit, SQ_MT, SQ_YD } from './areaUnits';
import { firstConfigOf, isRent, isResaleProp, recordsIn, wordOf, type Listing } from './listingFields';

const SQUARE_METRES_A_FOOT = 0.092903;
const SQUARE_FEET_A_YARD = 9;

interface PriceParts {
  withRupee?: boolean;
  /** Of a range, its upper end alone. */
  isMaximumOnly?: boolean;
}

/**
 * A range comes first, then the first config. Without a config even the listing's own price is
 * ignored, and the empty result becomes "Price On Request" in getPropPrice.
 */
const priceOf = (listing: Listing, isMaximumOnly: boolean): string => {
  const least = isMaximumOnly ? '' : wordOf(listing.formatted_min_price);
  const most = wordOf(listing.formatted_max_price);
  if (least && most && least !== most) return `${least} - ${most}`;
  if (least || most) return least || most;
  const config = firstConfigOf(listing);
  if (isEmpty(config)) return '';
  if (isResaleProp(listing)) return wordOf(config.formatted_price);
  return getFormattedPrice(wordOf(listing.price) || wordOf(config.price), false);
};

/** What a home costs, with one rupee sign in front at most. */
export const getPropPrice = (
  listing: Listing,
  { withRupee = true, isMaximumOnly = false }: PriceParts = {},
): string => {
  // Checked ahead of the request flag, so a commercial home with its own price shows it even when
  // flagged. It's returned as it stands, whatever withRupee says.
  const own = wordOf(listing.property_price);
  if (listing.isComm && own) return own;
  if (listing.price_on_request) return PRICE_ON_REQUEST;
  const price = removeRupeeSymbolFromAmount(priceOf(listing, isMaximumOnly)) || PRICE_ON_REQUEST;
  return withRupee ? addRupeeSymbol(price) : price;
};

export const getPriceToRender = (listing: Listing): string => {
  const price = getPropPrice(listing);
  return isRent(listing) && price !== PRICE_ON_REQUEST ? `${price}/ Month` : price;
};

interface PriceConfig {
  value: number[];
  displayValue: string;
}

/** From the cheapest bed or room of a PG to the dearest. */
export const getPriceConfig = (listing: Listing): PriceConfig | null => {
  const offers = recordsIn(listing.flat_offerings_data).map(({ price, display_occupancy_type: room }) => {
    const amount = numberOf(price);
    const figure = formatPrice(amount, { precision: 2, noNotation: true });
    return { amount, text: `${figure}/${room === 'Private Room' ? 'room' : 'bed'}` };
  });
  const [first, ...others] = offers;
  if (!first) return null;
  // The strict comparison keeps the earlier offer on a tie: a bed and then a room at 12,000 read
  // as the price of the bed.
  const low = others.reduce((best, offer) => (offer.amount < best.amount ? offer : best), first);
  const high = others.reduce((best, offer) => (offer.amount > best.amount ? offer : best), first);
  // An amount of zero at either end voids the whole range, so 0 and 8,000 give null.
  if (!low.amount || !high.amount) return null;
  return low.amount === high.amount
    ? { value: [low.amount], displayValue: low.text }
    : { value: [low.amount, high.amount], displayValue: `${low.text} — ${high.text}` };
};

/** What a square foot costs, told for the unit in which the listing tells its area. */
export const getformattedPricePerArea = ({
  rate,
  unit,
}: {
  rate: number | string;
  unit: unknown;
}): number => {
  // parseInt stops at a comma, so '5,000' would read as 5 without the replacement. Decimals are
  // cut off.
  const whole = Number.parseInt(String(rate).replaceAll(',', ''), 10);
  const shown = AVAILABLE_AREA_UNITS[wordOf(unit)];
  // 5,000 a square foot becomes about 53,820 a square metre, or 45,000 a square yard. A unit that
  // isn't known leaves the rate as it is.
  if (shown === SQ_MT) return whole / SQUARE_METRES_A_FOOT;
  return shown === SQ_YD ? whole * SQUARE_FEET_A_YARD : whole;
};

/** The bare rate: a number, or a text that the back end has written. Empty when there is none to show. */
export const getRatePerArea = (listing: Listing): number | string => {
  if (listing.price_on_request) return '';
  const config = firstConfigOf(listing);
  // The config's rates go before the listing's. Zero and texts without a leading number are
  // skipped, so a later field can still supply the rate.
  const rate = [
    config.per_sqft_rate,
    config.per_unit_rate,
    listing.min_per_sqft_rate,
    listing.min_per_unit_rate,
  ]
    .map(wordOf)
    .find((told) => Number.parseInt(told.replaceAll(',', ''), 10) > 0);
  const written = wordOf(listing.formatted_per_sqft_rate) || wordOf(listing.formatted_per_unit_rate);
  // A numeric rate is converted to the listing's unit, a written one is passed on unconverted.
  if (listing.show_per_sqft_rate === true && (rate || written))
    return rate ? getformattedPricePerArea({ rate, unit: listing.area_unit }) : written;
  // Past this point only resale homes have a fallback, which doesn't ask show_per_sqft_rate.
  if (!isResaleProp(listing)) return '';
  return (
    wordOf(config.formatted_per_sqft_rate) ||
    wordOf(listing.formatted_avg_per_unit_rate) ||
    wordOf(config.formatted_per_unit_rate)
  );
};

/** ₹ 5.00k per sq.ft. */
export const getFormattedPerSqftPrice = (listing: Listing, joiner = 'per'): string => {
  const rate = getRatePerArea(listing);
  if (rate === '') return '';
  const price =
    typeof rate === 'number'
      ? formatPrice(rate, { showUnit: true, precision: 2, showUnitInLowercase: true })
      : addRupeeSymbol(removeRupeeSymbolFromAmount(rate));
  return `${price} ${joiner} ${getAreaUnit(listing)}`;
};

export const getPerSqftPrice = (listing: Listing): string => {
  const rate = wordOf(listing.formatted_per_sqft_rate);
  return rate && `₹ ${rate} per ${getAreaUnit(listing)}`;
};
