/*
 * Answers the app's questions about permission from the notifications choice, which is read again
 * for each question.
 */
import type { Bridge } from '../../../../packages/common/platform/NewBridgeModule';
import type { Sdk } from '../Sdk';

export const notifications: Sdk = {
  choices: {
    notifications: {
      title: 'Notifications',
      options: { '': 'allowed', blocked: 'blocked', chatBlocked: 'only the chat’s are blocked' },
    },
  },
  modules: ({ choice }) => {
    // With 'chatBlocked' this still says yes, while the channel below says no. Only the empty
    // choice allows both.
    const isAllowed = (): boolean => choice('notifications') !== 'blocked';
    const calls: Partial<Bridge> = {
      checkIsNotificationEnabled: (answer) => answer(isAllowed()),
      // The app asks about the chat's only.
      checkIsNotifChannelEnabled: (_channel, answer) => answer(choice('notifications') === ''),
    };
    return { NewBridgeModule: calls };
  },
};
