/*
 * Collects the number, the name and, where the document needs it, the birthday of its owner, and
 * sends them to be verified. The name and its validity live in the store; the number, birthday,
 * error and busy state live here and go with the form. The answer comes back through a callback,
 * which ends the busy state, shows the message and passes the status on to the parent.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatDate, formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { DocumentFormField, isAsConfigured } from '../documents/DocumentFormField';
import { inComponentKeys } from '../state/formComponents';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { submitKycDetails, type KycStatus } from '../support/supportActions';
import type { KycOption } from './kycOptions';
import { kycStrings } from './kycStrings';

/**
 * Sets the latest birthday the calendar offers, so nobody younger can be picked.
 */
const ADULT = 18;

/**
 * Keeps the month and day of today. On 29 February, 18 years ago has no such day, and the date
 * rolls on to 1 March.
 */
const yearsAgo = (years: number): Date => {
  const date = new Date();
  date.setFullYear(date.getFullYear() - years);
  return date;
};

interface KycFormProps {
  option: KycOption;
  /**
   * Called for every answer, also a refusal; the form shows the message itself.
   */
  onAnswer: (status: KycStatus, message?: string) => void;
}

/** What one kind of document says of its owner. */
export const KycForm = ({ option, onAnswer }: KycFormProps) => {
  const { type, numberLabel, pattern, needsBirthday } = option;
  const dispatch = useDispatch();
  const { line } = useRoles();
  const calendar = useRef<DatePickerHandle>(null);
  const name = useSuiteSelector(POCSelectors.getKycName);
  const isNameValid = useSuiteSelector(POCSelectors.getIsKycNameValid);
  const [number, setNumber] = useState('');
  const [birthday, setBirthday] = useState<Date>();
  const [error, setError] = useState('');
  const [isSending, setSending] = useState(false);

  // The field and the check for the button use this same object, so both judge the number by one
  // pattern.
  const numberField = {
    fieldName: 'kyc_number',
    placeholder: numberLabel,
    errorMessage: kycStrings.wrongNumber,
    type: 'default',
    validation: pattern,
  };
  // The birthday counts only for documents that need it. Without it the button stays disabled even
  // if the rest is right.
  const isWhole = isNameValid && isAsConfigured(numberField, number) && (!needsBirthday || birthday);

  const keepName = (value: string): void => {
    // The first character must be a letter from a to z; letters, spaces, dots and apostrophes may
    // follow. "Ann O." passes, while an empty text, a leading space or a hyphen does not.
    const isValid = /^[a-z][a-z .']*$/i.test(value);
    // A wrong name is stored as well, so the field keeps what was typed and only the validity
    // holds the button back.
    dispatch(POCActions.updateInputValue({ component: inComponentKeys.kycName, value, isValid }));
  };
  // An answer without a message clears the error line.
  const callback = (status: KycStatus, message = ''): void => {
    setSending(false);
    setError(message);
    onAnswer(status, message);
  };
  const submit = (): void => {
    Keyboard.dismiss();
    setSending(true);
    setError('');
    // The number is cleaned only here: "ab-12 34" is sent as "AB1234", while the field keeps what
    // was typed. Spreading false adds nothing, so dateOfBirth is absent where no birthday is
    // needed.
    dispatch(
      submitKycDetails({
        callback,
        type,
        number: number.replace(/[\s-]/g, '').toUpperCase(),
        name: name.trim(),
        ...(needsBirthday && { dateOfBirth: formatDate(birthday) }),
      }),
    );
  };

  return (
    <View style={styles.form} testID="kycForm">
      <DocumentFormField
        formField={numberField}
        onChangeText={(_field, text) => setNumber(text)}
        value={number}
      />
      <PocTextInputV2
        autoCapitalize="words"
        errorText={kycStrings.wrongName}
        ignoreValidation={name === ''}
        onChangeText={keepName}
        placeholder={kycStrings.name}
        resourceId="kyc_name"
        type="name"
        value={name}
      />
      {needsBirthday && (
        <PressArea
          onPress={() => {
            Keyboard.dismiss();
            // Opens at the birthday already picked, or else 30 years back, which lies within the
            // limit of 18.
            calendar.current?.show(birthday ?? yearsAgo(30));
          }}
          style={[styles.birthday, { borderColor: line }]}
          testID="kyc_birthday"
        >
          <RoleText tone={birthday ? 'text' : 'quiet'}>
            {birthday ? formatTimeStampToDate(birthday) : kycStrings.birthday}
          </RoleText>
        </PressArea>
      )}
      {error ? (
        <RoleText accessibilityRole="alert" tone="danger">
          {error}
        </RoleText>
      ) : null}
      <PrimaryButton
        disabled={!isWhole}
        isBusy={isSending}
        onPress={submit}
        testID="kyc_submit"
        title={kycStrings.verify}
      />
      <DatePickerModal
        ref={calendar}
        maximumDate={yearsAgo(ADULT)}
        onDateSelect={setBirthday}
        showPocButtons
        theme="dark"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: 12 },
  birthday: { minHeight: 48, justifyContent: 'center', borderBottomWidth: 1 },
});
