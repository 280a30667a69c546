/**
 * Lists the kinds of property by number and name, and derives lookups from number to name. The
 * commercial search and the full list agree on most commercial numbers, but "Others" is 49 in the
 * first and 50 in the second. The merged lookup therefore holds both, and where a number is in
 * both lists the full list wins: 47 reads "Commercial Plot" there, not "Plot".
 */
interface PropertyKind {
  readonly key: number;
  readonly name: string;
}

type Names = Readonly<Record<number, string>>;

/**
 * A key that occurs twice keeps its last name.
 */
const namesOf = (kinds: readonly PropertyKind[]): Names =>
  Object.fromEntries(kinds.map(({ key, name }) => [key, name]));

/** Commercial kinds, as the commercial search has them. */
export const PROPERTY_ID_TYPES: readonly PropertyKind[] = [
  { key: 46, name: 'ShowRoom' },
  { key: 40, name: 'Office Space' },
  { key: 39, name: 'Shop' },
  { key: 48, name: 'WareHouse' },
  { key: 47, name: 'Plot' },
  { key: 49, name: 'Others' },
];
export const PROPERTY_ID_TYPE_MAPPING = namesOf(PROPERTY_ID_TYPES);

export const PROPERTY_CONDITIONS_ID = { READY_TO_USE: 1, BARE_SHELL: 2 } as const;

/** All kinds. What is no other commercial kind has another number here than in the commercial search. */
export const ALL_PROPERTY_TYPES: readonly (PropertyKind & { readonly type: 'Residential' | 'Commercial' })[] =
  [
    { key: 1, name: 'Apartment', type: 'Residential' },
    { key: 2, name: 'Independent House', type: 'Residential' },
    { key: 15, name: 'Agriculture Land', type: 'Residential' },
    { key: 35, name: 'Independent Floor', type: 'Residential' },
    { key: 37, name: 'Plot', type: 'Residential' },
    { key: 38, name: 'Villa', type: 'Residential' },
    { key: 39, name: 'Shop', type: 'Commercial' },
    { key: 46, name: 'Showroom', type: 'Commercial' },
    { key: 40, name: 'Office Space', type: 'Commercial' },
    { key: 48, name: 'Warehouse', type: 'Commercial' },
    { key: 47, name: 'Commercial Plot', type: 'Commercial' },
    { key: 50, name: 'Others', type: 'Commercial' },
  ];
/** Knows both numbers. */
export const ALL_PROPERTY_ID_TYPE_MAPPING: Names = {
  ...PROPERTY_ID_TYPE_MAPPING,
  ...namesOf(ALL_PROPERTY_TYPES),
};

/** In any spelling of capitals. */
export const getPropertyIdsByNames = (names: readonly string[]): number[] => {
  const wanted = names.map((name) => name.toLowerCase());
  // Only the full list is searched, and whole names must match: "plot" gives 37 but not 47, and
  // "others" gives 50, not 49. The numbers come in the order of the table, not of the names asked
  // for, and unknown names are passed over.
  return ALL_PROPERTY_TYPES.filter(({ name }) => wanted.includes(name.toLowerCase())).map(({ key }) => key);
};
