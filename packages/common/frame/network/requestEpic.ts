import {
  catchError,
  concatMap,
  debounceTime,
  defer,
  EMPTY,
  filter,
  finalize,
  from,
  mergeMap,
  NEVER,
  of,
  retry,
  switchMap,
  take,
  takeUntil,
  tap,
  type Observable,
  type ObservableInput,
  type OperatorFunction,
} from 'rxjs';
import { HttpError, toHttpError } from '../../platform/httpRequest';
import { reportNonFatalError } from '../reports/nonFatalReports';
import { RESET_REDUCER, type FluxAction } from '../state/action';
import type { AppEpic, EpicDependencies } from '../state/epics';

type Answer<Body> = { response: Body };
type Outcome = FluxAction | readonly FluxAction[] | void;

export interface RequestEpicOptions<Payload, Body, State> {
  on: string | readonly string[];
  /**
   * What a second action does while the first is still asking: 'all' asks beside it, 'latest' drops the older
   * answer, 'first' ignores the newcomer.
   */
  overlap?: 'all' | 'latest' | 'first';
  /** Waits until the actions pause for this long, in milliseconds, and asks for the last one. */
  debounce?: number;
  /** How often a failed request is sent again, and after how long. */
  retry?: { times: number; delay: number };
  /** The answer is about whoever is logged in: a sign-out drops the request, and clears its loader. */
  personal?: boolean;
  /** The call to make. Nothing, when there is nothing to ask. */
  request(
    action: FluxAction<Payload> & { payload: Payload },
    state: State,
    dependencies: EpicDependencies,
  ): ObservableInput<Answer<Body>> | undefined;
  done(body: Body, action: FluxAction<Payload> & { payload: Payload }, state: State): Outcome;
  failed?(error: HttpError, action: FluxAction<Payload> & { payload: Payload }, state: State): Outcome;
}

/** What a waiting screen put into the action: see `createPromiseDispatch`. */
interface Waiting {
  resolve?(body: unknown): void;
  reject?(error: unknown): void;
}

export class RequestDropped extends Error {
  override name = 'RequestDropped';
}

const drop = ({ type, payload }: FluxAction): void =>
  ((payload ?? {}) as Waiting).reject?.(new RequestDropped(`${type} was given up`));

type Ask = (action: FluxAction) => Observable<FluxAction>;

/** While one request runs, the next action is turned away. */
const onlyFirst = (ask: Ask): Ask => {
  let busy = false;
  return (action) => {
    if (busy) {
      drop(action);
      return EMPTY;
    }
    busy = true;
    return ask(action).pipe(
      finalize(() => {
        busy = false;
      }),
    );
  };
};

const OVERLAP: Record<'all' | 'latest' | 'first', (ask: Ask) => OperatorFunction<FluxAction, FluxAction>> = {
  all: (ask) => mergeMap(ask),
  latest: (ask) => switchMap(ask),
  first: (ask) => mergeMap(onlyFirst(ask)),
};

/** Lets only the last action of a burst through. */
const lastOfBurst = (pause: number) => (actions: Observable<FluxAction>) => {
  let waiting: FluxAction | undefined;
  return actions.pipe(
    tap((action) => {
      if (waiting) drop(waiting);
      waiting = action;
    }),
    debounceTime(pause),
    tap(() => {
      waiting = undefined;
    }),
  );
};

const toActions = (outcome: Outcome): Observable<FluxAction> => {
  if (!outcome) return EMPTY;
  return 'type' in outcome ? of(outcome) : from(outcome);
};

/** A fault of ours, not of the network: that one is reported by the layer below. */
const report = (type: string, fault: unknown): void =>
  reportNonFatalError({ errorMsg: `${type}: ${String(fault)}`, level: 'error' });

/**
 * An epic that asks the back end when an action comes, and turns the answer into actions. Whatever fails, in the
 * request or in reading its answer, goes to `failed`, and the epic lives on. A promise that the action carries is
 * settled once: with the body, with the error, or as dropped when a newer request took its place.
 */
export const requestEpic =
  <Payload, Body = unknown, State = unknown>({
    on,
    overlap = 'all',
    debounce = 0,
    retry: again,
    personal = false,
    request,
    done,
    failed,
  }: RequestEpicOptions<Payload, Body, State>): AppEpic<State> =>
  (actions, state, dependencies) => {
    const types = new Set(typeof on === 'string' ? [on] : on);
    const signOuts = personal ? actions.pipe(filter(({ type }) => type === RESET_REDUCER)) : NEVER;

    const ask: Ask = (received) => {
      const action = received as FluxAction<Payload> & { payload: Payload };
      const waiting = (action.payload ?? {}) as Waiting;
      let settled = false;
      const settle = (how: 'resolve' | 'reject', value: unknown): void => {
        if (settled) return;
        settled = true;
        waiting[how]?.(value);
      };

      const sent = defer(() => request(action, state.value, dependencies) ?? EMPTY);
      const call = again ? sent.pipe(retry({ count: again.times, delay: again.delay })) : sent;
      return call.pipe(
        takeUntil(signOuts),
        take(1),
        concatMap(({ response }) => {
          const outcome = done(response, action, state.value);
          settle('resolve', response);
          return toActions(outcome);
        }),
        catchError((thrown: unknown) => {
          const error = toHttpError(thrown, '');
          if (!(thrown instanceof HttpError)) report(action.type, thrown);
          try {
            return toActions(failed?.(error, action, state.value));
          } catch (fault) {
            report(action.type, fault);
            return EMPTY;
          } finally {
            settle('reject', error);
          }
        }),
        finalize(() => settle('reject', new RequestDropped(`${action.type} was given up`))),
      );
    };

    const wanted = actions.pipe(filter(({ type }) => types.has(type)));
    return (debounce ? wanted.pipe(lastOfBurst(debounce)) : wanted).pipe(OVERLAP[overlap](ask));
  };
