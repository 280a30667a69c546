/*
 * Puts the common headers on requests and turns each failure into one HttpError, which is told to
 * a watcher and then thrown on to the caller. The verb methods go through send and request records
 * through direct; both end in watched, which does the telling. A bare address goes around watched
 * and keeps only the error conversion. The shared ajax has the failure reports as its watcher.
 */
import { catchError, map, throwError, type Observable } from 'rxjs';
import { consoleLine } from '../../platform/consoleLine';
import {
  httpRequest,
  toHttpError,
  type HttpAnswer,
  type HttpError,
  type HttpRequest,
} from '../../platform/httpRequest';
import { maskSecrets, maskUrl } from '../reports/maskSecrets';
import { logNonFatalNetworkEvent } from '../reports/nonFatalReports';
import { commonHeaders, type Headers } from './commonHeaders';

type Call<Body> = Observable<HttpAnswer<Body>>;
type OwnHeaders = Headers | undefined;

/**
 * Values as they were given to the call, with nothing masked yet. For a verb method the headers
 * are only the caller's own; for a request record the common ones are merged in.
 */
export interface FailedCall {
  url: string;
  headers: OwnHeaders;
  body: unknown;
  err: HttpError;
}

interface Watch {
  sent?(call: { method: string; url: string }): void;
  failed(call: FailedCall): void;
}

export type RequestRecord = Omit<HttpRequest, 'method'> & { method?: string };

/**
 * The later spread wins, so a header of the call replaces a common one spelled the same way.
 */
const withCommonHeaders = (own: OwnHeaders): Headers => ({ ...commonHeaders, ...own });

/** A network layer whose failures are told to somebody. */
export const createAjax = ({ sent, failed }: Watch) => {
  const watched = <Body>(
    request: HttpRequest,
    own: OwnHeaders,
    tellConsole: (url: string) => void,
  ): Call<Body> => {
    // Told when the call is made, while a failure is told only once a subscriber's request fails.
    sent?.(request);
    return httpRequest<Body>(request).pipe(
      catchError((thrown: unknown) => {
        const err = toHttpError(thrown, request.url);
        tellConsole(request.url);
        failed({ url: request.url, headers: own, body: request.body, err });
        // Thrown again after the telling, so the caller still has to handle it.
        return throwError(() => err);
      }),
    );
  };

  const send = <Body>(
    operation: string,
    method: string,
    url: string,
    body: unknown,
    own: OwnHeaders,
  ): Call<Body> =>
    watched<Body>({ url, method, headers: withCommonHeaders(own), body }, own, () =>
      consoleLine(`${operation}: failed: ${maskUrl(url)}`),
    );

  /**
   * A request record goes out with the common headers, and its failure is reported.
   * A bare address is an outside host's: it gets no header of ours and is not reported.
   */
  const direct = <Body = unknown>(request: RequestRecord | string): Call<Body> => {
    if (typeof request === 'string') {
      const bare = { url: request, method: 'GET' };
      sent?.(bare);
      return httpRequest<Body>(bare).pipe(
        catchError((thrown: unknown) => throwError(() => toHttpError(thrown, request))),
      );
    }
    // The merged headers are written into the caller's record, so the masked console line includes
    // them too.
    request.headers = withCommonHeaders(request.headers);
    return watched<Body>({ ...request, method: request.method ?? 'GET' }, request.headers, () =>
      consoleLine('create: failed: ', maskSecrets(request)),
    );
  };

  return Object.assign(direct, {
    get: <Body = unknown>(url: string, headers?: Headers): Call<Body> =>
      send('ajaxGet', 'GET', url, undefined, headers),
    post: <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
      send('ajaxPost', 'POST', url, body, headers),
    put: <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
      send('ajaxPut', 'PUT', url, body, headers),
    patch: <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
      send('ajaxPatch', 'PATCH', url, body, headers),
    delete: <Body = unknown>(url: string, headers?: Headers): Call<Body> =>
      send('ajaxDelete', 'DELETE', url, undefined, headers),
    // Passes on the response alone; the status and the rest of the answer are dropped.
    getJSON: <Body = unknown>(url: string, headers?: Headers): Observable<{ response: Body }> =>
      send<Body>('ajaxGetJSON', 'GET', url, undefined, headers).pipe(map(({ response }) => ({ response }))),
  });
};

/** The network layer that every epic receives: each failure is reported. */
export const ajax = createAjax({ failed: logNonFatalNetworkEvent });

export type Ajax = typeof ajax;

/**
 * None of these functions relies on its receiver, so they work when taken off the object.
 */
export const {
  get: ajaxGet,
  post: ajaxPost,
  put: ajaxPut,
  patch: ajaxPatch,
  delete: ajaxDelete,
  getJSON: ajaxGetJSON,
} = ajax;
