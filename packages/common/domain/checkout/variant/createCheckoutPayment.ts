import type { Dispatch } from '../../../frame/state/epics';
import { orderTypes } from '../../../shared/constants/orderTypes';
import { fieldsOf } from '../../../shared/utilities/answerFields';
import { createPromise } from '../../../shared/utilities/createPromiseDispatch';
import type { ModalStack } from '../../../ui/pager/createModalStack';
import type { GatewayOptions } from '../gatewayContract';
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
      const { transactionId = null, orderType = orderTypes.TENANT_MONETIZATION, ...order } = options;
      const record: Partial<CheckoutState> = {
        ...readExtraInfo(extraInfo),
        razorPayConfig: order,
        resolveCallback,
        rejectCallback,
        orderType,
        extraInfo,
        transactionId,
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
      const answer = fieldsOf(await initiateCustomNonPocPayment(options, extraInfo));
      const { razorpay_signature, razorpay_order_id, razorpay_payment_id } = answer;
      return { razorpay_signature, razorpay_order_id, razorpay_payment_id };
    }
  };
};
