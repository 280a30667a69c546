import { defer, map, tap, type Observable } from 'rxjs';
import { ajax, type AjaxResponse } from 'rxjs/ajax';
import { transportHeaders } from './transportHeaders';

export interface HttpRequest {
  url: string;
  method: string;
  headers?: Record<string, string>;
  body?: unknown;
  /** How long the server may take, in milliseconds. */
  timeout?: number;
}

export interface HttpAnswer<Body = unknown> {
  response: Body;
  status: number;
  request: HttpRequest;
}

/** A failed call: what callers read of it, whatever went wrong. */
export class HttpError extends Error {
  override name = 'HttpError';

  constructor(
    message: string,
    readonly status: number,
    readonly response: unknown,
    readonly xhr: { status: number; response: unknown; responseURL: string },
  ) {
    super(message);
  }
}

const DEFAULT_TIMEOUT = 30_000;

const parsed = (body: unknown): { value: unknown; isJson: boolean } => {
  if (typeof body !== 'string') return { value: body ?? null, isJson: true };
  if (body.trim() === '') return { value: null, isJson: true };
  try {
    return { value: JSON.parse(body), isJson: true };
  } catch {
    return { value: body, isJson: false };
  }
};

const failure = (message: string, status: number, response: unknown, url: string): HttpError =>
  new HttpError(message, status, response, { status, response, responseURL: url });

interface FailedXhr {
  message?: string;
  status?: number;
  response?: unknown;
  xhr?: { responseURL?: string };
}

/** Turns whatever the client threw into an `HttpError`. */
export const toHttpError = (thrown: unknown, url: string): HttpError => {
  if (thrown instanceof HttpError) return thrown;
  const { message = 'The request failed', status = 0, response, xhr } = (thrown ?? {}) as FailedXhr;
  return failure(message, status, parsed(response).value, xhr?.responseURL || url);
};

const bodyText = (body: unknown): unknown =>
  body === undefined || typeof body === 'string' || body instanceof FormData ? body : JSON.stringify(body);

/** A form with files brings its own content type, which names the border between its parts. */
const headersOf = ({ headers = {}, body }: HttpRequest): Record<string, string> =>
  body instanceof FormData
    ? Object.fromEntries(Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'))
    : headers;

type Watcher = (request: HttpRequest) => (status: number, response: unknown) => void;
let watcher: Watcher | undefined;

/** Told of every request as it goes out; what it returns is told how the request ended. */
export const watchRequests = (next: Watcher): void => {
  watcher = next;
};

/** One request, one answer. An answer that isn't JSON is a failure, not an empty success. */
export const httpRequest = <Body>(request: HttpRequest): Observable<HttpAnswer<Body>> =>
  defer(() => {
    const ended = watcher?.(request);
    let outcome: [status: number, response: unknown] = [0, 'The app didn’t wait for the answer'];
    return ajax<string>({
      url: request.url,
      method: request.method,
      headers: transportHeaders(headersOf(request)),
      body: bodyText(request.body),
      timeout: request.timeout ?? DEFAULT_TIMEOUT,
      responseType: 'text',
      crossDomain: true,
    }).pipe(
      map((answer: AjaxResponse<string>) => {
        const { value, isJson } = parsed(answer.response);
        if (!isJson) throw failure('The answer is not JSON', answer.status, value, answer.xhr.responseURL);
        return { response: value as Body, status: answer.status, request };
      }),
      tap({
        next: ({ status, response }) => {
          outcome = [status, response];
        },
        error: (thrown: unknown) => {
          const { status, response } = toHttpError(thrown, request.url);
          outcome = [status, response];
        },
        finalize: () => ended?.(...outcome),
      }),
    );
  });
