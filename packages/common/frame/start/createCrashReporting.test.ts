import * as Sentry from '@sentry/react-native';
import { createCrashReporting } from './createCrashReporting';

const build = { ENV: 'production' };
jest.mock('tavreno-build-config', () => ({
  get ENV() {
    return build.ENV;
  },
}));

test.each([
  ['a fatal event goes out', 'fatal', true, 'production', true],
  ['a lesser one never does', 'error', true, 'production', false],
  ['none does when the host has switched it off', 'fatal', false, 'production', false],
  ['none leaves a development build', 'fatal', true, 'staging', false],
] as const)('%s', (_what, level, isOn, environment, isSent) => {
  build.ENV = environment;
  const init = jest.mocked(Sentry.init).mockClear();
  const { initializeSentry } = createCrashReporting({ distribution: '1', isTracking: () => isOn });
  initializeSentry();
  initializeSentry();
  expect(init).toHaveBeenCalledTimes(1);
  const event = { type: undefined, level };
  expect(init.mock.calls[0]?.[0].beforeSend?.(event, {})).toBe(isSent ? event : null);
});
