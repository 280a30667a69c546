/*
 * Runs the manager on fake timers against a faked network that records what goes out. Time moves
 * only when a test advances it, so a request leaves once the 300 ms pause has been stepped
 * through. The tests then compare what was sent with what the callbacks heard, through success,
 * failure, cancelling and closing.
 */
import { answerRequests, type Answer, type SentRequest } from '../../../../tools/jest/network';
import { RequestManager } from './requestManager';

type Params = { q?: string };

/**
 * The end of the address picks the answer: `slow` stays open so that it can be cancelled, `bad`
 * fails with 500, and `pune` brings back `['/search/pune']`.
 */
const answerTo = ({ url }: SentRequest): Answer | 'never' => {
  if (url.endsWith('slow')) return 'never';
  if (url.endsWith('bad')) return { status: 500, body: { message: 'no' } };
  return { body: [url] };
};

const search = (options = {}) =>
  new RequestManager<Params, string[]>({ url: ({ q }) => `/search/${q}`, debounce: 300, ...options });

beforeEach(() => {
  jest.useFakeTimers();
});

test('of a burst only the last request goes out, and only its callback hears', async () => {
  const sent = answerRequests(answerTo);
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  const manager = search({ headers: { own: 'yes' } });
  manager.fetchData({ q: 'p' }, first);
  // One millisecond short of the pause, so the first request still waits and the second replaces
  // it. The full 300 ms then count from the third.
  await jest.advanceTimersByTimeAsync(299);
  manager.fetchData({ q: 'pu' }, second);
  expect(manager.fetchData({ q: 'pune' }, third, 'mine')).toBe('mine');
  await jest.advanceTimersByTimeAsync(300);

  expect(sent).toEqual([{ method: 'GET', url: '/search/pune', headers: { own: 'yes' }, body: undefined }]);
  expect(third.mock.calls).toEqual([
    [{ data: ['/search/pune'], error: false, message: '', requestId: 'mine' }],
  ]);
  expect(first).not.toHaveBeenCalled();
  expect(second).not.toHaveBeenCalled();
});

test('a failure is a result like any other, and the next request goes out', async () => {
  const sent = answerRequests(answerTo);
  const callback = jest.fn();
  const manager = search({ method: 'POST' });
  // The full pause in each round keeps the second request from replacing the first. `q` doubles as
  // the request's id.
  for (const q of ['bad', 'good']) {
    manager.fetchData({ q }, callback, q);
    await jest.advanceTimersByTimeAsync(300);
  }
  expect(callback.mock.calls).toEqual([
    [{ data: [], error: true, message: expect.stringContaining('500'), requestId: 'bad' }],
    [{ data: ['/search/good'], error: false, message: '', requestId: 'good' }],
  ]);
  expect(sent.map(({ body }) => body)).toEqual(['{"q":"bad"}', '{"q":"good"}']);
});

test('mappers shape the result, and those that throw give a failure', async () => {
  answerRequests(answerTo);
  const callback = jest.fn();
  const manager = search({
    // For `odd` this error reaches `errorMapper`, which throws too. The last catch then answers
    // with the general message, and the TypeError's own text is dropped.
    responseMapper: ({ response }: { response: string[] }, { q }: Params) => {
      if (q === 'odd') throw new Error();
      return response.concat('mapped');
    },
    errorMapper: () => {
      throw new TypeError('undefined is not an object');
    },
  });
  for (const q of ['fine', 'odd']) {
    manager.fetchData({ q }, callback, q);
    await jest.advanceTimersByTimeAsync(300);
  }
  expect(callback.mock.calls.flat()).toEqual([
    { data: ['/search/fine', 'mapped'], error: false, message: '', requestId: 'fine' },
    { data: [], error: true, message: 'Request failed', requestId: 'odd' },
  ]);
});

test('a cancelled request answers its own caller; a finished one is forgotten', async () => {
  answerRequests(answerTo);
  const [done, slow] = [jest.fn(), jest.fn()];
  const manager = search();
  manager.fetchData({ q: 'quick' }, done, 'done');
  await jest.advanceTimersByTimeAsync(300);
  manager.fetchData({ q: 'slow' }, slow, 'slow');
  await jest.advanceTimersByTimeAsync(300);
  const latest = jest.fn();
  manager.fetchData({ q: 'newer' }, latest);

  // A finished request has left the running ones, so its id finds nothing, just like an unknown
  // one. `latest` still waits out its pause, where `cancel` doesn't look.
  manager.cancel('done');
  manager.cancel('unknown');
  manager.cancel('slow');
  expect(done).toHaveBeenCalledTimes(1);
  expect(slow.mock.calls).toEqual([
    [{ data: [], error: true, message: 'Request cancelled', requestId: 'slow' }],
  ]);
  expect(latest).not.toHaveBeenCalled();
});

test('a closed manager stops what runs and what waits, and takes nothing new', async () => {
  const sent = answerRequests(answerTo);
  const [twin, running, waiting] = [jest.fn(), jest.fn(), jest.fn()];
  const manager = search();
  // Both go out under one id, and the second takes the first's place among the running. Closing
  // therefore answers `running` as cancelled, while `twin` is stopped through the stream's
  // subscription and hears nothing.
  for (const callback of [twin, running]) {
    manager.fetchData({ q: 'slow' }, callback, 'same');
    await jest.advanceTimersByTimeAsync(300);
  }
  manager.fetchData({ q: 'waiting' }, waiting);
  manager.destroy();

  expect(manager.fetchData({ q: 'late' }, waiting)).toBeUndefined();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent).toHaveLength(2);
  expect(running).toHaveBeenCalledTimes(1);
  expect(twin).not.toHaveBeenCalled();
  expect(waiting).not.toHaveBeenCalled();
});

test('a callback may close the manager', async () => {
  answerRequests(answerTo);
  const manager = search();
  // The request is forgotten before its callback runs. Otherwise `destroy` would find it still
  // running and call the callback again with a cancellation.
  const callback = jest.fn(() => manager.destroy());
  manager.fetchData({ q: 'home' }, callback);
  await jest.advanceTimersByTimeAsync(300);
  expect(callback).toHaveBeenCalledTimes(1);
});
