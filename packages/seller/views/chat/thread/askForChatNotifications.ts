/*
 * Asks the native side whether notifications are on, first for the whole app and then for the
 * chat's channel, and shows an alert if either is off. What limits the asking lives in chatExtras:
 * ask updates it before the alert, allow resets it, and mayAsk reads it.
 */
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { PERMISSION_ALERT_MSG } from '@tavreno/common/shared/strings/PERMISSION_ALERT_MSG';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { renderPermssionAlertForNotiSettings } from '@tavreno/common/ui/permissions/renderPermssionAlertForNotiSettings';
import { trackEvent } from '../../shared/analytics';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { resetNotifDisplayValue, updateNotifDisplayValue } from '../chatExtras';
import { EA_CHAT, EC_CHAT } from '../chatEvents';
import { getServiceFromType } from '../text/chatGroups';
import type { ChatSides } from './ChatSides';

/** Under which the host shows the pushes of the chats. */
const CHAT_NOTIFICATION_CHANNEL_ID = 'tavreno_chat';
/**
 * The count has to stay below this: at 4 the alert may still come, at 5 it doesn't.
 */
const MOST_TIMES = 5;

/** Whoever has turned off the chat's notifications, or all of them, is asked for them: once a start, and not for ever. */
export const askForChatNotifications =
  ({ dialog, isSellerFlow, currentUserId }: Omit<ChatSides, 'opponentId'>) =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
    const mayAsk = (): boolean => {
      // Read afresh at each call, since the state can change while the native answers are awaited.
      const { isNotificationPopupDisplayed, notifPopupDisplayCount } = getState().chatExtras;
      return !isNotificationPopupDisplayed && notifPopupDisplayCount < MOST_TIMES;
    };
    const allow = (channelId?: string): void => {
      if (channelId) NewBridgeModule.openChannelSettings(channelId);
      else NewBridgeModule.openSettings();
      // Takes the count back to 0, so earlier alerts no longer use up the five.
      dispatch(resetNotifDisplayValue());
      trackEvent(EC_CHAT.TAVRENO_CHAT, EA_CHAT.NOTIFICATION_PROMPT, {
        tUserId: isSellerFlow ? dialog.sellerId : dialog.buyerId,
        qbUserId: currentUserId,
        userProfile: UserSelectors.getUserType(getState()),
        serviceType: getServiceFromType(dialog.propertyType),
      });
    };
    const ask = (channelId?: string): void => {
      // Checked again because the answers come late, and another call may have shown the alert
      // meanwhile.
      if (!mayAsk()) return;
      // Counted before the alert is drawn, so one that is dismissed counts too.
      dispatch(updateNotifDisplayValue());
      renderPermssionAlertForNotiSettings({
        title: channelId && PERMISSION_ALERT_MSG.TITLE_TAVRENO_CHAT,
        allowCb: () => allow(channelId),
      });
    };

    if (!mayAsk()) return;
    whenIdle(() =>
      NewBridgeModule.checkIsNotificationEnabled((isEnabled) => {
        // Ends here: while the app's notifications are off, the general settings are offered and
        // the channel isn't looked at.
        if (!isEnabled) return ask();
        NewBridgeModule.checkIsNotifChannelEnabled(CHAT_NOTIFICATION_CHANNEL_ID, (isChannelEnabled) => {
          if (!isChannelEnabled) ask(CHAT_NOTIFICATION_CHANNEL_ID);
        });
      }),
    );
  };
