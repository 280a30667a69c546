import { defer, firstValueFrom, timeout } from 'rxjs';
import { RazorpaySdk } from '../../../platform/payments/RazorpaySdk';
import { logGatewayError } from '../logGatewayError';

/** The gateway needs a moment after it was given the key. */
const PAUSE = 500;

/** The payer sees nothing but the question until then. */
const PATIENCE = 30_000;

const MESSAGE = 'TP CUSTOM CHECKOUT: Issue at the time of VPA validation, method:-Razorpay.isValidVpa';

/** Asks the gateway whether somebody has this UPI id. */
export const checkVpaValidation = async (vpa?: string, key?: string): Promise<{ success: boolean }> => {
  if (!vpa || !key) return Promise.reject();
  try {
    await RazorpaySdk.initRazorpay(key);
  } catch (error) {
    logGatewayError(MESSAGE, error);
    throw error;
  }
  await new Promise((resolve) => {
    setTimeout(resolve, PAUSE);
  });
  return firstValueFrom(defer(() => RazorpaySdk.isValidVpa(vpa)).pipe(timeout(PATIENCE)));
};
