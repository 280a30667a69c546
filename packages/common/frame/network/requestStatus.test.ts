/*
 * Plays actions through reducers wrapped by `keepRequests` and `keepLoaders`, and checks what they
 * record about each request. Both wrappers get the same steps, so the tests show one set of moves
 * kept in two shapes: a status record, or loader flags with errors beside them.
 */
import { createAction } from '@reduxjs/toolkit';
import { createImmutableReducer } from '../state/createImmutableReducer';
import { keepLoaders, keepRequests, NOT_ASKED, type Asked } from './requestStatus';

const fetchAll = createAction('FETCH_ALL');
const fetchPlan = createAction('FETCH_PLAN');
const storePlan = createAction<string>('STORE_PLAN');
const planFailed = createAction<string>('PLAN_FAILED');
const storeFaqs = createAction('STORE_FAQS');
const edit = createAction('EDIT');

/**
 * `fetchAll` begins both requests, so one action must move two entries. `faqs` names no failing
 * action.
 */
const steps = {
  plan: { asked: [fetchAll, fetchPlan], came: storePlan, failed: planFailed, dropped: edit },
  faqs: { asked: fetchAll, came: storeFaqs },
};

test('a state keeps how each of its requests stands, beside what they bring', () => {
  interface State {
    plan: string;
    requests: Record<'plan' | 'faqs', Asked>;
  }
  const reducer = keepRequests(
    createImmutableReducer<State>({ plan: '', requests: { plan: NOT_ASKED, faqs: NOT_ASKED } }, (on) => {
      on(storePlan, (state, plan) => ({ ...state, plan }));
    }),
    steps,
  );
  // The explicit `undefined` makes the reducer start from its initial state; without it, `reduce`
  // would take the first action for the state.
  const after = (...actions: { type: string }[]) => actions.reduce(reducer, undefined);
  expect(after(fetchAll())?.requests).toEqual({ plan: { status: 'pending' }, faqs: { status: 'pending' } });
  expect(after(fetchPlan(), storePlan('gold'))).toEqual({
    plan: 'gold',
    requests: { plan: { status: 'success' }, faqs: NOT_ASKED },
  });
  expect(after(fetchPlan(), planFailed('late'))?.requests.plan).toEqual({ status: 'error', error: 'late' });
  // The action that normally brings the plan counts as a failure once it has `error: true`: its
  // payload becomes the error, and `plan` stays empty.
  expect(after(fetchPlan(), { ...storePlan('odd'), error: true } as { type: string })).toEqual({
    plan: '',
    requests: { plan: { status: 'error', error: 'odd' }, faqs: NOT_ASKED },
  });
  expect(after(fetchPlan(), edit())?.requests.plan).toEqual(NOT_ASKED);
});

test.each([
  ['in the payload', planFailed('late')],
  ['beside it', { type: planFailed.type, payload: undefined, error: 'late' }],
])('a state may keep them as loaders and errors, with what went wrong %s', (_where, failure) => {
  const initial = {
    loaders: { plan: false, faqs: false },
    errors: { plan: null as string | null, faqs: null },
  };
  const reducer = keepLoaders(
    createImmutableReducer(initial, () => {}),
    steps,
  );
  const failed = [fetchAll(), failure].reduce(reducer, undefined);
  expect(failed).toEqual({
    loaders: { plan: false, faqs: true },
    errors: { plan: 'late', faqs: null },
  });
  // Asking again clears the old error, since a pending request carries none and the missing value
  // is kept as null.
  expect(reducer(failed, fetchPlan())).toMatchObject({ loaders: { plan: true }, errors: { plan: null } });
});
