/*
 * Checks which addresses a build calls, given its configuration and the toggles stored on the
 * phone, and which headers go with a call. `hostsOf` loads `serviceHosts` afresh for each
 * combination, because its table of hosts is built while the module loads. The origins are short
 * templates, so an expected address shows the label put into it.
 */
import type { StateObservable } from 'redux-observable';

const STORED_ON = {
  IS_MAIN_GAMMA_SERVICE_ENABLED: 'true',
  IS_ADVERT_VELTO_SERVICE_ENABLED: 'true',
  FENDLOW_SERVICE_NAME: 'uat',
};

/** The hosts of a build, with what its testers stored. */
const hostsOf = (build: object, stored: Record<string, string> = {}): typeof import('./serviceHosts') => {
  let hosts: typeof import('./serviceHosts') | undefined;
  jest.isolateModules(() => {
    // `build` is spread last, so a test can override the origins too.
    jest.doMock('tavreno-build-config', () => ({
      ...jest.requireActual<object>('tavreno-build-config'),
      SERVICE_ORIGIN: 'https://{label}.host',
      STAGING_SERVICE_ORIGIN: 'https://{label}.staging',
      ADVERT_SUITE_ORIGIN: 'https://suite.host',
      ...build,
    }));
    // Storage comes from the same isolated registry as the hosts, and is filled before they load.
    // A copy imported at the top would be another instance.
    const { Storage } = require('../../platform/storage') as typeof import('../../platform/storage');
    for (const [key, value] of Object.entries(stored)) void Storage.setItem(key, value);
    hosts = require('./serviceHosts') as typeof import('./serviceHosts');
  });
  // The assignment happens in a callback, which the type checker doesn't follow; this check
  // narrows the type.
  if (!hosts) throw new Error('no hosts');
  return hosts;
};

/**
 * Both builds are production ones, so only the second flag tells them apart.
 */
const release = { ENV: 'production', IS_DEV_QA_ENABLED: false };
const tested = { ENV: 'production', IS_DEV_QA_ENABLED: 'true' };

test('a release build talks to production, whatever a tester once stored', () => {
  const { SERVICE, getAPIEndPoint, getRentPayService } = hostsOf(release, STORED_ON);
  expect(SERVICE).toMatchObject({
    leads: 'https://leads.host',
    advert: 'https://advert.host',
    rent: SERVICE.search,
  });
  expect(getAPIEndPoint('trelvis', 'x')).toBe('https://trelvis.host/api/v1/x');
  expect(getRentPayService()).toBe('https://rentpay.host');
});

// `leads` gets its suffix and `mondrel` its prefix from `wordOf`. `advert` is expected at the
// suite's origin instead of at `gamma-advert`.
test('a test build follows its toggles', () => {
  const { SERVICE, getAPIEndPoint, getRentPayService } = hostsOf(tested, STORED_ON);
  expect(SERVICE).toMatchObject({
    leads: 'https://leads-gamma.host',
    mondrel: 'https://gamma-mondrel.host',
    advert: 'https://suite.host',
  });
  // With `true` the answer is the bare label, without it a full origin. The label then goes
  // through `getAPIEndPoint`, where it gets neither a gamma word nor a version.
  expect(getRentPayService(true)).toBe('rentpay-uat');
  expect(getAPIEndPoint(getRentPayService(true), 'castrel/v1/x', 'v2')).toBe(
    'https://rentpay-uat.host/castrel/v1/x',
  );
  // Gamma hosts follow the production template even in a staging build: `.host`, not `.staging`.
  const staging = hostsOf({ ENV: 'staging', IS_DEV_QA_ENABLED: true }, STORED_ON);
  expect(staging.getAPIEndPoint('leads', 'x')).toBe('https://leads-gamma.host/api/v1/x');
});

test('addresses carry a version only where the service has one', () => {
  const { getAPIEndPoint, getServiceUrl } = hostsOf({ ENV: 'staging' });
  expect(getAPIEndPoint('rentpay', 'pay', 'v2')).toBe('https://rentpay.staging/pay');
  expect(getAPIEndPoint('leads', 'list', '')).toBe('https://leads.staging/list');
  expect(getServiceUrl('np', 'new-projects', 'v7')).toBe('https://np.staging/api/v7/new-projects');
  expect(getServiceUrl('leads', 'list', undefined, false)).toBe('https://leads.staging/list');
});

test('the authenticated headers', () => {
  const { createAuthHeaders, getRequestOptions } =
    require('./requestOptions') as typeof import('./requestOptions');
  const headersWithAuthToken = createAuthHeaders(() => 'razorpay');
  const loggedIn = { common: { user: { isLoggedIn: true, data: { login_auth_token: 't1' } } } };
  // Just enough of an observable to stand for one: the headers must come out the same from a state
  // and from a stream that holds it.
  const stream = { value: loggedIn, subscribe: () => {}, lift: () => {} } as unknown as StateObservable<
    typeof loggedIn
  >;
  expect(headersWithAuthToken(loggedIn)).toMatchObject({ 'tavreno-auth-token': 't1' });
  expect(headersWithAuthToken(stream)).toMatchObject({ 'tavreno-auth-token': 't1' });
  expect(headersWithAuthToken({})).not.toHaveProperty('x-utm-source');
  expect(headersWithAuthToken({})).toMatchObject({ 'tavreno-auth-token': 'null' });
  expect(createAuthHeaders()(loggedIn)).not.toHaveProperty('payment-gateway-source');
  // A caller's own headers replace the token, but not the payment gateway.
  const replaced = headersWithAuthToken(loggedIn, {
    'tavreno-auth-token': 'x',
    'payment-gateway-source': 'x',
  });
  expect(replaced).toMatchObject({ 'tavreno-auth-token': 'x', 'payment-gateway-source': 'razorpay' });
  expect(getRequestOptions('/x', 'GET', {}, { a: 1 })).not.toHaveProperty('body');
});
