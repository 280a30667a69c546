import { createAction } from '@reduxjs/toolkit';
import { createImmutableReducer } from './createImmutableReducer';

const add = createAction<number>('ADD');
const take = createAction<number>('TAKE');
const load = createAction('LOAD');
const next = createAction('NEXT_ONLY');
const broken = createAction('BROKEN');

const reducer = createImmutableReducer({ count: 0, failed: false }, (on) => {
  on([add, take], (state, payload, { type }) => ({
    ...state,
    count: state.count + (type === add.type ? payload : -payload),
  }));
  on(load, (state) => ({ ...state, failed: false }));
  on.failed(load, (state) => ({ ...state, failed: true }));
  on(next, (state) => ({ ...state, count: 99 }));
  on(broken, () => undefined as never);
});
const start = { count: 1, failed: false };

test.each([
  ['an action', add(2), { count: 3, failed: false }],
  ['another one with the same handler', take(2), { count: -1, failed: false }],
  ['a failure with a handler of its own', { type: 'LOAD', error: true }, { count: 1, failed: true }],
  ['a failure without one', { type: 'NEXT_ONLY', error: true }, start],
  ['an error value that is not the flag', { type: 'NEXT_ONLY', error: 'late' }, { count: 99, failed: false }],
  ['an unknown type, whatever its form', { type: 'OTHER', callback: 1 }, start],
])('%s', (_what, action, expected) => {
  expect(reducer(start, action)).toEqual(expected);
});

test('a malformed action, answer or table is told at once', () => {
  const malformed = { type: 'ADD', callback: 1 };
  expect(() => reducer(start, malformed)).toThrow(
    '{\n "type": "ADD",\n "callback": 1\n} is not a Flux Standard Action',
  );
  expect(() => reducer(start, broken())).toThrow(
    'Reducer for Action Type BROKEN did not return an instance of Immutable Data Type',
  );
  expect(() =>
    createImmutableReducer({}, (on) => {
      on(add, (state) => state);
      on([load, add], (state) => state);
    }),
  ).toThrow('ADD has two handlers in one reducer');
});
