import { catchError, map, throwError, type Observable } from 'rxjs';
import { consoleLine } from '../../platform/consoleLine';
import { httpRequest, toHttpError, type HttpAnswer, type HttpRequest } from '../../platform/httpRequest';
import { maskSecrets, maskUrl } from '../reports/maskSecrets';
import { logNonFatalNetworkEvent } from '../reports/nonFatalReports';
import { commonHeaders, type Headers } from './commonHeaders';

type Call<Body> = Observable<HttpAnswer<Body>>;
type OwnHeaders = Headers | undefined;

const withCommonHeaders = (own: OwnHeaders): Headers => ({ ...commonHeaders, ...own });

const send = <Body>(
  operation: string,
  method: string,
  url: string,
  body: unknown,
  own: OwnHeaders,
): Call<Body> =>
  httpRequest<Body>({ url, method, headers: withCommonHeaders(own), body }).pipe(
    catchError((thrown: unknown) => {
      const err = toHttpError(thrown, url);
      consoleLine(`${operation}: failed: ${maskUrl(url)}`);
      logNonFatalNetworkEvent({ url, headers: own, body, err });
      return throwError(() => err);
    }),
  );

export const ajaxGet = <Body = unknown>(url: string, headers?: Headers): Call<Body> =>
  send('ajaxGet', 'GET', url, undefined, headers);

export const ajaxPost = <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
  send('ajaxPost', 'POST', url, body, headers);

export const ajaxPut = <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
  send('ajaxPut', 'PUT', url, body, headers);

export const ajaxPatch = <Body = unknown>(url: string, body?: unknown, headers?: Headers): Call<Body> =>
  send('ajaxPatch', 'PATCH', url, body, headers);

export const ajaxDelete = <Body = unknown>(url: string, headers?: Headers): Call<Body> =>
  send('ajaxDelete', 'DELETE', url, undefined, headers);

export const ajaxGetJSON = <Body = unknown>(url: string, headers?: Headers): Observable<{ response: Body }> =>
  send<Body>('ajaxGetJSON', 'GET', url, undefined, headers).pipe(map(({ response }) => ({ response })));

export type RequestRecord = Omit<HttpRequest, 'method'> & { method?: string };

/**
 * A request record goes out with the common headers, and its failure is reported.
 * A bare address is an outside host's: it gets no header of ours and is not reported.
 */
const direct = <Body = unknown>(request: RequestRecord | string): Call<Body> => {
  if (typeof request === 'string') return httpRequest<Body>({ url: request, method: 'GET' });
  request.headers = withCommonHeaders(request.headers);
  return httpRequest<Body>({ ...request, method: request.method ?? 'GET' }).pipe(
    catchError((thrown: unknown) => {
      const err = toHttpError(thrown, request.url);
      consoleLine('create: failed: ', maskSecrets(request));
      logNonFatalNetworkEvent({ url: request.url, headers: request.headers, body: request.body, err });
      return throwError(() => err);
    }),
  );
};

/** The network layer that every epic receives. */
export const ajax = Object.assign(direct, {
  get: ajaxGet,
  post: ajaxPost,
  put: ajaxPut,
  patch: ajaxPatch,
  delete: ajaxDelete,
  getJSON: ajaxGetJSON,
});

export type Ajax = typeof ajax;
