/*
 * Returns the team from the store and asks for it once on mounting if it isn't there yet. The
 * answer comes back through the store, and the selector draws the caller anew.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { fetchProfileDetailsPublic } from '@tavreno/common/domain/accounts/accountActions';
import { teamOf } from '@tavreno/common/domain/accounts/createUserDetailsRequest';
import type { SubBrokersState } from '@tavreno/common/domain/accounts/subBrokers';
import type { SellerState } from './state/SellerState';
import { useSellerSelector } from './state/useSellerSelector';
import { UserSelectors } from './UserSelectors';

/** A broker's team. It comes with a login; who was logged in before gets it here. */
export const useTeam = (): SubBrokersState => {
  const { dispatch, getState } = useStore<SellerState>();
  const team = useSellerSelector((state) => state.subBrokers);
  const ask = useEffectEvent(() => {
    const detail = teamOf(UserSelectors.getUserData(getState()));
    // Asks only if the user's data names a team and no buy listings' entries are held, so a loaded
    // team isn't fetched again.
    if (detail.length && !Object.keys(team.listings.buy).length)
      dispatch(fetchProfileDetailsPublic({ detail }));
  });
  useEffect(() => ask(), []);
  return team;
};
