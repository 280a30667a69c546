/*
 * Lets the payer choose between bank account and UPI and shows the matching form. The choice lives
 * in the store: the toggle dispatches it, and the selector brings it back to pick the form.
 */
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onboardingSwitchToBankAccount, onboardingSwitchToUpi } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { AccountTypeToggle } from './AccountTypeToggle';
import { BankAccountForm, UpiForm, type PayeeFieldsProps } from './PayeeFields';
import { UpiLimitNotice } from './UpiLimitNotice';

/** Whom the payer pays, and where to. */
export const PayeeSection = (props: PayeeFieldsProps) => {
  const dispatch = useDispatch();
  const isUpi = useSuiteSelector(POCSelectors.getIsSelectedAccountTypeAsUpi);
  // The two forms are different component types, so switching unmounts one and mounts the other.
  // The new form starts with fresh refs and runs its opening steps again.
  const Form = isUpi ? UpiForm : BankAccountForm;
  return (
    <>
      <AccountTypeToggle
        onBankAccountOptionPress={() => dispatch(onboardingSwitchToBankAccount())}
        onUpiOptionPress={() => dispatch(onboardingSwitchToUpi())}
      />
      <UpiLimitNotice />
      <Form {...props} />
    </>
  );
};
