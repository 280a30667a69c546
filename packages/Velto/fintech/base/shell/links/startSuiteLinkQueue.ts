import type { Store } from 'redux';
import { startLinkQueue, type LinkQueue } from '@tavreno/common/frame/links/startLinkQueue';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { finCheckout } from '../../insurance/checkout/finCheckout';
import { tpCheckout } from '../../premium/checkout/tpCheckout';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { PendingActionQueue } from '../../shared/PendingActionQueue';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { isPaying } from '../isPaying';
import { openArrived } from './openArrived';
import { putFrontBeneath } from './resets';

/** Milliseconds in which an outcome shows after the payment has ended. */
const SETTLED = 1200;

/** The payer reads there how the payment ended. */
const OUTCOMES: readonly string[] = [
  'TRANSACTION_SUCCESS_SCREEN',
  'POC_ERROR_MODAL',
  'INSURANCE_SCUCCESS_SCREEN',
  'SETU_LANDING_SCREEN',
] satisfies (keyof SuiteRoutes)[];

const isOutcomeInFront = (): boolean => OUTCOMES.includes(getSuiteNavigator()?.getCurrentRoute()?.name ?? '');

const isOutcomeShown = (state: SuiteState): boolean =>
  // A payer who wasn't through reads it there, and may try again.
  [finCheckout, tpCheckout].some(({ stack }) => stack.getPages().length > 0) ||
  isOutcomeInFront() ||
  state.tenantMonitization.status !== TMstatus.INIT;

/** A link waits until a payment that is under way has ended and its payer has read how. */
const createMayOpen = (getState: () => SuiteState) => {
  /** A payment was under way when the link came: until then, or until its outcome was there. */
  let payment: { endedAt: number; isOutcomeSeen: boolean } | undefined;
  return (): boolean => {
    const state = getState();
    // Else who leaves the outcome would leave the suite, and the link with it.
    if (isOutcomeInFront() && (payment || isPaying(state))) putFrontBeneath();
    if (isPaying(state)) {
      payment = { endedAt: Date.now(), isOutcomeSeen: false };
      return false;
    }
    if (payment && isOutcomeShown(state)) {
      payment.isOutcomeSeen = true;
      putFrontBeneath();
      return false;
    }
    if (payment && !payment.isOutcomeSeen && Date.now() - payment.endedAt < SETTLED) return false;
    payment = undefined;
    return true;
  };
};

export const startSuiteLinkQueue = (store: Pick<Store<SuiteState>, 'getState' | 'dispatch'>): LinkQueue =>
  startLinkQueue(store, {
    module: 'VELTO',
    open: openArrived,
    mayOpen: createMayOpen(store.getState),
    pending: PendingActionQueue,
  });
