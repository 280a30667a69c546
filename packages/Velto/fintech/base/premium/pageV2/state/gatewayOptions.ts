import type { PaymentConfig } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { toPaise } from '@tavreno/common/shared/format/toPaise';
import type { PreSelectMethod } from './pageV2Types';

interface PayableOrder {
  /** Of the gateway. */
  readonly order_id: string;
  /** In rupees. */
  readonly price: number;
}

/** What the gateway is opened with to pay an order by the method that was chosen beforehand. */
export const getRazorPaymentConfig = (
  { transactionId: _own, orderType: _kind, ...options }: PaymentConfig,
  method: PreSelectMethod | undefined,
  { order_id, price }: PayableOrder,
): PaymentConfig => ({
  ...options,
  amount: toPaise(price),
  order_id,
  ...(method?.methodType === 'upi' && {
    '_[flow]': 'intent',
    method: 'upi',
    upi_app_package_name: method.packageName,
  }),
});
