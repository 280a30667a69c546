/*
 * Turns a home from the search data into the card that answers show, which the page of a single
 * home also builds on. hitOf puts it together from small helpers for the price, the title, the
 * seller, the pictures and the tour. Numbers in the home are looked up by position in the label
 * lists, so the order of those lists matters. Traits that the home doesn't carry are drawn with
 * its id and a word for each trait.
 */
import type { Context } from 'hono';
import { addressOf } from './addressOf';
import { cityNamed } from './data/cities';
import { chance, pick, uuidOf } from './data/random';
import { HOME_PICTURES, type SearchHome } from './data/searchHomes';

const CRORE = 10_000_000;
const LAKH = 100_000;
/**
 * Read by apartment_type_id, so 3 is "2 BHK". The empty first entry serves homes without a size,
 * which are looked up as 0.
 */
const SIZES = ['', '1 RK', '1 BHK', '2 BHK', '3 BHK', '4 BHK'];
/**
 * Read by room_type, counted from 1. A home without one is shown as a private room.
 */
const ROOMS = ['', 'Private Room', 'Double Sharing', 'Triple Sharing', 'Multi Sharing'];
/**
 * Read by contact_person_id. OWNERS and BUILDER name positions in this list, 2 and 5 for owners
 * and 3 for the builder, and have to change along with it.
 */
const SELLERS = ['', 'Agent', 'Owner', 'Builder', 'Agent', 'Owner'];
const BUILDER = 3;
const PG_CATEGORY = 3;
const PLOT = 15;

/**
 * The larger unit is tried first, and both limits belong to the larger unit: 12,500,000 gives
 * "1.25 Cr", 450,000 gives "4.50 L", and 25,000 stays "25,000" with Indian grouping.
 */
const priceText = (price: number): string => {
  if (price >= CRORE) return `${(price / CRORE).toFixed(2)} Cr`;
  return price >= LAKH ? `${(price / LAKH).toFixed(2)} L` : price.toLocaleString('en-IN');
};

const FACES = ['ananya', 'rohit', 'meera', 'karthik', 'farhan'] as const;
const OWNERS = [2, 5];

/**
 * For updated_at and verified_at, which go out in seconds; available_from stays in milliseconds.
 */
const seconds = (time: number): number => Math.floor(time / 1000);

/** The word "version" gives way to a size. */
const pictureAddress = (c: Context, name: string): string =>
  addressOf(c, `home-pictures/version/${name}.webp`);

/** Some have a photo, some pay for a badge, and some agents are certified. */
const sellerOf = (c: Context, { id, sellerName, contact_person_id: role, service }: SearchHome) => {
  const isOwner = OWNERS.includes(role);
  // An owner is never certified, whatever the draw; anybody else can be, a builder included. The
  // commercial mark below depends on this one as well.
  const isCertified = !isOwner && chance(id, 'certified') < 0.4;
  return {
    name: sellerName,
    profile_uuid: uuidOf('seller', sellerName, id),
    seller_label: SELLERS[role],
    contact_person_id: role,
    is_seller: true,
    is_certified: isCertified,
    is_commercial_certified: isCertified && service === 'commercial',
    is_zireruzi: chance(id, 'titanium') < 0.2,
    listing_order_subscription_type: chance(id, 'subscription') < 0.3 ? 'Premium' : null,
    profile_picture_url:
      chance(id, 'photo') < 0.4
        ? addressOf(c, `pictures/landing/person-${pick(FACES, id, 'face')}.webp`)
        : null,
    partial_contact_number: '98XXXXXX10',
  };
};

const titleOf = (home: SearchHome): string => {
  const size = SIZES[home.apartment_type_id ?? 0] ?? '';
  if (home.type === 'project') {
    // Comes before the flat title because a plot has no rooms to count.
    if (home.property_type_id === PLOT) return 'Residential Plot';
    // A project has flats of several sizes.
    return `${size.replace(/^\d/, (least) => `${least}, ${Number(least) + 1}`)} Apartment`;
  }
  // A project with "2 BHK" has already become "2, 3 BHK Apartment" above. Here a flat to buy or
  // rent goes by its size, and a PG, a flatmate's room or a commercial home by its name.
  return home.service === 'buy' || home.service === 'rent' ? `${size} Apartment` : home.name;
};

/** A PG may go by a name of its own, and by no other. */
const namesOf = (home: SearchHome) =>
  home.service === 'pg' && chance(home.id, 'named') < 0.5
    ? { pg_name: home.name, property_manager_type_display: 'Caretaker' }
    : { title: titleOf(home), name: home.name };

/** One can walk through some homes from afar. */
const tourOf = ({ id, type, name }: SearchHome) => {
  // An empty object, so that the spread in hitOf adds no tour fields at all.
  if (chance(id, 'tour') >= 0.4) return {};
  return type === 'project'
    ? { Plimsen_project_name: name, Plimsen_entry_point: 'lobby' }
    : { is_virtual_tour_available: true };
};

/**
 * Counts from the current year: with 2 in 2030 it says "Dec, 2032". hitOf calls it only for
 * projects that aren't ready.
 */
const years = (count: number): string => `Dec, ${new Date().getFullYear() + count}`;

/** A home as an answer tells it. */
export const hitOf = (c: Context, home: SearchHome) => {
  const { locality, price, area, type, apartment_type_id: size } = home;
  const city = cityNamed(locality.city);
  // These offer a place in a room instead of a whole flat. Their inventory_configs stays empty,
  // and the room types, meals and genders are added instead.
  const isRoom = home.service === 'pg' || home.service === 'flatmate';
  const isCommercial = home.service === 'commercial';
  const isProject = type === 'project';
  // Zero means that one can move in now. The tag shows this for every home, but possession_date
  // goes to projects only.
  const isReady = home.possession === 0;
  // Not everybody has photographed a home yet, nor does every home have somebody to ask.
  const pictures =
    chance(home.id, 'pictures') < 0.1
      ? []
      : [home.picture, ...HOME_PICTURES.filter((name) => name !== home.picture)].map((name) =>
          pictureAddress(c, name),
        );
  // Null when there are no pictures. The thumbnail, the cover and images_hash then become null
  // too, and the gallery is empty.
  const [picture = null] = pictures;
  // Null instead of an empty list when there is nobody to ask. The same value goes out as
  // sellers_info and as contact_persons_info.
  const sellers = chance(home.id, 'nobody') < 0.06 ? null : [sellerOf(c, home)];
  const isVerified = home.flags.has('is_verified');
  // A project's highest price is its price times 1.4: 5,000,000 is shown as "50.00 L" to "70.00
  // L". For other homes both ends are the same. The rate per square foot is rounded to whole
  // rupees.
  return {
    _id: `${home.id}_${type}`,
    id: home.id,
    type,
    ...namesOf(home),
    ...tourOf(home),
    ...(home.service === 'pg' && { property_category_id: PG_CATEGORY }),
    isComm: isCommercial,
    price,
    property_price: isCommercial ? `₹ ${priceText(price)}` : undefined,
    formatted_min_price: priceText(price),
    formatted_max_price: priceText(isProject ? price * 1.4 : price),
    price_on_request: false,
    show_per_sqft_rate: home.service === 'buy',
    min_per_sqft_rate: Math.round(price / area),
    area_unit: 'square_feet',
    unit_of_area: 'sq.ft.',
    ...(isCommercial && { carpet_area: area }),
    thumb_image_url: picture,
    cover_photo_url: picture,
    gallery_images: pictures.slice(1),
    images_hash: picture && {
      flat_images: [
        { master_tag: 'Rooms', images: [{ absolute_url: picture, caption: 'Living room' }, null] },
        {
          master_tag: 'More',
          images: pictures.slice(1).map((address) => ({ absolute_url: address, caption: null })),
        },
      ],
    },
    inventory_configs: isRoom
      ? []
      : [
          {
            id: home.id,
            property_category_id: isCommercial ? 2 : 1,
            property_type: home.property_type_id === PLOT ? 'plot' : 'apartment',
            apartment_type_id: size,
            apartment_group_name: SIZES[size ?? 0],
            area,
            selected_area: area,
            area_information: [{ name: 'Carpet Area', value: area }],
            furnish_type_id: home.furnish_type_id,
            per_sqft_rate: Math.round(price / area),
            formatted_price: priceText(price),
            price,
            is_available: home.available_in === 0,
            is_builder_project: home.contact_person_id === BUILDER,
          },
        ],
    ...(isRoom && {
      room_types_display: [ROOMS[home.room_type ?? 1]],
      flat_offerings_data: [{ price, display_occupancy_type: ROOMS[home.room_type ?? 1] }],
      meal_offering: home.meals_available,
      gender_ids: home.gender_ids,
    }),
    available_from: Date.now() + home.available_in * 86_400_000,
    ...(isProject && { possession_date: isReady ? undefined : years(home.possession) }),
    property_tags: [{ tag: isReady ? 'Ready to move' : 'Under Construction' }],
    sellers_info: sellers,
    contact_persons_info: sellers,
    ...(home.developer && { developer_information: [{ name: home.developer }] }),
    address: [locality.name, city.name],
    short_address: [{ display_name: locality.name }, { display_name: city.name }],
    seo_address: [{ name: locality.name }, { name: city.name }],
    polygons_hash: {
      locality: { name: locality.name, display_name: locality.name, uuid: locality.id },
      city: { name: city.name, uuid: city.uuid },
    },
    coords: [home.latitude, home.longitude],
    inventory_canonical_url: `/in/${home.service}/${city.url_name}/${home.id}`,
    is_verified: isVerified,
    verified_at: isVerified ? seconds(home.postedAt) : null,
    is_rera_verified: home.flags.has('is_rera_verified'),
    updated_at: seconds(home.postedAt),
  };
};
