/*
 * Runs the screen against a real store with the seller slices and leads epics, where canned
 * answers take the place of the back end. Each test opens the screen with one kind of params, lets
 * it settle, and checks the names shown or the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { sellerSlices } from '../../slices';
import { leadsEpics } from '../leadsEpics';
import { NotificationLeadsScreen } from './NotificationLeadsScreen';
import type { NotificationLeadsParams } from './notificationRoutes';

/**
 * Numbers the leads by position: two names get ids 1 and 2, and user ids 11 and 12.
 */
const answerOf = (...names: readonly string[]): Answer => ({
  body: { data: { leads: names.map((name, id) => ({ id: id + 1, lead_demand_user_id: id + 11, name })) } },
});

const open = async (
  params: NotificationLeadsParams,
  instead: (request: SentRequest) => Answer | undefined,
) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: leadsEpics,
    person: 'farah-siddiqui',
    instead,
  });
  const page = renderWith(store, NotificationLeadsScreen, params);
  await settle();
  // Gives the decoded queries of the leads requests and skips other requests by mapping them to an
  // empty array.
  const asked = () =>
    store.sent.flatMap(({ url }) =>
      url.includes('leads?') ? decodeURIComponent(url.split('?')[1] ?? '') : [],
    );
  return { ...store, ...page, asked };
};

test('a push’s leads can be asked for again, and the next push has none of them', async () => {
  // Taken in order, one for each request: the failure, the second try, then the next push.
  const answers: Answer[] = [
    { status: 500, body: {} },
    answerOf('Asha Rao', 'Dev Nair'),
    answerOf('Ila Shah'),
  ];
  const params = { service: 'rent', leadUserIds: ['11', '12'] };
  const { asked, unmount, ...store } = await open(params, () => answers.shift());
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect([screen.queryByText('Asha Rao'), screen.queryByText('Dev Nair')]).not.toContain(null);
  // Both tries carry the same ids, although the failure has emptied them in the store.
  expect(asked()).toEqual(Array(2).fill('service_type=rent&lead_demand_user_id=11,12'));

  // The store outlives the page, so Asha Rao would still show if the new page didn't reset the
  // leads.
  unmount();
  renderWith(store, NotificationLeadsScreen, { service: 'rent', leadUserIds: ['13'] });
  await settle();
  expect([screen.queryByText('Asha Rao'), screen.queryByText('Ila Shah')]).toEqual([null, expect.anything()]);
});

test('a push’s leads come by themselves once the connection returns', async () => {
  const answers: Answer[] = [{ status: 0, body: {} }, answerOf('Asha Rao')];
  const { send } = await open({ service: 'rent', leadUserIds: ['11'] }, () => answers.shift());
  screen.getByText('Try again');
  // Going offline first makes the connection value change, without which the effect wouldn't run
  // again.
  await act(() => send(netStatusChanged('offline')));
  await act(() => send(netStatusChanged('online')));
  await settle();
  expect(screen.queryByText('Asha Rao')).not.toBeNull();
});

test('with a listing it shows all who have asked about that', async () => {
  const { sent } = await open({ id: 42, type: 'rent', isCommercial: true }, ({ url }) =>
    url.includes('leads') ? answerOf('Asha Rao') : undefined,
  );
  expect(screen.getByText('Asha Rao')).toBeTruthy();
  expect(sent.at(-1)?.url).toContain('id=42&category=commercial&service=rent');
});
