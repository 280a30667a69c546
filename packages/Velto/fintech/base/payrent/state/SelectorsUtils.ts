/*
 * Puts a payee's details together from the pieces of the form, with either a UPI id or a bank
 * account in them, never both.
 */
import { accountType } from './accountType';
import type { BeneficiaryDetails, IfscData, UpiData } from './pocTypes';

/** The longest name that a payee can have. */
export const MAX_NAME_LENGTH = 50;

export const SelectorsUtils = {
  // A name that isn't text leaves the key out, since spreading false adds nothing; one of 60
  // letters is cut to 50.
  getBeneficiaryDetails: (
    name: unknown,
    isUpi: boolean,
    { upiId }: Pick<UpiData, 'upiId'>,
    { code }: Pick<IfscData, 'code'>,
    accountNumber: string,
  ): BeneficiaryDetails => ({
    landlordInformation: {
      ...(typeof name === 'string' && { name: name.slice(0, MAX_NAME_LENGTH) }),
      ...(isUpi
        ? { upi: upiId, accountType: accountType.upi }
        : { ifscCode: code, accountNumber, accountType: accountType.bankTransfer }),
    },
  }),
};
