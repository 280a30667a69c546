import { RazorpaySdk } from '../../platform/payments/RazorpaySdk';
import type { GatewayOptions, RazorpayResult } from './gatewayContract';
import { logGatewayError } from './logGatewayError';
import { razorpayResultOf } from './razorpayResultOf';

/** Pays through Razorpay's own sheet. */
export class RazorpayCheckout {
  private static instance?: RazorpayCheckout;

  constructor() {
    return (RazorpayCheckout.instance ??= this);
  }

  /** Rejects with the gateway's error as it is: `readGatewayError` tells what it means. */
  async startPayment(options: GatewayOptions = {}): Promise<RazorpayResult> {
    try {
      return razorpayResultOf(await RazorpaySdk.open(options));
    } catch (error) {
      logGatewayError('RZP PG error', error);
      throw error;
    }
  }
}
