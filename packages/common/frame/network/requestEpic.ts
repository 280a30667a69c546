import {
  catchError,
  concatMap,
  defer,
  EMPTY,
  filter,
  finalize,
  from,
  map,
  mergeMap,
  NEVER,
  of,
  retry,
  switchMap,
  take,
  takeUntil,
  timer,
  type Observable,
  type ObservableInput,
  type OperatorFunction,
} from 'rxjs';
import { HttpError, toHttpError } from '../../platform/httpRequest';
import type { Waiting } from '../../shared/utilities/createPromiseDispatch';
import { reportFault } from '../reports/nonFatalReports';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '../state/action';
import type { AppEpic, EpicDependencies } from '../state/epics';

type Answer<Body> = { response: Body };
type Asking<Payload> = FluxAction<Payload> & { payload: Payload };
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
  /** How often a failed request is sent again, and after how long. Only for what may reach the back end twice. */
  retry?: { times: number; delay: number };
  /** The answer is about whoever is logged in: a sign-out drops the request, and clears its loader. */
  personal?: boolean;
  /** The call to make. Nothing, when there is nothing to ask. */
  request(
    action: Asking<Payload>,
    state: State,
    dependencies: EpicDependencies,
  ): ObservableInput<Answer<Body>> | undefined;
  done(body: Body, action: Asking<Payload>, state: State): Outcome;
  failed?(error: HttpError, action: Asking<Payload>, state: State): Outcome;
  /** There was nothing to ask. It ends what the action itself began, such as a loader. */
  skipped?(action: Asking<Payload>, state: State): Outcome;
}

export class RequestDropped extends Error {
  override name = 'RequestDropped';
}

/** The promise that an action may carry: see `createPromiseDispatch`. */
const waitingOf = ({ payload }: FluxAction): Partial<Waiting> => payload ?? {};

const drop = (action: FluxAction): void =>
  waitingOf(action).reject?.(new RequestDropped(`${action.type} was given up`));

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

/** Lets only the last action of a burst through, and none that waits when its user leaves. */
const lastOfBurst = (pause: number, signOuts: Observable<unknown>) =>
  switchMap((action: FluxAction) => {
    let isDue = false;
    return timer(pause).pipe(
      takeUntil(signOuts),
      map(() => {
        isDue = true;
        return action;
      }),
      finalize(() => {
        if (!isDue) drop(action);
      }),
    );
  });

const isSignOut = ({ type }: FluxAction): boolean => type === RESET_REDUCER || type === RESET_ALL_REDUCERS;

const toActions = (outcome: Outcome): Observable<FluxAction> => {
  if (!outcome) return EMPTY;
  return 'type' in outcome ? of(outcome) : from(outcome);
};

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
    skipped,
  }: RequestEpicOptions<Payload, Body, State>): AppEpic<State> =>
  (actions, state, dependencies) => {
    const types = new Set(typeof on === 'string' ? [on] : on);
    const signOuts = personal ? actions.pipe(filter(isSignOut)) : NEVER;

    const ask: Ask = (received) => {
      const action = received as Asking<Payload>;
      const waiting = waitingOf(action);
      let settled = false;
      const settle = (how: 'resolve' | 'reject', value: unknown): void => {
        if (settled) return;
        settled = true;
        waiting[how]?.(value);
      };

      const sent = defer(() => request(action, state.value, dependencies) ?? of(undefined));
      const call = again ? sent.pipe(retry({ count: again.times, delay: again.delay })) : sent;
      return call.pipe(
        takeUntil(signOuts),
        take(1),
        concatMap((answer) => {
          if (!answer) return toActions(skipped?.(action, state.value));
          const outcome = done(answer.response, action, state.value);
          settle('resolve', answer.response);
          return toActions(outcome);
        }),
        catchError((thrown: unknown) => {
          const error = toHttpError(thrown, '');
          // The layer below has reported what the network did; this is a fault of ours.
          if (!(thrown instanceof HttpError)) reportFault(action.type, thrown);
          try {
            return toActions(failed?.(error, action, state.value));
          } catch (fault) {
            reportFault(action.type, fault);
            return EMPTY;
          } finally {
            settle('reject', error);
          }
        }),
        finalize(() => settle('reject', new RequestDropped(`${action.type} was given up`))),
      );
    };

    const wanted = actions.pipe(filter(({ type }) => types.has(type)));
    return (debounce ? wanted.pipe(lastOfBurst(debounce, signOuts)) : wanted).pipe(OVERLAP[overlap](ask));
  };
