import type { StackNavigationProp } from '@react-navigation/stack';
import type { Store } from 'redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { reportFault } from '@tavreno/common/frame/reports/nonFatalReports';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { POCActions } from '../state/POCActions';
import { getIsPaying, PaymentRunActions } from './paymentRun';

/** What a payment on its way works with: the store, and the page on which the payer pressed pay. */
export interface PaymentRoad {
  store: Pick<Store<SuiteState>, 'dispatch' | 'getState'>;
  navigation: Pick<
    StackNavigationProp<SuiteRoutes>,
    'canGoBack' | 'goBack' | 'isFocused' | 'navigate' | 'push' | 'replace'
  >;
}

/** What is enough to tell the payer of a payment. */
export interface MessageRoad {
  store: PaymentRoad['store'];
  navigation: Pick<PaymentRoad['navigation'], 'navigate'>;
}

/** Ends a payment short of its outcome. `tell` shows the payer why, and the way on. */
export class PaymentStopped extends Error {
  override name = 'PaymentStopped';

  constructor(readonly tell: () => void) {
    super();
  }
}

/** A message over the page, from which the payer can go on. Without a reason it is the connection that may be missing. */
export const showAccountError = (
  { navigation, store }: MessageRoad,
  reason?: string,
  disableNeedHelp = false,
): void => {
  if (!reason && store.getState().netInfo.status === 'offline')
    return navigation.navigate('POC_ERROR_MODAL', { type: 'NETWORK_ERROR' });
  const subtitle = reason || otherServicesStrings.somethingWentWrongError;
  return navigation.navigate('POC_ERROR_MODAL', { type: 'ACCOUNT_ERROR', subtitle, disableNeedHelp });
};

export const stopWith = (road: MessageRoad, subtitle?: string, disableNeedHelp?: boolean): PaymentStopped =>
  new PaymentStopped(() => showAccountError(road, subtitle, disableNeedHelp));

const isFault = (error: unknown): boolean =>
  error instanceof Error && !(error instanceof HttpError || error instanceof RequestDropped);

/**
 * Does what a press on a pay button has begun, under the loader. Until it ends, no other press begins anything. However
 * it ends, the loader comes down and the payer is told, unless they have signed out meanwhile. `undo` comes first when
 * it stopped.
 */
export const runPayment = async (
  road: MessageRoad,
  work: () => Promise<void>,
  undo?: () => void,
): Promise<void> => {
  const { dispatch, getState } = road.store;
  if (getIsPaying(getState())) return;
  dispatch(PaymentRunActions.begin());
  const { run } = getState().paymentRun;
  dispatch(POCActions.togglePOCFullScreenLoader(true));

  let stopped: PaymentStopped | undefined;
  try {
    await work();
  } catch (error) {
    if (isFault(error) && !(error instanceof PaymentStopped)) reportFault('A payment on its way', error);
    stopped = error instanceof PaymentStopped ? error : stopWith(road);
  }
  if (getState().paymentRun.run !== run) {
    if (!getIsPaying(getState())) dispatch(POCActions.togglePOCFullScreenLoader(false));
    return;
  }
  if (stopped) undo?.();
  dispatch(PaymentRunActions.end());
  dispatch(POCActions.togglePOCFullScreenLoader(false));
  stopped?.tell();
};

export const pause = (ms: number): Promise<void> => new Promise((resolve) => void setTimeout(resolve, ms));
