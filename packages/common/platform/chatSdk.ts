import { DeviceEventEmitter } from 'react-native';
import type { ChatListener, ChatSdkModule } from './chatTypes';
import { nativeModule } from './nativeModule';

const MESSAGE = 'ChatSdk:message';

/** The chat that the host brings along. Throws when it has none. */
export const chatSdk = (): ChatSdkModule => {
  const sdk = nativeModule<ChatSdkModule>('ChatSdk');
  if (!sdk) throw new Error('ChatSdk not found');
  return sdk;
};

/** Hears each new message of all dialogs of whoever is connected, their own too. Returns what ends it. */
export const onChatMessage = (listener: ChatListener): (() => void) => {
  const subscription = DeviceEventEmitter.addListener(MESSAGE, listener);
  return () => subscription.remove();
};
