/*
 * Builds the addresses of the partner calls as functions, so that getAPIUrl runs when a request is
 * made and not when this module loads. An entry made by at fixes its path and service, mortgage
 * unless another is named, and takes no arguments. The one exception wraps such a function to add
 * a query.
 */
import { phoneOS } from '@tavreno/common/platform/platform';
import { getAPIUrl } from '../../shared/sellerHosts';

/** These services have neither a version nor an "api" in their addresses. */
const at =
  (path: string, service: 'mortgage' | 'lookup' = 'mortgage') =>
  (): string =>
    getAPIUrl(service, path, '', false);

/**
 * Kept out of the exported object, because the bare address still lacks its source parameter.
 */
const updateAssigned = at('mortgage/partner/update/sub-broker-list');

/** Where the back end keeps the home-loan programme. */
export const partnerUrls = {
  checkIsUserEligibleForMortgage: at('mortgage/broker/eligibility-for-mortgage-product'),
  getOnboardingStatus: at('mortgage/partner/onboarding-status'),
  getUserStats: at('mortgage/partner/stats'),
  getUserInvoiceReadyStatus: at('mortgage/partner/check-if-invoice-ready-for-notification'),
  helpAndSupport: at('mortgage/support-contact-details'),
  getAssignedSubBrokers: at('mortgage/partner/get/sub-broker-list'),
  // Both calls happen at request time. The result is the update path followed by ?source= and
  // whatever phoneOS returns.
  updateAssignedSubBrokers: (): string => `${updateAssigned()}?source=${phoneOS()}`,
  getPartnerDetails: at('mortgage/partner/details'),
  requestRenewAgreement: at('tesmor/v2/opportunity', 'lookup'),
  getRejectionRemark: at('mortgage/api/v0/remarks'),
  closeAgreementUpdateSuccessModal: at('mortgage/v1/bank-details-update-acknowledgement'),
} as const;
