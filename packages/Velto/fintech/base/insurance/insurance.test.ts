/*
 * Runs the protections' reducers, selectors and epics together in a store built fresh by each test
 * that needs one, with a fixed clock and canned answers in place of the back end. A test
 * dispatches actions, waits with settle() where an epic has to fetch, and then reads the result
 * through selectors. The cases sit mostly on boundaries: the days around a policy's start and end,
 * payers who may have one, both or neither protection, and prices that are missing or unusable.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, settle } from 'test-kit';
import { PocConfigActions } from '../shell/state/PocConfigActions';
import { veltoRootReducers } from '../slices';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import { CyberInsuranceSelectors } from './CyberInsuranceSelectors';
import { InsuranceActions } from './InsuranceActions';
import { getSpecificInsurancePlan } from './insurancePlans';
import { InsuranceSelectors } from './InsuranceSelectors';
import type { Policy } from './insuranceTypes';
import { protectionsAtStart } from './insuranceStartup';
import { RentProtectUtils } from './protectionEligibility';
import { protectionEpics } from './protectionEpics';
import { RentProtectActions } from './RentProtectActions';
import { RentProtectSelectors } from './RentProtectSelectors';

/**
 * Each call builds a new store, so nothing that one test dispatches reaches the next.
 */
const start = () => createBundleStore({ slices: veltoRootReducers, epics: protectionEpics });

/**
 * Counts from the faked clock, so it has to be called inside a test, after beforeEach has set the
 * time. That is why the tables hold numbers of days rather than finished dates.
 */
const inDays = (days: number): number => Date.now() + days * 24 * 60 * 60 * 1000;

beforeEach(() => {
  // Months count from 0, so this is noon on 5 May 2024 in local time. Noon leaves room on both
  // sides for a policy that ended earlier the same day and one that ended the evening before.
  jest.useFakeTimers({ now: new Date(2024, 4, 5, 12) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// The rows sit on both sides of each limit: 10 days before the end is too early and 9 is enough;
// 20 days after the start is too early and 21 is enough. A start that is still to come doesn't
// count as long ago.
test.each([
  ['ends in 10 days', 'policyEndDate', 10, false],
  ['ends in 9 days', 'policyEndDate', 9, true],
  ['began 20 days ago', 'policyStartDate', -20, false],
  ['began 21 days ago', 'policyStartDate', -21, true],
  ['begins tomorrow', 'policyStartDate', 1, false],
])('whose policy %s', (_case, date, days, maySeeAnother) => {
  // The first policy has no dates, and it neither opens nor blocks the offer: the dated one beside
  // it decides.
  expect(RentProtectUtils.checkRentProtectEligibility([{}, { [date]: inDays(days) }])).toBe(maySeeAnother);
});

// An empty list is an answer, that the payer has no policy, so the offer is open. undefined means
// that no answer is there yet.
test('nobody is offered another policy while it isn’t known which they have', () => {
  expect(RentProtectUtils.checkRentProtectEligibility([])).toBe(true);
  expect(RentProtectUtils.checkRentProtectEligibility(undefined)).toBeFalsy();
});

// The columns are cyber eligibility, rent eligibility, the share and the expected choice.
// insuranceStartBucket draws 0 to 100, so a share of 101 is above each draw and 0 is above none,
// which keeps the results independent of chance. The rows with one protection carry the share that
// would favour the other, to show that the share matters only when both are possible.
test.each([
  ['only the cyber insurance', true, false, 0, true],
  ['only that of the rent', false, true, 101, false],
  ['both, and none of the payers gets the cyber insurance', true, true, 0, false],
  ['both, and all of them get it', true, true, 101, true],
  ['neither', false, false, 101, false],
])('a payment offers one protection, when the payer may have %s', (_case, cyber, rent, share, isCyber) => {
  const { dispatch, getState } = start();
  // Reads the state anew at each call, so the same helper works before and after the dispatches.
  // The share is laid over a copy, and the store itself keeps its own settings.
  const offersCyber = (given?: object) =>
    CyberInsuranceSelectors.checkCyberInsuranceActiveToBeShown(
      { ...getState(), abTesting: { ...getState().abTesting, cyberInsuranceShare: share } as never },
      given,
    );
  // Before they are in the state …
  expect(offersCyber({ fromEpic: true, isCyberInsuranceEligible: cyber, isRentProtectEligibile: rent })).toBe(
    isCyber,
  );
  dispatch(CyberInsuranceAction.setIsCyberInsuranceEligible(cyber));
  dispatch(RentProtectActions.setRentProtectEligibility(rent));
  // … and after.
  expect(offersCyber()).toBe(isCyber);
});

test('the protections come with their prices, and the next payer finds them unticked', async () => {
  const protection = { monthlyPrice: 499, paymentPage: { newPaymentTitle: 'Protect your rent' } };
  // The two requests are told apart by their address: the one with "cyber" in it gets 199, the
  // other gets the rent protection with its title.
  answerRequests(({ url }) => ({
    body: { data: url.includes('cyber') ? { monthlyPrice: 199 } : protection },
  }));
  const { dispatch, getState } = start();
  for (const ask of protectionsAtStart) dispatch(ask());
  // The prices arrive asynchronously, so the answers have to be in the state before anything is
  // ticked or reset.
  await settle();
  // These three set values that differ from the ones expected after the reset, otherwise the
  // checks below would pass without it.
  dispatch(RentProtectActions.toggleRentProtect(true));
  dispatch(CyberInsuranceAction.setCyberInsuranceCheckBox(true));
  dispatch(CyberInsuranceAction.saveCyberInsuranceOrderId(7));
  dispatch({ type: 'RESET_REDUCER' });

  // The reset draws a line between what belongs to the offer, the prices and the title, which
  // stay, and what one payer chose, the ticks and the order id, which go.
  const state = getState();
  expect(RentProtectSelectors.getMonthlyPrice(state)).toBe(499);
  expect(RentProtectSelectors.getRentProtectTitle(state)).toBe('Protect your rent');
  expect(CyberInsuranceSelectors.getCyberInsurancePrice(state)).toBe(199);
  expect(RentProtectSelectors.getIsFormRentProtectApplied(state)).toBe(false);
  expect(CyberInsuranceSelectors.getCyberInsuranceCheckBoxStatus(state)).toBe(false);
  expect(CyberInsuranceSelectors.getCyberInsuranceOrderId(state)).toBeNull();
});

// One request fails outright; the other succeeds but brings nothing to show. Neither may wipe out
// the 499 that is already there.
test.each([
  ['fails', { status: 500 }],
  ['has no price', { body: { data: {} } }],
])('a price that has come stays when a later request %s', async (_case, answer) => {
  answerRequests(() => answer);
  const { dispatch, getState } = start();
  dispatch(RentProtectActions.setRentProtectDetails({ monthlyPrice: 499 }));
  dispatch(RentProtectActions.fetchRentProtectDetails());
  await settle();
  // Both loaders must be down as well, since a request that ended without a price has still ended.
  expect(getState().rentProtect).toMatchObject({
    monthlyPrice: 499,
    loaders: { rentProtectData: false, rentProtectDataV2: false },
  });
});

// With the clock at noon on 5 May, policy 1 ended at midnight that same day and is still live,
// while policy 2 ended at 23:00 the day before and is expired. Policy 3 has no end and counts as
// live. Policy 4 has five days left, but its plan 4 isn't sold any more, so neither list has it.
test('a policy is live to the end of its last day; plans that were withdrawn aren’t listed', () => {
  const { dispatch, getState } = start();
  const policy = (orderId: number, policyEndDate?: number, insurancePlanId = 1) =>
    ({ order: { orderId, policyEndDate, insurancePlanId }, orderStatus: [] }) as unknown as Policy;
  dispatch(
    InsuranceActions.saveInsurancePolicies([
      policy(1, new Date(2024, 4, 5, 0).getTime()),
      policy(2, new Date(2024, 4, 4, 23).getTime()),
      policy(3),
      policy(4, inDays(5), 4),
    ]),
  );
  const idsOf = (policies: readonly { order?: { orderId?: unknown } }[]) =>
    policies.map(({ order }) => order?.orderId);
  expect(idsOf(InsuranceSelectors.geActivePoliciesData(getState()))).toEqual([1, 3]);
  expect(idsOf(InsuranceSelectors.geExpiredPoliciesData(getState()))).toEqual([2]);
  // The full list still holds all four, so the withdrawn plan is left out by the two selectors and
  // not when the policies are saved.
  expect(InsuranceSelectors.gePoliciesData(getState())).toHaveLength(4);
});

// Both sources carry plan 2, at 199 and then at 249. The page's own answer is spread over the
// settings, so its plans replace the earlier list as a whole.
test('the plans come with the settings of paying rent, until a page has asked for newer ones', () => {
  const { dispatch, getState } = start();
  const plansFor = (offerPrice: number) => ({ plans: [{ insurancePlanId: 2, offerPrice }] });
  const price = () => getSpecificInsurancePlan(2)(getState())?.offerPrice;
  dispatch(PocConfigActions.fetchConfigGroupsSuccess({ TavrenoProtectConfig: plansFor(199) }));
  expect(price()).toBe(199);
  dispatch(InsuranceActions.saveInsuranceConfigData(plansFor(249)));
  expect(price()).toBe(249);
});

// A price may come as text, so '289.10' reads as 289.1. Words, negative sums and sums beyond the
// safe integers, such as 1e21, become 0, which marks a plan that can't be bought.
test.each([
  ['289.10', 289.1],
  ['soon', 0],
  [-1, 0],
  [1e21, 0],
])('a plan whose price comes as %p costs %p rupees', (offerPrice, rupees) => {
  const { dispatch, getState } = start();
  dispatch(InsuranceActions.saveInsuranceConfigData({ plans: [{ insurancePlanId: 2, offerPrice }] }));
  expect(getSpecificInsurancePlan(2)(getState())?.offerPrice).toBe(rupees);
});
