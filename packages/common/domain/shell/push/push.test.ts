/*
 * Drives the push epics through a real store with a faked network, and checks which path each
 * registration takes and which login it carries. The steps build on one another: the stored push
 * token and the login stay in the store from one `send` to the next. A tracker without a navigator
 * keeps its events in the buffer, where the end of the test reads them.
 */
import { answerRequests } from '../../../../../tools/jest/network';
import { createTracker } from '../../../frame/analytics/createTracker';
import { createTrackEventEpic } from '../../../frame/analytics/createTrackEventEpic';
import { createBundleStore } from '../../../frame/state/createBundleStore';
import { createPushEpics } from './createPushEpics';
import { pushNotificationDetails, setFcmToken } from './pushNotificationDetails';

const tracker = createTracker('SELLER');
const { AnalyticsEventBuffer } = tracker;
const store = createBundleStore({
  slices: { pushNotificationDetails },
  epics: [createTrackEventEpic(tracker), ...createPushEpics((path) => `https://push.example/${path}`)],
});

test('a device is a guest’s until somebody logs in, and analytics never learns their token', async () => {
  const sent = answerRequests(() => ({}));
  const send = async (action: { type: string }) => {
    // `sent` grows through the whole test, so each step looks only at what came after this count.
    const before = sent.length;
    store.dispatch(action);
    // A timer turn lets the request and its answer finish before they are read.
    await new Promise((resolve) => setTimeout(resolve));
    // The paths end in a slash, so splitting 'login-device/' leaves an empty last part and the
    // name is at -2.
    return sent
      .slice(before)
      .map(({ url, body }) => [
        url.split('/').at(-2),
        (JSON.parse(body ?? '') as { reg_id: string; login_auth_token?: string }).login_auth_token,
      ]);
  };

  // No push token is stored yet, so there is nothing to register.
  expect(await send({ type: 'SEND_FCM_TOKEN_LOGGED_IN_USER' })).toEqual([]);
  expect(await send(setFcmToken(''))).toEqual([]);
  expect(await send(setFcmToken('push-1'))).toEqual([['login-guest-device', undefined]]);
  store.dispatch({ type: 'SET_USER_DATA', payload: { login_auth_token: 'SECRET' } });
  expect(await send({ type: 'SEND_FCM_TOKEN_LOGGED_IN_USER' })).toEqual([['login-device', 'SECRET']]);
  // A token that changes during a login is registered for the user at once, without another login
  // action.
  expect(await send(setFcmToken('push-2'))).toEqual([['login-device', 'SECRET']]);

  // One event for each of the three requests; the two steps that sent nothing tracked nothing.
  expect(AnalyticsEventBuffer.events).toHaveLength(3);
  expect(AnalyticsEventBuffer.events[2]).toMatchObject({
    category: 'api_logs',
    action: 'device_registration',
    label: { reg_id: 'push-2' },
  });
  // The label is made of the address and the device fields, and the login is added to the request
  // body alone.
  expect(JSON.stringify(AnalyticsEventBuffer.events)).not.toContain('SECRET');
});
