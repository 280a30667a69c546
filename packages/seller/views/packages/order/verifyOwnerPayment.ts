import type { OpenPayment, Standing } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import {
  getOwnPayments,
  getPaymentsFor,
} from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { askStanding } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { delayedPromise } from '@tavreno/common/shared/utilities/selfClearTimeout';
import type { SellerState } from '../../shared/state/SellerState';
import type { SellerStore } from './makeOwnerOrder';
import { setIsVerifying } from './orderActions';
import { ownerPayments, packageThing } from './ownerPayment';
import type { OrderEnd, OrderWish } from './OwnerOrder';

/** So often the back end is asked about a payment that is on its way, and so long after each other. */
const QUESTIONS = 6;
const PERIOD = 5000;

/** What is known of a payment since then. It leaves the record when it is over. What was paid once stays so. */
const knownSince = (since: number, payment: OpenPayment | undefined): Standing => {
  if (!payment) return 'over';
  const { standing = 'unknown', toldAt = 0, reported } = payment;
  // A late word about an earlier try: of this one it knows nothing.
  if (standing === 'unpaid' && reported === 'paid') return 'unknown';
  return standing === 'paid' || toldAt >= since ? standing : 'unknown';
};

const askUntilKnown = async (
  store: SellerStore,
  { id }: OpenPayment,
  questions: number,
): Promise<OrderEnd> => {
  const since = Date.now();
  const find = (): OpenPayment | undefined =>
    getOwnPayments(store.getState()).find((payment) => payment.id === id);
  for (let left = questions; left > 0; left -= 1) {
    const payment = find();
    const isDue = delayedPromise(PERIOD);
    if (payment && knownSince(since, payment) === 'unknown') await askStanding(store, payment);
    const standing = knownSince(since, find());
    if (standing === 'paid' && payment) {
      store.dispatch(ownerPayments.paid({ payment, isQuiet: true }));
      store.dispatch(OpenPaymentActions.seen({ id }));
      return 'paid';
    }
    if (standing !== 'unknown') return 'failed';
    if (left > 1) await isDue;
  }
  return 'unconfirmed';
};

/** Finds out how a payment has ended, whatever the gateway says of it. Its owner reads meanwhile what is done. */
export const verifyOwnerPayment = async (
  store: SellerStore,
  payment: OpenPayment,
  questions = QUESTIONS,
): Promise<OrderEnd> => {
  store.dispatch(setIsVerifying(true));
  try {
    return await askUntilKnown(store, payment, questions);
  } finally {
    store.dispatch(setIsVerifying(false));
  }
};

const lastPaymentFor = (state: SellerState, wish: OrderWish): OpenPayment | undefined =>
  getPaymentsFor(state, [packageThing(wish)]).at(-1);

/** "Check again", after an end that was "unconfirmed". */
export const checkOwnerPayment = async (store: SellerStore, wish: OrderWish): Promise<OrderEnd> => {
  const payment = lastPaymentFor(store.getState(), wish);
  return payment ? verifyOwnerPayment(store, payment, 1) : 'failed';
};

/** After the same end: whoever was told that they have paid isn’t asked to do it again. */
export const getMayRetry = (state: SellerState, wish: OrderWish): boolean =>
  lastPaymentFor(state, wish)?.reported !== 'paid';
