import { rentPayUrl } from './rentPayUrl';

const part = encodeURIComponent;

export const getPaymentMethodsCustomCheckoutNonPoc = (orderType: string): string =>
  rentPayUrl(`v1/checkout/payment-modes?orderType=${part(orderType)}`);

/** Only the digits that name the issuer may stand in an address. */
export const getIINUrl = (firstDigits: string): string =>
  rentPayUrl(`v1/checkout/cards/${part(firstDigits)}`);
