/*
 * Runs request epics in a real bundle store on fake timers, and reads the results from a list that
 * `got` appends to. `described` makes an epic that answers with the text of its action after 100
 * ms, `start` opens a store around it, and `overNetwork` swaps the delay for a call through the
 * epic's own `ajax`, met by `answerRequests`. The times in the tests add up from that 100 ms, from
 * `debounce` and from the pauses between tries, so changing one of them shifts what is due at each
 * check.
 */
import { createAction } from '@reduxjs/toolkit';
import { concatMap, delay, filter, of, Subject } from 'rxjs';
import { NativeModules } from 'react-native';
import { answerRequests, type Answer } from '../../../../tools/jest/network';
import { setNavigationRef, type ModuleKey, type NavigationHolder } from '../navigation/navigationRefs';
import { createBundleStore } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';
import type { AppEpic } from '../state/epics';
import { netStatusChanged } from './netInfo';
import { requestEpic, type RequestEpicOptions } from './requestEpic';

/**
 * `resolve` and `reject` travel in the payload, where the epic looks for them to settle the
 * promise of whoever asked.
 */
interface Ask {
  text: string;
  resolve?(value: unknown): void;
  reject?(error: unknown): void;
}

const ask = createAction<Ask>('ASK');
const got = createAction<string>('GOT');
const showLoader = createAction('SHOW_LOADER');
const hideLoader = createAction('HIDE_LOADER');
const signOut = { type: 'RESET_REDUCER' };

type Options = Partial<RequestEpicOptions<typeof ask, string, unknown>>;

/**
 * The list is kept at a sign-out, so an answer that wrongly reaches the next user would show up in
 * it. `module` says which bundle the store belongs to, which matters for how failed calls are
 * filed.
 */
const open = (epic: AppEpic, module?: ModuleKey) => {
  const store = createBundleStore({
    module,
    slices: {
      got: {
        reducer: createImmutableReducer({ list: [] as string[] }, (on) => {
          on(got, ({ list }, payload) => ({ list: [...list, payload] }));
        }),
        onSignOut: 'keep',
      },
    },
    epics: [epic],
  });
  return {
    dispatch: store.dispatch,
    ask: (text: string, waiting: Partial<Ask> = {}) => store.dispatch(ask({ text, ...waiting })),
    got: () => store.getState().got.list,
    isLoading: () => store.getState().common.loader.showing,
  };
};

/**
 * The given options are spread last, so a test can replace any of the defaults, even `request`
 * itself.
 */
const described = (options: Options) =>
  requestEpic({
    on: ask,
    request: ({ payload }) => of({ response: payload.text }).pipe(delay(100)),
    done: (body) => got(body),
    failed: (error) => got(`failed: ${error.message}`),
    ...options,
  });
const start = (options: Options = {}) => open(described(options));

const reports = jest.mocked(NativeModules.ErrorReporter.captureException as () => void);

beforeEach(() => {
  jest.useFakeTimers();
  reports.mockClear();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * a1 and a2 share the key "a" and compete with each other, while b1 has a key of its own and is
 * left alone.
 */
const byFirstLetter: Options = { overlap: 'latest', key: ({ payload }) => payload.text[0] };

// The three actions come without a pause between them, so each finds the earlier ones still asking
// or waiting. Without a `key` all of them count as one group: then 'latest' leaves only b1 and
// 'first' only a1.
test.each([
  ['all', {}, ['a1', 'a2', 'b1']],
  ['latest', { overlap: 'latest' }, ['b1']],
  ['first', { overlap: 'first' }, ['a1']],
  ['latest by key', byFirstLetter, ['a2', 'b1']],
  ['a burst by key', { ...byFirstLetter, debounce: 300 }, ['a2', 'b1']],
] as const)('overlap %s: each caller is answered or dropped', async (_what, options, expected) => {
  // Holds how each promise was settled. A caller that gets no answer must still hear of it, as a
  // `RequestDropped`, or it would wait for good.
  const settled: Record<string, string> = {};
  const { ask: send, got: list } = start(options);
  for (const text of ['a1', 'a2', 'b1'])
    send(text, {
      resolve: () => (settled[text] = 'done'),
      reject: (error) => (settled[text] = (error as Error).name),
    });
  await jest.runAllTimersAsync();
  expect(list()).toEqual(expected);
  const outcomeOf = (text: string) =>
    (expected as readonly string[]).includes(text) ? 'done' : 'RequestDropped';
  expect(settled).toEqual(Object.fromEntries(['a1', 'a2', 'b1'].map((text) => [text, outcomeOf(text)])));
});

test('a burst asks once, for the last, when it is over', async () => {
  const { ask: send, got: list } = start({ debounce: 300 });
  send('a');
  await jest.advanceTimersByTimeAsync(200);
  send('ab');
  // It is now 550 ms. The second action came at 200 and began the pause anew, so it asks at 500
  // and is answered at 600. Had "a" been let through at 300, its answer would be in the list since
  // 400.
  await jest.advanceTimersByTimeAsync(350);
  expect(list()).toEqual([]);
  await jest.runAllTimersAsync();
  expect(list()).toEqual(['ab']);
});

test('a failure, or a fault in reading an answer, ends neither the epic nor the wait', async () => {
  const reject = jest.fn();
  const { ask: send, got: list } = start({
    done: (body) => {
      // The throw happens while the answer is being read, so it takes the same way as a failed
      // request: `failed` gets it and the promise is rejected. As it is no `HttpError`, it is also
      // reported as a fault.
      if (body === 'odd') throw new Error('no such field');
      return got(body);
    },
  });
  send('odd', { reject });
  send('good');
  await jest.runAllTimersAsync();
  expect(list()).toEqual(['failed: no such field', 'good']);
  expect(reject).toHaveBeenCalledTimes(1);
  expect(reports).toHaveBeenCalledTimes(1);
});

// The epic looks for `resolve` and `reject` in whatever the payload is, so it has to bear one that
// is missing, null or no object at all.
test.each([[undefined], ['a text'], [null]])('an action may carry %p', async (payload) => {
  const bare = createAction<unknown>('BARE');
  const epic = requestEpic({
    on: bare,
    request: () => of({ response: 'answered' }),
    done: (body) => got(body),
  });
  const { dispatch, got: list } = open(epic);
  dispatch(bare(payload));
  expect(list()).toEqual(['answered']);
});

test('the promise gets what the description says', async () => {
  const resolve = jest.fn();
  // `answer` shapes only what the promise gets; `done` still receives the whole body.
  start({ answer: (body) => ({ length: body.length }) }).ask('four', { resolve });
  await jest.runAllTimersAsync();
  expect(resolve.mock.calls).toEqual([[{ length: 4 }]]);
});

describe('begin and ended', () => {
  const told: Options = {
    begin: ({ payload }) => got(`begin ${payload.text}`),
    skipped: ({ payload }) => got(`skip ${payload.text}`),
    ended: ({ payload }) => got(`end ${payload.text}`),
  };

  // With 'latest' the older request ends before the newer one begins, so the pairs never cross.
  // With 'first' the ignored action gets neither `begin` nor `ended`. With nothing to ask, a is
  // over before b is even sent, as no delay is involved.
  test.each<[string, Options, string[]]>([
    ['one after the other', { overlap: 'latest' }, ['begin a', 'end a', 'begin b', 'b', 'end b']],
    ['the newcomer ignored', { overlap: 'first' }, ['begin a', 'a', 'end a']],
    [
      'nothing to ask',
      { request: () => undefined },
      ['begin a', 'skip a', 'end a', 'begin b', 'skip b', 'end b'],
    ],
  ])('belong together: %s', async (_what, options, expected) => {
    const { ask: send, got: list } = start({ ...told, ...options });
    send('a');
    send('b');
    await jest.runAllTimersAsync();
    expect(list()).toEqual(expected);
  });

  const loader: Options = { begin: () => showLoader(), ended: () => hideLoader() };
  // Here whoever asks shows the loader.
  const ownLoader: Options = { ended: () => hideLoader() };

  // After 20 ms the first two cases have a request under way, but the third is still in its pause
  // of 50 and has asked nothing. `ended` has to come in each of them, and within the dispatch of
  // the sign-out, since the loader is checked right after it.
  test.each<[string, Options]>([
    ['its own loader', loader],
    ['a loader that stands already', ownLoader],
    ['a wait before it asks', { ...ownLoader, debounce: 50 }],
  ])('a sign-out takes down the loader of a personal request with %s', async (_what, options) => {
    const { dispatch, ask: send, got: list, isLoading } = start(options);
    dispatch(showLoader());
    send('a');
    await jest.advanceTimersByTimeAsync(20);
    dispatch(signOut);
    expect(isLoading()).toBe(false);
    await jest.runAllTimersAsync();
    expect(list()).toEqual([]);
  });

  // Without a debounce, b replaces a at 50 ms and is due at 150; the check is at 140. With 60, a
  // asks at 60 and is answered at 160, while b, sent at 110, waits until 170. There a must leave
  // the loader alone because a newer request is about to begin. b is then due at 270, and the
  // check is at 260.
  test.each([
    [loader, 0],
    [ownLoader, 0],
    [ownLoader, 60],
  ])('the loader stays up for the newer request, and comes down after it', async (options, debounce) => {
    const { dispatch, ask: send, got: list, isLoading } = start({ ...options, debounce, overlap: 'latest' });
    for (const text of ['a', 'b']) {
      dispatch(showLoader());
      send(text);
      await jest.advanceTimersByTimeAsync(debounce + 50);
    }
    await jest.advanceTimersByTimeAsync(40);
    expect(isLoading()).toBe(true);
    await jest.runAllTimersAsync();
    expect(list().at(-1)).toBe('b');
    expect(isLoading()).toBe(false);
  });

  test('an outcome that asks again keeps the loader up for it', async () => {
    const {
      ask: send,
      got: list,
      isLoading,
    } = start({
      ...loader,
      overlap: 'first',
      // The new action comes while the run of a is still open. Since a is already answered,
      // 'first' doesn't ignore b. The run of a ends before b begins, so hiding the loader comes
      // before showing it; the other way round it would be down while b asks.
      done: (body) => [got(body), ...(body === 'a' ? [ask({ text: 'b' })] : [])],
    });
    send('a');
    await jest.advanceTimersByTimeAsync(150);
    expect([list(), isLoading()]).toEqual([['a'], true]);
    await jest.runAllTimersAsync();
    expect([list(), isLoading()]).toEqual([['a', 'b'], false]);
  });
});

// The second request is there to show that a sign-out ends only what was under way, not the epic.
test.each<[Options, string, string[]]>([
  [{}, 'RESET_REDUCER', ['next']],
  [{}, 'RESET_ALL_REDUCERS', ['next']],
  [{ public: true }, 'RESET_REDUCER', ['last', 'next']],
])('of requests that are %p, %s leaves %p', async (options, type, expected) => {
  const { ask: send, got: list, dispatch } = start(options);
  send('last');
  dispatch({ type });
  await jest.runAllTimersAsync();
  send('next');
  await jest.runAllTimersAsync();
  expect(list()).toEqual(expected);
});

// The request starts in the middle of the very action that drops personal requests. It may heed
// only later sign-outs, or it would drop itself at once.
test('a sign-out may itself ask, for the next user', async () => {
  const { dispatch, got: list } = open(
    requestEpic({
      on: createAction(signOut.type),
      request: () => of({ response: 'new' }).pipe(delay(100)),
      done: (body) => got(body),
    }),
  );
  dispatch(signOut);
  await jest.runAllTimersAsync();
  expect(list()).toEqual(['new']);
});

/**
 * The `ajax` handed to `request` must be used here, not another one: through it the epic learns
 * the method of each call and its failures, on which reports and repeats depend.
 */
const overNetwork = (options: Options, method: 'get' | 'post' = 'get') =>
  start({ request: (_action, _state, { ajax }) => ajax[method]<string>('/api/x'), ...options });

describe('a request that outlives its user', () => {
  test('goes through, with a second try, and the next user sees nothing of it', async () => {
    const answers: Answer[] = [{ status: 503 }, { body: 'paid' }];
    const sent = answerRequests(() => answers.shift() ?? {});
    const reject = jest.fn();
    const {
      dispatch,
      ask: send,
      got: list,
    } = overNetwork({ outlivesUser: true, retry: { times: 1, delay: 100 } }, 'post');
    // The sign-out follows before any answer, so both the retry and the second call take place
    // without a user. The promise is still settled, as dropped.
    send('a', { reject });
    dispatch(signOut);
    await jest.runAllTimersAsync();
    expect(sent).toHaveLength(2);
    expect(list()).toEqual([]);
    expect(reject).toHaveBeenCalledTimes(1);
  });
});

describe('a second try', () => {
  const again = { retry: { times: 2, delay: 500 } };

  // `times: 2` allows two more tries after the first, so three calls at most. A status of 400
  // would only fail again, and `once` overrules `retry`. However many calls are made, one failure
  // is told and only the last is reported.
  test.each<[string, number, Options, number]>([
    ['a mistake of ours', 400, again, 1],
    ['a server in trouble', 503, again, 3],
    ['no connection', 0, again, 3],
    ['an order', 503, { ...again, once: true }, 1],
  ])('%s (%p)', async (_what, status, options, times) => {
    const sent = answerRequests(() => ({ status, body: {} }));
    const { ask: send, got: list } = overNetwork(options);
    send('a');
    await jest.runAllTimersAsync();
    expect(sent).toHaveLength(times);
    expect(list()).toHaveLength(1);
    expect(reports).toHaveBeenCalledTimes(1);
  });

  test('that succeeds leaves nothing to report', async () => {
    const answers: Answer[] = [{ status: 503 }, { body: 'at last' }];
    answerRequests(() => answers.shift() ?? {});
    const { ask: send, got: list } = overNetwork(again);
    send('a');
    await jest.runAllTimersAsync();
    expect(list()).toEqual(['at last']);
    expect(reports).not.toHaveBeenCalled();
  });

  // The 30 s cover all tries together, so a second try has only what the first and the pause left
  // over. In the second case the 503 is forgotten when the next try starts, and the report is
  // about the silence. Running the remaining timers shows that nothing is told twice.
  test.each([
    ['from the start', [] as Answer[]],
    ['after a failure', [{ status: 503 }]],
  ])('a server that is silent %s is told within 30 s, and reported once', async (_what, answers) => {
    answerRequests(() => answers.shift() ?? 'never');
    const { ask: send, got: list } = overNetwork(again);
    send('a');
    await jest.advanceTimersByTimeAsync(30_000);
    expect(list()).toHaveLength(1);
    await jest.runAllTimersAsync();
    expect(list()).toHaveLength(1);
    expect(reports).toHaveBeenCalledTimes(1);
  });
});

describe('when the connection returns', () => {
  // Only a request that failed with status 0 is remembered. It is asked again if all its calls
  // were GETs, if it is public or if `once` is false, unless `once` is true or `resumes` is false.
  test.each<[string, 'get' | 'post', Options, boolean]>([
    ['what only reads', 'get', {}, true],
    ['what may have changed something', 'post', {}, false],
    ['public content', 'post', { public: true }, true],
    ['what says that it only reads', 'post', { once: false }, true],
    ['what must not be repeated', 'get', { once: true }, false],
    ['what came too late', 'get', { resumes: false }, false],
  ])('%s: %p %p is asked again: %p', async (_what, method, options, isRepeated) => {
    let isOnline = false;
    const sent = answerRequests(() => (isOnline ? { body: 'here' } : { status: 0 }));
    const { dispatch, ask: send, got: list } = overNetwork(options, method);
    // Pressed twice in vain: one question.
    for (const text of ['a', 'a']) {
      send(text);
      await jest.runAllTimersAsync();
    }
    dispatch(netStatusChanged('offline'));
    isOnline = true;
    // Two calls failed and one repeat makes 3. The second 'online' must add none, as the
    // remembered requests are forgotten once they are sent again.
    for (const status of ['online', 'offline', 'online'] as const) {
      dispatch(netStatusChanged(status));
      await jest.runAllTimersAsync();
    }
    expect(sent).toHaveLength(isRepeated ? 3 : 2);
    expect(list().filter((text) => text === 'here')).toHaveLength(isRepeated ? 1 : 0);
  });

  // With 500 the server was reached, so the connection was not to blame. In the other case the
  // sign-out clears what was remembered.
  test.each([
    ['an answer of the server', 500, undefined],
    ['the question of a user who has left', 0, signOut],
  ])('%s is not asked again', async (_what, status, then) => {
    const sent = answerRequests(() => ({ status }));
    const { dispatch, ask: send } = overNetwork({});
    send('a');
    await jest.runAllTimersAsync();
    if (then) dispatch(then);
    dispatch(netStatusChanged('online'));
    await jest.runAllTimersAsync();
    expect(sent).toHaveLength(1);
  });
});

// `run` sees no actions, so it learns from the state that the user has left.
test('an epic can run the request for single actions, and its user still counts', async () => {
  const request = described({ ended: ({ payload }) => got(`end ${payload.text}`) });
  const inTurn: AppEpic = (actions, state, dependencies) =>
    actions.pipe(
      filter(ask.match),
      concatMap((action) => request.run(action, state, dependencies)),
    );
  const { dispatch, ask: send, got: list } = open(inTurn);
  // Without this login there would be no user to leave, and b would run to its answer.
  dispatch({ type: 'SET_LOGIN_TOKEN', payload: { login_auth_token: 't1' } });
  for (const text of ['a', 'b']) send(text);
  await jest.advanceTimersByTimeAsync(150);
  // It is 150 ms: a was answered at 100, and b, begun only then, is due at 200. b is dropped but
  // still ends.
  dispatch({ type: 'UNSET_USER_DATA' });
  expect(list()).toEqual(['a', 'end a', 'end b']);
});

// The Subject never completes, so the request must close itself after the first answer.
test('an answer that comes twice counts once', () => {
  const answers = new Subject<{ response: string }>();
  const { ask: send, got: list } = start({ request: () => answers });
  send('x');
  answers.next({ response: 'one' });
  answers.next({ response: 'two' });
  expect(list()).toEqual(['one']);
});

test('a failed call is filed under the bundle that sent it, not under the one on top', async () => {
  const showing = (name: string) =>
    ({ current: { getCurrentRoute: () => ({ name }) } }) as unknown as NavigationHolder;
  // Both bundles have a screen showing, and the one that doesn't send is registered last. The
  // report has to name the module that the store was opened with, and that module's screen.
  setNavigationRef('CALCULATOR', showing('emiCalculator'));
  setNavigationRef('NEWS', showing('article'));
  answerRequests(() => ({ status: 500 }));
  const epic = described({ request: (_action, _state, { ajax }) => ajax.get<string>('https://a.test/') });
  open(epic, 'CALCULATOR').ask('a');
  await jest.runAllTimersAsync();
  expect(reports.mock.calls).toEqual([
    [
      expect.stringContaining('https://a.test/'),
      'warning',
      { moduleName: 'calc', screenName: 'emiCalculator', nonFatalType: 'Network' },
      expect.anything(),
      true,
    ],
  ]);
});
