/*
 * Gathers the chat's state slices under the names by which selectors find them, such as
 * `state.chatLists`.
 */
import { chat } from './chat';
import { chatAttachment } from './chatAttachment';
import { chatExtras } from './chatExtras';
import { chatLists } from './chatLists';
import { appointmentBooking } from './visits/appointmentBooking';

export const chatSlices = { chat, chatAttachment, chatExtras, chatLists, appointmentBooking };
