/*
 * Takes a new bank account for a payout that came back, and sends it once the number is typed
 * twice alike and its IFSC code is found. A complete code is looked up through the store, and the
 * answer counts only for the code now in the field. Sending gives a promise: success hides the
 * sheet, a refusal frees the button again and shows why. Closing the sheet clears what the store
 * kept for it.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useHideOwnModal } from '../../payrent/modal/useHideOwnModal';
import { ZeroPayoutActions, type TransactionId } from '../../payrent/payouts/ZeroPayoutActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { transactionStrings } from '../transactionStrings';

const IFSC_LENGTH = 11;
const LONGEST_NUMBER = 24;

/**
 * Strips first and cuts afterwards, so spaces in a pasted number don't use up the 24 places: '12
 * 34-5' becomes '12345'.
 */
const digitsOf = (typed: string): string => typed.replace(/\D/g, '').slice(0, LONGEST_NUMBER);

/**
 * From the state of the lookup to that of the field; only failure has another name there.
 */
const FIELD_STATUS = { pending: 'pending', success: 'success', failure: 'error' } as const;

/** Another account for a payee whose bank has sent the money back. */
export const NewAccountSheet = ({ transactionUuid }: { transactionUuid: TransactionId }) => {
  const dispatch = useDispatch();
  const hide = useHideOwnModal();
  const { bottom } = useDeviceInsets();
  const found = useSuiteSelector(({ zeroPayoutFailure }) => zeroPayoutFailure.ifsc);
  const [accountNumber, setAccountNumber] = useState('');
  const [repeated, setRepeated] = useState('');
  const [ifscCode, setIfscCode] = useState('');
  const [error, setError] = useState('');
  const [isSending, setSending] = useState(false);

  const isWhole = validationMap('newValidIfsc')(ifscCode);
  // Asks only when the code passes the check, not at every key. Changing one whole code to another
  // asks again.
  useEffect(() => {
    if (isWhole) dispatch(ZeroPayoutActions.ifscCodeNew({ ifscCode }));
  }, [dispatch, ifscCode, isWhole]);
  // Clears on unmount, so the next sheet doesn't start with this one's lookup. The void drops what
  // dispatch returns, as a cleanup should return nothing.
  useEffect(() => () => void dispatch(ZeroPayoutActions.unsetNewBankAccountDetails()), [dispatch]);

  // The answer carries its code: a late one for a code that was since changed is not taken for the
  // new one.
  const isFound = isWhole && found.status === 'success' && found.code === ifscCode;
  // Complains only once the repeat departs from the number. Against 12345, 123 is still fine,
  // while 124 and 123456 are errors.
  const isDifferent = repeated !== '' && !accountNumber.startsWith(repeated);
  // Here the repeat must be equal, so an unfinished 123 shows no error but keeps the button
  // disabled.
  const isReady = validationMap('accountNumber')(accountNumber) && repeated === accountNumber && isFound;

  const submit = (): void => {
    Keyboard.dismiss();
    setSending(true);
    setError('');
    const account = { transactionUuid, accountNumber, ifscCode };
    // After a success isSending stays true, so the button remains busy while the sheet goes away.
    createPromiseDispatch(ZeroPayoutActions.validateAccountDetails, dispatch, account).then(
      () => hide(),
      (refusal: unknown) => {
        setSending(false);
        // A dropped request is no refusal: the button is freed, but no message appears.
        if (refusal instanceof RequestDropped) return;
        // Prefers the message in the answer's body, and falls back to the common one when that has
        // no text.
        setError(textOf(fieldsOf(fieldsOf(refusal).response).message) || API_ERROR_MSG.COMMON_ERROR);
      },
    );
  };

  // Shared by both number fields, so they keep the same keyboard and type.
  const number = { keyboardType: 'number-pad', type: 'accountNumber' } as const;
  // With 'handled', a press on the button works while the keyboard is up instead of only closing
  // it. The code's field shows no lookup state until the code is whole. Its retry dispatches the
  // lookup directly, because the effect wouldn't run again for an unchanged code.
  return (
    <ScrollView
      contentContainerStyle={[styles.sheet, { paddingBottom: 24 + bottom }]}
      keyboardShouldPersistTaps="handled"
      testID="newAccountSheet"
    >
      <RoleText kind="heading">{transactionStrings.accountTitle}</RoleText>
      <RoleText tone="quiet">{transactionStrings.accountReason}</RoleText>
      <PocTextInputV2
        {...number}
        errorText={strings.enterValidBankAcoountNos}
        ignoreValidation={accountNumber === ''}
        onChangeText={(typed) => setAccountNumber(digitsOf(typed))}
        placeholder={strings.bankAccountNumber}
        resourceId="newAccountNumber"
        value={accountNumber}
      />
      <PocTextInputV2
        {...number}
        errorText={strings.accNumDoNotMatch}
        ignoreValidation
        onChangeText={(typed) => setRepeated(digitsOf(typed))}
        placeholder={strings.reenterBankAccountNos}
        resourceId="newAccountRepeated"
        showRetry={false}
        status={isDifferent ? 'error' : undefined}
        value={repeated}
      />
      <PocTextInputV2
        address={isFound ? (found.address ?? '') : ''}
        autoCapitalize="characters"
        errorText={strings.enterValidIfsc}
        ignoreValidation={ifscCode === ''}
        onChangeText={(typed) => setIfscCode(typed.replace(/\s/g, '').toUpperCase().slice(0, IFSC_LENGTH))}
        onRetry={() => dispatch(ZeroPayoutActions.ifscCodeNew({ ifscCode }))}
        placeholder={strings.ifscCode}
        resourceId="newAccountIfsc"
        status={isWhole ? FIELD_STATUS[found.status] : undefined}
        type="ifsc"
        value={ifscCode}
      />
      {error !== '' && (
        <RoleText accessibilityRole="alert" tone="danger">
          {error}
        </RoleText>
      )}
      <PrimaryButton
        disabled={!isReady}
        isBusy={isSending}
        onPress={submit}
        testID="newAccountSubmit"
        title={transactionStrings.tryAccount}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ sheet: { gap: 12, paddingHorizontal: 24 } });
