/*
 * Checks which events reach the native bridge, and with what data. In both rows the app and the
 * back end disagree about the payer, so mixing up the two counts would show.
 */
import { NativeModules } from 'react-native';
import { trackTranSuccessPOCEvent } from './successEvents';

const { sendEventToBranchIO } = NativeModules.NewBridgeModule as Record<string, jest.Mock>;

test.each([
  [
    true,
    'NEW',
    ['poc_success_repeat', 'poc_transaction_success_user_repeat_v2', 'poc_transaction_success_user_new_be'],
  ],
  [
    false,
    'RETURNING',
    ['poc_success_new', 'poc_transaction_success_user_new_v2', 'poc_transaction_success_user_repeat_be'],
  ],
])(
  'a success tells attribution how the app and the back end count the payer',
  (isRepeat, userType, names) => {
    // The mock is shared by both rows; uncleared, the second would see six names.
    sendEventToBranchIO?.mockClear();
    trackTranSuccessPOCEvent(isRepeat, { order_id: 7, amount: 25000 }, userType);
    expect(sendEventToBranchIO?.mock.calls.map(([name]) => name as string)).toEqual(names);
    expect(sendEventToBranchIO?.mock.lastCall?.[1]).toMatchObject({ orderId: '7', amount: '25000' });
  },
);
