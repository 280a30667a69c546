import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getGroupIDFromId } from '../listings/propertyMaps/mappings';
import type { LeadRecord } from './LeadRecord';

const groupsOf = (types: unknown): LeadRecord['agg_apartment_type_ids'] => {
  const groups = (Array.isArray(types) ? types : []).flatMap(
    (type: number | string) => getGroupIDFromId(type) ?? [],
  );
  return [...new Set(groups)].map((id) => ({ id }));
};

/** The services name a person by a number, the app's routes and records by a text. */
const idTextOf = (id: unknown): string => (typeof id === 'number' ? String(id) : textOf(id));

const parseLead = (lead: AnswerFields): LeadRecord[] => {
  const id = numberIn(lead.id);
  if (id === undefined) return [];
  const place = fieldsOf(lead.polygon_uuid);
  return [
    {
      ...lead,
      id,
      lead_demand_user_id: idTextOf(lead.lead_demand_user_id),
      locality: textOf(place.locality),
      locality_name: textOf(place.locality_name),
      agg_apartment_type_ids: groupsOf(lead.agg_apartment_type_ids),
    },
  ];
};

/** The leads that can be read. */
export const parseLeadsData = (leads: readonly unknown[]): LeadRecord[] =>
  leads.map(fieldsOf).flatMap(parseLead);

/** They wrote a message instead of leaving their number. */
export const isChatPlacement = (placement: unknown): boolean => textOf(placement).toLowerCase().includes('chat');

export const sortedLeadsByUnblocked = (leads: readonly LeadRecord[]): LeadRecord[] =>
  leads.toSorted((one, other) => Number(one.is_blocked === true) - Number(other.is_blocked === true));
