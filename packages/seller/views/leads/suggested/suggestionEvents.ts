import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { EA_CHAT, EC_CHAT } from '../../chat/chatEvents';
import { sendChatEvents } from '../../chat/sendChatEvents';

const { REVERSE_TAVRENO_CHAT, TAVRENO_CHAT_SELLER } = EC_CHAT;

/** What was told of a service already, since the app was started. */
const told = new Set<string>();

type SuggestionAction =
  'SUGGESTION_VIEW' | 'CLOSE_SUGGESTION' | 'NO_SUGGESTION_VIEW' | 'IMPRESSION_LEAD_SECTION';

/** Tells analytics what a seller sees of bonus and chat leads: what they see all the time, only once for each place. */
export const tellSuggestions = (
  action: SuggestionAction,
  serviceName: string,
  label: Label = {},
  place = serviceName,
) => {
  const isSeen = action === 'SUGGESTION_VIEW' || action === 'IMPRESSION_LEAD_SECTION';
  const key = `${action} ${place}`;
  const isKnown = isSeen && told.has(key);
  told.add(key);
  return isKnown
    ? () => {}
    : sendChatEvents({
        category: action === 'IMPRESSION_LEAD_SECTION' ? TAVRENO_CHAT_SELLER : REVERSE_TAVRENO_CHAT,
        action: EA_CHAT[action],
        isSellerFlow: true,
        extraLabel: { serviceName, ...label },
      });
};
