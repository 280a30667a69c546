/*
 * Builds the full answer for a home's own page by taking the card from hitOf and adding to it or
 * replacing parts of it. It also gives a phone number for a home and the places near a point. The
 * details that the home doesn't carry are drawn with its id and a word for each detail, so each
 * draw has a key of its own.
 */
import type { Context } from 'hono';
import { addressOf } from './addressOf';
import { cityNamed } from './data/cities';
import { between, chance, pick } from './data/random';
import type { SearchHome } from './data/searchHomes';
import { hitOf } from './homeHits';

/**
 * Each row is the group, the caption and the file name. Groups appear in the order in which they
 * are first named here.
 */
const PICTURES = [
  ['Rooms', 'Living room', 'painting'],
  ['Rooms', 'Bedroom', 'keysHandedOver'],
  ['Kitchen', 'Kitchen', 'kitchen'],
  ['Outside', 'Balcony', 'balcony'],
  ['Outside', 'The street', 'metro'],
] as const;

const AMENITIES = [
  'Lift',
  'Gym',
  'Swimming pool',
  'Car park',
  'Garden',
  'Power backup',
  'Security',
  'Clubhouse',
];
const NEAR = [
  ['Metro station', 'Metro'],
  ['City Hospital', 'Hospital'],
  ['Green Valley School', 'School'],
  ['Central Market', 'Shops'],
] as const;

/**
 * The range holds eight-digit numbers only, so that with the 98 in front ten digits follow the
 * country code.
 */
export const phoneOf = ({ id }: SearchHome): string => `+9198${between(10_000_000, 99_999_999, id, 'phone')}`;

/** What a home's own page tells beside what its card does. */
export const detailsOf = (c: Context, home: SearchHome) => {
  const { id, locality, service } = home;
  const isProject = home.type === 'project';
  const hit = hitOf(c, home);
  // The Set keeps each tag once, in order: Rooms with two pictures, Kitchen with one, Outside with
  // two.
  const groups = [...new Set(PICTURES.map(([tag]) => tag))].map((tag) => ({
    master_tag: tag,
    images: PICTURES.filter(([of]) => of === tag).map(([, caption, file]) => ({
      caption,
      absolute_url: addressOf(c, `home-pictures/version/${file}.webp`),
    })),
  }));
  // Decides on floor plans and on the floor. A project for sale counts as well, while a PG, a
  // flatmate's room or a commercial home gets neither.
  const isFlat = service === 'buy' || service === 'rent';
  const plan = addressOf(c, 'home-pictures/version/floorPlan.webp');
  // The card is spread first, so that what follows wins. inventory_configs is replaced by a copy
  // with floor plans, and images_hash by the groups above, even where the card has null because it
  // has no pictures. The groups go under project_images or flat_images, depending on the type.
  return {
    ...hit,
    ...(isFlat && {
      inventory_configs: hit.inventory_configs.map((config) => ({
        ...config,
        floor_plan_urls: [
          { floor_plan_url: plan, tags: ['3D'] },
          { floor_plan_url: plan, tags: ['2D', config.apartment_group_name] },
        ],
      })),
    }),
    // Nobody has looked through what came in last.
    photo_under_review: chance(id, 'review') < 0.3 ? ['Balcony'] : [],
    images_hash: isProject ? { project_images: groups } : { flat_images: groups },
    latitude: home.latitude,
    longitude: home.longitude,
    polygon_data: {
      primary_polygon_name: locality.name,
      primary_polygon_uuid: locality.id,
      parent_polygon_uuid: cityNamed(locality.city).city_uuid,
    },
    city_select_uuid: [cityNamed(locality.city).uuid],
    number_of_toilets: home.toilets,
    floor: isFlat ? between(-1, 14, id, 'floor') : undefined,
    facing: home.facing,
    age_of_property: isProject ? undefined : home.age,
    amenities: AMENITIES.filter((name) => chance(id, name) < 0.5).map((name) => ({ name })),
    description:
      `${home.name} lies in ${locality.name}, a short walk from shops and buses. ` +
      'The rooms get light from two sides, and the water runs all day. ' +
      `${pick(['The last tenants stayed for years.', 'It was painted this spring.'], id, 'story')} ` +
      'Visits are possible on any evening and at weekends; call before you come, so that somebody is there to open.',
    ...(service === 'pg' && {
      meal_types: home.meals_available ? ['Breakfast', 'Dinner'] : [],
      total_beds: between(12, 60, id, 'beds'),
      notice_period: '1 month',
      power_backup: true,
      parking: true,
      electricity_charges: 'By the meter',
    }),
  };
};

/**
 * The name is part of the key, so each place gets a draw of its own for the same point. The
 * nearest comes first, whatever the order in NEAR.
 */
export const nearbyPlaces = (point: string) =>
  NEAR.map(([name, type]) => ({ name, type, distance: between(200, 4000, point, name) })).toSorted(
    (one, other) => one.distance - other.distance,
  );
