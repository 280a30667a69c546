/*
 * Tests the landing requests on a store, without drawing anything. Actions run through the suite's
 * reducers and the landing and spotlight epics against faked answers, and the checks read the
 * state, the callbacks and the headers sent. The last test needs no store, as it hands
 * LandingDispatcher a mock dispatch.
 */
import { answerRequests, settle, type Answer } from 'test-kit';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { setUserData } from '@tavreno/common/frame/state/common/userActions';
import { veltoRootReducers } from '../slices';
import { getVeltoServices, getVeltoStats } from './landingActions';
import { LandingDispatcher } from './LandingDispatcher';
import { landingEpics } from './landingEpics';
import { fetchVeltoSpotlights } from './spotlights/spotlightActions';
import { spotlightEpics } from './spotlights/spotlightEpics';
import { VeltoActions } from './VeltoActions';

const createStore = () => {
  const store = createBundleStore({
    slices: veltoRootReducers,
    epics: [...spotlightEpics, ...landingEpics],
  });
  // With a token at hand, a request that goes out without one does so by its own choice.
  store.dispatch(setUserData({ loginAuthToken: 'a-token' }));
  return store;
};

const spotlight = (name: string, priority?: number) => ({ priority, masterOrder: { displayName: name } });

// Each row holds a name, the second answer and the names expected after it. In the first,
// priorities 5, 0 and 2 are put in the order 0, 2, 5, and the card without a priority is dropped.
// A priority of 0 is a real place, so a test for truthiness would lose it.
test.each<[string, Answer, string[]]>([
  [
    'come in their order, without those that have no place',
    { body: { data: [spotlight('5', 5), spotlight('0', 0), spotlight('2', 2), spotlight('none')] } },
    ['0', '2', '5'],
  ],
  [
    'take the later of two in one place',
    { body: { data: [spotlight('old', 1), spotlight('new', 1), spotlight('first', 0)] } },
    ['first', 'new'],
  ],
  ['may be none', { body: {} }, []],
  ['are lost when the answer is an error with a good status', { body: { error: 'Away' } }, ['before']],
  ['stay when newer ones can’t be had', { status: 500 }, ['before']],
])('spotlights %s', async (_what, answer, names) => {
  const { dispatch, getState } = createStore();
  // Fills the list before the answer under test. A result of 'before' then means that the old
  // spotlights were kept.
  let next: Answer = { body: { data: [spotlight('before', 3)] } };
  const sent = answerRequests(() => next);
  dispatch(fetchVeltoSpotlights());
  await settle();
  next = answer;
  const [resolve, reject] = [jest.fn(), jest.fn()];
  dispatch(fetchVeltoSpotlights({ resolve, reject }));
  await settle();

  expect(getState().veltoSpotlights.spotlights.map(({ masterOrder }) => masterOrder.displayName)).toEqual(
    names,
  );
  // The one name tells whether the second answer was refused, and the callbacks and status must
  // agree with it: exactly one callback is called, once.
  const isLost = names[0] === 'before';
  expect([resolve.mock.calls.length, reject.mock.calls.length]).toEqual(isLost ? [0, 1] : [1, 0]);
  expect(getState().veltoSpotlights.requests.spotlights.status).toBe(isLost ? 'error' : 'success');
  // The second request, like the spotlights' in general here, carries no login header though the
  // store has a token.
  expect(Object.keys(sent[1]?.headers ?? {})).not.toContain('tavreno-auth-token');
});

test('a part of the page fails alone, keeps what it has and can be asked for again', async () => {
  const { dispatch, getState } = createStore();
  const services = { tenantServices: [{ id: '4', displayName: 'Movers' }, { id: 5 }], otherServices: [] };
  // Text that isn't the expected JSON must count as an error, just as a bad status does.
  let stats: Answer = { text: '<h1>The gateway has lost its way</h1>' };
  answerRequests(({ url }) => (url.endsWith('/stats') ? stats : { body: { data: services } }));
  // Sends both requests, checks that they are pending at once, before any answer, and gives back
  // the state after the answers.
  const ask = async () => {
    dispatch(getVeltoServices());
    dispatch(getVeltoStats());
    expect(getState().veltoLanding.requests).toMatchObject({
      services: { status: 'pending' },
      stats: { status: 'pending' },
    });
    await settle();
    return getState().veltoLanding;
  };

  // The id '4' arrives as text and is stored as the number 4. The entry with only an id is
  // dropped, since the list must match in length.
  expect(await ask()).toMatchObject({
    tenantServices: [{ id: 4, displayName: 'Movers' }],
    stats: [],
    requests: { services: { status: 'success' }, stats: { status: 'error' } },
  });
  stats = { body: { data: [{ value: '62', label: 'cities' }] } };
  expect(await ask()).toMatchObject({ stats: [{ value: '62' }], requests: { stats: { status: 'success' } } });
  // A failure after a success changes the status alone; the figure of 62 stays.
  stats = { status: 500 };
  expect(await ask()).toMatchObject({ stats: [{ value: '62' }], requests: { stats: { status: 'error' } } });
});

test('the tenant’s record goes to who asked, and goes with the login', async () => {
  const { dispatch, getState } = createStore();
  const sent = answerRequests(() => ({ body: { data: { optWhatsapp: true } } }));
  const cb = jest.fn();
  dispatch(VeltoActions.fetchInstantLoanServices());
  dispatch(VeltoActions.fetchTenantDetails({ cb }));
  expect(getState().veltoLanding.loaders).toEqual({ tenantDetails: true });
  await settle();
  // Called once, with the record itself and not the data wrapper around it.
  expect(cb.mock.calls).toEqual([[{ optWhatsapp: true }]]);
  expect(getState().veltoLanding.tenantDetails).toEqual({ optWhatsapp: true });
  // The tenant's request is the second one sent, as the instant loans were asked for before it.
  expect(sent[1]?.headers).toMatchObject({ 'tavreno-auth-token': 'a-token' });

  // The reset empties the record, so the next login can't see the last one's.
  dispatch({ type: 'RESET_REDUCER' });
  expect(getState().veltoLanding.tenantDetails).toEqual({});
});

test('what is asked for before the store is at hand is sent once it is', () => {
  // The services are asked for while there is no dispatch, and must still come first once it is
  // assigned. The call after that goes straight through.
  const dispatch = jest.fn((action) => action);
  LandingDispatcher.sendTavrenoVeltoDispatches();
  LandingDispatcher.assignDispatch(dispatch);
  LandingDispatcher.sendZpfDispatch();
  expect(dispatch.mock.calls).toEqual([
    [getVeltoServices()],
    [{ type: 'FETCH_FAILED_TRANSACTION', payload: {} }],
  ]);
  expect(LandingDispatcher).toMatchObject({ istavrenoVeltoCalled: true, isZpfCalled: true });
  // LandingDispatcher is one object for the whole module, so its flags would otherwise outlast the
  // test.
  LandingDispatcher.reset();
  expect(LandingDispatcher).toMatchObject({ istavrenoVeltoCalled: false, isZpfCalled: false });
});
