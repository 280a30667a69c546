/*
 * Gives a function for each address that the verification requests use, with the host chosen by
 * service.
 */
import { getAPIUrl } from '../../../shared/sellerHosts';

/**
 * Returns a function, so that getAPIUrl is asked at each request and not once when the module
 * loads. The service names are taken from its own first parameter, so a wrong one doesn't compile.
 */
const at = (service: Parameters<typeof getAPIUrl>[0], path: string) => (): string => getAPIUrl(service, path);

/** Where the services answer about verifications by photos. */
export const selfVerificationUrls = {
  svStart: at('supply', 'self-verifications'),
  svChangeLocation: at('supply', 'self-verifications/location'),
  svPhotoUpload: at('supply', 'self-verifications/photos'),
  svFinish: at('supply', 'self-verifications/finish'),
  svErrorUpload: at('supply', 'self-verifications/issue-images'),
  svMultipleErrorUpload: at('supply', 'self-verifications/refused-images'),
  svErrorQuestions: at('feedback', 'feedback-forms'),
  svSubmitFeedback: at('feedback', 'feedback-forms/answers'),
  svReminderLink: at('supply', 'self-verifications/reminders'),
  fetchNearbySVProperties: at('supply', 'self-verifications/nearby'),
  fetchLeadSummary: at('supply', 'self-verifications/lead-summary'),
} as const;
