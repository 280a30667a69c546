import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingService } from '../../listings/listingKeys';
import { leadTabOf } from './leadTabs';

/** What somebody was led to the tab with, by a link or a card. It may stand with the tab, or with one of its pages. */
export const useLeadsTabParams = (service: ListingService) => {
  const params = fieldsOf(useRoute().params);
  const { setParams } = useNavigation();
  const { shouldShowChatLeads, fromFreeLeadsFlow } = { ...params, ...fieldsOf(params.params) };
  const set = (name: ListingService, more: object = {}): void =>
    setParams({ screen: leadTabOf(name), ...more } as never);

  // Links and cards also bring a service to the front without naming its page.
  const follow = useEffectEvent((name: ListingService) => set(name));
  useEffect(() => follow(service), [service]);

  return {
    showsChatLeads: String(shouldShowChatLeads) === 'true',
    isForFreeLead: fromFreeLeadsFlow === true,
    /** Whoever goes on by themselves, here or to another service, wants no chat leads any more. */
    leaveChatLeads: (next = service): void =>
      set(next, { params: undefined, shouldShowChatLeads: undefined }),
  };
};
