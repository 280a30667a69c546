/*
 * Builds the full details of one listing, and refreshes a list answer after taking out the homes
 * already contacted. Both lean on parseHit for the fields shared with search results. The details
 * add names, the area range and units on top of the parsed hit, whereas the list keeps each raw
 * home and replaces only chosen fields.
 */
import { getAreaUnit } from '@tavreno/common/domain/listings/areaUnits';
import { configsOf, recordsIn, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getImageResolution, getPropertyArea, titleOf } from '@tavreno/common/domain/listings/listingTexts';
import { parseHit, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';

export interface ListingDetail extends ListingHit {
  name: string;
  title: string;
  /** Undefined where nobody has told it. */
  areaRange: { minArea?: number; maxArea?: number };
  unit_of_area: string;
  property_area: string;
}

const areaRangeOf = (listing: Listing): ListingDetail['areaRange'] => {
  // Missing or zero areas are filtered out so that they can't become the minimum. With a stated
  // range of 0 to 1200 and configurations of 650 and 900, the result is 650 to 1200.
  const areas = [
    listing.min_selected_area,
    listing.max_selected_area,
    ...configsOf(listing).map(({ selected_area: area }) => area),
  ]
    .map(numberOf)
    .filter((area) => area > 0);
  // Math.min of nothing is Infinity, so an empty list has to give an empty range.
  return areas.length ? { minArea: Math.min(...areas), maxArea: Math.max(...areas) } : {};
};

/** The details of a home or a project. A card needs smaller pictures than a page. */
export const parseDedicatedResponse = (listing: Listing, service: string, isCard = false): ListingDetail => {
  const home = parseHit(listing, isCard ? IMAGE_VERSIONS.MEDIUM : getImageResolution(), true);
  // Used only where the parsed home has no type of its own.
  const typeOfService = service === SERVICE_TYPE.BUY_LC ? PROPERTY_TYPE.RESALE_LC : service;
  return {
    ...home,
    type: home.type || typeOfService,
    name: textOf(listing.name),
    title: textOf(listing.title) || titleOf(listing),
    areaRange: areaRangeOf(listing),
    unit_of_area: getAreaUnit(listing),
    property_area: getPropertyArea(listing),
  };
};

/** An answer without the homes whose sellers were contacted. They keep their own fields otherwise. */
export const parseAndRemoveContactedProperties = (
  response: unknown,
  contactedIds: Readonly<Record<string, unknown>>,
  resolution: string = getImageResolution(),
  isDetailed = false,
  key = 'hits',
): AnswerFields => {
  const answer = fieldsOf(response);
  const homes = recordsIn(answer[key]);
  // With no homes to begin with, only the empty list is returned and the other fields of the
  // answer are dropped. If all were contacted, those fields stay.
  if (!homes.length) return { [key]: [] };
  // The record is keyed by text, hence String(id). A home stays as long as its entry is empty.
  const kept = homes.filter(({ id }) => isEmpty(contactedIds[String(id)]));
  return {
    ...answer,
    [key]: kept.map((home) => {
      const parsed = parseHit(home, resolution, isDetailed);
      // The raw home is spread first so that the parsed fields replace its own of the same name.
      return {
        ...home,
        type: parsed.type,
        property_price: parsed.property_price,
        coverImageUrl: parsed.coverImageUrl,
        gallery_images: parsed.gallery_images,
        roomTypes: parsed.roomTypes,
        formatted_per_sqft_rate: parsed.formatted_per_sqft_rate,
        property_tags: parsed.property_tags,
        sellers_info: home.sellers_info ?? [],
      };
    }),
  };
};
