import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { LeadFiltersRevamp } from '../../listings/ListingFilters';
import { ALL_PROPERTY_ID_TYPE_MAPPING } from '../../listings/propertyMaps/propertyTypes';
import { LEAD_STATUSES } from '../LEAD_STATUSES';

/** By id. */
export const STATUS_TYPE_MAPPING: Readonly<Record<string, string>> = Object.fromEntries(
  LEAD_STATUSES.map(({ id, name }) => [id, name]),
);

/** Whose leads are shown: of homes or commercial, and of which services. */
export interface LeadSelection {
  readonly sector: string;
  readonly services: readonly string[];
}

/** What a filter narrows leads by, in words. What it leaves open has no entry. */
export type LeadFilterSummary = Readonly<Record<string, { readonly value: unknown }>>;

export const buildLeadFilterSummary = (
  filters: Partial<LeadFiltersRevamp>,
  { sector, services }: LeadSelection,
): LeadFilterSummary => {
  const { localities = [], projects = [], subBrokers = [], status = [], propertyType = [] } = filters;
  const values = {
    locality: localities.map(({ localityName }) => localityName),
    project: projects.map(({ name }) => name),
    listed_by: subBrokers.map(({ name }) => name),
    BHK: filters.bhk,
    status: status.map((id) => STATUS_TYPE_MAPPING[id]),
    property_type: propertyType.map((id) => ALL_PROPERTY_ID_TYPE_MAPPING[Number(id)]),
    service: services,
  };
  const told = Object.entries(values).filter(([, value]) => !isEmpty(value));
  return { ...Object.fromEntries(told.map(([name, value]) => [name, { value }])), sector: { value: sector } };
};
