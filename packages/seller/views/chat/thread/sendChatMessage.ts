/*
 * Turns a text, a sticker or a photo into one message for ChatService, followed by a push to the
 * other side. wordsOf chooses the words for both, and upload runs first when there is a photo. If
 * the upload or the sending fails, a toast says so, the answer is false and no push goes out.
 */
import type { ChatAttachment } from '@tavreno/common/platform/chatTypes';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';
import { ERROR_MSG } from '@tavreno/common/shared/strings/formStrings';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SellerState } from '../../shared/state/SellerState';
import { getPrivateUrlSuccess, sendNotificationEvent } from '../chatActions';
import { ChatService } from '../service/ChatService';
import { maskProfaneWords } from '../text/maskProfaneWords';
import type { ChatSides } from './ChatSides';
import type { StickerId } from './STICKERS_LIST';
import { WORDLESS, WORDLESS_PUSHES } from './THREAD_TEXTS';

/** What somebody sends at a time. */
export type Outgoing = { text: string } | { stickerId: StickerId } | { photo: PickedPhoto };

/**
 * Text is masked once for both uses, so what is hidden in the chat doesn't show in the push
 * either: “Call 98765 43210” becomes “Call ***** *****”. Stickers and photos have fixed words and
 * need no masking.
 */
const wordsOf = (sent: Outgoing): { body: string; push: string; isMasked: boolean } => {
  if ('stickerId' in sent) return { body: WORDLESS.STICKER, push: WORDLESS_PUSHES.STICKER, isMasked: false };
  if ('photo' in sent) return { body: WORDLESS.PHOTO, push: WORDLESS_PUSHES.PHOTO, isMasked: false };
  const { parsedMsg, isMasked } = maskProfaneWords(sent.text);
  return { body: parsedMsg, push: parsedMsg, isMasked };
};

/** Its sender sees the photo that is on the phone already. */
const upload =
  ({ uri }: PickedPhoto) =>
  async (dispatch: Dispatch<SellerState>): Promise<ChatAttachment[]> => {
    const attachments = await ChatService.uploadImage(uri);
    // Stored before the message is sent, so the uri is already known under the attachment's id
    // when the message comes to be drawn.
    for (const { id } of attachments) dispatch(getPrivateUrlSuccess(id, uri));
    return attachments;
  };

/** Sends something to the other side, and tells their phone. Answers whether it has gone out. */
export const sendChatMessage =
  ({ dialog: { _id: dialogId }, opponentId }: Pick<ChatSides, 'dialog' | 'opponentId'>, sent: Outgoing) =>
  async (dispatch: Dispatch<SellerState>): Promise<boolean> => {
    const { body, push, isMasked } = wordsOf(sent);
    // Only a notice: the message still goes out, with the masked words.
    if (isMasked) dispatch(showNewToast(TOAST_MESSAGES.CHAT_MODERATION));
    try {
      // The upload is awaited while this argument is built, inside the try, so a failed one sends
      // no message and gives the same toast.
      await ChatService.sendMessage({
        dialogId,
        message: body,
        attachments: 'photo' in sent ? await dispatch(upload(sent.photo)) : [],
        properties: 'stickerId' in sent ? { stickerId: sent.stickerId } : {},
      });
    } catch {
      dispatch(showNewToast(ERROR_MSG.SEND_MESSAGE_FAILED));
      return false;
    }
    // Not awaited: true means that the message has gone out, not that the push has.
    dispatch(sendNotificationEvent(push, opponentId, dialogId));
    return true;
  };
