/** What the services call kinds of property by number. */
const PROPERTY_TYPES: Readonly<Record<number, string>> = {
  1: 'Apartment',
  2: 'Independent House',
  6: 'Builder Floor',
  53: 'Studio',
  52: 'Duplex',
  51: 'Penthouse',
  4: 'Row House',
  35: 'Independent Floor',
  37: 'Plot',
  38: 'Villa',
  40: 'Agricultural Land',
};

/** Those of new projects that can be pinned, in their order. */
export const npPinningPropertyType = [
  { id: 1, label: 'Apartment' },
  { id: 35, label: 'Independent Floor' },
  { id: 2, label: 'Independent House' },
  { id: 38, label: 'Villa' },
  { id: 37, label: 'Plot' },
  { id: 51, label: 'Penthouse' },
  { id: 52, label: 'Duplex' },
  { id: 53, label: 'Studio' },
  { id: 54, label: 'Farm House' },
  { id: 40, label: 'Agricultural Land' },
] as const;

/**
 * Read in both directions, from number to label and back, so the labels must stay distinct.
 */
const FURNISHINGS: Readonly<Record<number, string>> = {
  1: 'Fully Furnished',
  2: 'Semi Furnished',
  3: 'Unfurnished',
};

/**
 * Gives an empty text, not undefined, for an unknown number and for anything that isn't a number:
 * 2 finds its label, while '2' and null give ''.
 */
const labelIn = (labels: Readonly<Record<number, string>>, id: unknown): string =>
  typeof id === 'number' ? (labels[id] ?? '') : '';

export const getPropertyLabelFromId = (id: unknown): string => labelIn(PROPERTY_TYPES, id);
export const getFurnishLabelFromId = (id: unknown): string => labelIn(FURNISHINGS, id);
/**
 * Object.entries yields the keys as text, hence Number: 'Semi Furnished' finds '2' and gives 2.
 * The match is exact, so 'semi furnished' gives -1, as any unknown label does.
 */
export const getIdFromFurnishLabel = (label: string): number =>
  Number(Object.entries(FURNISHINGS).find(([, known]) => known === label)?.[0] ?? -1);
/**
 * Labels alone, in the order of the list above; the ids are dropped.
 */
export const getNpPinningPropertyTypes = (): string[] => npPinningPropertyType.map(({ label }) => label);
