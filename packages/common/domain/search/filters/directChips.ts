/*
 * Turns a press on a chip straight into new filter values. Each entry of the table pairs a test of
 * the current filters with a function that gives just the fields to overwrite; withPressed runs
 * the test, negates it and merges those fields over a copy of the old filters.
 */
import type { FilterParams } from '../FilterParams';

interface DirectChip {
  label: string;
  isOn: (filters: FilterParams) => boolean;
  /** The fields that turn it on, or off again. */
  fieldsWhen: (isOn: boolean, filters: FilterParams) => FilterParams;
}

/** One key of a list, whatever else is chosen there. */
const keyIn = (
  label: string,
  field: 'property' | 'prop_by' | 'furnish_type_id',
  key: number,
): DirectChip => ({
  label,
  isOn: ({ [field]: keys }) => keys?.includes(key) ?? false,
  // The key is taken out first, so it can't appear twice, and is added at the end: turning on key
  // 1 in [2] gives [2, 1].
  fieldsWhen: (isOn, { [field]: keys = [] }) => ({
    [field]: [...keys.filter((other) => other !== key), ...(isOn ? [key] : [])],
  }),
});

const flag = (label: string, field: 'image' | 'is_verified' | 'rera'): DirectChip => ({
  label,
  isOn: ({ [field]: value }) => value === true,
  fieldsWhen: (isOn) => ({ [field]: isOn }),
});

const saleType = (label: string, word: string): DirectChip => ({
  label,
  isOn: ({ type }) => type === word,
  // Both sale types write this one field, so turning one on replaces the other.
  fieldsWhen: (isOn) => ({ type: isOn ? word : null }),
});

const withImages = flag('With images', 'image');

const CHIPS = {
  Apartments: keyIn('Apartments', 'property', 1),
  Plot: keyIn('Plots', 'property', 15),
  Owner_Listed: keyIn('Owners', 'prop_by', 2),
  Fully_Furnished: keyIn('Fully furnished', 'furnish_type_id', 1),
  Semi_Furnished: keyIn('Semi furnished', 'furnish_type_id', 2),
  Ready_To_Move: {
    label: 'Ready to move',
    // Null means no limit, so the upper end must be exactly 0, while the lower may be 0, null or
    // missing.
    isOn: ({ min_poss: min, max_poss: max }) => !min && max === 0,
    fieldsWhen: (isOn) => ({ min_poss: null, max_poss: isOn ? 0 : null }),
  },
  New_Properties: saleType('New properties', 'project'),
  Resale: saleType('Resale', 'resale'),
  rera: flag('RERA compliant', 'rera'),
  Verified: flag('Verified', 'is_verified'),
  image: withImages,
  Image: withImages,
} satisfies Record<string, DirectChip>;

/** The chips that a press turns on or off. All others open a sheet. */
export type DirectFilter = keyof typeof CHIPS;

export const DIRECT_CHIPS: Readonly<Record<DirectFilter, DirectChip>> = CHIPS;

export const isDirectFilter = (chip: string): chip is DirectFilter => Object.hasOwn(DIRECT_CHIPS, chip);

/** The filters after a press on such a chip. */
export const withPressed = (chip: DirectFilter, filters: FilterParams): FilterParams => {
  const { isOn, fieldsWhen } = DIRECT_CHIPS[chip];
  return { ...filters, ...fieldsWhen(!isOn(filters), filters) };
};
