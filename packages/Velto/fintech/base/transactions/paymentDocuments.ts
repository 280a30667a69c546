/*
 * Decides which papers a payment offers and describes each by key, title, kind and address. The
 * table holds one fixed entry for each key, and getPaymentButtons picks from it by the order's
 * type, status, rent type and fees, so the same objects are handed out every time.
 */
import { orderPayoutStatus, orderStatus, orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { MTPStrings } from './MTPStrings';
import { isProtection, type TransactionRecord } from './transactionRecord';

/**
 * DocumentKey is derived from these keys, so a new one here makes the compiler ask for an entry in
 * mtpButtons.
 */
export const buttonsKey = {
  HRA_CLAIMING_RECEIPT: 'HRA_CLAIMING_RECEIPT',
  PAYMENT_RECEIPT: 'PAYMENT_RECEIPT',
  CONVENIENCE_FEE_INVOICE: 'CONVENIENCE_FEE_INVOICE',
  SUBSCRIPTION_FEE_INVOICE: 'SUBSCRIPTION_FEE_INVOICE',
  SHARE_PAYMENT_PROOF: 'SHARE_PAYMENT_PROOF',
} as const;
export type DocumentKey = keyof typeof buttonsKey;

export interface DocumentButton {
  readonly key: DocumentKey;
  readonly title: string;
  /** The kind under which the back end keeps it. One without is made here. */
  readonly docTypeEnum: string;
  readonly url: string;
}

/**
 * The key doubles as the back end's kind, so renaming a key also changes what is asked for.
 */
const kept = (key: DocumentKey, title: string, url: string): DocumentButton => ({
  key,
  title,
  docTypeEnum: key,
  url,
});
const made = (key: DocumentKey, title: string): DocumentButton => ({ key, title, docTypeEnum: '', url: '' });

/** The papers of a payment. */
export const mtpButtons: Readonly<Record<DocumentKey, DocumentButton>> = {
  HRA_CLAIMING_RECEIPT: made('HRA_CLAIMING_RECEIPT', MTPStrings.HRA_CLAIMING_RECEIPT),
  PAYMENT_RECEIPT: kept('PAYMENT_RECEIPT', MTPStrings.PAYMENT_RECEIPT, 'v1/documents/receipt'),
  CONVENIENCE_FEE_INVOICE: kept(
    'CONVENIENCE_FEE_INVOICE',
    MTPStrings.CONVENIENCE_FEE_INVOICE,
    'v1/documents/fee-invoice',
  ),
  SUBSCRIPTION_FEE_INVOICE: kept(
    'SUBSCRIPTION_FEE_INVOICE',
    MTPStrings.SUBSCRIPTION_FEE_INVOICE,
    'v1/documents/subscription-invoice',
  ),
  SHARE_PAYMENT_PROOF: made('SHARE_PAYMENT_PROOF', MTPStrings.SHARE_PAYMENT_PROOF),
};

/**
 * Also assumed when an order names no rent type.
 */
const HOUSE_RENT = 1;

/**
 * A failed payout is among them: the payer has paid even though the payee didn't get the money.
 */
const PAID: readonly string[] = [
  orderStatus.SUCCESS,
  orderStatus.PAYMENT_SUCCESSFUL,
  orderPayoutStatus.PAYOUT_INITIATED,
  orderPayoutStatus.PAYOUT_SUCCESSFUL,
  orderPayoutStatus.PAYOUT_FAILED,
];

/** The papers that there are: none before the money came, nor once it went back. */
export const getPaymentButtons = ({ order }: TransactionRecord): DocumentButton[] => {
  const { orderType, status, rentTypeId = HOUSE_RENT } = order;
  if (!PAID.includes(status) || isProtection(orderType)) return [];
  if (orderType === orderTypes.CREDIT_PLUS_SUBSCRIPTION) return [mtpButtons.SUBSCRIPTION_FEE_INVOICE];
  if (orderType !== orderTypes.TAVRENO_RENT) return [];
  const hasArrived = status === orderPayoutStatus.PAYOUT_SUCCESSFUL;
  // A house rent that has arrived, with a fee, gets four papers: HRA receipt, payment receipt, fee
  // invoice and proof. If its payout failed, only the payment receipt and the invoice remain. A
  // fee of 0 or none drops the invoice.
  return [
    ...(rentTypeId === HOUSE_RENT && hasArrived ? [mtpButtons.HRA_CLAIMING_RECEIPT] : []),
    mtpButtons.PAYMENT_RECEIPT,
    ...(order.convenienceFees ? [mtpButtons.CONVENIENCE_FEE_INVOICE] : []),
    ...(hasArrived ? [mtpButtons.SHARE_PAYMENT_PROOF] : []),
  ];
};
