/*
 * Builds the list of rooms to photograph from a listing's counts, and turns a shown room name back
 * into the English type its photos go up under. Names come out of svTranslation in the seller's
 * language, and getRoomTypeForUpload looks them up in a map made from the same texts. The helpers
 * that add or remove a photo return a new plan and leave the old one unchanged.
 */
import type { SVListing, SVPhoto, SVRoomEntry } from './selfVerificationActions';
import { getTranslation, svTranslation, type SVLanguage, type SVTextKey } from './svTranslation';

const ONE_ROOM_KITCHEN = 1;

/** Each has its own place: bedroom 1, bathroom 1, bedroom 2 … */
export const getSVCameraFlowConfig = ({
  lang,
  listingDetails: { bedrooms = 0, bathrooms = 0, apartmentTypeId },
}: {
  lang: SVLanguage;
  listingDetails: SVListing;
}): SVRoomEntry[] => {
  // A missing number is filtered out before the join, so a lone bedroom is "Bedroom" with no
  // trailing space.
  const room = (key: SVTextKey, sampleKey: SVRoomEntry['sampleKey'], number?: number): SVRoomEntry => ({
    name: [getTranslation(lang, key), number].filter(Boolean).join(' '),
    sampleKey,
    isRequired: true,
    photos: [],
  });
  const plan = apartmentTypeId === ONE_ROOM_KITCHEN ? [] : [room('livingRoom', 'livingroom')];
  plan.push(room('kitchen', 'kitchen'));
  // Runs to the larger count: 1 bedroom and 2 bathrooms give Bedroom, Bathroom 1, then Bathroom 2.
  for (let number = 1; number <= Math.max(bedrooms, bathrooms); number += 1) {
    if (number <= bedrooms) plan.push(room('bedroom', 'bedroom', bedrooms === 1 ? undefined : number));
    if (number <= bathrooms) plan.push(room('bathroom', 'bathroom', bathrooms === 1 ? undefined : number));
  }
  return plan;
};

/**
 * Each digit stands at the index of its own value, which inHindi relies on.
 */
const HINDI_DIGITS = '०१२३४५६७८९';
/** Of a kind. */
export const MOST_ROOMS = 20;
const inHindi = (number: string): string =>
  number.replace(/\d/g, (digit) => HINDI_DIGITS[Number(digit)] ?? digit);

/** A room's number, in either language's digits, as it goes up. */
const NUMBERS: ReadonlyMap<string, string> = new Map(
  Array.from({ length: MOST_ROOMS }, (_, index) => String(index + 1)).flatMap((number) => [
    [number, number],
    [inHindi(number), number],
  ]),
);

const KNOWN_TYPES = new Set(['Living Room', 'Kitchen', 'Bedroom', 'Bathroom', 'Balcony', 'Hall', 'Passage']);

const KEYS: ReadonlyMap<string, SVTextKey> = new Map(
  [svTranslation.english, svTranslation.hindi].flatMap((texts) =>
    Object.entries(texts).map(([key, text]) => [text, key as SVTextKey]),
  ),
);

const inEnglish = (text: string): string | undefined => {
  const key = KEYS.get(text);
  return key && svTranslation.english[key];
};

/** Under which type a room's photos go up, in whatever language its name was shown. */
export const getRoomTypeForUpload = (name: string): string => {
  const whole = inEnglish(name);
  if (whole) return whole;
  const words = name.split(' ');
  const [first = '', second = ''] = words;
  // Only numbers up to MOST_ROOMS are found: "Bedroom 21" falls through and goes up as "Bedroom",
  // "Balcony 21" as "Others".
  const number = NUMBERS.get(words.at(-1) ?? '');
  if (words.length === 2 && number) return `${inEnglish(first) ?? first} ${number}`;
  // Two-word names such as "Living Room 2" keep their words; they aren't translated here.
  if (words.length === 3 && number) return `${first} ${second} ${number}`;
  const base = inEnglish(first) ?? name;
  return KNOWN_TYPES.has(base) ? base : 'Others';
};

/** The plan with a photo more in one of its rooms. */
export const updateConfigPhotosData = (
  plan: readonly SVRoomEntry[] = [],
  index = -1,
  photo: Partial<SVPhoto> = {},
): SVRoomEntry[] => {
  const added = { ...photo, blobId: photo.blobId ?? '' } as SVPhoto;
  // Put in front, as photos are kept newest first; the default index of -1 matches no room.
  return plan.map((room, place) => (place === index ? { ...room, photos: [added, ...room.photos] } : room));
};

/**
 * Goes by path, so a photo that lies in two rooms leaves both.
 */
export const withoutPhoto = (plan: readonly SVRoomEntry[], { path }: SVPhoto): SVRoomEntry[] =>
  plan.map((room) => ({ ...room, photos: room.photos.filter((photo) => photo.path !== path) }));

export const photosOf = (plan: readonly SVRoomEntry[]): SVPhoto[] => plan.flatMap(({ photos }) => photos);

/** Each room that must have a photo has one. */
export const isPlanComplete = (plan: readonly SVRoomEntry[]): boolean =>
  plan.length > 0 && plan.every(({ isRequired, photos }) => !isRequired || photos.length > 0);
