/*
 * Turns a loosely typed project and its configurations into a `PinningProject` that the pinning
 * screens can edit. Units are read first, because both the list of their ids and the lookup by id
 * are built from the same map. Each unit starts unselected, with its editable price and rate equal
 * to the quoted ones. Missing texts become empty instead of failing.
 */
import { AVAILABLE_AREA_UNITS, SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { recordsIn, textsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SERVICE } from '../../shared/sellerHosts';
import type { PinningProject, PinningUnit } from './PinningProject';
import { rateOf } from './pinningUnits';

/** One without an area has no rate, and can’t be pinned. */
const readUnit = (unit: AnswerFields, unitName: string): PinningUnit | undefined => {
  const area = numberOf(unit.area);
  // Goes before the rate, which divides by the area. A missing area ends here as well as a zero.
  if (area <= 0) return undefined;
  const price = numberOf(unit.price);
  const perUnitRate = rateOf(price, area);
  return {
    flatConfigId: typeof unit.id === 'number' ? unit.id : textOf(unit.id),
    apartmentType: textOf(unit.apartment_type_name),
    propertyType: textOf(unit.property_type),
    area,
    selectedUnit: { name: unitName },
    price,
    perUnitRate,
    updatedPrice: price,
    updatedPerUnitRate: perUnitRate,
    isSelected: false,
    error: {},
  };
};

/**
 * A Map keeps the order of the answer. The plain object made from it later doesn't for ids such as
 * `10` and `9`, which JavaScript lists in ascending order, so order has to be taken from the list
 * of ids.
 */
const readUnits = (configs: unknown, unitName: string): Map<string, PinningUnit> => {
  const units = new Map<string, PinningUnit>();
  for (const config of recordsIn(configs)) {
    const unit = readUnit(config, unitName);
    const id = wordOf(config.id);
    // The first usable unit with an id wins. One without an area doesn't take up its id, so a
    // later one with the same id can still get in.
    if (unit && !units.has(id)) units.set(id, unit);
  }
  return units;
};

/**
 * Equal ends collapse into one price through the Set, and a missing end is left out. The single
 * formatted price serves only when both ends are missing.
 */
const priceRangeOf = (project: AnswerFields): string => {
  if (project.price_on_request === true) return 'Price on request';
  const ends = [project.formatted_min_price, project.formatted_max_price].map(wordOf).filter(Boolean);
  const prices = ends.length ? [...new Set(ends)] : [wordOf(project.formatted_price)];
  return prices.map((price) => addRupeeSymbol(price)).join(' - ');
};

/** A project as a search or a recommendation tells it, with its units. */
export const parsePinningProject = (
  project: AnswerFields,
  configs: unknown,
  isFromRecommendedSection = false,
): PinningProject => {
  const locality = fieldsOf(fieldsOf(project.polygons_hash).locality);
  const city = fieldsOf(project.bounding_box);
  const unitOfArea = textOf(project.unit_of_area);
  // The name from the table of units, else the project's own word for it, else square feet.
  const units = readUnits(configs, AVAILABLE_AREA_UNITS[unitOfArea] ?? (unitOfArea || SQ_FT));
  // Only the first `version` in the address is replaced: `a/version.jpg` becomes `a/small.jpg`.
  const picture = textOf(project.thumb_image_url) || textOf(project.cover_photo_url);
  return {
    id: typeof project.id === 'number' ? project.id : textOf(project.id),
    type: textOf(project.type),
    configTitle: textOf(project.title),
    propertyName: textOf(project.name),
    imageUri: { uri: picture.replace('version', 'small') },
    location: textsIn(locality.display_name).join(', '),
    unitOfArea,
    inventoryCanonicalUrl: `${SERVICE.tavreno}/${textOf(project.inventory_canonical_url)}`,
    inventoryConfigIdsMap: [...units.keys()],
    inventoryConfigs: Object.fromEntries(units),
    developerName: textOf(recordsIn(project.developer_information)[0]?.name),
    localityName: textOf(locality.name),
    localityUuid: textOf(locality.uuid),
    cityName: textOf(city.name),
    cityUuid: textOf(city.uuid),
    priceRange: priceRangeOf(project),
    isFromRecommendedSection,
  };
};
