/*
 * Turns a listing into the answers that clients read. listingRecord builds the card, and
 * listingDetails spreads that card and adds what a page of its own needs, so a field changed in
 * the card changes in both. Stored values come from the listing and its home, derived ones from
 * factsOf. Details that are not stored are drawn with between and chance from the home id and a
 * label; the same label has to be used wherever two fields should agree. Nothing here changes the
 * listing.
 */
import type { Context } from 'hono';
import { addressOf } from './addressOf';
import { cityNamed } from './data/cities';
import type { ListingPhoto, SellerListing } from './data/sellerListings';
import { FURNISHINGS } from './data/sellerListingTables';
import { between, chance } from './data/random';
import { photoAddress } from './keptPhotos';
import { factsOf } from './sellerListingFacts';
import { STATUS_IDS } from './sellerListingSearch';

/** How the last one by photos has ended. */
const SELF_VERIFICATIONS: Readonly<Record<string, string>> = {
  SELF_VERIFIED: 'ACTIVE',
  VERIFICATION_REJECTED: 'REJECTED',
};

const CRORE = 10_000_000;
const LAKH = 100_000;
/**
 * How many reposts a listing has in all. After 2 the record tells 3 left, and after 7 it tells 0,
 * as the difference is not let below zero.
 */
const REPOSTS = 5;

/**
 * Writes a price in Indian units, with both limits inclusive: 12500000 gives "1.25 Cr", 4550000
 * gives "45.50 L", and 18000 stays "18,000".
 */
const priceText = (price: number): string => {
  if (price >= CRORE) return `${(price / CRORE).toFixed(2)} Cr`;
  return price >= LAKH ? `${(price / LAKH).toFixed(2)} L` : price.toLocaleString('en-IN');
};

/**
 * Gives day-month-year with dashes. The fixed time zone keeps the day independent of where the
 * server runs: 20:00 UTC on the 4th is already the 5th in India.
 */
const dayText = (time: number): string =>
  new Date(time).toLocaleDateString('en-GB', { timeZone: 'Asia/Kolkata' }).replaceAll('/', '-');

/** The word "version" gives way to a size. */
export const photoRecord = (c: Context, { id, file, tag, isPrivate, isSent }: ListingPhoto) => ({
  id,
  image_id: id,
  absolute_url: isSent ? photoAddress(file) : addressOf(c, `home-pictures/version/${file}.webp`),
  caption: tag,
  tag,
  tag_name: tag,
  is_private: isPrivate,
});

/**
 * The first photo that is not private is the cover, so the order of the photo array decides it.
 * Undefined comes back when all are private or there are none.
 */
const coverOf = (c: Context, { photos }: SellerListing) => {
  const cover = photos.find(({ isPrivate }) => !isPrivate);
  return cover && photoRecord(c, cover).absolute_url;
};

/** Each room of a PG has a price of its own. */
const roomsOf = ({ home }: SellerListing) =>
  [4, 5, 6]
    .filter((id) => id - 3 === home.room_type || chance(home.id, 'room', id) < 0.4)
    .map((id) => ({
      occupancy_type_id: id,
      monthly_rent: Math.round((home.price * (home.room_type ?? 1)) / (id - 3) / 500) * 500,
    }));

/**
 * Indexed by the gender number of the facts, where 2 stands for both and so gives the two keys 0
 * and 1.
 */
const GENDERS = [[0], [1], [0, 1]];

/**
 * The offered rooms split one total: price times the number who share. At 8000 for two the total
 * is 16000, so room types 4, 5 and 6, for one, two and three people, cost 16000, 8000 and 5500,
 * each rounded to the nearest 500. The listing's own room type is among them whenever it is one of
 * these three.
 */
const pgFields = (listing: SellerListing) => ({
  pg_name: listing.home.name,
  available_for: GENDERS[factsOf(listing).gender],
  gender_keys: GENDERS[factsOf(listing).gender],
  flat_offerings: roomsOf(listing),
  flat_details: {
    pg_name: listing.home.name,
    lock_in_period: between(0, 3, listing.home.id, 'lock in'),
    notice_period_in_days: 30,
  },
});

/** How a card of the seller tells it. */
export const listingRecord = (c: Context, listing: SellerListing, uuid: string) => {
  const { home, service, isCommercial, status, slots } = listing;
  const { price, area, locality } = home;
  const facts = factsOf(listing);
  // Whatever is not for sale counts as rent in user_flats, a PG included, and has its price told
  // as rent.
  const isBuy = service === 'buy';
  const city = cityNamed(locality.city);
  // Price for each unit of area, rounded to a whole number: 9000000 for 1200 gives 7500. Only a
  // sale shows it on the card.
  const rate = Math.round(price / area);
  // Private photos are left out of both the images and their count.
  const photos = listing.photos.filter(({ isPrivate }) => !isPrivate);
  // The full address still has the word "version" in it when it is a home picture; the thumbnail
  // address puts "thumb" in its place. An address without that word is the same in both fields.
  const cover = coverOf(c, listing);
  // Conditional spreads add their fields only where the condition holds, since spreading false
  // adds nothing. The slots go under a key that depends on whether the listing is commercial, so a
  // client finds just one of the two names.
  return {
    id: listing.id,
    status,
    status_id: STATUS_IDS[status],
    listing_type: service,
    service_type: service,
    ...(isCommercial && { service: service.toUpperCase() }),
    is_commercial: isCommercial,
    property_category_id: facts.category,
    title: isCommercial
      ? `${facts.type} in ${locality.name}`
      : service === 'pg'
        ? home.name
        : `${facts.size} ${facts.type}`,
    apartment_type: facts.size,
    apartment_type_id: home.apartment_type_id,
    property_type: facts.type,
    property_type_id: facts.typeId,
    furnish_type_id: home.furnish_type_id,
    furnish_type: FURNISHINGS[home.furnish_type_id],
    price,
    formatted_price: priceText(price),
    area,
    carpet_area: area,
    area_unit: 'square_feet',
    formatted_size: `${area} sq.ft.`,
    building_name: home.society,
    street_info: `${home.society}, ${locality.name}`,
    locality_name: locality.name,
    locality_uuid: locality.id,
    city_name: city.name,
    city_uuid: city.city_uuid,
    bounding_box: { name: city.name, url_name: city.url_name, uuid: city.uuid },
    user_flats: [
      {
        profile_uuid: uuid,
        is_buy: isBuy,
        is_rent: !isBuy,
        created_at: new Date(home.postedAt).toISOString(),
        expiry_date: new Date(listing.expiresAt).toISOString(),
        expiring_soon: facts.expiresSoon,
        user_flat_details: isBuy
          ? { price, formatted_price: priceText(price), per_square_feet_rate_buy: rate }
          : { rent: price, formatted_rent: priceText(price) },
      },
    ],
    added_on: dayText(home.postedAt),
    date_added: home.postedAt,
    status_updated_at: listing.changedAt,
    expiring_soon: facts.expiresSoon,
    status_change_reason: listing.reason
      ? { description: listing.reason, display_description: listing.reason }
      : null,
    cover_image_url: cover?.replace('version', 'thumb') ?? null,
    cover_photo_url: cover ?? null,
    images: photos.map((photo) => photoRecord(c, photo)),
    total_images_count: photos.length,
    verification_status: listing.verification,
    latest_self_verification_status: SELF_VERIFICATIONS[listing.verification] ?? null,
    is_verified: facts.isVerified,
    verified_at: facts.isVerified ? home.postedAt : null,
    repost_count: listing.reposts,
    report_count: listing.reports.length,
    leads_count: listing.leads,
    reposts_left: Math.max(0, REPOSTS - listing.reposts),
    is_archived: listing.isArchived,
    is_uc_property: listing.isUnderConstruction,
    is_first_sale: facts.isFirstSale,
    is_virtual_tour_available: facts.hasTour,
    shorts_verification_status: listing.shorts,
    advance_details_present: chance(home.id, 'details') < 0.6,
    is_listing_payable: listing.isPayable,
    is_listing_ad_package_bought: listing.isPaid,
    is_promoted_with_credits: facts.isPromoted,
    is_zireruzi: facts.isZireruzi,
    is_certified: facts.isCertified,
    boosted_as: facts.boostedAs ?? null,
    zireruzi_highlights: facts.highlights,
    [isCommercial ? 'listing_slot_details' : 'flat_slot_details']: slots,
    lqs_score: facts.score,
    flat_completeness_score: facts.score,
    ...(service === 'pg' && pgFields(listing)),
  };
};

/**
 * These names do three jobs: they are looked up among the home's flags, used as keys in the
 * answer, and cut down to labels. "has_swimming_pool" becomes the name "swimming_pool" and the
 * description "swimming pool", so a new entry needs the same prefix.
 */
const AMENITIES = [
  'has_lift',
  'has_gym',
  'has_swimming_pool',
  'has_parking',
  'has_gas_pipeline',
  'has_garden',
];

/** What only its seller and its own page know of a flat. */
const flatDetails = ({ home, service }: SellerListing) => {
  const { id, price } = home;
  // The caller leaves out PGs and commercial listings, so to let means an ordinary rented home
  // here. Its deposit is three times the price: 20000 asks for 60000.
  const isToLet = service !== 'buy';
  return {
    street_info: `${home.society}, ${home.locality.name}`,
    furnish_type_id: home.furnish_type_id,
    main_entrance_facing: home.facing,
    power_backup_type_id: home.power_backup_type_id ?? 1,
    water_supply_type_id: [1, 34, 35][between(0, 2, id, 'water')],
    lift_type_id: 1,
    flooring_type_id: between(1, 6, id, 'flooring'),
    parking_type_id: between(1, 3, id, 'parking type'),
    ...(isToLet
      ? {
          security_deposit: price * 3,
          maintenance_charges_rent: between(1, 6, id, 'maintenance') * 500,
          lock_in_period: between(1, 11, id, 'lock in'),
        }
      : { maintenance_charges_buy: between(2, 9, id, 'maintenance') * 500 }),
  };
};

/** All about it, for its own page. */
export const listingDetails = (c: Context, listing: SellerListing, uuid: string) => {
  const { home, isCommercial, service } = listing;
  const { price, area, id } = home;
  // Drawn before the floor of the home, which takes this number as its upper bound so that the two
  // fit together.
  const floors = between(4, 24, id, 'floors');
  // True if the home is flagged with it, or else by a draw on its id and the name. The amenity
  // flags and the amenity list both ask this function, so they go by one rule.
  const has = (name: string): boolean => home.flags.has(name) || chance(id, name) < 0.3;
  // The card is spread first, so later keys would overwrite its own. This is why flat_details is
  // added only for homes that are not PGs: a PG already has one from its card. The built-up area
  // adds a fifth and rounds to tens, so 955 gives 1150. Bedrooms are the apartment type less one
  // but at least 1, so type 3 has two, and a missing type has one.
  return {
    ...listingRecord(c, listing, uuid),
    built_up_area: Math.round((area * 1.2) / 10) * 10,
    parking_count: between(0, 2, id, 'parking'),
    ...(!isCommercial && service !== 'pg' && { flat_details: flatDetails(listing) }),
    type: service === 'buy' ? 'resale' : service,
    description: `${home.name}. The rooms get light from two sides, and the water runs all day.`,
    show_building_name: true,
    region_entity: { type: 'Building', name: home.society },
    age_of_property: home.age,
    floor_number: between(0, floors, id, 'floor'),
    floor_count: floors,
    available_from: dayText(listing.availableFrom),
    lease_type_ids: home.lease_type_ids ?? [],
    inventory_amenities: {
      power_backup_type: ['None', 'Partial', 'Full'][(home.power_backup_type_id ?? 1) - 1],
      has_servant_room: has('has_servant_room'),
      water_supply_type: 'Municipal',
      ...Object.fromEntries(AMENITIES.map((name) => [name, has(name)])),
    },
    amenities: AMENITIES.filter(has).map((name) => ({
      name: name.replace('has_', ''),
      description: name.replace('has_', '').replaceAll('_', ' '),
    })),
    inventory_configs: [
      {
        id: listing.id,
        property_type: factsOf(listing).type,
        apartment_type_id: home.apartment_type_id,
        price,
        formatted_price: priceText(price),
        formatted_per_sq_unit_area_rate: String(Math.round(price / area)),
        area,
        carpet_area: area,
        area_unit: 'square_feet',
        number_of_bedrooms: Math.max(1, (home.apartment_type_id ?? 2) - 1),
        number_of_toilets: home.toilets,
        number_of_balconies: between(0, 3, id, 'balconies'),
        parking_count: between(0, 2, id, 'parking'),
        covered_parking_count: between(0, 1, id, 'covered'),
        facing: home.facing,
        brokerage: 0,
        ...(service !== 'buy' && { security_deposit: price * 3, maintenance_charges_rent: 0 }),
      },
    ],
    ...(isCommercial && {
      super_built_up_area: Math.round((area * 1.3) / 10) * 10,
      per_unit_rate: Math.round(price / area),
      ...(service === 'rent' && { formatted_expected_rent: priceText(price) }),
      address: [`${home.society}, ${home.locality.name}`],
      ownership_type: 'Freehold',
      zone_type: 'Commercial',
      location_hub_type: 'Business park',
      formatted_price_per_sq_ft: `₹ ${Math.round(price / area)}`,
      washroom_type_map: { Public: 2, Private: 1 },
      age_of_property_in_years: home.age,
    }),
  };
};
