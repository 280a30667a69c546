/*
 * Checks that upiItemMapper brings the flat Android entry and the nested iOS entry to the same
 * names.
 */
import { Platform } from 'react-native';
import { upiItemMapper } from './upiApps';

const ANDROID = { appName: 'Kite', packageName: 'kite.upi', appLogo: 'logo', iconBase64: 'data:kite' };
const IOS = { appName: { appName: 'Kite', appPackageName: 'kite.upi' }, appLogo: 'logo' };

test.each([
  ['android', ANDROID, 'data:kite'],
  ['android', { ...ANDROID, iconBase64: undefined }, 'logo'],
  ['ios', IOS, 'logo'],
] as const)('on %s a UPI app has its own names and picture', (os, entry, appLogo) => {
  // Comes before the mapping, which chooses the picture by the phone's system.
  jest.replaceProperty(Platform, 'OS', os);
  expect(upiItemMapper(entry)).toMatchObject({ appName: 'Kite', packageName: 'kite.upi', appLogo });
});
