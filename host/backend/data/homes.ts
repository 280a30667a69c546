/*
 * Invents a fixed number of flats for each locality. createHomes walks the localities and numbers
 * the flats, and createHome draws a flat's features from a seed made of the locality's id and that
 * number. Area follows from the bedrooms, and price from the area and the locality's rate, so
 * these steps have to keep their order. Just postedAt depends on the time passed in.
 */
import { PEOPLE } from './people';
import { LOCALITIES, type Locality } from './places';
import { between, chance, pick, uuidOf } from './random';

export interface Home {
  id: string;
  offer: 'rent' | 'resale';
  title: string;
  bedrooms: number;
  bathrooms: number;
  /** Square feet. */
  area: number;
  /** Rupees: the price, or a month's rent. */
  price: number;
  deposit: number;
  furnishing: 'Furnished' | 'Semi-furnished' | 'Unfurnished';
  floor: number;
  floors: number;
  society: string;
  locality: string;
  city: string;
  latitude: number;
  longitude: number;
  seller: string;
  postedAt: number;
}

const HOMES_A_LOCALITY = 12;
const DAY = 86_400_000;

const societies = [
  'Lake View Residency',
  'Green Meadows',
  'Sai Enclave',
  'Palm Heights',
  'Sunrise Towers',
] as const;
/** Square feet, least and most, of a flat with one, two, three and four bedrooms. */
const AREAS = [
  [560, 720],
  [850, 1180],
  [1250, 1750],
  [1900, 2600],
] as const;

/**
 * Goes to the nearest multiple of the step: 23,740 with a step of 500 is 47.48 steps, so 47, which
 * gives 23,500.
 */
const roundTo = (step: number, value: number): number => Math.round(value / step) * step;

/** Those of one place go by their number. */
export const createHome = (locality: Locality, index: number, now: number): Home => {
  const seed = `${locality.id} ${index}`;
  const offer = index % 2 ? 'resale' : 'rent';
  const bedrooms = pick([1, 2, 2, 2, 3, 3, 4], seed, 'bedrooms');
  const [least, most] = AREAS[bedrooms - 1] ?? AREAS[0];
  const area = roundTo(5, between(least, most, seed, 'area'));
  const furnishing = pick(
    ['Furnished', 'Semi-furnished', 'Semi-furnished', 'Unfurnished'],
    seed,
    'furnishing',
  );
  const floors = between(4, 24, seed, 'floors');
  // A draw of 0 makes the factor 0.85 and one of 0.5 makes it 1, so flats in one place differ in
  // their price for a square foot.
  const rate =
    (offer === 'rent' ? locality.rentRate : locality.buyRate) * (0.85 + 0.3 * chance(seed, 'rate'));
  const price = offer === 'rent' ? roundTo(500, area * rate) : roundTo(50_000, area * rate);
  // When nobody in the city qualifies, the list is empty, the lookup below gives undefined, and
  // the fixed id steps in as the seller.
  const sellers = PEOPLE.filter(({ role, city }) => role !== 'tenant' && city === locality.city);
  // postedAt goes back by a number of hours, up to 1,440, which is 60 days. The shift of a
  // coordinate is divided by 50, so a draw of 0.75 moves the flat by 0.005 degrees.
  return {
    id: uuidOf('home', seed),
    offer,
    title: `${bedrooms} BHK flat in ${locality.name}, ${locality.city}`,
    bedrooms,
    bathrooms: Math.max(1, bedrooms - (chance(seed, 'bathrooms') < 0.3 ? 1 : 0)),
    area,
    price,
    deposit: offer === 'rent' ? price * pick([2, 3, 6], seed, 'deposit') : 0,
    furnishing,
    floor: between(0, floors, seed, 'floor'),
    floors,
    society: pick(societies, seed, 'society'),
    locality: locality.name,
    city: locality.city,
    latitude: locality.latitude + (chance(seed, 'north') - 0.5) / 50,
    longitude: locality.longitude + (chance(seed, 'east') - 0.5) / 50,
    seller: sellers[between(0, sellers.length - 1, seed, 'seller')]?.id ?? 'arjun-mehta',
    postedAt: now - between(0, 60 * 24, seed, 'posted') * (DAY / 24),
  };
};

export const createHomes = (now: number, localities: readonly Locality[] = LOCALITIES): Home[] =>
  localities.flatMap((locality) =>
    Array.from({ length: HOMES_A_LOCALITY }, (_, index) => createHome(locality, index, now)),
  );
