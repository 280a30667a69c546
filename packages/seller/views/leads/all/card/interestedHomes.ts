/*
 * Turns a lead into rows of finished texts, one for each home that it is interested in. A
 * suggested lead carries its one home in its own fields; any other lead has its own home in
 * `property_config` and further ones in `other_enquiries`. The rows are built from those entries,
 * whereas the count is read from `agg_lead_count`, so the two agree only as far as the answer
 * does.
 */
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getStringForAreaRange, getStringForPriceRange } from '../../../shared/leadTexts';
import type { LeadPropertyConfig, LeadRecord } from '../../LeadRecord';
import { isSuggested, type AnyLead } from '../../parseLeads';
import type { SuggestedLead } from '../../suggested/SuggestedLead';

/** A home that somebody is interested in. */
export interface InterestedPropertyRow {
  readonly apartmentPropertyType: string;
  readonly address: string;
  readonly area: string;
  readonly price: string;
  readonly propertyId: string;
  readonly verified: boolean;
}

const NAMELESS = 'Property Name';

/**
 * Empty parts drop out before joining, so a home with only a project reads "Green Park", without
 * stray commas.
 */
const join = (separator: string, ...parts: readonly unknown[]): string =>
  parts.map(textOf).filter(Boolean).join(separator);
const idOf = (id: unknown): string => (typeof id === 'number' ? String(id) : textOf(id));
const priceOf = (min: unknown, max: unknown): string =>
  getStringForPriceRange(numberIn(min), numberIn(max), { withRupee: true });

const areaOf = (min: unknown, max: unknown): string => getStringForAreaRange(numberIn(min), numberIn(max));

/**
 * Only an exact `true` counts as verified; a 1 or a text does not.
 */
const rowOfHome = (told: unknown): InterestedPropertyRow => {
  const home: LeadPropertyConfig = fieldsOf(told);
  const { locality_name: locality, city_name: city } = fieldsOf(home.polygon_uuid);
  return {
    apartmentPropertyType: join(' ', home.apartment_type, home.property_type) || NAMELESS,
    address: join(', ', home.project_name, locality, city),
    area: areaOf(home.min_area, home.max_area),
    price: priceOf(home.min_price, home.max_price),
    propertyId: idOf(home.listing_id),
    verified: home.is_verified === true,
  };
};

/**
 * There is one area and one price here, so each serves as both ends of its range: 900 and 900 read
 * "900 sq.ft".
 */
const rowOfBonus = (bonus: SuggestedLead): InterestedPropertyRow => ({
  apartmentPropertyType: textOf(bonus.apartment_type) || NAMELESS,
  address: join(', ', bonus.project_name, bonus.locality_name, bonus.city_name),
  area: areaOf(bonus.area, bonus.area),
  price: priceOf(bonus.price, bonus.price),
  propertyId: idOf(bonus.flat_id),
  verified: false,
});

/**
 * The homes share their object with their own number; the empty list makes `flatMap` leave that
 * entry out.
 */
const othersOf = ({ other_enquiries: others }: LeadRecord): InterestedPropertyRow[] =>
  Object.entries(fieldsOf(others)).flatMap(([key, enquiry]) =>
    key === 'agg_lead_count' ? [] : rowOfHome(fieldsOf(enquiry).property_config),
  );

/** The home that a lead asked about last comes first. */
export const getInterestedProperties = (lead: AnyLead): InterestedPropertyRow[] =>
  isSuggested(lead) ? [rowOfBonus(lead)] : [rowOfHome(lead.property_config), ...othersOf(lead)];

/**
 * The added 1 is the lead’s own home, which `agg_lead_count` leaves out. Where no number is found,
 * 0 + 1 leaves just that one.
 */
export const countInterestedProperties = (lead: AnyLead): number =>
  isSuggested(lead) ? 1 : (numberIn(fieldsOf(lead.other_enquiries).agg_lead_count) ?? 0) + 1;
