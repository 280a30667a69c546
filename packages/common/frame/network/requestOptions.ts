import { isObservable } from 'rxjs';
import type { StateObservable } from 'redux-observable';
import type { CommonState } from '../state/common/commonSlice';
import { utmApiHeaders } from './campaign';
import type { Headers } from './commonHeaders';

export const requestTypes = { POST: 'POST', GET: 'GET', PUT: 'PUT', DELETE: 'DELETE' } as const;
export type RequestType = (typeof requestTypes)[keyof typeof requestTypes];

export const defaultHeaders: Headers = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** The record that the network layer's direct form takes. */
export const getRequestOptions = (url: string, method: RequestType, headers?: Headers, body: unknown = {}) =>
  method === requestTypes.GET ? { url, method, headers } : { url, method, headers, body };

interface WithUser {
  common?: Partial<Pick<CommonState, 'user'>>;
}

/**
 * The headers that tell who asks, and, in a bundle that lets its state choose one, by which gateway they pay.
 * They carry the login token: only for our own hosts.
 */
export const createAuthHeaders =
  <State extends WithUser>(getPaymentGateway?: (state: State) => string | undefined) =>
  (source?: State | StateObservable<State>, extra: Headers = {}): Headers => {
    if (!source) return defaultHeaders;
    const state = isObservable(source) ? source.value : source;
    const user = state.common?.user;
    const token = user?.isLoggedIn ? user.data?.login_auth_token : undefined;
    return {
      ...defaultHeaders,
      'tavreno-auth-token': token || 'null',
      ...utmApiHeaders(),
      ...extra,
      ...(getPaymentGateway && { 'payment-gateway-source': getPaymentGateway(state) ?? '' }),
    };
  };
