import type { Action } from 'redux';
import type { FluxAction } from '../state/action';
import type { ActionCreator } from '../state/createImmutableReducer';

/** How a request stands, and what it failed with. */
export interface Asked<Failure = unknown> {
  status: 'init' | 'pending' | 'success' | 'error';
  error?: Failure;
}

export const NOT_ASKED: Asked<never> = { status: 'init' };

type OneOrMore = ActionCreator | readonly ActionCreator[];

/**
 * Which actions move a request on. Any of them counts as its failure when it has `error: true`. What went wrong stands in
 * the payload of a failure, or beside it.
 */
export interface RequestSteps {
  asked: OneOrMore;
  came: OneOrMore;
  failed?: OneOrMore;
  /** Nothing will come, or what came counts no more. */
  dropped?: OneOrMore;
}

type Reducer<State> = (state: State | undefined, action: Action<string>) => State;
type Steps<Name extends PropertyKey> = { readonly [Key in Name]: RequestSteps };
type Keep<State> = (state: State, name: string, asked: Asked) => State;

const STATUS = { asked: 'pending', came: 'success', failed: 'error', dropped: 'init' } as const;

const follow = <State extends object>(
  reducer: Reducer<State>,
  requests: Steps<string>,
  keep: Keep<State>,
): Reducer<State> => {
  /** One action may begin several requests. */
  const moves = new Map<string, { name: string; status: Asked['status'] }[]>();
  for (const [name, steps] of Object.entries(requests))
    for (const [step, status] of Object.entries(STATUS))
      for (const { type } of [steps[step as keyof RequestSteps] ?? []].flat() as ActionCreator[])
        moves.set(type, [...(moves.get(type) ?? []), { name, status }]);

  return (state, action) => {
    const { payload, error } = action as FluxAction;
    return (moves.get(action.type) ?? []).reduce(
      (next, { name, status }) =>
        keep(
          next,
          name,
          error === true || status === 'error'
            ? { status: 'error', error: payload ?? (error === true ? undefined : error) }
            : { status },
        ),
      reducer(state, action),
    );
  };
};

/**
 * A reducer that also keeps how its requests stand, in `requests`:
 *
 *     export const profile = keepRequests(createImmutableReducer(…), {
 *       details: { asked: fetchDetails, came: storeDetails, failed: detailsFailed },
 *     });
 */
export const keepRequests = <State extends { requests: object }>(
  reducer: Reducer<State>,
  requests: Steps<keyof State['requests']>,
): Reducer<State> =>
  follow(reducer, requests, (state, name, asked) => ({
    ...state,
    requests: { ...state.requests, [name]: asked },
  }));

/** The same for a state whose readers expect flags in `loaders`, and what failed in `errors`, null for nothing. */
export const keepLoaders = <State extends { loaders: object; errors?: object }>(
  reducer: Reducer<State>,
  requests: Partial<Steps<keyof State['loaders']>>,
): Reducer<State> =>
  follow(reducer, requests as Steps<string>, (state, name, { status, error }) => ({
    ...state,
    loaders: { ...state.loaders, [name]: status === 'pending' },
    ...(state.errors && { errors: { ...state.errors, [name]: error ?? null } }),
  }));
