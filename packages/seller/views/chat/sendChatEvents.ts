/*
 * Builds the label of a chat event from what the caller gives, the time and the person in the
 * store, and sends it to analytics. sendChatEvents returns a thunk, so the state is read when it
 * is dispatched.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { fullMonths } from '@tavreno/common/shared/dates/dateNames';
import { trackEvent } from '../shared/analytics';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import { EC_CHAT, type EA_CHAT } from './chatEvents';
import { getServiceFromType } from './text/chatGroups';

interface ChatEvent {
  category?: (typeof EC_CHAT)[keyof typeof EC_CHAT];
  action: (typeof EA_CHAT)[keyof typeof EA_CHAT];
  /** Of the home that the chat is about. */
  id?: string | number;
  type?: string;
  /**
   * serviceName is sent as serviceType and not under its own name.
   */
  extraLabel?: Label & { serviceName?: string; cityUuid?: string };
  isSellerFlow?: boolean;
}

/** 3/March/2025 9:5 */
const timeStamp = (now: Date): string =>
  `${now.getDate()}/${fullMonths[now.getMonth()]}/${now.getFullYear()} ${now.getHours()}:${now.getMinutes()}`;

const personLabel = (state: SellerState, isSellerFlow: boolean): Label => {
  const uuid = UserSelectors.getProfileUuid(state) || '';
  // Without a profile uuid the chat id is null, even if the store still holds one. A guest buyer
  // is sent as an empty tBuyerId and a null qbBuyerId.
  const chatId = (uuid && state.chat.data.userId) || null;
  return isSellerFlow
    ? {
        tSellerId: uuid,
        qbSellerId: chatId,
        sellerProfileType: UserSelectors.getUserType(state) ?? '',
      }
    : { tBuyerId: uuid, qbBuyerId: chatId };
};

/** Tells analytics what somebody does in a chat, and who they are there. */
export const sendChatEvents =
  ({ category = EC_CHAT.TAVRENO_CHAT, action, id, type, extraLabel = {}, isSellerFlow = false }: ChatEvent) =>
  (_dispatch: unknown, getState: () => SellerState): void => {
    const { serviceName, cityUuid, ...label } = extraLabel;
    // Order decides here: extra labels may replace serviceType and timeStamp, but not the person
    // or a given home. An empty id or type, or an id of 0, is left out.
    trackEvent(category, action, {
      serviceType: serviceName || getServiceFromType(type),
      timeStamp: timeStamp(new Date()),
      ...label,
      ...(id && { propertyId: id }),
      ...(type && { propertyType: type }),
      ...(cityUuid && { cityUuid }),
      ...personLabel(getState(), isSellerFlow),
    });
  };
