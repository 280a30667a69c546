/*
 * Narrows the property types of the chosen category to those that fit the chosen service. Renting
 * and PG leave some out by their id, buying keeps the whole list but gives farm land the back
 * end's ids, and without a known service the list is empty. Each call builds a new array, so a
 * caller that compares lists by identity has to keep the result.
 */
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PropertyTypeOption } from './UploadForm';
import type { UploadPropertyState } from './UploadPropertyState';

const { SERVICE_BUY, SERVICE_PG, SERVICE_RENT } = SELLER_CONSTANTS;
const PLOT = 37;
const FARM_LAND = 50;
const NOT_FOR_RENT: readonly number[] = [PLOT, FARM_LAND];
const NOT_FOR_PG: readonly number[] = [51, 52, 53, 54];

interface Slice extends Pick<UploadPropertyState, 'propertyTypes' | 'flowConstantData'> {
  finalPayload: Pick<UploadPropertyState['finalPayload'], 'BASIC_DETAILS'>;
}

/** The types of property that can be offered so. */
export const getPropertyTypeForSelectedService = ({
  finalPayload,
  propertyTypes,
  flowConstantData,
}: Slice): readonly PropertyTypeOption[] => {
  const { property_category: category, looking_to: service } = finalPayload.BASIC_DETAILS;
  const types = propertyTypes[category] ?? [];
  if (service === SERVICE_RENT) return types.filter(({ id }) => !NOT_FOR_RENT.includes(id));
  if (service === SERVICE_PG) return types.filter(({ id }) => !NOT_FOR_PG.includes(id));
  if (service !== SERVICE_BUY) return [];
  // The back end knows farm land by a mapping of its own.
  const [mapping] = flowConstantData.listing_feature_property_type_mappings;
  // Only the first mapping counts; without a number in it, farm land keeps 50.
  const mapped = {
    id: numberIn(mapping?.id) ?? FARM_LAND,
    property_category_type_mapping_id: numberIn(mapping?.property_category_type_mapping_id),
  };
  // Matches by the form's own 50, before the mapped id takes its place.
  return types.map((type) => (type.id === FARM_LAND ? { ...type, ...mapped } : type));
};
