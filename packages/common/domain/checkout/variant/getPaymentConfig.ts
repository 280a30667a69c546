import { buildConfig } from '../../../platform/buildConfig';
import { toPaise } from '../../../shared/format/toPaise';
import type { PaymentConfig } from './checkoutState';

/** The order with the fields of the method that pays it, as a pay press sends it. */
export const getPaymentConfig = (order: PaymentConfig, method: Readonly<Record<string, unknown>>) => ({
  ...order,
  ...method,
  amount: toPaise(Number(order.amount ?? 0)),
});

/** The gateway demands an address, also of who has none. */
export const setDefaltEmailWithConfig = (config: PaymentConfig): PaymentConfig => ({
  ...config,
  email: config.email || buildConfig.DEFAULT_RENT_PAYER_EMAIL,
});
