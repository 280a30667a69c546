/*
 * Builds the addresses that the support epics call, each a path with its own version handed to
 * `rentPayUrl`. Those that depend on the request take its values as arguments and place them in
 * the path or the query.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

/**
 * The order's id is encoded because it becomes one segment of the path: "A/7" turns into "A%2F7"
 * and can't add a segment.
 */
export const rentReceiptUrl = (orderId: number | string): string =>
  rentPayUrl(`data/v3/generate-rent-receipt/${encodeURIComponent(orderId)}`);
/** The suite's own page has a newer address than the pages of paying rent. */
export const whatsAppConsentUrl = (isWanted: boolean, isFromSuite: boolean): string =>
  rentPayUrl(`${isFromSuite ? 'v2' : 'v1'}/tenant/update-opt-whatsapp?optWhatsapp=${isWanted}`);
export const kycUrl = (): string => rentPayUrl('v2/kyc');
export const supportMailUrl = (): string => rentPayUrl('v3/rentpay/sendEmailToSupport');
export const paymentFeedbackUrl = (): string => rentPayUrl('data/v1/rentpay/submitPaymentFeedback');
export const paymentFeedbackOptionsUrl = (feedbackType: number): string =>
  rentPayUrl(`data/v1/rentpay/getPaymentFeedbackOptions?type=${feedbackType}`);
export const exitFeedbackOptionsUrl = (): string => paymentFeedbackOptionsUrl(2);
export const submitNativeFeedbackOptionsUrl = (): string =>
  rentPayUrl('data/v1/rentpay/submitNativeFeedback');
export const chatRecordUrl = (): string => rentPayUrl('v2/chat/record-response');
