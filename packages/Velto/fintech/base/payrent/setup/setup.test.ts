/*
 * Runs the setup and consent epics in a started store and checks what reaches the state, the
 * requests and the waiting promises. Each test calls startPayRent for a store of its own and may
 * pass `instead` to replace answers by request. Time is faked, so a delayed answer arrives only
 * when a test advances the clock.
 */
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { settle, type Answer } from 'test-kit';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { consentEpics } from './consentEpics';
import { setupEpics } from './setupEpics';

const epics = [...setupEpics, ...consentEpics];
/**
 * Gives one answer to the URLs that contain `path` and undefined to the others, in the form that
 * `instead` expects.
 */
const answering =
  (path: string, answer: Answer) =>
  ({ url }: { url: string }): Answer | undefined =>
    url.includes(path) ? answer : undefined;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('who has paid before finds the categories, the settings and their earlier payments', async () => {
  const { dispatch, send, getState, urls } = await startPayRent({ epics });
  // These two are dispatched before `send` and awaited after it, so all five requests are under
  // way together.
  const groups = createPromiseDispatch(PocConfigActions.fetchConfigGroupsReq, dispatch);
  const profile = createPromiseDispatch(POCActions.fetchPocUserProfile, dispatch);
  await send(POCActions.fetchRentOptions(), POCActions.fetchInfoMessage(), POCActions.fetchAmountPillsData());

  // Index 0 holds because the config groups are dispatched first. `CyberInsurance` and
  // `cyberInsurance` differ only in case and both have to be asked for.
  expect(urls()[0]).toMatch(/groupName=RENT_PROTECT,.*,CyberInsurance,.*,cyberInsurance,.*AppConsentConfig$/);
  expect(await groups).toMatchObject({ Discount: { NextMonthDiscount: 200 } });
  expect(await profile).toMatchObject({ isReturningUser: true, isAnyOrderInPayoutSuccessState: true });
  const state = getState();
  expect(POCSelectors.getUserUndertakingData(state)).toMatch(/^I pay/);
  // Nothing here selects a category; saving the options is enough to have one.
  expect(POCSelectors.getRentTypeItem(state)).toMatchObject({ id: 1, rentType: 'House Rent' });
  // The first payment went to a bank account and the second to a UPI address, which `isUpi` tells
  // apart.
  expect(POCSelectors.getPayAgainCards(state)).toMatchObject([
    { rentTypeId: 1, landLordbankAccounts: { ifscCode: expect.any(String) }, isUpi: false },
    { rentTypeId: 5, landLordbankAccounts: { upi: 'greenacres@upi' }, isUpi: true },
  ]);
  expect(state.flashDiscountReducer.lastOrderSuccessAt).toEqual(expect.any(Number));
  expect(state.pocProfileReducer.tenantName).toBe('Priya Nair');
  expect(POCSelectors.getInfoMessages(state).returningUserMsg).toBe('Good to see you again');
  expect(POCSelectors.getAmountPills(state)[0]).toEqual({ text: '₹10,000', amount: 10_000 });
});

test('a newcomer’s consent from before the login is sent once', async () => {
  const { send, sent, getState } = await startPayRent({ epics, person: 'arjun-mehta' });
  await send(POCActions.saveUserConsentForNonLogin({ isGiven: true }), POCActions.fetchPocUserProfile());
  // A consent that outlived the first profile in the state would be posted again here, and the
  // count of one POST below would fail.
  await send(POCActions.fetchPocUserProfile());
  expect(sent.filter(({ method }) => method === 'POST')).toMatchObject([{ body: '{"isGiven":true}' }]);
  expect(POCSelectors.getIsUserConsentTaken(getState())).toBe(true);
  expect(POCSelectors.getIsReturningUser(getState())).toBe(false);
  // Without earlier payments there is no last order, so setLastOrderTime isn't dispatched and the
  // key stays absent.
  expect(getState().flashDiscountReducer).not.toHaveProperty('lastOrderSuccessAt');
});

// The whole weight lies in one place so that the outcome can be fixed: the third place for the
// cyber insurance, in line with `widget === 3` in isCyberShown.
test.each([
  ['cyber insurance', '0,0,1', { isCyberToBeShown: true }],
  ['rent protection', '0,1,0', { isRPToBeShown: true }],
])('a session that offers the %s has it on each earlier payment', async (_name, weight, shown) => {
  const { send, getState } = await startPayRent({ epics });
  const flags = { newWidgetPolicyExp: true, widgetWeight: weight, rentProtectFlow: true };
  // The flags go in first, because the profile request looks at them to decide whether to wait for
  // the policies, and readPayer uses them for the cards.
  await send(saveRemoteConfig(flags), POCActions.fetchPocUserProfile());
  expect(POCSelectors.getPayAgainCards(getState())[0]).toMatchObject(shown);
});

test('the add-on that is drawn for a session depends on the policies, however late they come', async () => {
  const policies = { rentProtectCurrentlyActive: true, cyberCurrentlyActive: true };
  // Held back for 2000 ms, so a widget drawn without waiting would know nothing of the policies.
  const late = new Promise<Answer>((resolve) => {
    setTimeout(() => resolve({ body: { data: { ...policies, duruvoZivoCurrentlyActive: true } } }), 2000);
  });
  const { dispatch, getState } = await startPayRent({
    epics,
    instead: ({ url }) => (url.includes('policy-status') ? late : undefined),
  });
  dispatch(saveRemoteConfig({ newWidgetPolicyExp: true }));
  dispatch(POCActions.fetchPocUserProfile());
  // The async variant also lets promises settle between timers, which the chain of requests needs.
  await jest.advanceTimersByTimeAsync(3000);
  // With each policy in the answer active, the draw gives -1.
  expect(POCSelectors.getCurrSessionWidget(getState())).toBe(-1);
});

test('one broken setting costs nobody the others, and no settings are a failure', async () => {
  const row = (configName: string, value: string) => ({
    value,
    valueType: 'JSON',
    configMapping: { configName, configGroup: 'RentPayConfig' },
  });
  // Three rows, one result: `{` is no complete JSON and null is an empty row, so only `Whole` gets
  // through.
  let answer: Answer = { body: { data: [row('Broken', '{'), null, row('Whole', '{"a":1}')] } };
  const { dispatch, getState } = await startPayRent({ epics, instead: () => answer });
  const asked = createPromiseDispatch(PocConfigActions.fetchConfigGroupsReq, dispatch);
  await settle();
  expect(await asked).toEqual({ RentPayConfig: { Whole: { a: 1 } } });

  // `instead` reads this variable when it is called, so the second request gets the new answer.
  answer = { body: { data: [] } };
  const failed = createPromiseDispatch(PocConfigActions.fetchConfigGroupsReq, dispatch).catch(() => 'failed');
  await settle();
  expect(await failed).toBe('failed');
  // The loader has to be off after a failure as well.
  expect(getState().configData.loaders.configGroupData).toBe(false);
});

const OPTIONS = [1, 2, 3].map((id) => ({ id, rentType: `type ${id}`, popular: true }));
const PAID = { amount: 1, orderId: 'order_1' };

// Each row holds the title, the fields of the answer, whether a payment is running, and the
// expected category. 1 is the category that the state has when the proposal isn't taken.
test.each([
  ['is chosen', { isEligibleForAutoCategorization: true }, false, 2],
  ['isn’t while a payment is running', { isEligibleForAutoCategorization: true }, true, 1],
  [
    'isn’t when the month is used up',
    { isEligibleForAutoCategorization: true, isMaxMonthlyLimitExhausted: true },
    false,
    1,
  ],
])('the category that the back end proposes %s', async (_what, fields, isRunning, chosen) => {
  // The id comes as the text '2'. The options are compared with `===`, so it must be a number by
  // then.
  const data = { ...fields, nextEligibleCategoryOrder: '2', discountText: 'Open' };
  const { send, getState } = await startPayRent({
    epics,
    instead: answering('category-priority', { body: { data } }),
  });
  const running = POCActions.fetchIntiatePaymentSuccess({ reqBody: {}, response: PAID });
  // Options and running payment must be in the state before the priority is asked for, since its
  // `done` reads both.
  await send(POCActions.saveFendlowOptions(OPTIONS), ...(isRunning ? [running] : []));
  await send(POCActions.fetchAutoCategorizationPriority());
  expect(POCSelectors.getRentTypeId(getState())).toBe(chosen);
  // The priority is saved in all three cases, whether its category is taken or not.
  expect(getState().pocReducer.autoCategorization).toMatchObject({ nextEligibleCategoryOrder: 2 });
});

test('who only waits to go on does so after a failure too', async () => {
  const { dispatch, send } = await startPayRent({ epics, instead: () => ({ status: 500 }) });
  const cb = jest.fn();
  const policies = createPromiseDispatch(POCActions.fetchCurrPolicyStatus, dispatch);
  const limits = createPromiseDispatch(POCActions.fetchOrderLimitsReq, dispatch).catch(() => 'failed');
  await send(POCActions.fetchSuccessfulPayments({ cb }));
  // The policy status is wrapped in neverFailing and resolves with undefined, while the order
  // limits pass their failure on.
  expect([await policies, await limits]).toEqual([undefined, 'failed']);
  // `done` and `failed` both call the callback, but one request ends in only one of them.
  expect(cb).toHaveBeenCalledTimes(1);
});
