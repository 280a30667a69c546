import { delay, of, Subject, throwError } from 'rxjs';
import { NativeModules } from 'react-native';
import type { FluxAction } from '../state/action';
import { createBundleStore } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';
import { requestEpic, type RequestEpicOptions } from './requestEpic';

interface Ask {
  text: string;
  resolve?(body: unknown): void;
  reject?(error: unknown): void;
}

const start = (options: Partial<RequestEpicOptions<Ask, string, unknown>>) => {
  const epic = requestEpic<Ask, string>({
    on: 'ASK',
    request: ({ payload }) => of({ response: payload.text }).pipe(delay(100)),
    done: (body) => ({ type: 'GOT', payload: body }),
    failed: (error) => ({ type: 'GOT', payload: `failed: ${error.message}` }),
    ...options,
  });
  const store = createBundleStore({
    slices: {
      got: {
        reducer: createImmutableReducer(
          { list: [] as unknown[] },
          {
            GOT: (state, { payload }: FluxAction) => ({ list: [...state.list, payload] }),
          },
        ),
        onSignOut: 'keep',
      },
    },
    epics: [epic],
  });
  return {
    dispatch: store.dispatch,
    ask: (text: string, waiting: Partial<Ask> = {}) =>
      store.dispatch({ type: 'ASK', payload: { text, ...waiting } }),
    got: () => store.getState().got.list,
  };
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['all', ['a', 'b']],
  ['latest', ['b']],
  ['first', ['a']],
] as const)('overlap %s answers %p', async (overlap, expected) => {
  const settled: string[] = [];
  const { ask, got } = start({ overlap });
  for (const text of ['a', 'b'])
    ask(text, { resolve: () => settled.push(`${text} done`), reject: () => settled.push(`${text} dropped`) });
  await jest.runAllTimersAsync();
  expect(got()).toEqual(expected);
  expect(settled.toSorted()).toEqual(
    ['a', 'b'].map(
      (text) => `${text} ${(expected as readonly string[]).includes(text) ? 'done' : 'dropped'}`,
    ),
  );
});

test('a burst asks once, for the last', async () => {
  const dropped = jest.fn();
  const { ask, got } = start({ debounce: 300 });
  ask('a', { reject: dropped });
  await jest.advanceTimersByTimeAsync(200);
  ask('ab');
  await jest.runAllTimersAsync();
  expect(got()).toEqual(['ab']);
  expect(dropped).toHaveBeenCalledTimes(1);
});

test('a failure, or a fault in reading an answer, ends neither the epic nor the wait', async () => {
  jest.mocked(NativeModules.ErrorReporter.captureException as () => void).mockClear();
  const reject = jest.fn();
  const { ask, got } = start({
    done: (body) => {
      if (body === 'odd') throw new Error('no such field');
      return { type: 'GOT', payload: body };
    },
  });
  ask('odd', { reject });
  ask('good');
  await jest.runAllTimersAsync();
  expect(got()).toEqual(['failed: no such field', 'good']);
  expect(reject).toHaveBeenCalledTimes(1);
  expect(NativeModules.ErrorReporter.captureException).toHaveBeenCalledTimes(1);
});

test('a failed request is sent again', async () => {
  let left = 2;
  const { ask, got } = start({
    retry: { times: 2, delay: 50 },
    request: () => (left-- > 0 ? throwError(() => new Error('lost')) : of({ response: 'at last' })),
  });
  ask('x');
  await jest.runAllTimersAsync();
  expect(got()).toEqual(['at last']);
});

test.each([
  [{ personal: true }, 'RESET_REDUCER', ['next']],
  [{ personal: true }, 'RESET_ALL_REDUCERS', ['next']],
  [{ personal: true, debounce: 50 }, 'RESET_REDUCER', ['next']],
  [{ personal: false }, 'RESET_REDUCER', ['last', 'next']],
])('of requests that are %p, %s leaves %p', async (options, type, expected) => {
  const { ask, got, dispatch } = start(options);
  ask('last');
  dispatch({ type });
  await jest.runAllTimersAsync();
  ask('next');
  await jest.runAllTimersAsync();
  expect(got()).toEqual(expected);
});

test.each([
  ['nothing happens', undefined, []],
  ['the epic may say so', () => ({ type: 'GOT', payload: 'known' }), ['known']],
])('with nothing to ask %s, and nobody waits for ever', async (_what, skipped, expected) => {
  const reject = jest.fn();
  const { ask, got } = start({ request: () => undefined, skipped });
  ask('x', { reject });
  await jest.runAllTimersAsync();
  expect(got()).toEqual(expected);
  expect(reject).toHaveBeenCalledTimes(1);
});

test('an answer that comes twice counts once', () => {
  const answers = new Subject<{ response: string }>();
  const { ask, got } = start({ request: () => answers });
  ask('x');
  answers.next({ response: 'one' });
  answers.next({ response: 'two' });
  expect(got()).toEqual(['one']);
});
