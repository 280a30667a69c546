/*
 * Turns the aggregations of a listing search into the localities a filter offers and the counts
 * shown for a team. Both go through `bucketsIn`, so an answer without buckets gives no localities
 * and a count of 0 for each member.
 */
import type { SubBrokerMap } from '@tavreno/common/domain/accounts/subBrokers';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingLocality } from './listingReference';

/** How many listings have which value. Where the seller has none there is no list. */
const bucketsIn = (aggregation: unknown): AnswerFields[] => {
  const { buckets } = fieldsOf(aggregation);
  return Array.isArray(buckets) ? buckets.map(fieldsOf) : [];
};

export const parseListingLocalities = (aggregation: unknown): ListingLocality[] =>
  bucketsIn(aggregation).flatMap(({ key, doc_count: count, display_name: shown, name }) => {
    // A bucket without a key or a name is dropped. Key "a" with count 3 and only `name` "Baner"
    // gives locality "a", named "Baner", with 3.
    const locality = textOf(key);
    const localityName = textOf(shown) || textOf(name);
    return locality && localityName ? [{ locality, localityName, count: numberOf(count) }] : [];
  });

/** The team with what each of them has now. */
export const countTeam = (counts: ReadonlyMap<unknown, number>, team: SubBrokerMap): SubBrokerMap =>
  Object.fromEntries(
    Object.entries(team).map(([uuid, person]) => [uuid, { ...person, count: counts.get(uuid) ?? 0 }]),
  );

/**
 * The team decides who is listed: sellers in the buckets but not in the team are left out.
 */
export const parseSubBrokerData = (aggregation: unknown, team: SubBrokerMap): SubBrokerMap =>
  countTeam(new Map(bucketsIn(aggregation).map(({ key, doc_count: count }) => [key, numberOf(count)])), team);
