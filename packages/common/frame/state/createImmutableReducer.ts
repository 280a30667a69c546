import type { Action } from 'redux';
import { isFluxStandardAction, type FluxAction } from './action';

// The payload's type is the handler's to state: it knows who sends the action.
type Handle<State> = (state: State, action: FluxAction<never>) => State;
type Handlers<State> = Record<string, Handle<State> | { next?: Handle<State>; throw?: Handle<State> }>;

const unchanged = <State>(state: State): State => state;

const isRecordOrList = (value: unknown): boolean => typeof value === 'object' && value !== null;

const checked =
  <State>(handle: Handle<State> | undefined): Handle<State> =>
  (state, action) => {
    if (!handle) return state;
    if (!isFluxStandardAction(action))
      throw new Error(`${JSON.stringify(action, null, 1)} is not a Flux Standard Action`);
    const next = handle(state, action);
    if (!isRecordOrList(next))
      throw new Error(
        `Reducer for Action Type ${action.type} did not return an instance of Immutable Data Type`,
      );
    return next;
  };

/**
 * A reducer from a table of handlers. A handler takes plain data and returns the next plain data, never changing
 * the old in place. Actions with `error: true` reach only the `throw` handlers.
 */
export const createImmutableReducer = <State extends object>(
  initialState: State,
  handlers: Handlers<State>,
) => {
  const table = new Map(
    Object.entries(handlers).map(([type, entry]) => {
      if (typeof entry === 'function') return [type, { next: checked(entry), throw: unchanged }];
      if (entry && typeof entry === 'object')
        return [type, { next: checked(entry.next), throw: checked(entry.throw) }];
      throw new Error('Expected reducer to be a function or object with next and throw reducers');
    }),
  );
  return (state: State = initialState, received: Action<string>): State => {
    const entry = table.get(received.type);
    if (!entry) return state;
    const action = received as FluxAction<never>;
    return (action.error === true ? entry.throw : entry.next)(state, action);
  };
};
