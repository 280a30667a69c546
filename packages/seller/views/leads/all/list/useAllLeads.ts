/*
 * Ties the list of all services to the screen's focus, the signed-in profile and the current
 * choice. What getAskedAllLeads wants is compared with the filter the list was last opened with,
 * and only a difference opens it anew. The bonus leads are asked for separately, so they don't
 * hold up the list.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { openOrGoOn } from '../../../shared/openOrGoOn';
import type { SellerState } from '../../../shared/state/SellerState';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { fetchSuggestedLeadsRevamp } from '../../leadActions';
import { allLeadsActions, getAllLeads, getAskedAllLeads, type AskedAllLeads } from './allLeads';

/** The list of all services. It opens when it is first seen, and anew when something else was chosen meanwhile. */
export const useAllLeads = () => {
  const { getState } = useStore<SellerState>();
  const dispatch = useSellerDispatch();
  const isSeen = useIsFocused();
  const list = useSellerSelector(getAllLeads);
  const profile = useSellerSelector(UserSelectors.getProfileUuid);
  const wanted = useSellerSelector(getAskedAllLeads);

  // Reads the list from the store at the time of the call, not from the last render, so openOrGoOn
  // decides on its present state.
  const open = (asked: AskedAllLeads): void =>
    openOrGoOn({
      key: '',
      page: 1,
      list: getAllLeads(getState()),
      asked,
      questionOf: (question) => question,
      actions: allLeadsActions,
    }).forEach((action) => dispatch(action));
  // Compared as text, since an equal choice may come as a new object. Before the first opening
  // there is no filter, which differs from any choice.
  const follow = useEffectEvent((asked: AskedAllLeads) => {
    if (JSON.stringify(getAllLeads(getState()).filter) !== JSON.stringify(asked)) open(asked);
  });
  const isWanted = isSeen && Boolean(profile);
  useEffect(() => {
    if (isWanted) follow(wanted);
  }, [isWanted, wanted]);
  // Without wanted among the dependencies, a changed filter doesn't fetch the bonus leads again;
  // coming back into focus does.
  useEffect(() => {
    if (isWanted) dispatch(fetchSuggestedLeadsRevamp());
  }, [isWanted, dispatch]);

  return {
    // Nobody has asked yet, but somebody is about to.
    list: list.state === 'closed' ? { ...list, state: 'loading' as const } : list,
    more: (): void => void dispatch(allLeadsActions.more()),
    tryAgain: (): void => void dispatch(allLeadsActions.tryAgain()),
    refresh: (): void => {
      open(wanted);
      dispatch(fetchSuggestedLeadsRevamp());
    },
  };
};
