/*
 * Handles push messages of the chat in both directions: it sends one to the other side, subscribes
 * this device to them, and opens the dialog of one that was pressed. Sending and subscribing are
 * requests through askChat. Opening puts up the root loader and waits for the chat login before it
 * asks for the dialog, because that request needs somebody logged in. If the login gives false,
 * the loader comes down and a toast is shown; otherwise it stays up for the steps after. A second
 * press meanwhile replaces the first.
 */
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { phoneOS } from '@tavreno/common/platform/platform';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { getBundleEnvironment } from '@tavreno/common/frame/log/environment';
import { getUniqueId } from '@tavreno/common/frame/network/deviceIds';
import { hideRootLoader, showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { concat, filter, finalize, from, mergeMap, of, switchMap, tap } from 'rxjs';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import {
  createNotificationSubscription,
  fetchChatDialogData,
  handleChatNotification,
  saveSubscriptionId,
  sendNotificationEvent,
} from '../chatActions';
import { chatUrls } from '../chatUrls';
import { ChatService } from '../service/ChatService';
import { askChat } from './askChat';

const JSON_TYPE = { 'Content-Type': 'application/json' };

/** Also of letters that have more than a byte. */
const toBase64 = (text: string): string =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));

/** What the other side's phone shows of a message. */
export const pushOf = (
  message: string,
  dialogId: string,
  { fullName = '', customData }: SellerState['chat']['data'],
): string =>
  toBase64(
    JSON.stringify({
      message,
      extra_info: {
        body: message,
        title: fullName,
        priority: 'High',
        show_in_foreground: 'true',
        group: dialogId,
        large_icon: customData || 'profile_image',
      },
      category: 'chat',
    }),
  );

/**
 * The message travels as base64 of JSON, made by pushOf. btoa takes no character above one byte,
 * so the text is turned into UTF-8 bytes first: é becomes the bytes C3 A9 and then w6k=.
 */
const sendPush = sellerRequest({
  on: sendNotificationEvent,
  request: ({ payload: { message, receiverId, dialogId } }, state, { ajax }) => {
    const event = {
      notification_type: 'push',
      environment: getBundleEnvironment(),
      user: { ids: String(receiverId ?? '') },
      message: pushOf(message, dialogId, state.chat.data),
    };
    return askChat('SEND_PUSH', state, (headers) =>
      ajax.post(chatUrls.sendNotificationQB(), { event }, { ...headers, ...JSON_TYPE }),
    );
  },
});

/**
 * The answer is a list whose first entry holds the subscription. Anything that isn't a list reads
 * like an empty one, and both users of this method take an empty id for no subscription.
 */
const subscriptionIn = (answer: unknown): string => {
  const [first] = Array.isArray(answer) ? (answer as unknown[]) : [];
  return wordOf(fieldsOf(fieldsOf(first).subscription).id);
};

const subscribe = sellerRequest({
  on: createNotificationSubscription,
  // Should its person leave meanwhile, the subscription has to be known to be ended.
  outlivesUser: true,
  request: ({ payload: { fcmToken = '', onSubscribed } }, state, { ajax }) => {
    const body = {
      notification_channel: 'gcm',
      push_token: {
        environment: getBundleEnvironment(),
        bundle_identifier: deviceInfo.bundleId(),
        client_identification_sequence: fcmToken,
      },
      device: { platform: phoneOS(), udid: getUniqueId() },
    };
    // onSubscribed hears of every end, because finalize also runs after an error or when the
    // request is dropped. After a good answer it is called twice, first with the id and then with
    // undefined, so its receiver has to go by the first call.
    return askChat('CREATE_NOTIF_SUBSCRIPTION', state, (headers) =>
      ajax.post(chatUrls.createNotificationSubscriptionQB(), body, { ...headers, ...JSON_TYPE }),
    ).pipe(
      tap(({ response }) => onSubscribed?.(subscriptionIn(response) || undefined)),
      finalize(() => onSubscribed?.(undefined)),
    );
  },
  done: (answer) => {
    const id = subscriptionIn(answer);
    // Without an id nothing is saved, so an id saved before isn't overwritten by an empty one.
    return id ? saveSubscriptionId({ id }) : undefined;
  },
});

/** The app may have been started by the push: then its person isn't in the chat yet. */
const openPush: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(handleChatNotification.match),
    switchMap(({ payload: { dialogId } }) =>
      concat(
        of(showRootLoader()),
        from(ChatService.createLoginUser(state.value.common.user.data)).pipe(
          mergeMap((isConnected) =>
            isConnected
              ? [fetchChatDialogData({ dialogId })]
              : [hideRootLoader(), showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG)],
          ),
        ),
      ),
    ),
  );

export const pushEpics = [sendPush, subscribe, openPush];
