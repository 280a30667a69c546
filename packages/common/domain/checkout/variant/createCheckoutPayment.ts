import type { Dispatch } from '../../../frame/state/epics';
import { orderTypes } from '../../../shared/constants/orderTypes';
import { createPromise } from '../../../shared/utilities/createPromiseDispatch';
import type { ModalStack } from '../../../ui/pager/createModalStack';
import type { GatewayOptions } from '../gatewayContract';
import { razorpayResultOf } from '../razorpayResultOf';
import type { CheckoutState } from './checkoutState';
import type { CheckoutPayment } from './CheckoutVariant';
import type { CheckoutActions } from './createCheckoutActions';

/** What a caller hands over when its checkout opens. */
export type OpenCheckout = (options: GatewayOptions, extraInfo: object, dispatch: Dispatch) => void;

export interface CheckoutPaymentOptions {
  actions: CheckoutActions;
  stack: ModalStack;
  /** The page that opens; by default the first. */
  firstPage?: string;
  /** Fails as long as the bundle has no store. */
  getDispatch: () => Dispatch<never>;
  /** What the slice keeps of the extra information under names of its own. */
  readExtraInfo?: (extraInfo: object) => object;
  onOpen?: OpenCheckout;
}

/** The class whose payments go through the pages of one variant. */
export const createCheckoutPayment = ({
  actions,
  stack,
  firstPage,
  getDispatch,
  readExtraInfo = () => ({}),
  onOpen,
}: CheckoutPaymentOptions): new () => CheckoutPayment => {
  /** The caller waits until the payer has paid or gone. */
  const initiateCustomNonPocPayment = (options: GatewayOptions, extraInfo: object): Promise<unknown> =>
    createPromise((resolveCallback, rejectCallback) => {
      const dispatch = getDispatch() as Dispatch;
      const {
        transactionId = null,
        orderType = orderTypes.TENANT_MONETIZATION,
        shownAmount: shown = Infinity,
        ...order
      } = options;
      const { amount: total = 0 } = order;
      const record: Partial<CheckoutState> = {
        ...readExtraInfo(extraInfo),
        razorPayConfig: order,
        resolveCallback,
        rejectCallback,
        orderType,
        extraInfo,
        transactionId,
        dearerOrder: total > shown ? { shown, total } : null,
      };
      dispatch(actions.saveRazorPayCustomCheckoutInitialInfo(record));
      stack.openModalNavigator(firstPage, extraInfo);
      onOpen?.(options, extraInfo, dispatch);
    });

  return class Payment implements CheckoutPayment {
    private static instance?: Payment;

    constructor() {
      return (Payment.instance ??= this);
    }

    async startPayment(options: GatewayOptions = {}, extraInfo: object = {}) {
      return razorpayResultOf(await initiateCustomNonPocPayment(options, extraInfo));
    }
  };
};
