import type { SuiteState } from '../../shared/state/SuiteState';
import { getCurrentPayment } from '../payment/currentPayment';
import { accountType } from '../state/accountType';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { PocOrderDetail } from '../state/pocTypes';

/** Where the payee gets the money. What isn't theirs is empty. */
export interface AccountInformation {
  readonly upi: string;
  readonly accountNumber?: string;
  readonly ifscCode?: string;
  readonly accountType: 'UPI' | 'BANK_TRANSFER';
}

export const getCheckBeneficiaryPanVerifiedBody = (
  state: SuiteState,
  paymentFlow?: PocPaymentFlow,
): { accountInformation: AccountInformation } => {
  const { payeeAccount } = getCurrentPayment(state, {
    paymentFlow,
    // The checkout may still hold the payment before this one.
    orderDetail: POCSelectors.getLastOngoingOrderDetail(state) as PocOrderDetail,
  });
  return {
    accountInformation:
      payeeAccount.accountType === accountType.upi
        ? { upi: payeeAccount.upi ?? '', accountNumber: '', ifscCode: '', accountType: accountType.upi }
        : {
            upi: '',
            accountNumber: payeeAccount.accountNumber || undefined,
            ifscCode: payeeAccount.ifscCode || undefined,
            accountType: accountType.bankTransfer,
          },
  };
};

/** Tells payees apart: two banks can have the same account number. */
export const getKeyFromAccountInformation = ({
  upi,
  accountNumber = '',
  ifscCode = '',
  accountType: type,
}: AccountInformation): string =>
  (type === accountType.bankTransfer ? `${accountNumber}_${ifscCode}` : upi).toLowerCase();

/** Files something under its payee. */
export const getUpdatedPanDetailsObj = <Details>(
  details: Readonly<Record<string, Details>>,
  account: AccountInformation,
  value: Details,
): Readonly<Record<string, Details>> => ({ ...details, [getKeyFromAccountInformation(account)]: value });
