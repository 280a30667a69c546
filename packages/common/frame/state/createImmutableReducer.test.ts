import { createImmutableReducer } from './createImmutableReducer';

const reducer = createImmutableReducer(
  { count: 0, failed: false },
  {
    ADD: (state, { payload }: { type: string; payload?: number }) => ({
      ...state,
      count: state.count + (payload ?? 1),
    }),
    LOAD: { next: (state) => ({ ...state, failed: false }), throw: (state) => ({ ...state, failed: true }) },
    NEXT_ONLY: { next: (state) => ({ ...state, count: 99 }) },
    BROKEN: () => undefined as never,
  },
);
const malformed = { type: 'ADD', callback: 1 };
const start = { count: 1, failed: false };

test.each([
  ['a function', { type: 'ADD', payload: 2 }, { count: 3, failed: false }],
  ['a failure past a function', { type: 'ADD', error: true }, start],
  ['a failure with a throw handler', { type: 'LOAD', error: true }, { count: 1, failed: true }],
  ['a failure without one', { type: 'NEXT_ONLY', error: true }, start],
  ['an error value that is not the flag', { type: 'NEXT_ONLY', error: 'late' }, { count: 99, failed: false }],
  ['an unknown type, whatever its form', { type: 'OTHER', callback: 1 }, start],
])('%s', (_what, action, expected) => {
  expect(reducer(start, action)).toEqual(expected);
});

test('a malformed action or answer stops the dispatch that caused it', () => {
  expect(() => reducer(start, malformed)).toThrow(
    '{\n "type": "ADD",\n "callback": 1\n} is not a Flux Standard Action',
  );
  expect(() => reducer(start, { type: 'BROKEN' })).toThrow(
    'Reducer for Action Type BROKEN did not return an instance of Immutable Data Type',
  );
  expect(() => createImmutableReducer({}, { X: 3 as never })).toThrow(
    'Expected reducer to be a function or object',
  );
});
