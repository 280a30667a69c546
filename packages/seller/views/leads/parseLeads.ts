import { instant } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getGroupIDFromId } from '../listings/propertyMaps/mappings';
import type { LeadRecord, LeadStatusDetails } from './LeadRecord';
import type { SuggestedLead } from './suggested/SuggestedLead';

const groupsOf = (types: unknown): LeadRecord['agg_apartment_type_ids'] => {
  const groups = (Array.isArray(types) ? types : []).flatMap(
    (type: number | string) => getGroupIDFromId(type) ?? [],
  );
  return [...new Set(groups)].map((id) => ({ id }));
};

/** The services write ids and phone numbers as numbers, too, the app's routes and records as texts. */
const wordOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

const WORDS = [
  'name',
  'email',
  'phone_number',
  'profile_uuid',
  'seller_profile_uuid',
  'user_profile_image_url',
  'unblock_reason',
  'context',
  'service_type',
  'service_type_group',
  'city_uuid',
  'project_name',
  'building_name',
] as const satisfies readonly (keyof LeadRecord)[];

const wordsIn = (lead: AnswerFields): Partial<LeadRecord> =>
  Object.fromEntries(WORDS.filter((name) => name in lead).map((name) => [name, wordOf(lead[name])]));

const parseLead = (lead: AnswerFields): LeadRecord[] => {
  const id = numberIn(lead.id);
  if (id === undefined) return [];
  const place = fieldsOf(lead.polygon_uuid);
  return [
    {
      ...lead,
      ...wordsIn(lead),
      id,
      lead_demand_user_id: wordOf(lead.lead_demand_user_id),
      polygon_uuid: { ...place, city_name: textOf(place.city_name) },
      locality: textOf(place.locality) || textOf(lead.locality),
      locality_name: textOf(place.locality_name) || textOf(lead.locality_name),
      agg_apartment_type_ids: groupsOf(lead.agg_apartment_type_ids),
    },
  ];
};

/** The leads that can be read. */
export const parseLeadsData = (leads: readonly unknown[]): LeadRecord[] =>
  leads.map(fieldsOf).flatMap(parseLead);

/** They wrote a message instead of leaving their number. */
export const isChatPlacement = (placement: unknown): boolean =>
  textOf(placement).toLowerCase().includes('chat');

export const sortedLeadsByUnblocked = (leads: readonly LeadRecord[]): LeadRecord[] =>
  leads.toSorted((one, other) => Number(one.is_blocked === true) - Number(other.is_blocked === true));

type Time = string | number | undefined;
const timeOf = (time: Time): number => (time === undefined ? NaN : instant(time).valueOf());

/** A lead or a bonus lead, as they stand in one list. */
export type AnyLead = LeadRecord | SuggestedLead;

export const isSuggested = (lead: AnyLead): lead is SuggestedLead => lead.isSuggestedLead !== undefined;

/** New leads stand first: a bonus lead goes before the first that is older. One that would be the last waits. */
const placeAmong = (leads: readonly AnyLead[], bonus: SuggestedLead): readonly AnyLead[] | undefined => {
  const time = timeOf(bonus.created_at);
  const place = leads.findIndex((lead) => timeOf(lead.created_at) < time);
  return place < 0 || place >= leads.length - 1
    ? undefined
    : leads.toSpliced(place, 0, { ...bonus, isSuggestedLead: true });
};

/** New is what came after that time and hasn't been touched. */
const statusOf = (lead: AnyLead, newSince: number): LeadStatusDetails => {
  if (isSuggested(lead)) return { status_id: -1, isSuggestedLead: true };
  const { lead_seller_status_details: details, created_at: time } = lead;
  return details?.status_id === 1 && timeOf(time) > newSince
    ? { status_id: 1, isNew: true }
    : { ...details, isNew: false };
};

/**
 * Leads with the bonus leads that fall among them. Those that don't are to be tried with the next page; each is placed
 * once.
 */
export const placeSuggestedLeads = (
  leads: readonly LeadRecord[],
  newSince: number,
  suggestedLeads: readonly SuggestedLead[],
) => {
  let parsedLeadsData: readonly AnyLead[] = leads;
  const updatedSuggestedLeads = suggestedLeads.map((bonus) => {
    const placed = bonus.isSuggestedLead ? undefined : placeAmong(parsedLeadsData, bonus);
    if (!placed) return bonus;
    parsedLeadsData = placed;
    return { ...bonus, isSuggestedLead: true };
  });
  const statusInfoLeads: Readonly<Record<string, LeadStatusDetails>> = Object.fromEntries(
    parsedLeadsData.map((lead) => [
      isSuggested(lead) ? lead.lead_id : lead.lead_demand_user_id,
      statusOf(lead, newSince),
    ]),
  );
  return { parsedLeadsData, statusInfoLeads, updatedSuggestedLeads };
};

/** The same for a page as the back end sends it. */
export const parseLeadsDataRevamp = (
  page: readonly unknown[],
  newSince: number,
  suggestedLeads: readonly SuggestedLead[],
) => placeSuggestedLeads(parseLeadsData(page), newSince, suggestedLeads);
