/*
 * Fetches the public profiles of a broker's team and builds the six maps of team members from
 * them, for leads and listings of each of rent, buy and PG. One answer serves all six, but each is
 * merged with its own known entries, so their counts stay apart. The follow-up actions for whoever
 * asked come ahead of the maps, and also after a failure.
 */
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { showNewToast } from '../../ui/toasts/toastActions';
import { fetchProfileDetailsPublic } from './accountActions';
import { accountUrls } from './accountUrls';
import { loginErrorMessage } from './loginErrors';
import type { AccountOptions, WithUser } from './LoginOptions';
import { initSubBrokersData, type SubBrokerMap, type WithSubBrokers } from './subBrokers';

interface TeamOptions<State extends WithUser> extends AccountOptions<State> {
  /** The team is known, or can't be had now. `source` says who asked. */
  afterTeam?: (source: string | undefined) => readonly FluxAction[];
}

/**
 * People without an id are dropped here, so no empty id gets into the request or the maps.
 */
const idsIn = (detail: readonly { profile_uuid?: string }[]): string[] =>
  detail.map((person) => textOf(fieldsOf(person).profile_uuid)).filter(Boolean);

/** Who of them has a public profile. Counts that are known stay. */
const updateMap = (
  known: SubBrokerMap,
  ids: readonly string[],
  own: string | undefined,
  results: AnswerFields,
): SubBrokerMap =>
  Object.fromEntries(
    ids.flatMap((id) => {
      // Results are looked up by the requested id. Someone without a name or id in the answer is
      // left out, even if the map knew them before.
      const { name, profile_uuid, image_url } = fieldsOf(results[id]);
      if (!textOf(name) || !textOf(profile_uuid)) return [];
      const fresh = {
        name: id === own ? `${textOf(name)} (Myself)` : textOf(name),
        profile_uuid: textOf(profile_uuid),
        imageUrl: textOf(image_url) || undefined,
        count: 0,
      };
      // A known entry wins whole, with its old name and picture: a count of 4 stays 4, while
      // somebody new starts at 0. Known people who are not among the ids drop out.
      return [[id, known[id] ?? fresh]];
    }),
  );

/** A broker's team, as everybody may see it. */
export const createTeamRequest = <State extends WithUser & WithSubBrokers>({
  errorTexts,
  afterTeam = () => [],
}: TeamOptions<State>) =>
  requestEpic.withTypes<State>()({
    on: fetchProfileDetailsPublic,
    request: ({ payload: { detail } }, _state, { ajax }) => {
      const ids = idsIn(detail);
      // Without ids there is nobody to ask about, so no call is made.
      return ids.length ? ajax.get(accountUrls.fetchProfileDetails(ids)) : undefined;
    },
    done: (answer, { payload: { detail, source } }, { subBrokers: { leads, listings } }) => {
      const results = fieldsOf(fieldsOf(answer).results);
      // Going on with no results would build six empty maps and lose the known counts.
      if (!Object.keys(results).length) return undefined;
      // The broker comes first.
      const update = (known: SubBrokerMap) =>
        updateMap(known, idsIn(detail), detail[0]?.profile_uuid, results);
      // The first id in detail gets ' (Myself)' after the name, so the order of detail matters.
      return [
        ...afterTeam(source),
        initSubBrokersData({
          subBrokersDataToStoreLeadsRent: update(leads.rent),
          subBrokersDataToStoreLeadsBuy: update(leads.buy),
          subBrokersDataToStoreLeadsPG: update(leads.pg),
          subBrokersDataToStoreListingsRent: update(listings.rent),
          subBrokersDataToStoreListingsBuy: update(listings.buy),
          subBrokersDataToStoreListingsPG: update(listings.pg),
        }),
      ];
    },
    // The maps stay as they were, and whatever follows the team goes on without it.
    failed: (error, { payload: { source } }) => [
      ...afterTeam(source),
      showNewToast(loginErrorMessage(error, errorTexts)),
    ],
  });
