import { buildConfig } from '@tavreno/common/platform/buildConfig';

/** How a payee is paid. */
export const accountType = { upi: 'UPI', bankTransfer: 'BANK_TRANSFER' } as const;

export type AccountType = (typeof accountType)[keyof typeof accountType];

/** Stand for a payer who has given no e-mail address. */
export const defaultTenantEmailForRent = buildConfig.DEFAULT_RENT_PAYER_EMAIL;
export const defaultSetuBillPaymentEmail = buildConfig.DEFAULT_BILL_PAYER_EMAIL;
