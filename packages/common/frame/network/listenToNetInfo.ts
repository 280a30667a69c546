import {
  catchError,
  debounceTime,
  distinctUntilChanged,
  EMPTY,
  expand,
  map,
  Observable,
  of,
  switchMap,
  timer,
} from 'rxjs';
import { httpRequest, toHttpError } from '../../platform/httpRequest';
import { onConnectionChange } from '../../platform/networkStatus';
import { TOAST_MESSAGES } from '../../shared/strings/TOAST_MESSAGES';
import { showNewToast } from '../../ui/toasts/toastActions';
import { fireLog } from '../log/hostLog';
import type { BundleStore } from '../state/createBundleStore';
import { netStatusChanged } from './netInfo';
import { getServiceUrl } from './serviceHosts';

/** A phone that changes networks reports several changes at once. */
const BURST = 700;
const PATIENCE = 10_000;
/** The first pause before another try. Each is twice as long as the one before. */
const PAUSE = 5000;
const MOST_TRIES = 8;

/** Answers with a success when our services can be reached. */
export const getNetworkReachability = (): string => getServiceUrl('config', 'reachability');

const isReachable = (): Observable<boolean> => {
  const url = getNetworkReachability();
  return httpRequest({ url, method: 'GET', timeout: PATIENCE }).pipe(
    map(() => true),
    catchError((thrown: unknown) => {
      const { status, message } = toHttpError(thrown, url);
      const hasAnswered = status >= 200 && status < 300;
      if (!hasAnswered) fireLog(JSON.stringify({ message, url }));
      return of(hasAnswered);
    }),
  );
};

/** A connected phone says nothing when our services can be reached again: they are asked now and then. */
const isReachableAtLast = (): Observable<boolean> =>
  isReachable().pipe(
    expand((reachable, tries) =>
      reachable || tries >= MOST_TRIES ? EMPTY : timer(PAUSE * 2 ** tries).pipe(switchMap(isReachable)),
    ),
    distinctUntilChanged(),
  );

/**
 * Keeps `netInfo` of a store up to date, and tells the user when the phone is offline: without a connection, or with
 * one that doesn't lead to our services. Of several open bundles only the one on top says so. Returns what ends it.
 */
export const listenToNetInfo = (
  { dispatch }: Pick<BundleStore, 'dispatch'>,
  isOnTop: () => boolean = () => true,
): (() => void) => {
  const checks = new Observable<boolean>((changes) =>
    onConnectionChange((isConnected) => changes.next(isConnected)),
  ).pipe(
    debounceTime(BURST),
    switchMap((isConnected) => (isConnected ? isReachableAtLast() : of(false))),
  );
  let isFirst = true;
  const subscription = checks.subscribe((isOnline) => {
    if (!isOnline && isOnTop()) dispatch(showNewToast(TOAST_MESSAGES.OFFLINE_ERROR_MESSAGE));
    dispatch(netStatusChanged(isOnline ? 'online' : 'offline', isFirst));
    isFirst = false;
  });
  return () => subscription.unsubscribe();
};
