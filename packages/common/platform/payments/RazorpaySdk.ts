import { gatewaySdk } from './gatewaySdk';

type Fields = Readonly<Record<string, unknown>>;

/** An app on the phone that can pay by UPI, as Android lists it and as iOS does. The logo is an address. */
export type UpiApp =
  | { appName: string; packageName: string; appLogo: string }
  | { appName: { appName: string; appPackageName: string }; appLogo: string };

export interface RazorpayModule {
  /** Ends with the payment or the gateway's error: a native promise can be rejected with a text only. */
  open(options: object): Promise<{ payment: Fields } | { error: Fields }>;
  initRazorpay(keyId: string): Promise<unknown>;
  getCardNetworkLength(network: string): Promise<{ data: number }>;
  isValidCardNumber(number: string): Promise<{ data: boolean }>;
  calculateEmi(amount: number, months: number, yearlyPercent: number): Promise<{ data: number }>;
  /** Whether somebody has this UPI id. */
  isValidVpa(vpa: string): Promise<{ success: boolean }>;
  getAppsWhichSupportUPI(): Promise<{ data: UpiApp[] }>;
}

let open = 0;

/** A payer is at the gateway, perhaps in another app, and hasn't come back. */
export const isGatewayOpen = (): boolean => open > 0;

const module = (): RazorpayModule => gatewaySdk<RazorpayModule>('Razorpay');

export const RazorpaySdk = {
  /** Shows the gateway over the app until the payer is through. Rejects with the gateway's own error. */
  open: async (options: object): Promise<Fields> => {
    open += 1;
    try {
      const end = await module().open(options);
      if ('error' in end) throw end.error;
      return end.payment;
    } finally {
      open -= 1;
    }
  },
  // What the gateway knows of cards. The first call of all gives it the merchant's key.
  initRazorpay: async (keyId: string): Promise<void> => {
    await module().initRazorpay(keyId);
  },
  getCardNetworkLength: async (network: string) => module().getCardNetworkLength(network),
  isValidCardNumber: async (number: string) => module().isValidCardNumber(number),
  calculateEmi: async (amount: number, months: number, yearlyPercent: number) =>
    module().calculateEmi(amount, months, yearlyPercent),
  isValidVpa: async (vpa: string) => module().isValidVpa(vpa),
  getAppsWhichSupportUPI: async () => module().getAppsWhichSupportUPI(),
};
