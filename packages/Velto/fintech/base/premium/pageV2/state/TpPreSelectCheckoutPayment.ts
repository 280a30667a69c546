/*
 * Creates an order through an epic, compares its sum with the one the buyer was shown, and then
 * opens the gateway right away or, when the order costs more, hands over to the custom checkout.
 * The promise resolves after the payment or once that checkout's own promise does, and rejects
 * otherwise.
 */
import { payOnRecord } from '@tavreno/common/domain/checkout/openPayments/payOnRecord';
import type { PaymentStore } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { somethingWentWrong } from '@tavreno/common/domain/checkout/variant/checkoutErrors';
import type { PaymentConfig } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { setDefaltEmailWithConfig } from '@tavreno/common/domain/checkout/variant/getPaymentConfig';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getStoreDispatch, storeGetState } from '../../../shared/storeHolder';
import { openPlanOf } from '../../checkout/planPayment';
import { TpCustomCheckoutPayment } from '../../checkout/tpCheckout';
import { updateTMOrderStatus } from '../../premiumPlanActions';
import type { PremiumState } from '../../state/PremiumState';
import { epicActions } from './pageV2Actions';
import type { PreSelectOrder } from './pageV2Types';

const PAISE = 100;

/** Pays the plan by the method that was chosen beforehand, without a checkout. */
export class TpPreSelectCheckoutPayment {
  /** Rejects with an error in the gateway's form. */
  async startPayment(
    options: PaymentConfig = {},
    extraInfo: PreSelectOrder['extraInfo'] = {},
  ): Promise<void> {
    const dispatch = getStoreDispatch() as Dispatch;
    // A rejected order becomes undefined, so it ends in the same error as an answer without a
    // config.
    const config = await createPromiseDispatch<PreSelectOrder, unknown>(
      epicActions.createOrderForPreSelectPayment,
      dispatch as (action: unknown) => unknown,
      { options, extraInfo },
    ).catch(() => undefined);
    if (!config) throw somethingWentWrong;

    // The order's amount is in paise: 24900 becomes 249.
    const amount = Number(config.amount) / PAISE;
    // Without an amount in the options both sums are equal, and the payment goes straight on. With
    // 249 shown and an order of 299 the checkout takes over; an order of 199 is paid directly.
    const { amount: shownAmount = amount } = options;
    if (amount > shownAmount) {
      // The pages of the checkout name both sums, and ask for another press.
      const { key_id, order_id } = config;
      dispatch(updateTMOrderStatus({ status: TMstatus.INIT }));
      // The order's key, id and sum stand after the spread, so they win over the same fields of
      // the options.
      await new TpCustomCheckoutPayment().startPayment({ ...options, key_id, order_id, amount, shownAmount });
      return;
    }

    const getState = storeGetState as () => PremiumState;
    const plan = openPlanOf(getState());
    const end = await payOnRecord({ dispatch, getState } as PaymentStore, {
      payment: plan && { ...plan, id: config.order_id ?? '', total: amount },
      open: () => new RazorpayCheckout().startPayment(setDefaltEmailWithConfig(config)),
    });
    // payOnRecord reports an unpaid end in its result, so it is thrown here for whoever awaits
    // startPayment.
    if (!end.isPaid) throw end.error;
  }
}
