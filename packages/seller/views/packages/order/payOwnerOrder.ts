import type { GatewayOptions } from '@tavreno/common/domain/checkout/gatewayContract';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { getPaymentsFor } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { mayPay, type PaymentStore } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { readGatewayError } from '@tavreno/common/domain/checkout/readGatewayError';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { Action } from 'redux';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { OwnerStatusChange } from '../../listings/listingActions';
import { reportNonFatalError } from '../../shared/nonFatalReports';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import { CustomCheckoutPayment } from '../checkout/ownerCheckout';
import { setOpportunityID } from '../owner/opportunityActions';
import { fetchOwnerPackagePrices } from '../packageActions';
import { getPackageTitleName } from '../packageTitles';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { getOwnerOrder, packageKeyOf } from './getOwnerOrder';
import { makeOwnerOrder, type SellerStore } from './makeOwnerOrder';
import { boughtPackageOf, ownerPayments, packageThing } from './ownerPayment';
import type { OrderEnd, OrderWish, OwnerOrder } from './OwnerOrder';
import { verifyOwnerPayment } from './verifyOwnerPayment';

export interface PayOptions {
  store: SellerStore;
  /** The billing city. */
  cityUuid?: string;
  /** A change of the listing’s status that has to come before the payment. It is made once, however often one tries. */
  statusChangeRequest?: OwnerStatusChange;
  /** Whether the owner still waits: over another page the checkout would come as a surprise. */
  isAwaited?: () => boolean;
  /** The checkout opens at once, and makes the order on its first page. */
  isDirect?: boolean;
  /** The checkout opens now. */
  onOpen?: () => void;
}

type Road = PayOptions & Required<Pick<PayOptions, 'isAwaited'>>;

/** What an earlier payment for the same listing leaves to do. Who learns here that it was paid needs no page of its own for it. */
const settleEarlier = async (store: SellerStore, wish: OrderWish): Promise<'paid' | 'left' | 'free'> => {
  const isWished = (payment: OpenPayment): boolean =>
    boughtPackageOf(payment).packageName === getPackageTitleName(packageKeyOf(wish));
  let isPaid = false;
  const dispatch = (action: Action): unknown => {
    if (!ownerPayments.paid.match(action) || !isWished(action.payload.payment)) return store.dispatch(action);
    isPaid ||= !action.payload.isQuiet;
    return store.dispatch(ownerPayments.paid({ ...action.payload, isQuiet: true }));
  };
  const watched = { getState: store.getState, dispatch } as PaymentStore;
  if (await mayPay(watched, [packageThing(wish)])) return 'free';
  return isPaid ? 'paid' : 'left';
};

/** Opens the checkout. Resolves with what went wrong there, if anything did. */
const openCheckout = async (
  order: OwnerOrder,
  { store }: Road,
  made: Partial<GatewayOptions>,
): Promise<unknown> => {
  const { getEmail, getUserPhoneNos } = UserSelectors;
  const { total } = order.price;
  try {
    await new CustomCheckoutPayment().startPayment(
      {
        description: '',
        currency: 'INR',
        key_id: '',
        order_id: '',
        amount: total,
        email: getEmail(store.getState()),
        contact: getUserPhoneNos(store.getState()),
        ...made,
        orderType: orderTypes.TAVRENO_OWNER,
      },
      { order },
    );
    return undefined;
  } catch (error) {
    return error;
  }
};

/** However the checkout ended: once the gateway was open, only the back end can say. */
const finish = async (
  store: SellerStore,
  wish: OrderWish,
  since: number,
  error: unknown,
): Promise<OrderEnd> => {
  const login = UserSelectors.getLoginAuthToken(store.getState());
  const payment = getPaymentsFor(store.getState(), [packageThing(wish)]).findLast(({ at }) => at >= since);
  if (!payment) return 'left';
  const end = await verifyOwnerPayment(store, payment);
  if (login !== UserSelectors.getLoginAuthToken(store.getState())) return 'left';
  // It may be paid: the next purchase must not change what the sales team knows of this one.
  if (end === 'unconfirmed') store.dispatch(setOpportunityID({ opportunityId: null }));
  return end === 'failed' && readGatewayError(error).reason === 'payment_cancelled' ? 'left' : end;
};

const walk = async (wish: OrderWish, road: Road): Promise<OrderEnd> => {
  const { store, isAwaited, isDirect, onOpen } = road;
  const { total: shown } = getOwnerOrder(store.getState(), wish).price;
  const earlier = await settleEarlier(store, wish);
  if (earlier !== 'free') return earlier;
  if (!isAwaited()) return 'left';

  const order = getOwnerOrder(store.getState(), wish);
  if (order.plan.data?.packageId === undefined) {
    store.dispatch(fetchOwnerPackagePrices());
    store.dispatch(showNewToast(SELLER_CONSTANTS.ERROR_MESSAGE));
    return 'left';
  }
  if (order.price.total <= 0) {
    store.dispatch(showNewToast(paymentStatusConstant.NOTHING_TO_PAY));
    return 'left';
  }
  const made = isDirect ? {} : await makeOwnerOrder(store, order, road);
  if (!made) return 'left';

  const since = Date.now();
  onOpen?.();
  const error = await openCheckout(order, road, { shownAmount: shown || order.price.total, ...made });
  return finish(store, wish, since, error);
};

interface Run {
  readonly mark: string;
  readonly isAwaited: () => boolean;
  readonly end: Promise<OrderEnd>;
}
let current: Run | undefined;

const markOf = ({ item, packageType, service, originalSource, optOutDiscount }: OrderWish): string =>
  JSON.stringify([wordOf(item?.id), packageType, service, originalSource, optOutDiscount]);

/**
 * Walks an owner through the purchase of a package, from payments in doubt to the back end’s word about this one. A second
 * press is the same purchase; another package takes the place of one whose checkout hasn’t opened yet. It never throws.
 */
export const payOwnerOrder = (wish: OrderWish, options: PayOptions): Promise<OrderEnd> => {
  const mark = markOf(wish);
  if (current?.mark === mark && current.isAwaited()) return current.end;
  const isAwaited = (): boolean => current === run && (options.isAwaited?.() ?? true);
  const end = Promise.resolve()
    .then(() => walk(wish, { ...options, isAwaited }))
    .catch((error: unknown): OrderEnd => {
      // What a request met is reported where it was sent.
      if (!(error instanceof HttpError))
        reportNonFatalError({ errorMsg: `The order of a package: ${String(error)}` });
      return 'failed';
    })
    .finally(() => {
      if (current === run) current = undefined;
    });
  const run: Run = { mark, isAwaited, end };
  current = run;
  return end;
};
