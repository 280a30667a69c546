/*
 * Builds the addresses that the checkout's requests call. Each goes through rentPayUrl, and values
 * put into a path or query are encoded first, so a slash or ampersand in a token can't change the
 * address.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

const part = encodeURIComponent;

/**
 * Leaves out undefined and empty values but keeps zero: { rentTypeId: 0, bankCode: '' } gives
 * "rentTypeId=0". Names are written as they are, and with nothing left the result is an empty
 * string.
 */
const query = (fields: Readonly<Record<string, number | string | undefined>>): string =>
  Object.entries(fields)
    .flatMap(([name, value]) => (value === undefined || value === '' ? [] : `${name}=${part(value)}`))
    .join('&');

export const paymentModesUrl = (orderType: string): string =>
  rentPayUrl(`v1/payment-modes?${query({ orderType })}`);
export const downTimeUrl = (): string => rentPayUrl('v1/payment-modes/down-time');

export const savedCardsUrl = (orderType: string): string =>
  rentPayUrl(`v1/saved-cards?${query({ orderType })}`);
export const savedCardUrl = (tokenId: string, rentTypeId: number): string =>
  rentPayUrl(`v1/saved-cards/${part(tokenId)}?${query({ rentTypeId })}`);

/** Only the digits that name the issuer may stand in an address. */
export const cardIssuerUrl = (firstDigits: string, transactionId?: number | string): string =>
  rentPayUrl(`v1/card-issuers/${part(firstDigits)}?${query({ transactionId })}`);
export const emiPlansUrl = (asked: Readonly<Record<string, number | string | undefined>>): string =>
  rentPayUrl(`v1/emi-plans?${query(asked)}`);

export const bureauCheckUrl = (): string => rentPayUrl('v1/payer-checks/bureau');
export const deviceScoreUrl = (): string => rentPayUrl('v1/payer-checks/device');
