/*
 * Hands on the checkout's epics, for a store to run.
 */
import { finCheckout } from './finCheckout';

export const finCheckoutEpics = finCheckout.epics;
