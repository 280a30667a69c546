/**
 * Supplies the choices of a form for listing a home: amenities, property types, flat sizes and the
 * areas they allow. The data sits in short tuples, which mappers turn into objects with named
 * fields, adding picture addresses where the caller passes their base. The parts are tied together
 * by plain numbers and keys: property type ids in TYPES come back in the size list, and amenity
 * names come back in the table of limits, so a change to one has to reach the other.
 */
type Row = readonly [name: string, display: string, icon: string, isCounted?: boolean];

const FLAT: readonly Row[] = [
  ['bed', 'Bed', 'bed', true],
  ['wardrobe', 'Wardrobe', 'wardrobe', true],
  ['ac', 'Air conditioner', 'cooler', true],
  ['fridge', 'Fridge', 'fridge'],
  ['washing_machine', 'Washing machine', 'washer'],
  ['stove', 'Stove', 'stove'],
  ['tv', 'Television', 'television', true],
  ['sofa', 'Sofa', 'sofa'],
];

const SOCIETY: readonly Row[] = [
  ['has_lift', 'Lift', 'lift'],
  ['has_gym', 'Gym', 'gym'],
  ['has_swimming_pool', 'Swimming pool', 'pool'],
  ['has_parking', 'Parking', 'parking'],
  ['has_garden', 'Garden', 'garden'],
  ['has_power_backup', 'Power backup', 'power'],
  ['has_security', 'Security', 'security'],
];

/**
 * Takes the base address first, so that the result can go straight into map. With "/i", the bed
 * row gives "/i/bed.svg" and Integer; the fridge row has no fourth item and so becomes Boolean.
 */
const amenity =
  (icons: string) =>
  ([name, display_name, icon, isCounted = false]: Row) => ({
    amenity: name,
    display_name,
    icon_url: `${icons}/${icon}.svg`,
    type: isCounted ? 'Integer' : 'Boolean',
  });

/** What a home can have. `icons` is the address of their pictures. */
export const amenityLists = (icons: string) => ({
  flat: FLAT.map(amenity(icons)),
  society: SOCIETY.map(amenity(icons)),
});

/**
 * Caps the counted amenities: bed gets 9, while fridge, which is only there or not, gets 1.
 */
const MOST = 9;

/** How many of each an owner may tell. */
export const ELIGIBLE_AMENITIES = Object.fromEntries(
  [...FLAT, ...SOCIETY].map(([name, , , isCounted]) => [name, isCounted ? MOST : 1]),
);

const FARM_LAND = 50;

const TYPES = {
  residential: [
    [1, 'Apartment', 'apartment'],
    [2, 'Independent House', 'house'],
    [35, 'Independent Floor', 'floor'],
    [38, 'Villa', 'villa'],
    [51, 'Duplex', 'floor'],
    [52, 'Penthouse', 'apartment'],
    [53, 'Studio', 'apartment'],
    [54, 'Farm House', 'house'],
    [37, 'Plot', 'plot'],
    [FARM_LAND, 'Agricultural Land', 'field'],
  ],
  commercial: [
    [40, 'Office Space', 'apartment'],
    [39, 'Shop', 'house'],
  ],
} as const;

/**
 * The order of the keys and rows in TYPES is the order of the answer, residential first.
 */
export const propertyTypes = (icons: string) =>
  Object.entries(TYPES).map(([property_category, types]) => ({
    property_category,
    property_types: types.map(([id, name, icon]) => ({ id, name, icon_url: `${icons}/${icon}.svg` })),
  }));

/** Farm land goes by the number of another kind, and by this mapping. */
export const FEATURE_MAPPINGS = [{ id: 40, property_category_type_mapping_id: 912, feature: 'agriculture' }];

const STUDIO = 53;
/**
 * Leaves out the studio, the plot and the farm land, so that none of them is offered with 1 BHK or
 * more.
 */
const HOMES = [1, 2, 35, 38, 51, 52, 54] as const;

/** By the number that flats go by, with the square feet that they can have. */
const SIZES = [
  ['1 RK', 100, 800],
  ['1 BHK', 200, 2000],
  ['2 BHK', 350, 4000],
  ['3 BHK', 500, 8000],
  ['4 BHK', 800, 15_000],
  ['5 BHK', 1000, 25_000],
] as const;

/**
 * Replaces the first space only, which is enough for labels like "2 BHK". Both lists below use it,
 * so that a validationKey finds its limits.
 */
const keyOf = (label: string): string => label.replace(' ', '_');

/**
 * The key is the place in SIZES plus one: 1 RK is 1 and 2 BHK is 3. Putting a row in between would
 * renumber those after it.
 */
export const BHKS = SIZES.map(([label], index) => ({
  key: index + 1,
  label,
  validationKey: keyOf(label),
  property_type_ids: index === 0 ? [1, 35, STUDIO] : HOMES,
}));

/**
 * The names MIN and MAX become the keys of each entry: "2_BHK" holds a MIN of 350 and a MAX of
 * 4000.
 */
export const BHK_AREAS = {
  1: Object.fromEntries(SIZES.map(([label, MIN, MAX]) => [keyOf(label), { MIN, MAX }])),
};
