/*
 * Shows a form with an email address and a message, and sends both to support with a subject made
 * from the order's id. `submit` checks the fields, dispatches the question as a promise, and goes
 * back once that resolves. The fields live in the component's own state, so a failed attempt
 * leaves them as they were and only frees the button for another try. Errors are worked out on
 * every render but stay hidden until the first attempt to send.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useNavigation, type RouteProp } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { createPromiseDispatch, type Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { submitSupportForm } from '../payrent/support/supportActions';
import { UserSelectors } from '../shared/selectors/UserSelectors';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../shared/SuiteRoutes';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import { transactionStrings } from './transactionStrings';

type Question = { message: string; email_id: string; subject: string; orderTypeId: number };

/**
 * Widened to any string as key, with undefined as a possible result, because the service's name
 * comes from the route and may not be in the table. `submit` then sends 1 as the order type.
 */
const services: Readonly<Record<string, number | undefined>> = veltoHooksConfig;
/**
 * `createPromiseDispatch` calls this with the question plus the fields of `Waiting`; both must
 * reach the action, or the promise could not be settled.
 */
const send = (question: Question & Waiting) => submitSupportForm({ ...question });

interface FieldProps {
  label: string;
  error: string;
  value: string;
  onChangeText: (text: string) => void;
  isLong?: boolean;
  testID: string;
}

/**
 * `value`, `onChangeText` and `testID` reach the input through the spread, which comes first so
 * that the props written after it win. The label is also the accessibility label, since a
 * placeholder vanishes once something is typed. A non-empty error colours the border and adds the
 * alert below.
 */
const Field = ({ label, error, isLong = false, ...input }: FieldProps) => {
  const { card, line, danger, text, quiet } = useRoles();
  return (
    <View style={styles.field}>
      <TextInput
        {...input}
        accessibilityLabel={label}
        autoCapitalize={isLong ? 'sentences' : 'none'}
        keyboardType={isLong ? 'default' : 'email-address'}
        multiline={isLong}
        placeholder={label}
        placeholderTextColor={quiet}
        style={[
          styles.input,
          isLong && styles.long,
          { backgroundColor: card, borderColor: error ? danger : line, color: text },
        ]}
      />
      {error !== '' && (
        <RoleText accessibilityRole="alert" kind="note" tone="danger">
          {error}
        </RoleText>
      )}
    </View>
  );
};

/** A question to our support about a payment. What was written stays until it has been sent. */
export const SupportForm = ({ route }: { route: RouteProp<SuiteRoutes, 'supportForm'> }) => {
  const { orderId, serviceName = '' } = route.params;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { tint, accent } = useRoles();
  const phone = useSuiteSelector(UserSelectors.getUserPhoneNos);
  // The stored address is only the starting value. The selector runs on each render, but
  // `useState` ignores later results, so a change in the store can't overwrite what the user has
  // typed.
  const [email, setEmail] = useState(useSuiteSelector(UserSelectors.getEmail) ?? '');
  const [message, setMessage] = useState('');
  // Turns true at the first attempt and stays so. From then on an error disappears as soon as its
  // field is corrected, with no second press.
  const [isAsked, setAsked] = useState(false);
  const [isSending, setSending] = useState(false);
  // Derived, not stored, so they can't lag behind the fields. A message of spaces alone counts as
  // empty, but one that passes is sent as it was typed, not trimmed.
  const errors = {
    email: isValidEmail(email) ? '' : payRentStrings.pleaseEnterValidEmail,
    message: message.trim() ? '' : payRentStrings.pleaseEnterAMessage,
  };

  // `setAsked` must run before the early return, otherwise a refused attempt would show no reason.
  // The errors read here belong to the render that made this handler, and so match what is on the
  // screen.
  const submit = (): void => {
    setAsked(true);
    if (errors.email || errors.message) return;
    // Set back only on failure. After success the button stays busy while the screen goes back, so
    // the same question isn't offered for sending again.
    setSending(true);
    createPromiseDispatch(send, dispatch, {
      message,
      email_id: email,
      subject: transactionStrings.about(orderId),
      orderTypeId: services[serviceName] ?? 1,
    }).then(
      () => backPress(navigation),
      () => setSending(false),
    );
  };

  return (
    <Screen contentStyle={styles.page} testID="supportFormScreen" title={transactionStrings.support}>
      <View style={[styles.mark, { backgroundColor: tint }]}>
        <CircleHelp color={accent} size={24} />
      </View>
      <RoleText style={styles.centred}>{payRentStrings.pleaseDescribeIssueYouAreFacing}</RoleText>
      {phone !== '' && (
        <RoleText style={styles.centred} tone="quiet">{`${payRentStrings.phoneNos}: ${phone}`}</RoleText>
      )}
      <Field
        error={isAsked ? errors.email : ''}
        label={payRentStrings.emailId}
        onChangeText={setEmail}
        testID="supportFormEmail"
        value={email}
      />
      <Field
        error={isAsked ? errors.message : ''}
        isLong
        label={payRentStrings.writeHere}
        onChangeText={setMessage}
        testID="supportFormMessage"
        value={message}
      />
      <PrimaryButton
        isBusy={isSending}
        onPress={submit}
        testID="supportFormSubmit"
        title={transactionStrings.send}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 24, paddingTop: 16 },
  mark: {
    width: 40,
    height: 40,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  centred: { textAlign: 'center' },
  field: { gap: 4 },
  input: { ...TEXT_STYLES.body, minHeight: 48, padding: 14, borderWidth: 1, borderRadius: 10 },
  long: { minHeight: 119, textAlignVertical: 'top' },
});
