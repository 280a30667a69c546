/*
 * Checks how a person's fields are translated for the native host and back, when the host is told
 * of them, and what the toast says about the channel that a code went by.
 */
import { NativeModules } from 'react-native';
import { toUserRecord } from '../../frame/state/common/userActions';
import { getToastMessage } from './deliveryChannel';
import { mapNativeUserData, updateNativeUser } from './mapNativeUserData';

test('the host gets defaults for what is missing, and no token that was not there', () => {
  const mapped = mapNativeUserData({
    hide_profile_picture: false,
    parent_profile_uuid: 'p',
    profile_types: ['Broker'],
  });
  expect(mapped).toMatchObject({
    hideProfilePicture: null,
    isOwner: false,
    parentProfileUuid: '',
    profileTypes: ['Broker'],
    brokerChildrenProfileDetails: [],
    name: '',
  });
  // `JSON.stringify` leaves out keys whose value is undefined, so such a token counts as absent
  // here, while null or an empty string would fail.
  expect(JSON.parse(JSON.stringify(mapped))).not.toHaveProperty('loginAuthToken');
});

test('a user who went to the host and back is the same', () => {
  const user = {
    login_auth_token: 't1',
    name: 'Asha Nair',
    phone_number: '9845012345',
    phone_verified: true,
    uuid: 'u1',
    profile_uuid: 'p1',
    is_owner: true,
    broker_children_profile_uuids: ['c1'],
    profile_types: ['Owner'],
  };
  // `toMatchObject` looks only at the fields of `user`, so defaults that the mapping adds on the
  // way don't matter.
  expect(toUserRecord(mapNativeUserData(user))).toMatchObject(user);
});

test('the host is told of a user, never of nobody', () => {
  const { updateUserData } = NativeModules.NewBridgeModule as { updateUserData: jest.Mock };
  for (const profile of [undefined, {}, { name: 'Asha Nair' }]) updateNativeUser(profile);
  // Of the three profiles only the last has anything in it: undefined and `{}` must not reach the
  // bridge.
  expect(updateUserData).toHaveBeenCalledTimes(1);
  expect(JSON.parse(updateUserData.mock.calls[0]?.[0].userData)).toMatchObject({ name: 'Asha Nair' });
});

// The channel's case counts: in small letters it is unknown and gives no text.
test.each([
  ['WHATSAPP', 'OTP has been sent to WhatsApp'],
  ['SMS', 'OTP has been sent to SMS'],
  ['whatsapp', ''],
])('the toast for %s', (channel, message) => {
  expect(getToastMessage(channel)).toBe(message);
});
