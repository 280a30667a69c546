/*
 * Builds the addresses of the referral requests. Most paths go through rentPayUrl, while the
 * passbook is asked of the rentPay service through getServiceUrl. They are functions, so each
 * address is worked out when a request is made and not at load.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';

const REFERRAL_WALLET = 2;

export const inviteCodeUrl = (): string => rentPayUrl('v1/referral/invite-code');

export const referralCodeUrl = (): string => rentPayUrl('v1/referral/code');
export const referralSavingsUrl = (): string => rentPayUrl('v1/referral/savings');
export const referralFaqsUrl = (): string => rentPayUrl('v1/referral/faqs');
export const referralConfigUrl = (): string => rentPayUrl('v1/referral/config');
export const referralExperimentUrl = (): string => rentPayUrl('v1/referral/experiment');

export const passbookUrl = (start: number, rows: number): string =>
  getServiceUrl(
    'rentPay',
    `flash/v1/transaction/passbook?start=${start}&rows=${rows}&walletTypeId=${REFERRAL_WALLET}`,
    undefined,
    false,
  );
