import { NativeModules } from 'react-native';
import { asBoolean, asNumber, asObject, asString, createRemoteConfig } from './remoteConfig';

test.each([
  [asBoolean, 'Yes', true],
  [asBoolean, 'ON', true],
  [asBoolean, '2', false],
  [asNumber, '12.5', 12.5],
  [asNumber, 'abc', 0],
  [asNumber, '', 0],
  [asString, '', ''],
  [asObject, '[1,2]', '[1,2]'],
  [asObject, undefined, '{}'],
] as const)('%p reads %p as %p', (read, value, expected) => {
  expect(read({ value })).toBe(expected);
});

test('a missing entry gives the default of the caller', () => {
  expect(asBoolean(undefined, true)).toBe(true);
  expect(asNumber({}, 7)).toBe(7);
});

test.each([
  ['its values', '{"news_base_url":{"value":"https://n"}}', [{ tracking: false, base: 'https://n' }]],
  ['nothing for an empty text', '', []],
  ['nothing for no answer', undefined, []],
  ['nothing for a broken text', '{oops', []],
])('a configuration saves %s', async (_what, text, saved) => {
  NativeModules.NewBridgeModule.fetchRemoteConfigData = async () => text;
  const saveConfigValues = jest.fn();
  await createRemoteConfig('news', (config) => ({
    tracking: asBoolean(config.sentry_error_tracking),
    base: asString(config.news_base_url),
  }))({ saveConfigValues });
  expect(saveConfigValues.mock.calls.flat()).toEqual(saved);
});
