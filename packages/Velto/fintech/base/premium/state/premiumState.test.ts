/*
 * Puts the premium slices into a bundle store beside Velto's root reducers, dispatches actions and
 * checks the state that follows. The tests go through the countdown and its return after a
 * restart, sign-out, the plan lists, the choice of a plan and the settings with their tax. start()
 * makes a new store; the restart test makes two, and the second loads what the first has saved.
 */
import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { answerRequests, settle } from 'test-kit';
import { veltoRootReducers } from '../../slices';
import * as Actions from '../premiumPlanActions';
import { premiumSlices } from '../premiumSlices';
import { checkSelectedProduct } from './buyingProducts';
import { getGstValueForTp, isGstDataLoading } from './ConfigDataSelectors';
import { parseConfigData } from './parseTpConfig';
import { TpConfigActions } from './TpConfigActions';
import { tpConfigEpics } from './tpConfigEpics';
import { TpPlanSelectors } from './TpPlanSelectors';

const HOUR = 60 * 60 * 1000;

const start = () =>
  createBundleStore({ slices: { ...veltoRootReducers, ...premiumSlices }, epics: tpConfigEpics });

/**
 * Three stages, so the valid positions are 0 to 2; -1 means that no stage is running.
 */
const STAGES = [10, 20, 30].map((value) => ({ value, time: 60 })).map(discountItemMapper);

beforeEach(() => {
  // Needed for jest.setSystemTime, with which the restart test moves the clock to either side of a
  // full day.
  jest.useFakeTimers();
});

// Position 3 lies past the last stage, so the countdown stays at 1. One that stands at -1 isn't
// moved to 0 by the index alone, only when stages come with it, though it does accept 2. An update
// without an index keeps the position.
test.each([
  [1, { discountIndex: 3 }, 1],
  [1, { discountIndex: 0 }, 0],
  [-1, { discountIndex: 2 }, 2],
  [-1, { discountIndex: 0 }, -1],
  [-1, { discountIndex: 0, discounts: STAGES }, 0],
  [2, { isDiscountShown: true }, 2],
])('a countdown at stage %d that is told %j is at %d', (current, told, next) => {
  const { dispatch, getState } = start();
  dispatch(Actions.setTpDiscountConfig({ discounts: STAGES, discountIndex: current }));
  dispatch(Actions.setTpDiscountConfig(told));
  expect(getState().tenantMonitization.discountIndex).toBe(next);
  dispatch(Actions.setTimerStateAsDone());
  expect(getState().tenantMonitization).toMatchObject({ discountIndex: -1, isDiscountShown: true });
});

test('a countdown starts anew once a day, the first one at the app’s first start', async () => {
  const first = start();
  await first.load();
  first.dispatch(Actions.setTpDiscountConfig({ discounts: STAGES, discountIndex: 1 }));
  first.dispatch(Actions.setNonNpoState({ leads: 2, previousTime: '77', isPopup: true }));
  first.dispatch(Actions.updateTMOrderStatus({ status: TMstatus.PENDING }));
  // The second store can only know what is written here. The stage, the leads and the time of the
  // last contact come back, while the order's status and the open pop-up start from their initial
  // values.
  await first.save();

  // The day is counted from resetTimerDate and not from midnight: one millisecond before 24 hours
  // are over stage 1 still stands, and at exactly 24 hours it is reset.
  const nextDay = first.getState().tenantMonitization.resetTimerDate + 24 * HOUR;
  jest.setSystemTime(nextDay - 1);
  const second = start();
  await second.load();
  second.dispatch(Actions.checkImprovedTimer());
  expect(second.getState().tenantMonitization).toMatchObject({ discountIndex: 1, status: TMstatus.INIT });
  expect(second.getState().nonNpoState).toMatchObject({ leads: 2, previousTime: '77', isPopup: false });

  jest.setSystemTime(nextDay);
  second.dispatch(Actions.checkImprovedTimer());
  // The reset also empties the stages and moves the date to the present, from which the next 24
  // hours count.
  const { discountIndex, discounts, resetTimerDate } = second.getState().tenantMonitization;
  expect([discountIndex, discounts, resetTimerDate]).toEqual([-1, [], nextDay]);
});

test('a sign-out leaves nothing of a buyer, and what the payment pages offer to everybody', () => {
  const { dispatch, getState } = start();
  const plans = () => {
    const { tenantMonitization, tpGuidedFlow, tpTelesales, nonNpoState, npoListing } = getState();
    return { tenantMonitization, tpGuidedFlow, tpTelesales, nonNpoState, npoListing };
  };
  dispatch(Actions.savePaymentModeAddons([{ name: 'HOMES', addOnAmount: 249, addOnAmountWithGst: 294 }]));
  dispatch({ type: 'RESET_REDUCER' });
  // Taken after a first sign-out, so it holds what a sign-out leaves behind. Once buyer data has
  // been put into the slices, a second sign-out must lead back to the same state.
  const before = plans();
  dispatch(Actions.storeTPUserData({ premiumUserData: { current_plan_opportunity_id: 7 } }));
  dispatch(Actions.storeCurrentPaymentInfo({ productId: 9 }));
  dispatch(Actions.saveTpPaymentConfig({ body: { productId: 9 } }));
  dispatch(Actions.setTpDiscountConfig({ discounts: STAGES, discountIndex: 1 }));
  dispatch(Actions.savePropertiesData([{ id: 1 }]));
  dispatch(Actions.setAddonOnTaleSale([{ amount: 1, displayAmount: 1, type: 'HOMES' }]));
  dispatch(Actions.setNonNpoState({ leads: 2 }));
  dispatch(Actions.pushNpoListing({ serpId: 4, data: { hits: [] } }));
  dispatch({ type: 'RESET_REDUCER' });
  expect(plans()).toEqual(before);
});

test('the pages that compare plans keep a list for each service and variant', () => {
  const { dispatch, getState } = start();
  const store = (type: string, variant: string) =>
    dispatch(Actions.storeTeleSalesProductList({ type, variant, products: { [type + variant]: {} } }));
  store('buy', 'variantA');
  store('rent', 'variantB');
  store('rent', 'variantA');
  // Storing one list must leave the others alone: the third call fills variantA of rent and keeps
  // its variantB. Each plan's key is made of type and variant, so a list in the wrong place would
  // show.
  expect(getState().tpTelesales.tmProducts).toEqual({
    buy: { variantA: { buyvariantA: {} }, variantB: {} },
    rent: { variantA: { rentvariantA: {} }, variantB: { rentvariantB: {} } },
  });
});

/**
 * A purchase names this plan by its fallback_product_id, 9, and not by its product_id, 120. The
 * benefits mix a text, an object and null to cover each form.
 */
const PLAN = {
  product_id: 120,
  product_detail: [
    {
      name: 'Assisted',
      fallback_product_id: 9,
      is_rm_enabled: 'true',
      is_default: 'TRUE',
      benefits: ['A manager', { text: 'Visits are arranged for you', mobileText: 'Arranged visits' }, null],
    },
  ],
};

test('who buys a plan is logged in, and has chosen it from the list of their page', () => {
  const { dispatch, getState } = start();
  const products = { 0: { product_id: 31 }, 1: PLAN };
  dispatch(Actions.storeProductList({ type: 'rent', variant: 'variantA', products }));
  // Service index 1 stands for rent, which together with variantA leads to the list stored above.
  const choose = (more: object = {}) =>
    checkSelectedProduct({
      state: getState(),
      productId: 9,
      serviceIndex: 1,
      planValidityVal: 'variantA',
      ...more,
    });
  // Nobody is logged in yet, so even a plan that is handed over directly gives null.
  expect([choose(), choose({ selectedPlan: PLAN })]).toEqual([null, null]);

  dispatch(storeUserRecord({ login_auth_token: 'token', name: 'Asha Rao', phone_number: '9800000001' }));
  const chosen = { productId: 9, name: 'Assisted', isRmEnabled: true, isPopular: false, orderId: '' };
  expect(choose()).toMatchObject({ ...chosen, key: '1' });
  // A plan handed over directly has no place in a list, so its name serves as the key instead of
  // '1'.
  expect(choose({ selectedPlan: PLAN })).toMatchObject({ ...chosen, key: 'Assisted' });
  // Index 2 is the buy service, for which no list was stored.
  expect(choose({ serviceIndex: 2 })).toBeNull();

  dispatch(Actions.setBuyingProduct(choose()));
  expect(TpPlanSelectors.getFormmatedTitles(getState())).toEqual({
    title: 'Congratulations Asha! Your Assisted plan has been activated',
    subTitle: 'Relationship Manager will reach out to you on 9800000001 within 24-48 hours',
  });
  // The object gives its mobileText rather than its text, and null is dropped.
  expect(TpPlanSelectors.getTPackagePBenifitsByName(getState())).toEqual(['A manager', 'Arranged visits']);
});

const row = (configName: string, valueType: string, value: unknown) => ({
  value,
  valueType,
  configMapping: { configName },
});

test('settings are read in both spellings, and a damaged one spoils no other', () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const advert = { value: 'true', value_type: 'BOOLEAN', config_mapping: { config_name: 'is_on' } };
  // '{' isn't valid JSON, so that setting becomes null while its neighbours keep their values.
  // Names turn from snake case to camel case in either spelling.
  expect(parseConfigData([row('gst_value', 'PERCENT', '15'), row('add_ons', 'JSON', '{'), advert])).toEqual({
    gstValue: 15,
    addOns: null,
    isOn: true,
  });
  // A row without a configName is left out; here none remains, and that throws.
  expect(() => parseConfigData([{ value: '1', valueType: 'TEXT' }])).toThrow('no named rows');
});

// Loading has to end even when the answer is of no use, and the tax is then 18.
test.each([
  ['settings', { data: [row('gst_value', 'PERCENT', '12')] }, 12],
  ['an answer that says nothing', { data: [] }, 18],
  ['an answer that can’t be read', { data: [{}] }, 18],
])('nobody waits for the tax after %s', async (_case, body, gst) => {
  answerRequests(() => ({ body }));
  const { dispatch, getState } = start();
  dispatch(TpConfigActions.getTpConfigData(undefined));
  expect(isGstDataLoading(getState())).toBe(true);
  await settle();
  expect([isGstDataLoading(getState()), getGstValueForTp(getState())]).toEqual([false, gst]);
});
