import { finCheckoutEpics } from './checkout/finCheckoutEpics';
import { insuranceContentEpics } from './orders/insuranceContentEpics';
import { insuranceOrderEpics } from './orders/insuranceOrderEpics';
import { protectionEpics } from './protectionEpics';

/** Protections beside a payment, and on pages of their own. */
export const insuranceEpics = [
  ...protectionEpics,
  ...insuranceContentEpics,
  ...insuranceOrderEpics,
  ...finCheckoutEpics,
];
