import * as Sentry from '@sentry/react-native';
import { createCrashReporting } from './createCrashReporting';

const build = { ENV: 'production' };
jest.mock('tavreno-build-config', () => ({
  get ENV() {
    return build.ENV;
  },
  SERVICE_ORIGIN: 'https://{label}.ours.test',
  STAGING_SERVICE_ORIGIN: 'https://{label}.staging.ours.test',
  ADVERT_SUITE_ORIGIN: 'https://advert-suite.ours.test',
  SHARED_SERVICE_ORIGIN: 'https://ours.test/shared',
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

test('only our own services are sent the reporter’s headers', () => {
  const init = jest.mocked(Sentry.init).mockClear();
  createCrashReporting({ distribution: '1', isTracking: () => true }).initializeSentry();
  const targets = init.mock.calls[0]?.[0].tracePropagationTargets as RegExp[];
  const gets = (url: string): boolean => targets.some((target) => target.test(url));
  expect(['https://search.ours.test/api/v1/a', 'https://ours.test/shared/a'].map(gets)).toEqual([true, true]);
  expect(
    [
      'https://pictures.test/a.png',
      'https://search.ours.test.evil.test/',
      'https://evil.test/?u=https://search.ours.test/',
      'https://searchXours.test/',
    ].map(gets),
  ).toEqual([false, false, false, false]);
});
