/*
 * Runs the manager card, its menu, the report modal, report links and the contact nudge against a
 * test app with fake timers and recorded requests. `start` builds the app, `open` renders
 * something inside a registered navigator, and `press` taps by test id and lets time pass. The
 * tests then check the screen, the store and the requests that `to` finds by a part of their
 * address. Most state is reached by dispatching real actions, so the premium epics take part.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { use, useLayoutEffect, type ReactElement, type ReactNode } from 'react';
import { NativeModules, View } from 'react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { storeUserRecord, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { TopLayer } from '@tavreno/common/ui/topLayer/TopLayer';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { openDashboardModal } from '../dashboard/dashboardModals';
import { layoutConfigHandler } from '../dashboard/layoutConfigHandler';
import { TpDashboardModalHost } from '../dashboard/TpDashboardModalHost';
import * as Actions from '../premiumPlanActions';
import { premiumEpics } from '../premiumEpics';
import type { RmDetails } from '../state/buyerTypes';
import type { PremiumUserData } from '../state/planTypes';
import { ContactNudge } from './callback/ContactNudge';
import { TpContactNudge } from './callback/TpContactNudge';
import { checkIsRmReported } from './report/checkIsRmReported';
import { TpRmReportModal } from './report/TpRmReportModal';
import { useRmReport } from './report/useRmReport';
import { TPRMDetails } from './TPRMDetails';

const BUYER = 'ananya-rao';
/**
 * Milliseconds that the fake clock moves on at a time, well beyond the report card's 300 ms rise.
 */
const SLIP = 1200;

// Layout isn't measured under test, so every view reports a box of 24 by 16 at 300, 100. The
// native bridge likewise answers at once with an empty JSON object, so nothing waits for the
// platform.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest
    .spyOn(View.prototype as unknown as { measureInWindow: View['measureInWindow'] }, 'measureInWindow')
    .mockImplementation((tell) => tell(300, 100, 24, 16));
  const bridge = NativeModules.NewBridgeModule as Record<string, unknown>;
  bridge.fetchLocalityAndPropertyCount = (answer: (text: string) => void) => answer('{}');
});

/**
 * Registers the surrounding navigator for the suite. A layout effect does it because
 * `TpContactNudge` compares navigators in a passive effect, which React runs later.
 */
const Suite = ({ children }: { children: ReactNode }) => {
  const navigator = use(NavigationContainerRefContext);
  useLayoutEffect(() => setNavigationRef('VELTO', { current: navigator ?? null }), [navigator]);
  return children;
};

/**
 * `instead` can answer a request in place of the usual answer, and `person` chooses who is logged
 * in.
 */
const start = async (instead?: (request: SentRequest) => Answer | undefined, person = BUYER) => {
  const app = await startPayRent({ epics: premiumEpics, instead, person });
  return {
    ...app,
    to: (part: string) => app.sent.filter(({ url }) => url.includes(part)),
    open: async (shown: ReactElement) => {
      const rendered = renderWith(app, <Suite>{shown}</Suite>);
      await settle();
      return rendered;
    },
  };
};

/**
 * The async advance lets promises settle between timers, and `act` flushes the renders that they
 * cause.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Time passes in two steps, 2400 ms in all. Renders from the first step are flushed before the
 * second begins, so timers that they start get time to run too.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await wait(SLIP);
  await wait(SLIP);
};

/**
 * The flag is the string 'true', not a boolean.
 */
const WITH_MANAGER: PremiumUserData = {
  current_plan: { product_detail: [{ is_rm_enabled: 'true' }] },
};

// Each row gives the manager's details, the plan, and the test id that must appear. Null means
// that neither card does. The third row shows that an assigned manager counts even if the plan
// lists none.
test.each<[string, RmDetails, PremiumUserData, string | null]>([
  ['on its way', {}, WITH_MANAGER, null],
  ['without one in the plan', {}, {}, 'rmUnlock'],
  ['found before the plan lists one', { assignmentStatus: 'SUCCESS' }, {}, 'tpRmCard'],
  ['in a state that nobody knows', { assignmentStatus: 'GONE' }, WITH_MANAGER, null],
])('a manager %s', async (_case, details, premiumUserData, shown) => {
  const { dispatch, open } = await start();
  dispatch(Actions.storeTPUserData({ premiumUserData }));
  dispatch(Actions.saveRmDetails(details));
  await open(<TPRMDetails />);
  // Both ids are checked in each case: for 'rmUnlock' the lock must be there once and the
  // manager's card not at all.
  for (const id of ['rmUnlock', 'tpRmCard'])
    expect(screen.queryAllByTestId(id)).toHaveLength(id === shown ? 1 : 0);
  expect(screen.queryAllByText('Relationship manager details')).toHaveLength(shown ? 1 : 0);
});

test('a manager who is being found shows also on a plan without one; the locked one leads to the upgrades', async () => {
  const { dispatch, open } = await start();
  const scrollToIndex = jest.fn();
  // The press is expected to scroll the dashboard's list, so a fake list is put into the shared
  // handler's ref.
  layoutConfigHandler.getParentRef().current = { scrollToIndex };
  dispatch(Actions.saveRmDetails({ assignmentStatus: 'PENDING' }));
  await open(<TPRMDetails />);
  screen.getByText('Your RM will be assigned shortly...');
  // Emptying the details ends the pending state on the screen that is already open, and the locked
  // card takes its place.
  act(() => void dispatch(Actions.saveRmDetails({})));
  await press('rmUnlock');
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 9, animated: true });
});

test('another manager takes a reason, and a refusal leaves what was typed', async () => {
  const { dispatch, open, decide, getState, to } = await start();
  dispatch(Actions.fetchTPUserData());
  await open(
    <>
      <TPRMDetails />
      <TpDashboardModalHost />
    </>,
  );
  await press('rmMenu');
  await press('changeRm');
  // Nothing has been typed yet, so this press must bring up the message and send no request.
  await press('rmSubmit');
  screen.getByText('Please explain in detail.');
  expect(to('manager/changes')).toHaveLength(0);

  // The text is typed once, here. The second request below carries it too, which proves that the
  // refusal did not clear the field.
  await decide('planManager', 'refused');
  fireEvent.changeText(screen.getByTestId('comment-box-input'), 'Never calls');
  await press('rmSubmit');
  screen.getByText('All our managers are busy. Please try again tomorrow.');

  await decide('planManager', '');
  await press('rmSubmit');
  // Two bodies for three presses: the refused request and the accepted one, while the empty
  // attempt left no trace.
  expect(to('manager/changes').map(({ body }) => JSON.parse(String(body)) as object)).toEqual([
    expect.objectContaining({ comment: 'Never calls' }),
    expect.objectContaining({
      comment: 'Never calls',
      orderId: getState().tenantMonitization.rmDetails.orderId,
    }),
  ]);
  screen.getByText(/New RM will be allotted shortly/);
  expect(getState().tenantMonitization.upgradeCommonModalType.commonModalType).toBe('RMSuccessModal');
});

// The menu must be gone while the modal is up and come back once the modal is continued, without
// another press on the dots.
test('the menu makes room for a sheet that opens by itself', async () => {
  const { dispatch, open } = await start();
  dispatch(Actions.fetchTPUserData());
  await open(
    <TopLayer>
      <TPRMDetails />
      <TpDashboardModalHost />
    </TopLayer>,
  );
  await press('rmMenu');
  screen.getByTestId('rateRm');
  dispatch(openDashboardModal('SuccessContentModal', {}));
  await wait(SLIP);
  expect(screen.queryByTestId('rateRm')).toBeNull();
  await press('modalContinue');
  screen.getByTestId('rateRm');
});

// The second press finds the call already requested, so the count of requests stays at one.
test('a call is asked for once', async () => {
  const { dispatch, open, to } = await start();
  dispatch(Actions.fetchTPUserData());
  await open(<TPRMDetails />);
  await press('rmCallback');
  screen.getByText('Call Requested');
  await press('rmCallback');
  expect(to('manager/calls')).toHaveLength(1);
});

/**
 * The order for which a report is confirmed below; the row with order 7 is refused.
 */
const OWN = 12_004_500;

// Each row gives the route's params, a part of the address that the button must post to, and
// whether the modal ends in its confirmation. Without an address the params are incomplete and the
// modal must close by itself.
test.each([
  ['is confirmed', { feedbackStatus: 'RM_NOT_RESPONDING', orderId: OWN }, 'manager/reports', true],
  [
    'about nobody’s plan is refused',
    { feedbackStatus: 'RM_NOT_RESPONDING', orderId: 7 },
    'manager/reports',
    false,
  ],
  ['without an order closes', { feedbackStatus: 'RM_NOT_RESPONDING' }, undefined, false],
  [
    'may ask for a call',
    { feedbackStatus: 'TELESALES_RECONNECT', teleSalesPayload: { a: 1 } },
    'premium/leads',
    true,
  ],
  ['for a call of nobody closes', { feedbackStatus: 'TELESALES_RECONNECT' }, undefined, false],
])('a report %s', async (_case, params, address, isConfirmed) => {
  const app = await start();
  // Starting the app may send requests of its own. Counting them first lets the check below prove
  // that opening the modal sends nothing until the button is pressed.
  const posted = app.sent.length;
  const { navigation } = renderWith(app, TpRmReportModal, params);
  await settle();
  await wait(SLIP);
  expect(app.sent).toHaveLength(posted);
  if (address) await press('highImpactBtn');
  // All posts are compared, so an incomplete report must have sent none and a complete one exactly
  // one.
  expect(app.sent.filter(({ method }) => method === 'POST').map(({ url }) => url)).toEqual(
    address ? [expect.stringContaining(address)] : [],
  );
  // 'shown' is the route that holds the modal and 'before' the one beneath it. A refused report
  // has therefore closed, just like an incomplete one.
  expect(navigation.getCurrentRoute()?.name).toBe(isConfirmed ? 'shown' : 'before');
  if (!isConfirmed) return;
  screen.getByText(/on 90000/);
  await press('crossTpRmReport');
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('a link fills in the report that it says, for its own buyer only', async () => {
  const { dispatch, getState } = await start();
  const own = getState().common.user.data.profile_uuid;
  // Gives the status and the order of the first navigation, or undefined if the link led nowhere.
  const reportOf = (params: object): unknown => {
    const navigate = jest.fn<void, [string, { feedbackStatus: string; orderId?: string }]>();
    dispatch(checkIsRmReported(params as never, { navigate } as never));
    const [, report] = navigate.mock.calls[0] ?? [];
    return report && [report.feedbackStatus, report.orderId];
  };
  // With both flags set, the missing homes win over the silent manager. The first case also shows
  // that ' 5 ' is trimmed to '5'.
  const both = { propnotrelevant: 'true', RMnotresponding: 'true' };
  expect(reportOf({ ...both, orderId: ' 5 ', Profile_Uuid: own })).toEqual([
    'NO_RELEVANT_PROPERTIES_FOUND',
    '5',
  ]);
  // The flag counts in capitals too, and a link that names no buyer is accepted.
  expect(reportOf({ RMnotresponding: 'TRUE', orderId: '5' })).toEqual(['RM_NOT_RESPONDING', '5']);
  expect(reportOf({ ...both, orderId: '5', Profile_Uuid: 'somebody else' })).toBeUndefined();
  // These two reports need an order, while a call from the sales team does not. 'yes' is no
  // substitute for 'true'.
  expect(reportOf(both)).toBeUndefined();
  expect(reportOf({ TelesalesReconnect: 'TRUE' })).toEqual(['TELESALES_RECONNECT', undefined]);
  expect(reportOf({ TelesalesReconnect: 'yes' })).toBeUndefined();
});

test('who has to log in first finds the report of a link afterwards, once', async () => {
  const app = await start();
  const { data } = app.getState().common.user;
  app.dispatch(unsetUserData());
  const Page = () => {
    useRmReport({ RMnotresponding: 'true', orderId: '5' });
    return null;
  };
  const { opened } = renderWith(app, Page);
  await wait(SLIP);
  expect(opened).toEqual([]);
  // Logging in, out and in again must still open a single report, since the array below has to
  // match in length too.
  for (const action of [storeUserRecord(data), unsetUserData(), storeUserRecord(data)]) {
    act(() => void app.dispatch(action));
    await wait(SLIP);
  }
  expect(opened).toMatchObject([{ name: 'TP_RM_ACTIVITY_REPORT_MODAL', params: { orderId: '5' } }]);
});

test('who leaves the end of a contact hears of the plan, and can ask for a call', async () => {
  const app = await start(undefined, 'priya-nair');
  app.dispatch(setServiceType({ name: 'rent' }));
  // Mounting alone counts nothing; the contact is counted on unmount, and `pid` then holds the
  // home's id, 3.
  const { unmount } = await app.open(<ContactNudge home={{ id: 3 }} />);
  expect(app.getState().nonNpoState.leads).toBe(0);
  unmount();
  expect(app.getState().nonNpoState).toMatchObject({ isPopup: true, leads: 1, pid: 3 });

  // `isPopup` is already true when this mounts, so the sheet opens from the first run of its
  // effect and not from a change.
  await app.open(<TpContactNudge />);
  await press('nudgeCall');
  screen.getByText('We will call you');
  expect(app.to('entity/order')).toHaveLength(1);
  // Closing resets `isPopup` but leaves `leads` at 1, so the contact stays counted.
  await press('nudgeContinue');
  expect(app.getState().nonNpoState).toMatchObject({ isPopup: false, leads: 1 });
  expect(screen.queryByTestId('tpCallbackSheet')).toBeNull();
});
