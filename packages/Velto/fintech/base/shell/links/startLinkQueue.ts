import type { Store } from 'redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { finCheckout } from '../../insurance/checkout/finCheckout';
import { tpCheckout } from '../../premium/checkout/tpCheckout';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import { PendingActionQueue } from '../../shared/PendingActionQueue';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { isPaying } from '../isPaying';
import { openArrived } from './openArrived';
import { putFrontBeneath } from './resets';

const PERIOD = 200;
/** Milliseconds in which an outcome shows after the payment has ended. */
const SETTLED = 1200;

/** The payer reads there how the payment ended. */
const OUTCOMES: readonly string[] = [
  'TRANSACTION_SUCCESS_SCREEN',
  'POC_ERROR_MODAL',
  'INSURANCE_SCUCCESS_SCREEN',
  'SETU_LANDING_SCREEN',
] satisfies (keyof SuiteRoutes)[];

const isOutcomeInFront = (): boolean =>
  OUTCOMES.includes(getNavigationRefV2().current?.getCurrentRoute()?.name ?? '');

const isOutcomeShown = (state: SuiteState): boolean =>
  // A payer who wasn't through reads it there, and may try again.
  [finCheckout, tpCheckout].some(({ stack }) => stack.getPages().length > 0) ||
  isOutcomeInFront() ||
  state.tenantMonitization.status !== TMstatus.INIT;

/**
 * Links wait here until they can be opened: the first for the navigator, a later one until a payment that is under way
 * has ended and its payer has read how. The newest takes the place of the one before.
 */
export const startLinkQueue = ({ getState, dispatch }: Pick<Store<SuiteState>, 'getState' | 'dispatch'>) => {
  let timer: ReturnType<typeof setInterval> | undefined;
  let stopFollowing: (() => void) | undefined;
  /** A payment was under way when the link came: until then, or until its outcome was there. */
  let payment: { endedAt: number; isOutcomeSeen: boolean } | undefined;

  const stop = (): void => {
    clearInterval(timer);
    timer = undefined;
    stopFollowing?.();
    stopFollowing = undefined;
  };

  const mayOpen = (): boolean => {
    const state = getState();
    if (!getNavigationRefV2().current?.isReady()) return false;
    // Else who leaves the outcome would leave the suite, and the link with it.
    if (isOutcomeInFront() && (payment || isPaying(state))) putFrontBeneath();
    if (isPaying(state)) {
      payment = { endedAt: Date.now(), isOutcomeSeen: false };
      return false;
    }
    if (!payment) return true;
    if (isOutcomeShown(state)) {
      payment.isOutcomeSeen = true;
      putFrontBeneath();
      return false;
    }
    return payment.isOutcomeSeen || Date.now() - payment.endedAt >= SETTLED;
  };

  const tryToOpen = (): void => {
    if (!mayOpen()) {
      timer ??= setInterval(tryToOpen, PERIOD);
      // Who goes back as soon as the outcome shows is faster than the timer.
      stopFollowing ??= getNavigationRefV2().current?.addListener('state', tryToOpen);
      return;
    }
    stop();
    payment = undefined;
    const [open] = PendingActionQueue.actions;
    PendingActionQueue.clear();
    if (open) (dispatch as unknown as Dispatch)(open);
  };

  return {
    add: (link: string): void => {
      PendingActionQueue.clear();
      PendingActionQueue.addAction(openArrived(link) as Parameters<typeof PendingActionQueue.addAction>[0]);
      tryToOpen();
    },
    stop: (): void => {
      stop();
      PendingActionQueue.clear();
    },
  };
};
