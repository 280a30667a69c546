import { isAgriculturalLand, isPlot } from '../../listings/card/listingFacts';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import type { FinalPayload } from './UploadForm';

/** Agricultural land, as long as no mapping gives it its own number. */
const FARM_LAND = 50;
/** Flats in a building: apartments, duplexes, penthouses and studios. */
const FLATS: readonly unknown[] = [1, 51, 52, 53];

export const isLand = (propertyType: unknown): boolean =>
  isPlot(propertyType) || isAgriculturalLand(propertyType) || propertyType === FARM_LAND;

export const isFlat = (propertyType: unknown): boolean => FLATS.includes(propertyType);

const detailsFormOf = (propertyType: unknown): string => {
  if (!propertyType) return '';
  if (isLand(propertyType)) return 'land';
  return isFlat(propertyType) ? 'flat' : 'house';
};

/** What each step asks for follows from the answers: its checks, and what is sent of it. */
export const formTypesOf = ({
  BASIC_DETAILS: { property_category, looking_to },
  PROPERTY_DETAILS: { property_type },
}: FinalPayload): Readonly<Record<UploadScreen, string>> => ({
  BASIC_DETAILS: property_category,
  PROPERTY_DETAILS: detailsFormOf(property_type),
  PRICE_DETAILS: isLand(property_type) ? 'land' : looking_to,
});
