import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useSellerSelector } from './state/useSellerSelector';
import { UserSelectors } from './UserSelectors';

interface Followed<Filters> {
  key: string;
  /** The list has never been opened. */
  isClosed: boolean;
  /** What it was opened with. */
  asked: Filters | undefined;
  service: string;
  /** The filter that was chosen last, for whichever service. */
  stored: Filters;
  questionOf: (filters: Filters) => string;
  /** Opens the list, as it was opened last if no filter is told. */
  ask: (filters?: Filters) => void;
}

/** Opens a service’s list when it is first seen, and again whenever another filter was chosen for it elsewhere. */
export const useFollowedFilter = <Filters extends { readonly service: string }>({
  key,
  isClosed,
  asked,
  service,
  stored,
  questionOf,
  ask,
}: Followed<Filters>): void => {
  const isSeen = useIsFocused();
  const profile = useSellerSelector(UserSelectors.getProfileUuid);

  const open = useEffectEvent(() => ask());
  const unasked = isSeen && profile && isClosed ? key : undefined;
  useEffect(() => {
    if (unasked) open();
  }, [unasked]);

  // It may have been asked for already.
  const followed = useRef(stored);
  const follow = useEffectEvent((chosen: Filters) => {
    if (followed.current === chosen) return;
    followed.current = chosen;
    const isOther = asked && questionOf(asked) !== questionOf(chosen);
    if (chosen.service === service && isOther) ask(chosen);
  });
  useEffect(() => {
    if (isSeen) follow(stored);
  }, [isSeen, stored]);
};
