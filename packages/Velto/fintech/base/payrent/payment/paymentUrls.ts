import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

type Id = number | string;

const part = encodeURIComponent;

export const verifyIfsc = (code: string): string => rentPayUrl(`v1/ifsc/${part(code)}`);
export const validateVPAExternal = (): string => rentPayUrl('v1/upi/validate');
export const validateSelfTransfer = (): string => rentPayUrl('v1/self-transfer');
export const fetchBeneficiaryLimit = (): string => rentPayUrl('v1/beneficiary-limit');
export const getConvenienceChargeV9 = (): string => rentPayUrl('v9/convenience-charge');
/** The payer's session began when the form was opened. */
export const getKycEligibility = (sessionStartTime: number | null): string =>
  rentPayUrl(`v1/kyc-eligibility?sessionStartTime=${sessionStartTime ?? ''}`);

export const consumeAndInitiatePaymentV9 = (): string => rentPayUrl('v9/orders');
export const openCashfreeSession = (): string => rentPayUrl('v1/cashfree-session');
export const verifyPaymentSignatureRazorpay = (): string => rentPayUrl('v1/payments/verify-razorpay');
export const verifyPaymentSignatureCashfree = (): string => rentPayUrl('v1/payments/verify-cashfree');
export const setPgDropOffExp = (reason: string): string =>
  rentPayUrl(`v1/payments/gateway-drop-off?reason=${part(reason)}`);
export const paymentReport = (): string => rentPayUrl('v1/payments/report');

export const orderStatus = (orderId: Id, orderType = ''): string =>
  rentPayUrl(`v1/orders/${part(orderId)}/status?orderType=${part(orderType)}`);
export const payoutTime = (orderId: Id, orderType = ''): string =>
  rentPayUrl(`v1/orders/${part(orderId)}/payout-time?orderType=${part(orderType)}`);
