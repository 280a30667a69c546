/*
 * Takes an account number in two fields and marks the second when it does not match the first.
 * Both texts live in the store and come back through selectors, and each keystroke is cleaned
 * before it is dispatched, so the fields show only what was stored. The one local state is whether
 * the second field has focus, which decides how strictly the two are compared. Moving on from a
 * field is left to the callbacks of the parent.
 */
import { useState, type Ref } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { updateAccountNos, updateReEnterAccountNos } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

const LONGEST_NUMBER = 24;

/**
 * Strips before it cuts, so spaces and dashes in a pasted number do not use up the 24 places: "12
 * 34-56" becomes "123456". Digits past the 24th are dropped silently.
 */
const cleanNumber = (typed: string): string => typed.replace(/\D/g, '').slice(0, LONGEST_NUMBER);

interface AccountNumberInputProps {
  /**
   * Arrives as an ordinary prop, without forwardRef.
   */
  ref?: Ref<FieldControl>;
  repeatRef: Ref<FieldControl>;
  onAcctChangeSubmitEditing: () => void;
  onReAccountSubmitEditing: () => void;
}

/** The payee's account number, written twice: money sent to a wrong one is hard to get back. */
export const AccountNumberInput = ({
  ref,
  repeatRef,
  onAcctChangeSubmitEditing,
  onReAccountSubmitEditing,
}: AccountNumberInputProps) => {
  const dispatch = useDispatch();
  const number = useSuiteSelector(POCSelectors.getAcctNumber);
  const repeated = useSuiteSelector(POCSelectors.getReEnteredAcctNumber);
  // With 12345 above, a repeat of 123 is fine while the field has focus, as it is a prefix, and
  // becomes an error on blur. 129 is wrong at once. An empty repeat is no error in either state.
  const [isRepeating, setRepeating] = useState(false);
  // While it is written, only a digit that differs is wrong.
  const isDifferent = isRepeating ? !number.startsWith(repeated) : repeated !== '' && repeated !== number;
  // blurOnSubmit is off so that the keyboard does not drop and rise again between the fields.
  const common = { blurOnSubmit: false, keyboardType: 'number-pad', returnKeyType: 'next' } as const;
  return (
    <View>
      <PocTextInputV2
        {...common}
        ref={ref}
        errorText={otherServicesStrings.enterValidBankAcoountNos}
        ignoreValidation={number === ''}
        onChangeText={(typed) => dispatch(updateAccountNos(cleanNumber(typed)))}
        onSubmitEditing={onAcctChangeSubmitEditing}
        placeholder={otherServicesStrings.bankAccountNumber}
        resourceId={FENDLOW_FORM_TEST_IDS.RP_MAIN_INPUT}
        type="accountNumber"
        value={number}
      />
      <PocTextInputV2
        {...common}
        ref={repeatRef}
        errorText={otherServicesStrings.accNumDoNotMatch}
        ignoreValidation
        onBlur={() => setRepeating(false)}
        onChangeText={(typed) => dispatch(updateReEnterAccountNos(cleanNumber(typed)))}
        onFocus={() => setRepeating(true)}
        onSubmitEditing={onReAccountSubmitEditing}
        placeholder={otherServicesStrings.reenterBankAccountNos}
        resourceId={FENDLOW_FORM_TEST_IDS.RP_REACCOUNT_INPUT}
        showRetry={false}
        status={isDifferent ? 'error' : undefined}
        type="accountNumber"
        value={repeated}
      />
    </View>
  );
};
