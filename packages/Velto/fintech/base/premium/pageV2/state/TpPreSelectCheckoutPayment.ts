import { somethingWentWrong } from '@tavreno/common/domain/checkout/variant/checkoutErrors';
import type { PaymentConfig } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { setDefaltEmailWithConfig } from '@tavreno/common/domain/checkout/variant/getPaymentConfig';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { getStoreDispatch } from '../../../shared/storeHolder';
import { epicActions } from './pageV2Actions';
import type { PreSelectOrder } from './pageV2Types';

/** Pays the plan by the method that was chosen beforehand, without a checkout. */
export class TpPreSelectCheckoutPayment {
  /** Rejects with an error in the gateway's form. */
  async startPayment(
    options: PaymentConfig = {},
    extraInfo: PreSelectOrder['extraInfo'] = {},
  ): Promise<void> {
    const config = await createPromiseDispatch<PreSelectOrder, unknown>(
      epicActions.createOrderForPreSelectPayment,
      getStoreDispatch() as (action: unknown) => unknown,
      { options, extraInfo },
    ).catch(() => undefined);
    if (!config) throw somethingWentWrong;
    await new RazorpayCheckout().startPayment(setDefaltEmailWithConfig(config));
  }
}
