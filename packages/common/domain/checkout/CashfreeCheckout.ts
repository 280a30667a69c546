import {
  CFEnvironment,
  CFPaymentGatewayService,
  type CardNumberElement,
  type CFSession,
} from '../../platform/payments/CashfreeSdk';
import type { CashfreeResult, GatewayOptions } from './gatewayContract';
import { logGatewayError } from './logGatewayError';

export interface CashfreeOptions extends GatewayOptions {
  sessionId?: string;
  /** Of a saved card. */
  token?: string;
  save?: number | boolean;
  /** Without a month it is a saved one. */
  card?: { name?: string; expiry_month?: string; expiry_year?: string; cvv?: string };
}

/** Pays by card through Cashfree: with a saved one, or with the one whose number stands in the gateway's field. */
export class CashfreeCheckout {
  private static instance?: CashfreeCheckout;
  private env: CFSession['environment'] = CFEnvironment.PRODUCTION;
  private cardNumberRef: CardNumberElement | null = null;

  /** The latest construction counts for every holder of the instance. The field is that of `getCashfreeCardNumberRef`. */
  constructor(isSandbox = false, cardNumberRef: unknown = null) {
    const instance = (CashfreeCheckout.instance ??= this);
    instance.env = isSandbox ? CFEnvironment.SANDBOX : CFEnvironment.PRODUCTION;
    instance.cardNumberRef = cardNumberRef as CardNumberElement | null;
    return instance;
  }

  /** Rejects with the gateway's error as it is: `readGatewayError` tells what it means. */
  startPayment(options: CashfreeOptions = {}): Promise<CashfreeResult> {
    return new Promise((resolve, reject) => {
      const fail = (error: unknown): void => {
        logGatewayError('CF PG error', error);
        CFPaymentGatewayService.removeCallback();
        reject(error as Error);
      };
      CFPaymentGatewayService.setCallback({
        onVerify: (orderId) => {
          CFPaymentGatewayService.removeCallback();
          resolve({ cf_order_id: orderId });
        },
        onError: fail,
      });
      try {
        this.pay(options);
      } catch (error) {
        fail(error);
      }
    });
  }

  private pay({ sessionId = '', order_id = '', token = '', save, card = {} }: CashfreeOptions): void {
    const session = { sessionId, orderId: order_id, environment: this.env };
    const { name = '', expiry_month = '', expiry_year = '', cvv = '' } = card;
    if (expiry_month) {
      if (!this.cardNumberRef) throw new Error('There is no field with a card number');
      const typed = { name, expiryMonth: expiry_month, expiryYear: expiry_year, cvv, save: Boolean(save) };
      this.cardNumberRef.doPaymentWithPaymentSessionId(typed, session);
    } else if (cvv) CFPaymentGatewayService.makePayment({ session, card: { token, cvv } });
    else throw new Error('There is no card to pay with');
  }
}
