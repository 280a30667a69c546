import { catchError, debounceTime, defer, map, of, Subject, Subscription, type Observable } from 'rxjs';
import { httpRequest, type HttpAnswer } from '../../platform/httpRequest';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { commonStrings } from '../../shared/strings/commonStrings';
import type { Headers } from './commonHeaders';

type Nothing = readonly never[];

interface Outcome<Data> {
  data: Data | Nothing;
  error: boolean;
  message: string;
}

export interface RequestResult<Data> extends Outcome<Data> {
  requestId: string;
}

type Callback<Data> = (result: RequestResult<Data>) => void;

export interface RequestManagerOptions<Params, Data, Body> {
  /** A GET sends no body, so its parameters belong in the address. */
  url: string | ((params: Params) => string);
  method?: string;
  headers?: Headers;
  /** Of the requests that come closer together than this, in milliseconds, only the last goes out. */
  debounce?: number;
  responseMapper?(answer: HttpAnswer<Body>, params: Params): Data | Nothing;
  errorMapper?(error: unknown, params: Params): Outcome<Data>;
}

const failure = (message: string): Outcome<never> => ({ data: EMPTY_STATE.ARRAY, error: true, message });

const messageOf = (error: unknown): string =>
  (error as { message?: string } | null | undefined)?.message || commonStrings.REQUEST_FAILED;

/**
 * Asks one address again and again, as somebody types. Each answer, good or bad, comes to the callback of its own
 * request. It sends only the headers that it was given, and its failures are not reported.
 */
export class RequestManager<Params extends object = object, Data = unknown, Body = Data> {
  private readonly queue = new Subject<{ params: Params; callback: Callback<Data>; requestId: string }>();
  private readonly running = new Map<string, { callback: Callback<Data>; subscription: Subscription }>();
  private readonly stream: Subscription;

  constructor(private readonly options: RequestManagerOptions<Params, Data, Body>) {
    this.stream = this.queue
      .pipe(debounceTime(options.debounce ?? 0))
      .subscribe(({ params, callback, requestId }) => this.send(params, callback, requestId));
  }

  /** The request's id, or nothing when the manager is closed. */
  fetchData(
    params: Params = {} as Params,
    callback: Callback<Data> = EMPTY_STATE.METHOD,
    requestId = String(Date.now()),
  ): string | undefined {
    if (this.stream.closed) return undefined;
    this.queue.next({ params, callback, requestId });
    return requestId;
  }

  cancel(requestId: string): void {
    const request = this.running.get(requestId);
    if (!request) return;
    this.running.delete(requestId);
    request.subscription.unsubscribe();
    request.callback({ ...failure(commonStrings.REQUEST_CANCELLED), requestId });
  }

  cancelAll(): void {
    for (const requestId of this.running.keys()) this.cancel(requestId);
  }

  destroy(): void {
    this.cancelAll();
    this.stream.unsubscribe();
  }

  apiCall(params: Params = {} as Params, requestId = ''): Observable<RequestResult<Data>> {
    const { url, method = 'GET', headers = { 'Content-Type': 'application/json' } } = this.options;
    const { responseMapper, errorMapper } = this.options;
    return defer(() =>
      httpRequest<Body>({
        url: typeof url === 'function' ? url(params) : url,
        method,
        headers,
        body: method === 'GET' ? undefined : params,
      }),
    ).pipe(
      map((answer): Outcome<Data> => ({
        data: responseMapper ? responseMapper(answer, params) : ((answer.response ?? []) as Data | Nothing),
        error: false,
        message: '',
      })),
      catchError((error: unknown) =>
        of(errorMapper ? errorMapper(error, params) : failure(messageOf(error))),
      ),
      // A mapper that fails on an error it didn't expect must not leave the caller waiting.
      catchError(() => of(failure(commonStrings.REQUEST_FAILED))),
      map((outcome) => ({ ...outcome, requestId })),
    );
  }

  private send(params: Params, callback: Callback<Data>, requestId: string): void {
    const request = { callback, subscription: new Subscription() };
    this.running.set(requestId, request);
    this.stream.add(request.subscription);
    request.subscription.add(
      this.apiCall(params, requestId).subscribe((result) => {
        // Forgotten first, for the callback may close the manager.
        if (this.running.get(requestId) === request) this.running.delete(requestId);
        request.subscription.unsubscribe();
        callback(result);
      }),
    );
  }
}
