/*
 * Derives the words and the picture address that describe a home: its title, area, sizes,
 * furnishing, developer, move-in tag and street. Where several fields could hold the same fact,
 * they're tried in a fixed order and the first filled one wins. A missing fact mostly ends as an
 * empty text, which callers can test for truth. The functions read the listing without changing
 * it.
 */
import { PixelRatio } from 'react-native';
import { APP_CONSTANTS } from '../../shared/constants/APP_CONSTANTS';
import { PROPERTY_TYPE, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { writeTime, type OptionalTime } from '../../shared/dates/instant';
import { PHRASES } from '../../shared/strings/PHRASES';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { getImageUrlWithSize } from '../../shared/utilities/imageLinks';
import { RENT_FILTER_CONFIG } from '../search/filterDefinitions';
import { AVAILABLE_AREA_UNITS, getAreaUnit, SQ_FT } from './areaUnits';
import {
  configsOf,
  firstConfigOf,
  isProject,
  isRent,
  recordsIn,
  textsIn,
  wordOf,
  type Listing,
} from './listingFields';

/** A PG and a project go by their names, any other home by what it is. */
export const titleOf = (listing: Listing): string =>
  textOf(listing.pg_name) || (isProject(listing) && textOf(listing.name)) || textOf(listing.title);

/**
 * Carpet area wins over built-up area. Only the former follows the listing's unit, with square
 * feet for a unit that isn't known.
 */
const commercialArea = (listing: Listing): string => {
  const carpet = wordOf(listing.carpet_area);
  if (carpet) return `${carpet} ${AVAILABLE_AREA_UNITS[wordOf(listing.area_unit)] ?? SQ_FT}`;
  const built = wordOf(listing.super_built_up_area);
  return built && `Builtup Area: ${built} ${SQ_FT}`;
};

export const getPropertyArea = (listing: Listing, withoutUnit = false): string => {
  const written = listing.isComm ? commercialArea(listing) : '';
  const config = firstConfigOf(listing);
  const isPlot = textOf(config.property_type).toLowerCase() === PROPERTY_TYPE.PLOT_LC;
  const selected = written || isRent(listing) ? '' : wordOf(config.selected_area);
  // The config's area wins over the commercial text: with a carpet area of 400 and a config area
  // of 350, the answer is 350. The commercial text is the last resort and keeps its unit even when
  // withoutUnit is set.
  const area = (configsOf(listing).length && wordOf(isPlot ? listing.plot_area : config.area)) || selected;
  if (!area) return written;
  return withoutUnit ? area : `${area} ${getAreaUnit(listing)}`;
};

/**
 * Blanks are allowed because '2,3.5 BHK' leaves '3.5 ' once it's cut at the word.
 */
const NUMBER = /^\s*\d+(\.\d+)?\s*$/;

interface SubtitleOptions {
  isMaximumOnly?: boolean;
  /** "Plot" in place of "Residential Plot". */
  isPlotShort?: boolean;
}

/** "2,3 BHK" of "2,3BHK Apartment" */
export const getProjectSubtitle = (
  text: string | null | undefined,
  { isMaximumOnly = false, isPlotShort = false }: SubtitleOptions = {},
): string => {
  if (!text) return '';
  // BHK is looked for first, so '1RK,2BHK' is cut into '1RK,2'. That isn't a list of numbers, and
  // asking for the largest gives back the whole text.
  const word = ['BHK', 'RK'].find((kind) => text.includes(kind));
  if (!word) {
    if (!text.includes(PROPERTY_TYPE.PLOT_PC)) return text;
    return isPlotShort ? PROPERTY_TYPE.PLOT_PC : APP_CONSTANTS.RESIDENTIAL_PLOT;
  }
  const sizes = text.slice(0, text.indexOf(word));
  if (!sizes) return '';
  if (!isMaximumOnly) return `${sizes} ${word}`;
  const parts = sizes.split(',');
  // One part that isn't a number would turn Math.max into NaN, and an empty part would count as 0,
  // so each part is tested first.
  return parts.every((part) => NUMBER.test(part)) ? `${Math.max(...parts.map(Number))}${word}` : text;
};

/** What can be had in a project, which isn't its name: "2,3 BHK". */
export const getProjectSizes = (listing: Listing): string => {
  // A project without a name already goes by its title, and showing the sizes as well would say
  // the same thing twice.
  const title = textOf(listing.title);
  if (!isProject(listing) || title === titleOf(listing)) return '';
  return getProjectSubtitle(title).replace(/\s+/g, ' ');
};

/**
 * The set keeps the order of first appearance. Ids keep their type, so 3 and '3' count as two.
 */
export const getConfigApartmentIds = (listing: Listing): unknown[] => [
  ...new Set(configsOf(listing).flatMap(({ apartment_type_id: id }) => (wordOf(id) ? [id] : []))),
];

/** As the filter calls it. */
export const getFurnishingType = (listing: Listing): string => {
  const { furnish_type_id: id } = firstConfigOf(listing);
  return RENT_FILTER_CONFIG.constants.furnishing?.find(({ key }) => key === id)?.label ?? '';
};

export const getFurnishType = (configs: unknown): string | null =>
  getFurnishingType({ inventory_configs: configs }) || null;

export const getDeveloperInfo = (listing: Listing): string => {
  // Once there is a developer record it decides alone: if it has no name the result is empty, and
  // developerData isn't asked.
  const [developer] = recordsIn(listing.developer_information);
  return textOf(developer ? developer.name : fieldsOf(listing.developerData).developerName);
};

/**
 * Keyed by exact pixel density, so a screen of 2.75 or 3 matches nothing and gets 'fs'.
 */
const RESOLUTIONS: Readonly<Record<number, string>> = { 1: 'small', 1.5: 'medium', 2: 'large' };

/** The size of picture that fills this screen. */
export const getImageResolution = (): string => RESOLUTIONS[PixelRatio.get()] ?? 'fs';

export const getPropertyImageUri = (listing: Listing): string => {
  const thumbnail = textOf(listing.thumb_image_url);
  if (thumbnail) return getImageUrlWithSize(thumbnail, isProject(listing) ? '_logo' : 'medium');
  // The empty defaults let a missing group or image end as an empty address instead of an error.
  const [group = {}] = recordsIn(listing.gallery_images);
  const [image = {}] = recordsIn(group.images);
  return getImageUrlWithSize(textOf(image.absolute_url), getImageResolution());
};

/**
 * Unwraps three shapes to the same text: { tag: { tag: 'New' } }, { tag: 'New' } and plain 'New'.
 */
export const tagTextOf = (tag: unknown): string => {
  const { tag: told } = fieldsOf(tag);
  return textOf(fieldsOf(told).tag) || textOf(told) || textOf(tag);
};

const BUILDING_STATES = [
  APP_CONSTANTS.UNDER_CONSTRUCTION_PROPERTY,
  PHRASES.POSSESSION_BY,
  PHRASES.READY_TO_MOVE,
].map((state) => state.toLowerCase());

/** When one could move in. */
export const getPropertyTag = (listing: Listing): string => {
  // A project without a date goes on to the tags below; a rental never reaches them.
  const possession = wordOf(listing.possession_date);
  if (isProject(listing) && possession) return `${PHRASES.POSSESSION_BY} ${possession}`;
  if (isRent(listing)) {
    if (firstConfigOf(listing).is_available === true) return APP_CONSTANTS.AVAILABLE_NOW;
    const month = writeTime(listing.available_from as OptionalTime, 'MMM, YYYY');
    return month && `${APP_CONSTANTS.AVAILABLE_FROM} ${month}`;
  }
  const tags = Array.isArray(listing.property_tags) ? listing.property_tags.map(tagTextOf) : [];
  // The first tag that contains one of the states wins, in any case of letters.
  return tags.find((tag) => BUILDING_STATES.some((state) => tag.toLowerCase().includes(state))) ?? '';
};

const namesIn = (value: unknown, field: string): string =>
  recordsIn(value)
    .map((place) => textOf(place[field]))
    .filter(Boolean)
    .join(', ');

export const getStreetInfo = (listing: Listing, service: string): string => {
  const address = textsIn(listing.address).join(', ');
  if (service === SERVICE_TYPE.RENT_LC) return address || namesIn(listing.seo_address, 'name');
  // toReversed returns a new list, so the neighbourhoods in the listing keep their order. The last
  // line serves an address that is one text and not a list.
  return (
    namesIn(listing.short_address, 'display_name') ||
    address ||
    textsIn(listing.display_neighbourhood).toReversed().join(', ') ||
    textOf(listing.address)
  );
};
