import { textsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import type { ListingRecord } from '../ListingRecord';

export interface Amenity {
  /** What the back end calls it. */
  readonly icon: string;
  readonly label: string;
}

/** "gas_pipeline" as "Gas pipeline" */
export const getFormattedAmenityName = (name = 'amenity'): string =>
  String(capitalizeFirstLetter(name.replaceAll('_', ' ')));

/** Those that all who live in a house share. */
const SHARED: readonly string[] = [
  'lift',
  'gym',
  'swimming_pool',
  'parking',
  'garden',
  'park',
  'club_house',
  'security',
  'intercom',
  'sports',
  'power_backup',
];

const namesIn = (listing: ListingRecord): readonly string[] => {
  const { amenities } = listing;
  const records = Array.isArray(amenities) ? amenities.map((one: unknown) => textOf(fieldsOf(one).name)) : [];
  return [...new Set([...records, ...textsIn(amenities)].filter(Boolean))];
};

/** Those of the flat, and those of its house. What is commercial has one list. */
export const amenitiesOf = (
  listing: ListingRecord,
): { flat: readonly Amenity[]; society: readonly Amenity[] } => {
  const all = namesIn(listing).map((icon) => ({ icon, label: getFormattedAmenityName(icon) }));
  if (listing.is_commercial) return { flat: all, society: [] };
  const isShared = ({ icon }: Amenity): boolean => SHARED.includes(icon);
  return { flat: all.filter((one) => !isShared(one)), society: all.filter(isShared) };
};
