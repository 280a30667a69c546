/*
 * Checks the buyer's requests through a store that holds the premium slices and epics, against a
 * simulated back end. Each test starts its own app with `start`, dispatches actions as the screens
 * would, moves the faked clock on and then looks at the state, the toasts and the requests sent.
 * Order matters in most of them, because a later step relies on what an earlier one left in the
 * store.
 */
import { act } from '@testing-library/react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { veltoRootReducers } from '../../slices';
import * as Actions from '../premiumPlanActions';
import { premiumEpics } from '../premiumEpics';
import { premiumSlices } from '../premiumSlices';
import { refusalOf } from './refusalOf';

/** Others have known their manager for days, or are still waiting for one. */
const BUYER = 'ananya-rao';
const PAUSE = 800;

beforeEach(() => {
  // Months count from 0, so this is the 10th of May, ten minutes before midnight. The test about
  // the first contact of a day needs the date to change soon after.
  jest.useFakeTimers({ now: new Date(2026, 4, 10, 23, 50) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * `instead` may answer a request in place of the simulated back end; where it returns undefined,
 * the usual answer is given.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined, person = BUYER) => {
  const app = await startPayRent({ epics: [], instead, person });
  const toasts: unknown[] = [];
  const noteToasts: AppEpic = (actions) =>
    actions.pipe(
      filter(showNewAdvancedToast.match),
      tap(({ payload }) => toasts.push(payload.message)),
      ignoreElements(),
    );
  // The app is started without epics and serves as the back end and the source of the user; the
  // actions under test run in this second store.
  const store = createBundleStore({
    slices: { ...veltoRootReducers, ...premiumSlices },
    epics: [...premiumEpics, noteToasts],
  });
  // The new store knows nobody yet, so the user's record is copied over before anything asks for a
  // token or a profile.
  store.dispatch(storeUserRecord(app.getState().common.user.data));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  return {
    ...store,
    toasts,
    wait,
    // A function, because the state is replaced on each change: a value taken from it earlier
    // keeps showing the old state.
    plan: () => store.getState().tenantMonitization,
    // Matches any part of the URL, so 'manager' also counts requests to 'manager/changes'.
    sent: (part: string) => app.sent.filter(({ url }) => url.includes(part)),
    decide: app.decide,
    /** As the dashboard begins. */
    loadBuyer: async () => {
      store.dispatch(Actions.fetchTPUserData());
      // The two waits make 1600 ms, more than the 1000 ms for which the answer about add-ons is
      // held back.
      await wait(PAUSE);
      await wait(PAUSE);
    },
  };
};

/**
 * Gives an object at once and fills it when the promise ends, so that a test can move the clock in
 * between. Handling the rejection here also keeps a refused request from failing the test as an
 * unhandled error.
 */
const outcomeOf = (promise: Promise<unknown>) => {
  const outcome: { value?: unknown; error?: unknown } = {};
  promise.then(
    (value) => (outcome.value = value),
    (error: unknown) => (outcome.error = error),
  );
  return outcome;
};

test('a buyer changes their manager, or hears why not', async () => {
  const { dispatch, plan, sent, decide, loadBuyer, wait } = await start();
  await loadBuyer();
  const { rmDetails } = plan();
  expect(rmDetails).toMatchObject({ assignmentStatus: 'SUCCESS', rmChangeAllowed: true });
  // The loader is set first, as a screen would do. It has to be gone afterwards, whether the
  // change was accepted or refused.
  const change = () => {
    dispatch(Actions.seTpLoaderTypes({ loader: 'manager' }));
    return outcomeOf(
      createPromiseDispatch(Actions.changeRmRequestAction, dispatch, {
        body: { orderId: rmDetails.orderId, comment: 'Never calls' },
        loaderConfig: { loader: 'manager' },
      }),
    );
  };

  await decide('planManager', 'refused');
  // Two presses make one request, and the promise of the second press hears the refusal.
  change();
  const refused = change();
  await wait(PAUSE);
  expect(sent('manager/changes')).toHaveLength(1);
  expect(refusalOf(refused.error)).toContain('busy');
  expect(plan().loaderTypes).toEqual([]);

  await decide('planManager', '');
  change();
  await wait(PAUSE);
  // An accepted change does not bring the new manager at once: the assignment is pending again.
  expect(plan().rmDetails).toMatchObject({ assignmentStatus: 'PENDING' });
  expect(plan().loaderTypes).toEqual([]);
});

test('who has no plan is asked for no manager, and a second report waits for the first', async () => {
  const { dispatch, sent, toasts, loadBuyer } = await start(undefined, 'priya-nair');
  await loadBuyer();
  // Asked for directly as well, and still no request may go out without a plan. The single one
  // counted below is the first report.
  dispatch(Actions.fetchRmDetails());
  const report = () =>
    outcomeOf(createPromiseDispatch(Actions.reportTpRm, dispatch, { body: { orderId: 1, feedback: 'x' } }));
  const [first, second] = [report(), report()];
  await settle();
  expect(sent('manager')).toHaveLength(1);
  // The first report hears the back end's 404. The second is dropped while the first is under way,
  // and adds no toast of its own.
  expect([first.error, second.error]).toMatchObject([{ status: 404 }, { name: 'RequestDropped' }]);
  expect(toasts).toEqual(['We find no plan with this order number.']);
});

test('better plans are asked for once, the best one first, and anew after a purchase', async () => {
  // The ids follow the position, 0 to 3, and two products share priority 3 to show how a tie is
  // settled.
  const products = [1, 3, 2, 3].map((priority, index) => ({
    product_id: index,
    priority,
    product_detail: [{ default_price: 999 }],
  }));
  const { dispatch, plan, sent } = await start(({ url }) =>
    url.includes('UPGRADE') ? { body: { data: { products } } } : undefined,
  );
  const ask = async () => {
    const outcome = outcomeOf(createPromiseDispatch(Actions.fetchUpgradePackage, dispatch));
    await settle();
    return outcome;
  };
  await ask();
  expect(await ask()).toEqual({ value: undefined });
  expect(sent('UPGRADE')).toHaveLength(1);
  // The highest priority comes first. Of the two with priority 3, the later one, id 3, goes before
  // id 1.
  expect(plan().upgradePackages?.products?.map(({ product_id }) => product_id)).toEqual([3, 1, 2, 0]);
  // A successful purchase makes the stored packages out of date, so the next request is sent
  // instead of being skipped.
  dispatch(Actions.updateTMOrderStatus({ status: TMstatus.SUCCESS }));
  await ask();
  expect(sent('UPGRADE')).toHaveLength(2);
});

test('a better plan is offered after some days, and not twice in a week', async () => {
  const { dispatch, loadBuyer } = await start();
  const told = jest.fn();
  const offer = () =>
    dispatch(Actions.handleUpgradeVisibility({ isUpgradeModalVisible: true, callback: told }));
  offer();
  await loadBuyer();
  offer();
  offer();
  jest.setSystemTime(Date.now() + 7 * 24 * 60 * 60 * 1000);
  offer();
  // In order: no offer before the buyer is known, an offer once they are loaded, none right after
  // it, and one again when seven days have passed.
  expect(told.mock.calls.flat()).toEqual([false, true, false, true]);
});

test('unlocked homes show although one of their two services fails', async () => {
  const { dispatch, getState, sent, loadBuyer, wait } = await start(({ url }) =>
    url.includes('get_bulk_buy') ? { status: 500 } : undefined,
  );
  await loadBuyer();
  dispatch(Actions.getPostPurchaseBundleAction());
  // One wait for each step: fetching the ids and fetching the homes both begin with a pause of 800
  // ms.
  await wait(PAUSE);
  await wait(PAUSE);
  const homes = getState().tpGuidedFlow.subscribedProperties;
  // The three rented homes remain although the service for homes on sale answered with 500.
  expect(homes.map(({ type }) => type)).toEqual(['rent', 'rent', 'rent']);
  const token = getState().common.user.data.login_auth_token ?? '';
  // The token belongs in a header, so no URL may contain it.
  expect(sent(token)).toEqual([]);
  expect(sent('unlocked-homes')[0]?.headers).toMatchObject({ 'tavreno-auth-token': token });
});

test('a gift is claimed by closing its sheet, and stays claimed for its order', async () => {
  const { dispatch, plan, sent, toasts, decide, loadBuyer, wait } = await start();
  await loadBuyer();
  const entityId = plan().premiumUserData.current_plan_opportunity_id;
  expect(plan()).toMatchObject({ surpriseStatus: 'UNCLAIMED', multipleAddons: ['curatedProperties'] });

  const press = () => dispatch(Actions.fetchSurpriseOfferList({ entityId, from: 'TP_DASHBOARD' }));
  press();
  // The second press comes while the list is loading and must not ask again.
  press();
  expect(plan().loaderStatus).toBe(TMstatus.LOADING);
  await wait(PAUSE);
  expect(sent('/gifts')).toHaveLength(1);
  expect(plan()).toMatchObject({
    loaderStatus: TMstatus.INIT,
    surpriseModal: { modalType: 'SURPRISE_GIFT_LIST_REF' },
  });

  // Taken from the loaded list, so that the claim names a gift that the back end knows.
  const [item] = plan().surpriseList;
  const choose = () =>
    dispatch(
      Actions.handleSurpriseCloseAction({
        selectedItemConfig: item && {
          body: { orderId: entityId, offerId: item.id },
          param: { item, from: 'TP_DASHBOARD' },
        },
      }),
    );
  await decide('planGift', 'refused');
  choose();
  // The sheet closes at once, before the back end has answered; only the loading state shows that
  // the claim is still open.
  expect(plan()).toMatchObject({ loaderStatus: TMstatus.LOADING, surpriseModal: { modalType: '' } });
  await wait(PAUSE);
  expect(toasts).toEqual([expect.stringContaining('run out')]);
  // A refusal leaves the gift unclaimed, so the same choice can be made again below.
  expect(plan()).toMatchObject({ loaderStatus: TMstatus.INIT, surpriseStatus: 'UNCLAIMED' });

  await decide('planGift', '');
  choose();
  await wait(PAUSE);
  await wait(PAUSE);
  expect(plan()).toMatchObject({
    surpriseStatus: 'CLAIMED',
    surpriseModal: { modalType: 'SURPRISE_CLAIMED_REF', param: { item } },
  });
});

test('a late answer takes back no gift, but the next order has its own', async () => {
  const order = { surpriseStatus: 'UNCLAIMED', tpBundlingValues: ['CURATED_PROPERTIES', 'SOMETHING_NEW'] };
  const { dispatch, plan, wait } = await start(({ url }) =>
    url.includes('v2/entity/order/selector') ? { body: { data: [{ order }] } } : undefined,
  );
  // Claimed here for order 7, while the simulated back end goes on calling every order unclaimed.
  dispatch(Actions.updateSurpriseStatus({ status: 'CLAIMED', entityId: 7 }));
  const ask = async (entityId: number) => {
    dispatch(Actions.fetchSurpriseGiftStatus({ entityId, loader: '' }));
    await wait(PAUSE);
    return plan().surpriseStatus;
  };
  expect(await ask(7)).toBe('CLAIMED');
  // Of the two values in the answer only the known one is kept; 'SOMETHING_NEW' is left out.
  expect(plan().multipleAddons).toEqual(['curatedProperties']);
  // The claim was remembered for order 7 only, so order 8 takes the status from the answer.
  expect(await ask(8)).toBe('UNCLAIMED');
});

test('the first contact of a day leads to the plan, as long as nobody has closed the last pop-up', async () => {
  const { dispatch, getState } = await start(undefined, 'priya-nair');
  // Returns the count of contacts, whether the pop-up is open, and the id of the last home that
  // counted.
  const contact = (home: Actions.SelectedProperty, nudge_shown_for_tm: unknown = true) => {
    dispatch(Actions.storeSelectedProperty(home));
    dispatch(Actions.updateNonNpoConfig({ nudge_shown_for_tm }));
    const { leads, isPopup, pid } = getState().nonNpoState;
    return [leads, isPopup, pid];
  };
  dispatch(setServiceType({ name: 'rent' } as never));
  // Neither this home nor the next contact, which comes with the nudge turned off, may be counted.
  expect(contact({ id: 1, isComm: true })).toEqual([0, false, null]);
  expect(contact({ id: 1 }, false)).toEqual([0, false, null]);
  expect(contact({ id: 1 })).toEqual([1, true, 1]);
  // The second contact of the same day is counted but opens no pop-up.
  expect(contact({ id: 2 })).toEqual([2, false, 2]);
  // Eleven minutes later it is tomorrow.
  jest.setSystemTime(Date.now() + 11 * 60_000);
  expect(contact({ id: 3 })).toEqual([3, true, 3]);
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  // A whole day later the pop-up of the third contact is still open, so the fourth changes
  // nothing: count and id stay at 3.
  expect(contact({ id: 4 })).toEqual([3, true, 3]);
  // With the pop-up closed, only the change of service can be the reason that the fifth contact is
  // not counted.
  dispatch(Actions.setNonNpoState({ isPopup: false }));
  dispatch(setServiceType({ name: 'pg' } as never));
  expect(contact({ id: 5 })).toEqual([3, false, 3]);
});

test('who plays wins something once', async () => {
  const { dispatch, getState, sent, wait } = await start(undefined, 'priya-nair');
  dispatch(Actions.getGamificationConfigAction());
  dispatch(Actions.getGamificationOfferAction());
  // Asked twice in a row, but only one request may leave, so a player gets a single draw.
  dispatch(Actions.getGamificationOfferAction());
  await wait(PAUSE);
  expect(sent('game/offers')).toHaveLength(1);
  const { gamificationConfig, gamificationOffer } = getState().tpGuidedFlow;
  expect(gamificationConfig.displayOffers).toHaveLength(4);
  expect(gamificationOffer).toMatchObject({ offerType: 'PERCENT_DISCOUNT', discountValue: 35 });
});
