import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onboardingSwitchToBankAccount, onboardingSwitchToUpi } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { AccountTypeToggle } from './AccountTypeToggle';
import { BankAccountForm, UpiForm, type PayeeFieldsProps } from './PayeeFields';
import { getIsTooMuchForUpi, MAX_UPI_AMOUNT } from './payeeRules';

/** Whom the payer pays, and where to. */
export const PayeeSection = (props: PayeeFieldsProps) => {
  const dispatch = useDispatch();
  const isUpi = useSuiteSelector(POCSelectors.getIsSelectedAccountTypeAsUpi);
  const isTooMuch = useSuiteSelector(getIsTooMuchForUpi);
  const Form = isUpi ? UpiForm : BankAccountForm;
  return (
    <>
      <AccountTypeToggle
        onBankAccountOptionPress={() => dispatch(onboardingSwitchToBankAccount())}
        onUpiOptionPress={() => dispatch(onboardingSwitchToUpi())}
      />
      {isTooMuch && (
        <RoleText accessibilityRole="alert" style={styles.notice} tone="danger">
          {`A UPI ID takes up to ${getFormattedPrice(MAX_UPI_AMOUNT, true, false)}. Pay to a bank account, or change the amount.`}
        </RoleText>
      )}
      <Form {...props} />
    </>
  );
};

const styles = StyleSheet.create({ notice: { marginBottom: 16 } });
