import { fieldLengths, isCvv, isHolderName, isUsableExpiry } from '@tavreno/common/domain/checkout/cardRules';

/** The card that pays, as it stands in the form or was chosen from the saved ones. */
export interface CardDetails {
  /** Digits only. Absent while it stands in the gateway's own field. */
  readonly number?: string;
  readonly name?: string;
  readonly cvv?: string;
  /** MM/YY */
  readonly expiry?: string;
  /** The number has passed its check. */
  readonly numberValid?: boolean;
  /** To be kept for the next payment. */
  readonly save?: boolean;
  /** Of a saved card. */
  readonly tokenId?: string;
}

export const cardKeys = {
  number: 'number',
  name: 'name',
  cvv: 'cvv',
  expiry: 'expiry',
  save: 'save',
} as const satisfies Partial<Record<keyof CardDetails, string>>;

interface Judged {
  /** Some gateways ask for no name. */
  skipNameCheck?: boolean;
  /** The gateway's field keeps the number, and tells only whether it is right. */
  isNumberElsewhere?: boolean;
}

const isNumber = (text = ''): boolean => text.length >= fieldLengths.minCardNumLength && /^\d+$/.test(text);

/** Whether a new card can pay. */
export const validateCardDetails = (
  { number, name = '', cvv, expiry = '', numberValid }: CardDetails,
  { skipNameCheck = false, isNumberElsewhere = false }: Judged = {},
): boolean =>
  isCvv(cvv) &&
  (isNumberElsewhere || isNumber(number)) &&
  numberValid === true &&
  (skipNameCheck || isHolderName(name)) &&
  isUsableExpiry(expiry);

/** By card network: a saved credit card may pay without its CVV. */
export type CvvLessConfig = Readonly<Record<string, unknown>> | null;

export const checkIsCvvLessPaymentValid = (
  config: CvvLessConfig | undefined,
  card: { readonly network_code?: string; readonly type?: string },
): boolean => Boolean(config?.[card.network_code ?? '']) && card.type === 'credit';
