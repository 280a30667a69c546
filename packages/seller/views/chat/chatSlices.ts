import { chat } from './chat';
import { chatAttachment } from './chatAttachment';
import { chatExtras } from './chatExtras';
import { chatLists } from './chatLists';

export const chatSlices = { chat, chatAttachment, chatExtras, chatLists };
