/*
 * Turns created orders and the chosen means of payment into the options for a gateway's checkout.
 * The part that all methods share is built first: one total, with the key, order and payer of the
 * first order. Then exactly one of three shapes is added to it: a wallet, a saved card by its
 * token, or a new card with its number. Nothing is sent or stored here.
 */
import { toPaise } from '@tavreno/common/shared/format/toPaise';
import type { CardDetails } from '../checkout/cardDetails';
import { defaultTenantEmailForRent } from '../state/accountType';
import type { InitiatePaymentResult } from '../state/pocTypes';

export interface EmiPlan {
  /** Months. */
  readonly duration: number;
}

/** A created order, and what pays it. */
export interface PaymentInput {
  responseDtos: InitiatePaymentResult['responseDtos'];
  cardDetails?: CardDetails;
  customerId?: string;
  fromSavedCard?: boolean;
  isWalletSelected?: boolean;
  walletCode?: string;
  /**
   * Null and undefined both mean a plain card payment.
   */
  selectedEmiPlan?: EmiPlan | null;
  /** Both gateways take the same options. */
  isCashFreePayment?: boolean;
}

interface OrderOptions {
  description: '';
  currency: 'INR';
  key_id?: string;
  email: string;
  contact?: string;
  /** Whole paise. */
  amount: number;
  order_id?: string;
  sessionId?: string;
}

type CardMethod = 'card' | 'emi';

interface CardOptions {
  method: CardMethod;
  customer_id?: string;
  /**
   * Months of the plan, or null with the method 'card'.
   */
  emi_duration: number | null;
}

/** What a gateway's `startPayment` takes. */
export type GatewayCheckoutOptions = OrderOptions &
  (
    | { method: 'wallet'; wallet: string }
    | (CardOptions & { token?: string; card: { cvv: string } })
    | (CardOptions & {
        save: 0 | 1;
        card: { number?: string; name?: string; expiry_month?: string; expiry_year?: string; cvv?: string };
      })
  );

/** The rent and its add-ons are separate orders, paid at once. */
export const getPaiseOf = (responseDtos: PaymentInput['responseDtos']): number =>
  toPaise(
    responseDtos.reduce(
      (sum, { initiatePaymentResponse }) => sum + Number(initiatePaymentResponse?.amount ?? 0),
      0,
    ),
  );

const orderOptions = (responseDtos: PaymentInput['responseDtos']): OrderOptions => {
  // Just the first order lends its key, ids and payer, while the amount covers the whole list. The
  // order of responseDtos therefore matters. With an empty list these fields stay undefined and
  // the sum is 0.
  const { apiKeyId, orderId, sessionId, payerDetail } = responseDtos[0]?.initiatePaymentResponse ?? {};
  return {
    description: '',
    currency: 'INR',
    key_id: apiKeyId,
    email: payerDetail?.email || defaultTenantEmailForRent,
    contact: payerDetail?.phone,
    amount: getPaiseOf(responseDtos),
    order_id: orderId,
    sessionId,
  };
};

export const getPaymentOptions = ({
  responseDtos,
  cardDetails = {},
  customerId,
  fromSavedCard,
  isWalletSelected,
  walletCode,
  selectedEmiPlan,
}: PaymentInput): GatewayCheckoutOptions => {
  const order = orderOptions(responseDtos);
  // Comes before the card branches because fromSavedCard is true for a wallet too. If the wallet
  // isn't selected or has no code, the saved card below is used instead.
  if (fromSavedCard && isWalletSelected && walletCode)
    return { ...order, method: 'wallet', wallet: walletCode };

  const method = selectedEmiPlan ? 'emi' : 'card';
  const card = { customer_id: customerId, emi_duration: selectedEmiPlan?.duration ?? null };
  const { number, name, cvv, expiry = '', save, tokenId } = cardDetails;
  // A saved card is known by its token, so neither number nor expiry goes along, just the cvv.
  if (fromSavedCard) return { ...order, ...card, method, token: tokenId, card: { cvv: cvv ?? '' } };

  // "08/27" becomes the month "08" and the year "27". Without a slash the year stays undefined.
  const [expiry_month, expiry_year] = expiry.split('/');
  return {
    ...order,
    ...card,
    method,
    save: save ? 1 : 0,
    card: { number, name, expiry_month, expiry_year, cvv },
  };
};
