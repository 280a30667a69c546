/*
 * Takes the chat from the page's gateway on first use and keeps it, so that later calls and
 * message listeners share one object.
 */
import type { ChatListener, ChatSdkModule } from './chatTypes';
import { gatewaySdk } from './payments/gatewaySdk';

export interface ChatPageModule extends ChatSdkModule {
  onMessage(listener: ChatListener): () => void;
}

let page: ChatPageModule | undefined;

const chatPage = (): ChatPageModule => {
  page ??= gatewaySdk<ChatPageModule>('ChatSdk');
  return page;
};

export const chatSdk = (): ChatSdkModule => chatPage();

export const onChatMessage = (listener: ChatListener): (() => void) => chatPage().onMessage(listener);
