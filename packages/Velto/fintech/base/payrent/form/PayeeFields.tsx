/*
 * Two interchangeable forms for the payee, one for a bank account and one for a UPI id. Each holds
 * refs to its fields and passes the focus along when the keyboard's submit key is pressed, until
 * the last field calls `onDone`. Both share `useOpenedForm`, which handles the first focus and the
 * tracking. The forms hold no typed values themselves; those belong to the inputs.
 */
import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { EA, EC } from '../shared/payRentEvents';
import { POCSelectors } from '../state/POCSelectors';
import { AccountNumberInput } from './AccountNumberInput';
import { IfscInput } from './IfscInput';
import { NameInput } from './NameInput';
import { UpiIdInput } from './UpiIdInput';
import { useFocusOnEntry } from './useFocusOnEntry';

export interface PayeeFieldsProps {
  /** The keyboard's "done" in the last field. */
  onDone?: () => void;
  /** Whether the keyboard opens by itself. */
  autoFocus?: boolean;
}

/**
 * Both forms give the recipient's name the same test id, so a test finds it whichever is shown.
 */
const { RU_PAYMENT_FROM_BENEFICIARY_NAME_TEXT_INPUT: NAME_ID } = FENDLOW_FORM_TEST_IDS;

/** Once the field that is left shows what was typed last: it is judged by that. */
const goTo = (field: RefObject<FieldControl | null>): void =>
  void requestAnimationFrame(() => field.current?.focus());

/**
 * What the two forms have in common on opening. `first` has to be the ref of the form's top field,
 * as that is the one to get the focus.
 */
const useOpenedForm = (first: RefObject<FieldControl | null>, autoFocus: boolean): void => {
  const isFocused = useIsFocused();
  useFocusOnEntry(first, autoFocus);
  // Tracks on mount when the screen is in front, and again each time the screen comes back to the
  // front. Losing the focus runs the effect too, but sends nothing.
  useEffect(() => {
    if (isFocused) trackEvent(EC.ACCOUNT_SCREEN, EA.OPENED);
  }, [isFocused]);
};

/** A payee with a bank account. */
export const BankAccountForm = ({ onDone, autoFocus = true }: PayeeFieldsProps) => {
  // The submit key leads from the number to its repetition, then to the bank code, the name and
  // finally `onDone`. The first two fields come from one component, so the second is reached
  // through `repeatRef`.
  const number = useRef<FieldControl>(null);
  const repeated = useRef<FieldControl>(null);
  const ifsc = useRef<FieldControl>(null);
  const name = useRef<FieldControl>(null);
  useOpenedForm(number, autoFocus);
  return (
    <View style={styles.fields}>
      <AccountNumberInput
        ref={number}
        onAcctChangeSubmitEditing={() => goTo(repeated)}
        onReAccountSubmitEditing={() => goTo(ifsc)}
        repeatRef={repeated}
      />
      <IfscInput ref={ifsc} onSubmitEditing={() => goTo(name)} />
      <NameInput
        ref={name}
        component="landlordName"
        onSubmitEditing={onDone}
        placeholder={otherServicesStrings.recipientName}
        testID={NAME_ID}
      />
    </View>
  );
};

/** A payee with a UPI id. Its owner's name fills the last field. */
export const UpiForm = ({ onDone, autoFocus = true }: PayeeFieldsProps) => {
  const id = useRef<FieldControl>(null);
  const name = useRef<FieldControl>(null);
  // The owner's name is passed on only after a successful check, so a name from a pending or
  // failed one doesn't fill the field.
  const { status, upiName } = useSuiteSelector(POCSelectors.getUpiData);
  useOpenedForm(id, autoFocus);
  return (
    <View style={styles.fields}>
      <UpiIdInput ref={id} onUpiChangeSubmitEditing={() => goTo(name)} />
      <NameInput
        ref={name}
        autoFillName={status === reqStatus.success ? upiName : undefined}
        component="landlordName"
        onSubmitEditing={onDone}
        placeholder={otherServicesStrings.recipientName}
        testID={NAME_ID}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fields: { gap: 4 } });
