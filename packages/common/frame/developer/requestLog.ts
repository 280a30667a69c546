import { useSyncExternalStore } from 'react';
import { watchRequests } from '../../platform/httpRequest';
import { maskSecrets, maskUrl } from '../reports/maskSecrets';

export interface LoggedRequest {
  id: number;
  method: string;
  url: string;
  headers: unknown;
  body: unknown;
  startedAt: number;
  /** Absent while the answer is awaited. */
  end?: { status: number; response: unknown; after: number };
}

const KEPT = 100;

let requests: readonly LoggedRequest[] = [];
let count = 0;
const listeners = new Set<() => void>();

const update = (next: readonly LoggedRequest[]): void => {
  requests = next;
  for (const listener of listeners) listener();
};

/** From now on every request of the app is kept for a tester to read, the newest first and without its secrets. */
export const startRequestLog = (): void =>
  watchRequests(({ method, url, headers, body }) => {
    count += 1;
    const request: LoggedRequest = {
      id: count,
      method,
      url: maskUrl(url),
      headers: maskSecrets(headers),
      body: maskSecrets(body),
      startedAt: Date.now(),
    };
    update([request, ...requests].slice(0, KEPT));
    return (status, response) => {
      const end = { status, response: maskSecrets(response), after: Date.now() - request.startedAt };
      update(requests.map((logged) => (logged.id === request.id ? { ...logged, end } : logged)));
    };
  });

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const useRequestLog = (): readonly LoggedRequest[] => useSyncExternalStore(subscribe, () => requests);
