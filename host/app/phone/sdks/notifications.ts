import type { Bridge } from '../../../../packages/common/platform/NewBridgeModule';
import type { Sdk } from '../Sdk';

export const notifications: Sdk = {
  choices: { notifications: { title: 'Notifications', options: { '': 'allowed', blocked: 'blocked' } } },
  modules: ({ choice }) => {
    const isAllowed = (): boolean => choice('notifications') !== 'blocked';
    const calls: Partial<Bridge> = {
      checkIsNotificationEnabled: (answer) => answer(isAllowed()),
      checkIsNotifChannelEnabled: (_channel, answer) => answer(isAllowed()),
    };
    return { NewBridgeModule: calls };
  },
};
