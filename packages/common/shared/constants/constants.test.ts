/*
 * Tests the small lookup and rule functions of this folder with plain objects. Only the policy
 * tests depend on the time, so they alone run on a fake clock; the others need no setup and can
 * run in any order.
 */
import { getHookDataBasedOnFilters } from './campaigns';
import { EMPTY_STATE } from './EMPTY_STATE';
import { getFilterConfig } from './getFilterConfig';
import { getNumFromVersionStr } from './getNumFromVersionStr';
import { getPersonalLoanFormConfig } from './getPersonalLoanFormConfig';
import { rentProtectCancelVisible } from './rentProtectCancelVisible';

describe('a protection policy', () => {
  // Months count from zero, so 4 is May: the clock stands at 5 May 2024, 18:30. A policy dated 6
  // May is still ahead, one dated 5 May has begun.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 5, 18, 30) }));
  // Without this the fake clock would stay on for the tests further down.
  afterEach(() => jest.useRealTimers());

  const order = { policyStartDate: '2024-05-06', status: 'SUCCESS', orderType: 'RENT_PROTECT' };

  test.each([
    ['starts tomorrow', order, true],
    ['starts tomorrow, told in milliseconds', { ...order, policyStartDate: +new Date(2024, 4, 6) }, true],
    ['is a cyber insurance', { ...order, orderType: 'CYBER_INSURANCE' }, true],
    ['starts today', { ...order, policyStartDate: '2024-05-05' }, false],
    ['has no start', { ...order, policyStartDate: null }, false],
    ['is not paid yet', { ...order, status: 'PAYMENT_INITIATED' }, false],
    ['protects a device', { ...order, orderType: 'DEVICE_PROTECT' }, false],
    ['has no order', undefined, false],
  ])('that %s', (_, policy, cancellable) => {
    expect(rentProtectCancelVisible({ order: policy })).toBe(cancellable);
  });
});

test('a campaign is found by page and service, and is never missing', () => {
  const campaign = { title: 'Sale' };
  const campaigns = { SERP: { DEFAULT: campaign, PG: null } };
  expect(getHookDataBasedOnFilters(campaigns, 'SERP')).toBe(campaign);
  expect(getHookDataBasedOnFilters(campaigns, 'SERP', 'PG')).toBe(EMPTY_STATE.OBJECT);
  expect(getHookDataBasedOnFilters(campaigns, 'PDP')).toBe(EMPTY_STATE.OBJECT);
  expect(getHookDataBasedOnFilters(null, 'SERP')).toBe(EMPTY_STATE.OBJECT);
});

test('a service has its filters, and flatmates go before it', () => {
  const configs = {
    BUY_FILTER_CONFIG: 'buy',
    RENT_FILTER_CONFIG: 'rent',
    PG_FILTER_CONFIG: 'pg',
    FLATMATE_FILTER_CONFIG: 'flatmate',
  };
  expect(getFilterConfig(configs, 'buy')).toBe('buy');
  expect(getFilterConfig(configs, 'buy', true)).toBe('flatmate');
  // A service without a case of its own gets the PG filters.
  expect(getFilterConfig(configs, 'commercial')).toBe('pg');
});

test('the loan card is our own until one is configured', () => {
  const card = { title: 'Cash' };
  expect(getPersonalLoanFormConfig({ PERSONAL_LOAN: { PL_LEAD_FORM_CONFIG: card } })).toBe(card);
  // Each level of the configuration may be missing or null, and the built-in card must still come
  // back.
  for (const groups of [null, {}, { PERSONAL_LOAN: null }, { PERSONAL_LOAN: { PL_LEAD_FORM_CONFIG: null } }])
    expect(getPersonalLoanFormConfig(groups)).toMatchObject({ title: 'Need Urgent Cash ?' });
});

test.each([
  ['2.1.0-beta', 210],
  ['1.10.0', 1100],
  ['', NaN],
  [123, 0],
])('the version %p as a number', (version, number) => {
  // `toBe` compares with `Object.is`, so the expected NaN matches; `toEqual` is not needed for it.
  // The suffix is dropped and the digits are joined, 2.1.0-beta giving 210.
  expect(getNumFromVersionStr(version)).toBe(number);
});
