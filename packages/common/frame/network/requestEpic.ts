import {
  catchError,
  concat,
  concatMap,
  defaultIfEmpty,
  defer,
  EMPTY,
  filter,
  finalize,
  from,
  map,
  merge,
  mergeMap,
  NEVER,
  Observable,
  of,
  ReplaySubject,
  retry,
  Subject,
  take,
  takeUntil,
  throwError,
  timeout,
  timer,
  type ObservableInput,
} from 'rxjs';
import type { StateObservable } from 'redux-observable';
import { HttpError, toHttpError } from '../../platform/httpRequest';
import type { Waiting } from '../../shared/utilities/createPromiseDispatch';
import type { NonFatalReporter } from '../reports/nonFatalReports';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '../state/action';
import type { ActionCreator } from '../state/createImmutableReducer';
import type { AppEpic, EpicDependencies } from '../state/epics';
import { createAjax, type FailedCall } from './ajax';
import { netStatusChanged } from './netInfo';

/** How long a person waits for an answer at most. */
const PATIENCE = 30_000;

export type RequestOutcome = FluxAction | readonly FluxAction[] | void;

type Asking<Creator extends ActionCreator> = ReturnType<Creator>;

export interface RequestEpicOptions<Creator extends ActionCreator, Body, State> {
  on: Creator | readonly Creator[];
  /**
   * What a second action does while the first is still asking: 'all' asks beside it, 'latest' drops the older
   * answer, 'first' ignores the newcomer.
   */
  overlap?: 'all' | 'latest' | 'first';
  /** Actions with different keys don't know of each other: `overlap` and `debounce` count for each key. */
  key?(action: Asking<Creator>): unknown;
  /** Waits until the actions pause for this long, in milliseconds, and asks for the last one. */
  debounce?: number;
  /** What happens before the request. */
  begin?(action: Asking<Creator>, state: State): RequestOutcome;
  /**
   * The call to make. Nothing, when there is nothing to ask. It sees the state as it was when the action came, also
   * when it is sent again.
   */
  request(
    action: Asking<Creator>,
    state: State,
    dependencies: EpicDependencies,
  ): ObservableInput<{ response: Body } | undefined> | undefined;
  done?(body: Body, action: Asking<Creator>, state: State): RequestOutcome;
  /** `asked` is the state in which the action came: another login may have begun since. */
  failed?(error: HttpError, action: Asking<Creator>, state: State, asked: State): RequestOutcome;
  /** There was nothing to ask. */
  skipped?(action: Asking<Creator>, state: State): RequestOutcome;
  /**
   * Comes last, once for each `begin`, also when the request was superseded or its user has left. Without a `begin`
   * it ends what the action itself began, and leaves that to a newer request that took this one's place.
   */
  ended?(action: Asking<Creator>, state: State): RequestOutcome;
  /** What the promise gets that the action may carry. The body, by default. */
  answer?(body: Body, action: Asking<Creator>): unknown;
  /** The content is the same for everybody. Else it belongs to the user who asked, and a sign-out drops it. */
  public?: boolean;
  /** The call goes through although its user leaves. The next one sees nothing of it. */
  outlivesUser?: boolean;
  /**
   * True: never sent again by itself, for what isn't safe twice. False: may be, though it isn't a GET. By default only
   * public content and GETs are asked for again when the connection returns.
   */
  once?: boolean;
  /** False: nobody waits for it any more when the connection returns. */
  resumes?: boolean;
  /** How often a request is sent again that didn't get through, and after how long. */
  retry?: { times: number; delay: number };
  /** How long it may take in all, in milliseconds, if not 30 seconds. */
  within?: number;
}

export interface RequestEpic<Creator extends ActionCreator, State> extends AppEpic<State> {
  /** The same request for a single action, for an epic that decides itself when to ask. */
  run(
    action: Asking<Creator>,
    state: StateObservable<State>,
    dependencies: EpicDependencies,
  ): Observable<FluxAction>;
}

/** What the promise of an action gets whose answer nobody waits for any more. It is no failure. */
export class RequestDropped extends Error {
  override name = 'RequestDropped';
}

const isSignOut = ({ type }: FluxAction): boolean => type === RESET_REDUCER || type === RESET_ALL_REDUCERS;

const isLoggedIn = (state: unknown): boolean =>
  Boolean((state as { common?: { user?: { isLoggedIn?: boolean } } } | null)?.common?.user?.isLoggedIn);

/** For a request that sees no actions: the user who was there when it began has left. */
const userLeaves = (state: StateObservable<unknown>): Observable<unknown> =>
  isLoggedIn(state.value) ? state.pipe(filter((now) => !isLoggedIn(now))) : NEVER;

/** Settles the promise that an action may carry (see `createPromiseDispatch`), once. */
const settlerOf = ({ type, payload }: FluxAction) => {
  let waiting = (payload ?? {}) as Partial<Waiting>;
  const settle = (how: keyof Waiting, value: unknown): void => {
    const tell = waiting[how];
    waiting = {};
    if (typeof tell === 'function') tell(value);
  };
  return { settle, drop: () => settle('reject', new RequestDropped(`${type} was given up`)) };
};

export const toActions = (outcome: RequestOutcome): readonly FluxAction[] => {
  if (!outcome) return [];
  return 'type' in outcome ? [outcome] : outcome;
};

/** An outcome that can't be told is reported, and stops nothing else. */
const createTeller =
  ({ reportFault }: NonFatalReporter) =>
  ({ type }: FluxAction, tell: () => RequestOutcome): readonly FluxAction[] => {
    try {
      return toActions(tell());
    } catch (fault) {
      reportFault(type, fault);
      return [];
    }
  };

/** No connection, or a server in trouble: all that a second try can help. */
const mayPass = (error: unknown): boolean =>
  error instanceof HttpError && (error.status === 0 || error.status >= 500);

/** Runs to its end whoever listens. */
const unstoppable = <Value>(call: Observable<Value>): Observable<Value> =>
  new Observable((listener) => {
    const answer = new ReplaySubject<Value>(1);
    call.subscribe(answer);
    return answer.subscribe(listener);
  });

/** Of a request that is sent several times, only what the last try met is reported. */
const watchCalls = ({ logNonFatalNetworkEvent }: NonFatalReporter) => {
  const sent: { method: string; url: string }[] = [];
  let failures: FailedCall[] = [];
  return {
    ajax: createAjax({ sent: (call) => sent.push(call), failed: (call) => failures.push(call) }),
    restart: (): void => {
      failures = [];
    },
    /** The time is up. */
    giveUp: (): HttpError => {
      const url = sent.at(-1)?.url ?? '';
      const err = failures.at(-1)?.err ?? toHttpError(new Error('The answer took too long'), url);
      if (!failures.length) failures.push({ url, headers: undefined, body: undefined, err });
      return err;
    },
    report: (): void => failures.forEach(logNonFatalNetworkEvent),
    hasOnlyRead: (): boolean => sent.length > 0 && sent.every(({ method }) => method === 'GET'),
  };
};

/** What a request is about, to know it again. */
const questionOf = ({ type, payload }: FluxAction): string => {
  try {
    return `${type} ${JSON.stringify(payload)}`;
  } catch {
    return type;
  }
};

interface Run {
  key: unknown;
  actions: Observable<FluxAction>;
  isAnswered(): boolean;
  /** What is left to say at its end. */
  end(): readonly FluxAction[];
  /** A newer one takes its place. */
  replace(): readonly FluxAction[];
}

const describeRequest = <Creator extends ActionCreator, Body, State>(
  options: RequestEpicOptions<Creator, Body, State>,
): RequestEpic<Creator, State> => {
  const { on, overlap = 'all', debounce, begin, request, done, failed, skipped, ended, answer } = options;
  const { public: isPublic = false, outlivesUser = false, once, resumes = true, within = PATIENCE } = options;
  const again = once ? undefined : options.retry;
  const types = new Set([on].flat().map((creator) => (creator as ActionCreator).type));

  const createRun = (
    action: Asking<Creator>,
    state: StateObservable<State>,
    dependencies: EpicDependencies,
    {
      key,
      signOuts,
      isAwaited = () => false,
      onLost,
    }: {
      key?: unknown;
      signOuts: Observable<unknown>;
      /** Whether a newer one is about to begin. */
      isAwaited?(): boolean;
      onLost?(): void;
    },
  ): Run => {
    const asked = state.value;
    const { reports } = dependencies;
    const actionsOf = createTeller(reports);
    const calls = watchCalls(reports);
    const replaced = new Subject<void>();
    const { settle, drop } = settlerOf(action);
    let isAnswered = false;
    let hasEnded = false;

    const sent = defer(() => {
      calls.restart();
      return request(action, asked, { ...dependencies, ajax: calls.ajax }) ?? of(undefined);
    }).pipe(
      retry({
        count: again?.times ?? 0,
        delay: (error: unknown) => (mayPass(error) ? timer(again?.delay ?? 0) : throwError(() => error)),
      }),
      timeout({ first: within, with: () => throwError(calls.giveUp) }),
      take(1),
      finalize(calls.report),
    );

    const answered = (outlivesUser ? unstoppable(sent) : sent).pipe(
      takeUntil(merge(replaced, signOuts)),
      concatMap((received) => {
        isAnswered = true;
        if (!received) return actionsOf(action, () => skipped?.(action, state.value));
        const value = answer ? answer(received.response, action) : received.response;
        const outcome = done?.(received.response, action, state.value);
        settle('resolve', value);
        return toActions(outcome);
      }),
      catchError((thrown: unknown) => {
        isAnswered = true;
        const error = toHttpError(thrown, '');
        // The layer below has told what the network did; this is a fault of ours.
        if (!(thrown instanceof HttpError)) reports.reportFault(action.type, thrown);
        else if (error.status === 0 && (once === false || isPublic || calls.hasOnlyRead())) onLost?.();
        const outcome = actionsOf(action, () => failed?.(error, action, state.value, asked));
        settle('reject', error);
        return outcome;
      }),
    );

    const end = (): readonly FluxAction[] => {
      if (hasEnded) return [];
      hasEnded = true;
      return begin || !isAwaited() ? actionsOf(action, () => ended?.(action, state.value)) : [];
    };

    return {
      key,
      actions: concat(
        defer(() => actionsOf(action, () => begin?.(action, state.value))),
        answered,
        defer(end),
      ).pipe(finalize(drop)),
      isAnswered: () => isAnswered,
      end,
      replace: () => {
        const last = begin ? end() : [];
        hasEnded = true;
        replaced.next();
        return last;
      },
    };
  };

  const epic: AppEpic<State> = (actions, state, dependencies) => {
    const { reports } = dependencies;
    const actionsOf = createTeller(reports);
    const signOuts = isPublic ? NEVER : actions.pipe(filter(isSignOut));
    const runs = new Set<Run>();
    const waits = new Map<unknown, Subject<void>>();
    const lost = new Map<unknown, Asking<Creator>>();

    const keyOf = (action: Asking<Creator>): unknown => {
      try {
        return options.key?.(action);
      } catch (fault) {
        reports.reportFault(action.type, fault);
        return undefined;
      }
    };

    const start = (action: Asking<Creator>): Observable<FluxAction> => {
      const key = keyOf(action);
      const rivals = overlap === 'all' ? [] : [...runs].filter((run) => run.key === key);
      if (overlap === 'first' && rivals.some((run) => !run.isAnswered())) {
        settlerOf(action).drop();
        return EMPTY;
      }
      const question = overlap === 'all' ? questionOf(action) : key;
      lost.delete(question);
      // An outcome may ask again: what the answered one still has to end, ends before the new one begins.
      const last = [...runs].flatMap((run) => {
        if (rivals.includes(run)) return run.replace();
        return begin && run.isAnswered() ? run.end() : [];
      });
      const run = createRun(action, state, dependencies, {
        key,
        signOuts,
        isAwaited: () => waits.has(key),
        onLost: once || !resumes ? undefined : () => lost.set(question, action),
      });
      runs.add(run);
      return concat(last, run.actions).pipe(finalize(() => runs.delete(run)));
    };

    /** Lets only the last action of a burst through, and none that waits when its user leaves. */
    const wait = (action: Asking<Creator>, pause: number): Observable<FluxAction> => {
      const key = keyOf(action);
      const replaced = new Subject<void>();
      const older = waits.get(key);
      waits.set(key, replaced);
      older?.next();
      return timer(pause).pipe(
        takeUntil(merge(replaced, signOuts)),
        map(() => true),
        defaultIfEmpty(false),
        mergeMap((isDue) => {
          const isLast = waits.get(key) === replaced;
          if (isLast) waits.delete(key);
          if (isDue) return start(action);
          settlerOf(action).drop();
          return begin || !isLast ? EMPTY : actionsOf(action, () => ended?.(action, state.value));
        }),
      );
    };

    return actions.pipe(
      mergeMap((received) => {
        if (!isPublic && isSignOut(received)) lost.clear();
        if (types.has(received.type)) {
          const action = received as Asking<Creator>;
          return debounce ? wait(action, debounce) : start(action);
        }
        if (!netStatusChanged.match(received) || received.payload.status !== 'online') return EMPTY;
        const left = [...lost.values()];
        lost.clear();
        return from(left).pipe(mergeMap(start));
      }),
    );
  };

  return Object.assign(epic, {
    wakesOn: types,
    run: (
      action: Asking<Creator>,
      state: StateObservable<State>,
      dependencies: EpicDependencies,
    ): Observable<FluxAction> =>
      defer(
        () =>
          createRun(action, state, dependencies, { signOuts: isPublic ? NEVER : userLeaves(state) }).actions,
      ),
  });
};

/**
 * An epic that asks the back end when an action comes, and turns the answer into actions. Whatever fails, in the
 * request or in reading its answer, goes to `failed`, and the epic lives on. A promise that the action carries is
 * settled once: with the answer, with the error, or as dropped when a newer request took its place or its user left.
 */
export const requestEpic = Object.assign(describeRequest, {
  /** The same function for a bundle's own state. */
  withTypes:
    <State>() =>
    <Creator extends ActionCreator, Body>(
      options: RequestEpicOptions<Creator, Body, State>,
    ): RequestEpic<Creator, State> =>
      describeRequest(options),
});
