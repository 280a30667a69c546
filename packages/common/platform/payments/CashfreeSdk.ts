import { gatewaySdk } from './gatewaySdk';

export const CFEnvironment = { SANDBOX: 'SANDBOX', PRODUCTION: 'PRODUCTION' } as const;

export interface CFSession {
  sessionId: string;
  orderId: string;
  environment: keyof typeof CFEnvironment;
}

/** A card that the payer has saved at the gateway. */
export interface SavedCard {
  token: string;
  cvv: string;
}

export interface CFCardPayment {
  session: CFSession;
  card: SavedCard;
}

/** A new card, save its number: that stays in the gateway's field. */
export interface ElementCard {
  name: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
  save: boolean;
}

/** The gateway's field, in which the payer types the number. */
export interface CardNumberElement {
  doPaymentWithPaymentSessionId(card: ElementCard, session: CFSession): void;
}

export interface CashfreeError {
  message?: string;
  /** "payment_cancelled" when the payer went away. */
  code?: string;
}

/** A native promise can be rejected with a text only. */
type End = { orderId: string } | { error: CashfreeError };

export interface CashfreeModule {
  makePayment(payment: CFCardPayment): Promise<End>;
  /** The field knows the number. */
  payWithField(fieldId: string, card: ElementCard, session: CFSession): Promise<End>;
}

interface Callbacks {
  onVerify(orderId: string): void;
  onError(error: unknown): void;
}

let callbacks: Callbacks | null = null;

/** Tells those who wait now. The answer to an earlier payment reaches nobody else. */
const begin = async (pay: (sdk: CashfreeModule) => Promise<End>): Promise<void> => {
  const asked = callbacks;
  const answer = (tell: (waiting: Callbacks) => void): void => {
    if (asked && asked === callbacks) tell(asked);
  };
  try {
    const end = await pay(gatewaySdk<CashfreeModule>('Cashfree'));
    answer((waiting) => ('error' in end ? waiting.onError(end.error) : waiting.onVerify(end.orderId)));
  } catch (error) {
    answer((waiting) => waiting.onError(error));
  }
};

export const CFPaymentGatewayService = {
  setCallback: (waiting: Callbacks): void => void (callbacks = waiting),
  removeCallback: (): void => void (callbacks = null),
  makePayment: (payment: CFCardPayment): void => void begin((sdk) => sdk.makePayment(payment)),
};

export const payWithField = (fieldId: string, card: ElementCard, session: CFSession): void =>
  void begin((sdk) => sdk.payWithField(fieldId, card, session));
