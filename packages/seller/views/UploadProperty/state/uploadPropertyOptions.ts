/*
 * Holds the fixed choices that the property form offers, as plain tables built once when the
 * module loads. The lists of categories, services and commercial property types are derived from
 * the tables of the pre-login flow, so an entry added there turns up here as well. The other
 * tables are written out in place and pair a label for the screen with a key or value for the
 * code.
 */
import {
  commProprtyType,
  propertyCategoryInfo,
  propertyTypeInfo,
  propertyTypesOptions,
  type Option,
} from '../../accounts/owner/preLoginTables';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;

export interface KeyOption {
  readonly key: string;
  readonly label: string;
}

const keyed = ({ id, title }: Option): KeyOption => ({ key: id, label: title });

export const PROPERTY_CATEGORIES = propertyCategoryInfo.map(keyed);

/** What can be done with a property of each category. */
export const SERVICES = {
  residential: propertyTypeInfo.map(keyed),
  commercial: commProprtyType.map(keyed),
} as const;

export const COMM_PROPERTY_TYPE_OPTIONS = propertyTypesOptions.map(({ id, title, image }) => ({
  id,
  pt_name: title,
  icon: image,
}));

export const FURNISH_TYPES = [
  { key: 1, label: 'Fully furnished' },
  { key: 2, label: 'Semi-furnished' },
  { key: 3, label: 'Unfurnished' },
] as const;

/** The deposit is an amount that the owner types. */
export const TYPED_DEPOSIT = -1;

/**
 * security_month is a number of months, except in the last entry, where -1 only marks a typed
 * amount. Compare with TYPED_DEPOSIT before calculating with it, or the deposit comes out
 * negative.
 */
export const SECURITY_DEPOSIT = [
  { label: 'None', security_month: 0 },
  { label: '1 month', security_month: 1 },
  { label: '2 months', security_month: 2 },
  { label: 'Other amount', security_month: TYPED_DEPOSIT },
] as const;

/** The first says that one can move in. */
export const CONSTRUCT_STATUS = [
  { label: 'Ready to move', value: 'ready_to_move' },
  { label: 'Under construction', value: 'under_construction' },
] as const;

export const PLOT_STATUS = [
  { label: 'Immediate', value: 'immediate' },
  { label: 'Later', value: 'later' },
] as const;

export const SQUARE_FEET = 2;
export const SQUARE_YARDS = 3;
export const SQUARE_METRES = 4;

/**
 * The order matters: unitLabel falls back to the first entry.
 */
export const AREA_UNITS = [
  { key: SQUARE_FEET, label: 'sq.ft.', secondaryKey: 'sqft' },
  { key: SQUARE_YARDS, label: 'sq.yd.', secondaryKey: 'sqyd' },
  { key: SQUARE_METRES, label: 'sq.m.', secondaryKey: 'sqm' },
] as const;

/**
 * A key that isn’t in the table gets the first label: 3 gives 'sq.yd.', while 9 gives 'sq.ft.'.
 */
export const unitLabel = (unit: number): string =>
  AREA_UNITS.find(({ key }) => key === unit)?.label ?? AREA_UNITS[0].label;

/** An amenity that is counted. */
export const INTEGER = 'Integer';

/** A hint at what others ask for such a home. */
export const ESTIMATED_COST_TEMPLATE: Readonly<Record<string, string>> = {
  [SERVICE_RENT]: 'Homes like yours are let for <price-range> a month',
  [SERVICE_BUY]: 'Homes like yours are sold for <price-range>',
};
