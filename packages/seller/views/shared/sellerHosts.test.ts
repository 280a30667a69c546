type Hosts = typeof import('./sellerHosts');

/** The hosts of a build in which these toggles were once stored. */
const hostsOf = (isTestBuild: boolean, ...toggles: string[]): Hosts => {
  let hosts: Hosts | undefined;
  jest.isolateModules(() => {
    jest.doMock('tavreno-build-config', () => ({
      ...jest.requireActual<object>('tavreno-build-config'),
      ENV: 'production',
      SERVICE_ORIGIN: 'https://{label}.host',
      IS_DEV_QA_ENABLED: isTestBuild,
    }));
    const { Storage } =
      require('@tavreno/common/platform/storage') as typeof import('@tavreno/common/platform/storage');
    for (const name of toggles) void Storage.setItem(`IS_${name}_SERVICE_ENABLED`, 'true');
    hosts = require('./sellerHosts') as Hosts;
  });
  if (!hosts) throw new Error('no hosts');
  return hosts;
};

test('a release build ignores what a tester once stored', () => {
  const { SERVICE, getAPIUrl } = hostsOf(false, 'MAIN_GAMMA', 'SUPPLY_GAMMA', 'ADVERT_VELTO');
  expect(SERVICE).toMatchObject({
    advert: 'https://advert.host',
    flat: 'https://flats.host',
    np: 'https://newprojects.host',
    rent: SERVICE.search,
  });
  expect(getAPIUrl('mortgage', 'customers', '', false)).toBe('https://mortgage.host/customers');
});

test.each([
  [['SUPPLY_GAMMA', 'MAIN_GAMMA'], { trelvis: 'gamma-trelvis', flat: 'flats-gamma', lookup: 'l2c-gamma' }],
  [
    ['SUPPLY_GAMMA', 'OWNER_GAMMA'],
    {
      trelvis: 'trelvis-supply',
      flat: 'flats-supply',
      bremlot: 'gamma-bremlot-supply',
      login: 'login-gamma',
    },
  ],
  [['OWNER_GAMMA'], { trelvis: 'trelvis-gamma', login: 'login-owner', lookup: 'owner-lookup' }],
])('with %p on, the first of them counts', (toggles, words) => {
  const { SERVICE } = hostsOf(true, ...toggles);
  const expected = Object.entries(words).map(([name, word]) => [name, `https://${word}.host`]);
  expect(SERVICE).toMatchObject({ ...Object.fromEntries(expected), gostrin: 'https://gostrin.host' });
});

test('addresses on a named host', () => {
  const { getAPIEndPoint } = hostsOf(true, 'MAIN_GAMMA');
  expect(getAPIEndPoint('flats', 'x')).toBe('https://flats-gamma.host/api/v1/x');
  expect(getAPIEndPoint('flats', 'x', '')).toBe('https://flats-gamma.host/x');
  expect(getAPIEndPoint('rentpay', 'x')).toBe('https://rentpay.host/x');
  expect(getAPIEndPoint('rentpay-uat', 'x')).toBe('https://rentpay-uat-gamma.host/x');
});
