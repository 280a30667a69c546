import { reqStatus } from '@tavreno/common/shared/constants/requestStates';

interface AccountFields {
  isUpi?: boolean;
  upi?: { readonly upiId?: string; readonly upiName?: string } | null;
  accountNumber?: string | null;
  ifsc?: { readonly code?: string; readonly address?: string } | null;
}

const verified = { status: reqStatus.success };

/** A known payee's UPI id or bank account: it has been paid before, so it counts as checked. */
export const parseUPIAcctDetailsData = ({ isUpi, upi, accountNumber, ifsc }: AccountFields) =>
  isUpi
    ? { upi: { upiId: upi?.upiId || null, upiName: upi?.upiName || null, ...verified } }
    : {
        bankDetails: {
          accountNumber: accountNumber || null,
          ifsc: { code: ifsc?.code || null, address: ifsc?.address || null, ...verified },
        },
      };

/** The last four digits tell an account to who knows it. */
export const getMaskedAccountNumber = (accountNumber: string | number | null | undefined): string => {
  const digits = String(accountNumber ?? '');
  return digits.slice(0, -4).replace(/./g, 'X') + digits.slice(-4);
};
