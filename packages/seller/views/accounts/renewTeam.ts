/*
 * Compares the team in a profile with the one in the store and returns the actions that bring the
 * store up to date. There are three outcomes: nothing, a fetch of the members' public details, or
 * a reset to empty groups when nobody is left.
 */
import { fetchProfileDetailsPublic } from '@tavreno/common/domain/accounts/accountActions';
import { teamOf } from '@tavreno/common/domain/accounts/createUserDetailsRequest';
import { initSubBrokersData, type SubBrokersState } from '@tavreno/common/domain/accounts/subBrokers';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';

const NOBODY = initSubBrokersData({
  subBrokersDataToStoreLeadsRent: {},
  subBrokersDataToStoreLeadsBuy: {},
  subBrokersDataToStoreLeadsPG: {},
  subBrokersDataToStoreListingsRent: {},
  subBrokersDataToStoreListingsBuy: {},
  subBrokersDataToStoreListingsPG: {},
});

/** Filters offer the team: it follows who has joined and who has left. */
export const renewTeam = (
  profile: UserRecord,
  { subBrokers }: { subBrokers: SubBrokersState },
): readonly FluxAction[] => {
  const detail = teamOf(profile);
  // The group of buy listings stands for all six in this comparison.
  const known = Object.keys(subBrokers.listings.buy);
  const isKnown = detail.every(({ profile_uuid: uuid = '' }) => known.includes(uuid));
  // Both checks are needed: with a and b stored and only a left in the team, everyone is known,
  // but one is not two.
  if (isKnown && detail.length === known.length) return [];
  return detail.length ? [fetchProfileDetailsPublic({ detail })] : [NOBODY];
};
