/*
 * Chooses what a page of the first payment says from its id: the button, the header and whether
 * the fee is left out. The functions depend on their arguments and the shared strings, and keep no
 * state. An id that a function doesn't name gets an empty text, or false for the fee.
 */
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { Rupees } from '../state/pocTypes';

/** The pages of a newcomer's first payment. */
export const onboardingScreenIds = {
  PAYMENT_OPTIONS_SCREEN: 'PAYMENT_OPTIONS_SCREEN',
  AMOUNT_SCREEN: 'AMOUNT_SCREEN',
  UPI_SCREEN: 'UPI_SCREEN',
  PHONE_NUMBER_SCREEN: 'PHONE_NUMBER_SCREEN',
  TENANT_NAME_SCREEN: 'TENANT_NAME_SCREEN',
  FENDLOW_FORM_DARK_SCREEN: 'FENDLOW_FORM_DARK_SCREEN',
} as const;

/**
 * Taken from the keys above, so a new page is accepted here at once, but has no button text until
 * `getCtaText` gets a case for it.
 */
export type OnboardingScreenId = keyof typeof onboardingScreenIds;

/** What the page's button says. `step` is that of the login. */
export const getCtaText = (screen: OnboardingScreenId, step = 1): string => {
  switch (screen) {
    case 'AMOUNT_SCREEN':
    case 'UPI_SCREEN':
    case 'PAYMENT_OPTIONS_SCREEN':
      return strings.continue;
    case 'PHONE_NUMBER_SCREEN':
      // Step 1 asks for the code; any other step checks it.
      return step === 1 ? commonStrings.REQUEST_OTP : strings.verify;
    default:
      return '';
  }
};

interface Paid {
  category: string;
  amount: Rupees;
}

/**
 * Only the amount and payee pages name the payment. The amount is grouped before it goes into the
 * sentence.
 */
export const getHeaderText = (screen: OnboardingScreenId, { category, amount }: Paid): string =>
  screen === 'AMOUNT_SCREEN' || screen === 'UPI_SCREEN'
    ? strings.paying(category, numberWithCommas(amount))
    : '';

/** Whether the page says nothing of the fee. */
export const getHideConvFeeDetails = (screen: OnboardingScreenId): boolean =>
  screen === 'PAYMENT_OPTIONS_SCREEN' || screen === 'PHONE_NUMBER_SCREEN';
