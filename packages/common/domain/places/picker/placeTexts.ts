/*
 * Makes the texts that the picker shows: prices, kinds of place, headings, distances and chip
 * labels, and splits a name around what was typed. The functions are pure and don't call each
 * other. Several take unknown or partly filled values and fall back to a fixed text or undefined
 * instead of throwing.
 */
import { removeRupeeSymbolFromAmount } from '../../../shared/format/amountText';
import { formatPrice } from '../../../shared/format/formatPrice';
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { fieldsOf } from '../../../shared/utilities/answerFields';
import { SQ_FT } from '../../listings/areaUnits';
import type { SearchedService } from '../placeActions';

const NO_PRICE = 'Price Not Available';
/**
 * Texts that are complete in themselves, so they get neither a rupee sign nor a unit.
 */
const WITHOUT_UNIT = new Set(['Price On Request', NO_PRICE]);

/** ₹12.5 k /sq.ft. */
export const placePrice = (price: unknown, unitOfArea: string = SQ_FT): string => {
  // A plain text or number is told as it is, and only an object goes through formatPrice. So
  // '9,200' becomes “₹9,200 /sq.ft.”, while { value: 12500 } becomes “₹12.5 k /sq.ft.”.
  const told = typeof price === 'string' || typeof price === 'number' ? String(price) : undefined;
  const { value, unit } = fieldsOf(price);
  // An empty text counts as no price, and so does an object whose value is missing or zero.
  if (told === '' || (told === undefined && !value)) return NO_PRICE;
  if (told !== undefined)
    return WITHOUT_UNIT.has(told) ? told : `₹${removeRupeeSymbolFromAmount(told)} /${unitOfArea}`;
  const amount = formatPrice(removeRupeeSymbolFromAmount(String(value)), {
    showUnit: true,
    useUnitCharacter: true,
  });
  // Only the first space goes, the one after the rupee sign; the one before “k” or “l” stays. Of
  // the units that come with a price only bedroom is kept.
  return `${amount.toLowerCase().replace(' ', '')} /${unit === 'bedroom' ? unit : unitOfArea}`;
};

/** What a kind of place is called, if it has a name. */
export const getType = (type = '', superType = ''): string | undefined => {
  const names: Readonly<Record<string, string>> = {
    city: 'City',
    t_district: 'Region',
    tavreno_region: 'Locality',
    tavreno_state: 'Region',
    builder: 'Developer',
    project: 'Project',
    building: 'Building',
  };
  // The type is looked up before the super type is considered. Asking for own keys keeps inherited
  // names such as “constructor” from counting as a match.
  if (Object.hasOwn(names, type)) return names[type];
  if (superType === 'polygon') return type === 'region' ? 'District' : 'Locality';
  return superType === 'establishment' ? 'Landmark' : undefined;
};

/** A text in parts, of which those that were typed stand out. */
export const transformSearchResults = (
  text: string,
  search: string,
): { text: string; isTyped: boolean }[] => {
  const typed = search.trim();
  if (!text || !typed) return text ? [{ text, isTyped: false }] : [];
  // Escapes the signs that mean something in a pattern, so “(west).” is searched for literally.
  const literal = typed.replace(/[-[\]{}()*+?.,\\^$|#\s]/g, '\\$&');
  // The capturing group makes split keep the matches. “Baner (West)” with “baner” gives an empty
  // text, “Baner” and “ (West)”, and the filter drops the empty one.
  return text
    .split(new RegExp(`(${literal})`, 'gi'))
    .filter(Boolean)
    .map((part) => ({ text: part, isTyped: part.toLowerCase() === typed.toLowerCase() }));
};

const WORDS: Readonly<Record<string, string>> = {
  [SERVICE_TYPE.BUY_LC]: 'Buy',
  [SERVICE_TYPE.RENT_LC]: 'Rent',
};

/** What stands before the city's name. */
export const placesHeading = (
  { name = '', isCommercial }: SearchedService,
  hasLandmarks: boolean,
): string => {
  if (isCommercial || !hasLandmarks) return 'Select Locality in ';
  const word = WORDS[name];
  return word ? `Select Locality or Landmark for ${word} in ` : 'Select Locality or Landmark in ';
};

/** "2.5 KM from Baner" */
export const distanceText = (distance: unknown, place: string): string | undefined => {
  const kilometres = typeof distance === 'number' || typeof distance === 'string' ? String(distance) : '';
  if (!kilometres) return undefined;
  // Compared as a number, so “0.0” also reads as near, while other distances keep the digits they
  // came with.
  return Number(kilometres) === 0 ? `near to ${place}` : `${kilometres} KM from ${place}`;
};

/** A picked place took the search along. */
export const cityChangedText = ({ name }: { name?: string }): string =>
  `Your city has been changed${name ? ` to ${name}` : ''}`;

/** What fits on a chip. */
export const shortName = ({ label = '' }: { label?: string }): string => label.split(',')[0] ?? '';
