/*
 * Turns what an owner has told of a home into a listing and appends it to the list that
 * allListings returns. postHome finds the locality first, has homeOf build a home there in the
 * form that seekers see, then lays the told price, area, point and seller over it. The listing
 * starts active and unverified, without photos or slots. Its home's index depends on how many
 * listings there are, so the count must be read before the new one is pushed.
 */
import { cityNamed, nearestLocalities, SEARCHED_LOCALITIES } from './data/cities';
import { createHome } from './data/homes';
import type { Locality } from './data/places';
import { between, uuidOf } from './data/random';
import { flat, office, room, type SearchHome } from './data/searchHomes';
import { LIVE_FOR, type SellerListing } from './data/sellerListings';
import { RESIDENTIAL_TYPES } from './data/sellerListingTables';
import { allListings } from './sellerListings';
import type { State } from './state';

type Someone = State['people'][number];

/** What an owner has told of a home. */
export interface ToldHome {
  service: SellerListing['service'];
  isCommercial?: boolean;
  price: number;
  area?: number;
  name?: string;
  society?: string;
  city?: string;
  localityId?: string;
  point?: { latitude: number; longitude: number };
  /** By the sellers’ numbers. */
  propertyType?: number;
  /**
   * One more than the number in the home's name: 3 is named "2 BHK home".
   */
  bhk?: number;
  furnishing?: number;
  /**
   * Text that Date can read; when it is missing or can't be read, the home counts as available
   * from now.
   */
  availableFrom?: string;
  isUnderConstruction?: boolean;
}

/**
 * A known locality id wins, then the locality nearest to the point, then the first one in the
 * named city, then the first of all. An unknown id falls through to the next step, but once there
 * is a point the city is not looked at.
 */
const placeOf = ({ localityId, point, city = '' }: ToldHome): Locality | undefined =>
  SEARCHED_LOCALITIES.find(({ id }) => id === localityId) ??
  (point
    ? nearestLocalities(point)[0]
    : (SEARCHED_LOCALITIES.find((place) => cityNamed(place.city).name === city) ?? SEARCHED_LOCALITIES[0]));

const FARM_LAND = { mapped: 40, own: 50 } as const;

/** Seekers number the types in their own way. */
const typeFor = (type = 1): number =>
  type === FARM_LAND.mapped
    ? FARM_LAND.own
    : Number(Object.entries(RESIDENTIAL_TYPES).find(([, sellers]) => sellers === type)?.[0] ?? 1);

/** Beyond all others of a locality. */
const FIRST_POSTED = 20_000;

/**
 * Offices and pg rooms return early, without the told type, rooms, furnishing, society or name,
 * which only flats take over.
 */
const homeOf = (told: ToldHome, place: Locality, index: number, now: number): SearchHome => {
  const { service, isCommercial, bhk, furnishing, society, name } = told;
  // Rentals get even numbers and the rest odd ones, so index 20003 gives 40006 or 40007 and no two
  // indices meet.
  if (isCommercial) return office(place, 2 * index + (service === 'rent' ? 0 : 1), now);
  if (service === 'pg') return room('pg', place, index, now);
  const base = flat(createHome(place, index, now), place);
  return {
    ...base,
    service,
    type: service === 'rent' ? 'rent' : 'resale',
    property_type_id: typeFor(told.propertyType),
    apartment_type_id: bhk,
    furnish_type_id: furnishing ?? base.furnish_type_id,
    society: society || place.name,
    name: name || `${bhk ? `${bhk - 1} BHK home` : 'Property'} in ${place.name}, ${place.city}`,
  };
};

/** From now on it is among its seller's listings. Seekers find it as soon as it has photos. */
export const postHome = (state: State, seller: Someone, told: ToldHome): SellerListing | undefined => {
  const place = placeOf(told);
  if (!place) return undefined;
  const now = Date.now();
  const listings = allListings(state);
  const home = homeOf(told, place, FIRST_POSTED + listings.length, now);
  // The order of the spreads matters: a told point replaces the generated coordinates, and the
  // fields after it replace the generated ones. An area of 0 counts as not told. The listing's id
  // comes from the generated home's id, not from the uuid that takes its place.
  const listing: SellerListing = {
    id: between(10_000_000, 99_999_999, 'posted', home.id),
    home: {
      ...home,
      ...told.point,
      id: uuidOf('posted', home.id, now),
      price: told.price,
      area: told.area || home.area,
      seller: seller.id,
      sellerName: seller.name,
      contact_person_id: told.isCommercial ? 5 : 2,
      postedAt: now,
      available_in: 0,
    },
    seller: seller.id,
    service: told.service,
    isCommercial: told.isCommercial ?? false,
    status: 'ACTIVE',
    isArchived: false,
    changedAt: now,
    expiresAt: now + LIVE_FOR,
    availableFrom: (told.availableFrom && new Date(told.availableFrom).getTime()) || now,
    verification: 'UNVERIFIED',
    reposts: 0,
    reports: [],
    leads: 0,
    photos: [],
    awaitsPhotos: true,
    slots: [],
    isPayable: false,
    isPaid: false,
    promotedAt: 0,
    shorts: '',
    isUnderConstruction: told.isUnderConstruction ?? false,
  };
  listings.push(listing);
  return listing;
};
