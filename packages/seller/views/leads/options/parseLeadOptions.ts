/*
 * Turns the answer about lead filters, whose shape isn't known beforehand, into typed choices.
 * parseLeadOptions puts the lists together from the row parsers, while the counts of the
 * sub-brokers go their own way through parseSubBrokerDataLeads. Missing lists become empty ones
 * and incomplete rows are left out, so nothing here has to be checked again by a reader.
 */
import type { SubBrokerMap } from '@tavreno/common/domain/accounts/subBrokers';
import {
  fieldsOf,
  numberIn,
  numberOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type { LocalityChoice, ProjectChoice } from '../../listings/ListingFilters';
import { countTeam } from '../../listings/reference/localityBuckets';

/** What leads can be narrowed by. */
export interface LeadOptions {
  readonly localities: readonly LocalityChoice[];
  readonly projects: readonly ProjectChoice[];
  readonly propertyTypeIds: readonly number[];
  readonly apartmentTypeIds: readonly number[];
  readonly leadSellerStatusIds: readonly number[];
}

/**
 * The same shape with nothing to choose, so readers can go through the lists without asking
 * whether they exist.
 */
export const NO_OPTIONS: LeadOptions = {
  localities: [],
  projects: [],
  propertyTypeIds: [],
  apartmentTypeIds: [],
  leadSellerStatusIds: [],
};

/** Where the seller has no lead there is no list. */
const rowsIn = (value: unknown): unknown[] => (Array.isArray(value) ? (value as unknown[]) : []);
/**
 * An entry that gives no number turns into an empty array, which flatMap removes. With ?? instead
 * of || an id of 0 would stay.
 */
const idsIn = (value: unknown): number[] => rowsIn(value).flatMap((id) => numberIn(id) ?? []);

export const parseLeadsLocalities = (localities: unknown): LocalityChoice[] =>
  rowsIn(localities)
    .map(fieldsOf)
    .flatMap(({ locality: id, locality_name: name }) => {
      // Both texts are needed: a row with an id but no name would be a choice without a label, so
      // it is dropped.
      const [locality, localityName] = [textOf(id), textOf(name)];
      return locality && localityName ? [{ locality, localityName }] : [];
    });

export const parseLeadsProjects = (projects: unknown): ProjectChoice[] =>
  rowsIn(projects)
    .map(fieldsOf)
    .flatMap(({ profile_uuid: id, name: told }) => {
      const [uuid, name] = [textOf(id), textOf(told)];
      return uuid && name ? [{ profile_uuid: uuid, name }] : [];
    });

/**
 * Makes a map from uuid to count and lets countTeam bring it together with the team. If a uuid
 * comes twice, the later row wins, as in any Map; the counts aren't added up.
 */
export const parseSubBrokerDataLeads = (counts: unknown, team: SubBrokerMap): SubBrokerMap =>
  countTeam(
    new Map(
      rowsIn(counts)
        .map(fieldsOf)
        .map(({ profile_uuid: uuid, lead_count: count }) => [uuid, numberOf(count)]),
    ),
    team,
  );

export const parseLeadOptions = (told: AnswerFields): LeadOptions => ({
  localities: parseLeadsLocalities(told.lead_localities),
  projects: parseLeadsProjects(told.property_config),
  propertyTypeIds: idsIn(told.property_type_ids),
  apartmentTypeIds: idsIn(told.apartment_type_ids),
  leadSellerStatusIds: idsIn(told.lead_seller_status_ids),
});
