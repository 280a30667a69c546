import type { GatewayOptions } from '../gatewayContract';

/** What goes to the gateway: the order, and the fields of the method that pays it. */
export type PaymentConfig = GatewayOptions & Readonly<Record<string, unknown>>;

/** A bank, a wallet or a pay-later provider. */
export interface SubPaymentMode {
  readonly code?: string;
  readonly name?: string;
  readonly smallIcon?: string;
  readonly fullIcon?: string;
  /** The short name of a bank. */
  readonly abbreviation?: string;
  readonly enabled?: boolean;
}

export interface PaymentMode {
  readonly code?: string;
  readonly name?: string;
  readonly description?: string;
  readonly fullIcon?: string;
  readonly extraInfo?: { readonly darkFullIconUrl?: string };
  readonly subPaymentModes?: readonly SubPaymentMode[];
}

export interface PaymentModeConfig {
  readonly paymentModes?: readonly PaymentMode[];
  /** The merchant's key at the gateway. */
  readonly apiKey?: string;
}

export interface CardValues {
  readonly cardNo: string;
  readonly expiry: string;
  readonly cardHolderName: string;
  readonly cvv: string;
}

export type CardErrors = Readonly<Partial<Record<keyof CardValues, string>>>;

/** What is known of the cards whose numbers begin alike. */
export interface CardInfo {
  readonly network?: string;
  readonly network_code?: string;
  /** An address. */
  readonly network_icon?: string;
  readonly recurring?: { readonly available?: boolean };
  /** So many characters has the number, with its gaps. */
  readonly cardLength?: number;
  /** Nobody could tell, so it is worth asking again. */
  readonly isErrorResult?: boolean;
}

/** By the digits that were asked for. */
export type CardInfoMap = Readonly<Record<string, CardInfo>>;

/** The payment that repeats itself, when the order begins one. */
export interface SubscriptionInfo {
  readonly subScriptionId?: string;
  /** Rupees a month. */
  readonly amount?: number;
  /** So many months from now the repeated charge begins. */
  readonly month?: number;
  readonly firstName?: string;
}

/** An error as the gateway writes it: the text holds {`error`: {`reason`, `description`}}. */
export interface CheckoutError {
  readonly description?: string;
}

/** An order that costs more than its payer had been shown. Both in rupees. */
export interface DearerOrder {
  readonly shown: number;
  readonly total: number;
}

export interface CheckoutState {
  readonly paymentModeConfig: PaymentModeConfig;
  /** The order, its amount in rupees. */
  readonly razorPayConfig: PaymentConfig;
  /** They settle the promise of the caller whose order is paid. */
  readonly resolveCallback: (answer: unknown) => void;
  readonly rejectCallback: (error: unknown) => void;
  /** UPI apps on the phone, as the gateway lists them. */
  readonly upiIntents: readonly object[];
  /** What the last press on a pay button sent, without the number and the CVV of a card. */
  readonly razorPayload: PaymentConfig;
  readonly razorPayError: CheckoutError;
  readonly dearerOrder: DearerOrder | null;
  /** The gateway has told of a failure, and the back end is asked whether the money has gone all the same. */
  readonly isAsking: boolean;
  readonly cards: { readonly values?: Partial<CardValues>; readonly errors?: CardErrors };
  readonly netBanking: { readonly selectedBank?: SubPaymentMode | null; readonly isError?: boolean };
  readonly wallets: { readonly selectedItem?: SubPaymentMode | null };
  readonly innMapping: CardInfoMap;
  readonly orderType: string | null;
  readonly extraInfo: object | null;
  readonly transactionId: string | null;
  /** Only variants that sell by the month have it. */
  readonly subscriptionInfo?: SubscriptionInfo;
}

const nobodyWaits = (): void => {};

export const initialCheckout: CheckoutState = {
  paymentModeConfig: {},
  razorPayConfig: {},
  resolveCallback: nobodyWaits,
  rejectCallback: nobodyWaits,
  upiIntents: [],
  razorPayload: {},
  razorPayError: {},
  dearerOrder: null,
  isAsking: false,
  cards: { errors: {}, values: {} },
  netBanking: {},
  wallets: {},
  innMapping: {},
  orderType: null,
  extraInfo: null,
  transactionId: null,
};
