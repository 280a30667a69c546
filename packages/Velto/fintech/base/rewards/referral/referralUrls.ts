import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import { rentPayUrl } from '../../shared/rentPayUrl';

const REFERRAL_WALLET = 2;

export const inviteCodeUrl = (): string => rentPayUrl('v1/referral/invite-code');

export const passbookUrl = (start: number, rows: number): string =>
  getServiceUrl(
    'rentPay',
    `flash/v1/transaction/passbook?start=${start}&rows=${rows}&walletTypeId=${REFERRAL_WALLET}`,
    undefined,
    false,
  );
