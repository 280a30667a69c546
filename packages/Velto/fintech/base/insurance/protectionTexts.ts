import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { InsuranceState } from './InsuranceState';
import type { Protection } from './protection';
import { RentProtectSelectors } from './RentProtectSelectors';

/** As they are called wherever a payment is made or followed. */
export const protectionNames: Readonly<Record<Protection, string>> = {
  RENT_PROTECT: 'Zire Rizodev',
  CYBER_INSURANCE: 'ZuduzErud',
};

/** What the payment form says of a protection. */
export const getProtectionTitle = (state: InsuranceState, protection: Protection): string =>
  (protection === 'RENT_PROTECT'
    ? RentProtectSelectors.getRentProtectTitle(state)
    : textOf(fieldsOf(state.cyberInsurance.paymentPage).title)) || protectionNames[protection];

export const getProtectionSubtitle = (state: InsuranceState, protection: Protection): string =>
  protection === 'RENT_PROTECT'
    ? RentProtectSelectors.getRentProtectSubtitle(state)
    : textOf(fieldsOf(state.cyberInsurance.paymentPage).subTitle);
