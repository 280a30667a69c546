import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { ChatMessage, ChatSdkModule } from '../../packages/common/platform/chatTypes';

const message = (fields: Partial<ChatMessage>): ChatMessage => ({
  id: 'm1',
  dialogId: 'd1',
  senderId: 'somebody',
  dateSent: Date.now(),
  deliveredIds: ['somebody'],
  readIds: ['somebody'],
  ...fields,
});

/**
 * Plays the host's chat SDK, where everything goes well: what a test needs otherwise, it says by `mockResolvedValue` and
 * the like. `said` names what was asked, in its order.
 */
export const fakeChatSdk = () => {
  const said: string[] = [];
  const answers: { [Name in keyof ChatSdkModule]: Awaited<ReturnType<ChatSdkModule[Name]>> } = {
    init: undefined,
    getUsers: { users: [] },
    getSession: null,
    startSessionWithToken: { token: '', userId: '' },
    logout: undefined,
    connect: undefined,
    disconnect: undefined,
    sendMessage: undefined,
    getDialogMessages: { messages: [], limit: 30 },
    joinDialog: undefined,
    markMessageRead: undefined,
    upload: { uid: 'u1', contentType: 'image/png' },
    getPrivateUrl: 'https://chat.example/u1',
  };
  const methods = Object.entries(answers).map(([name, answer]) => [
    name,
    jest.fn(async () => {
      said.push(name);
      return answer;
    }),
  ]);
  const sdk = Object.fromEntries(methods) as jest.Mocked<ChatSdkModule>;
  NativeModules.ChatSdk = sdk;
  jest
    .mocked(NativeModules.NewBridgeModule.getFCMToken)
    .mockImplementation((answer: (token: string) => void) => answer('push-1'));
  return {
    sdk,
    said,
    /** Somebody has written. */
    receive: (fields: Partial<ChatMessage>) => DeviceEventEmitter.emit('ChatSdk:message', message(fields)),
  };
};
