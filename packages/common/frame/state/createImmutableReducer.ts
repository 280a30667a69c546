import type { Action } from 'redux';
import { isFluxStandardAction, type FluxAction } from './action';

/** What `createAction` makes: it says of which type its actions are, and what they carry. */
export interface ActionCreator<Payload = unknown> {
  (...args: never[]): { type: string; payload: Payload };
  type: string;
}

export type PayloadOf<Creator extends ActionCreator> = ReturnType<Creator>['payload'];

type OneOrMore<Item> = Item | readonly Item[];
type Handle<State, Payload> = (state: State, payload: Payload, action: FluxAction<Payload>) => State;

export interface On<State> {
  <Creator extends ActionCreator>(
    creators: OneOrMore<Creator>,
    handle: Handle<State, PayloadOf<Creator>>,
  ): void;
  /** For actions with `error: true`: they reach no other handler. What they carry is for the handler to check. */
  failed(creators: OneOrMore<ActionCreator>, handle: Handle<State, unknown>): void;
}

type Handlers<State> = Map<string, Handle<State, never>>;

const isRecordOrList = (value: unknown): boolean => typeof value === 'object' && value !== null;

const register =
  <State>(handlers: Handlers<State>) =>
  (creators: OneOrMore<ActionCreator>, handle: Handle<State, never>): void => {
    for (const { type } of [creators].flat() as ActionCreator[]) {
      if (handlers.has(type)) throw new Error(`${type} has two handlers in one reducer`);
      handlers.set(type, handle);
    }
  };

/**
 * A reducer from handlers, each told which actions it answers. A handler takes plain data and returns the next plain
 * data, never changing the old in place. What it begins with may be a function, which is asked at each beginning.
 */
export const createImmutableReducer = <State extends object>(
  initialState: State | (() => State),
  describe: (on: On<State>) => void,
) => {
  const handlers: Handlers<State> = new Map();
  const failures: Handlers<State> = new Map();
  describe(Object.assign(register(handlers), { failed: register(failures) }) as On<State>);

  const begin = (): State =>
    typeof initialState === 'function' ? (initialState as () => State)() : initialState;

  return (state: State = begin(), received: Action<string>): State => {
    const action = received as FluxAction<never> & { payload: never };
    if (!handlers.has(action.type) && !failures.has(action.type)) return state;
    if (!isFluxStandardAction(action))
      throw new Error(`${JSON.stringify(action, null, 1)} is not a Flux Standard Action`);
    const handle = (action.error === true ? failures : handlers).get(action.type);
    if (!handle) return state;
    const next = handle(state, action.payload, action);
    if (!isRecordOrList(next))
      throw new Error(
        `Reducer for Action Type ${action.type} did not return an instance of Immutable Data Type`,
      );
    return next;
  };
};
