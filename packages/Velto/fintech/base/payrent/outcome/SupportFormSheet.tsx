import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { createPromiseDispatch, type Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { UserSelectors } from '../../shared/selectors/UserSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import { useHideOwnModal } from '../modal/useHideOwnModal';
import { submitSupportForm } from '../support/supportActions';
import { outcomeStrings } from './outcomeStrings';

interface SupportFormSheetProps {
  /** What the payer read before. */
  error: string;
  serviceName?: string;
  transactionId?: string;
}

const services: Readonly<Record<string, number>> = veltoHooksConfig;

const send = (form: { message: string; email_id: string; subject: string; orderTypeId: number } & Waiting) =>
  submitSupportForm({ ...form });

/** A question to our support. What was written stays until it has been sent. */
export const SupportFormSheet = ({ error, serviceName = '', transactionId }: SupportFormSheetProps) => {
  const dispatch = useDispatch();
  const hide = useHideOwnModal();
  const { bottom } = useDeviceInsets();
  const { inset, text, quiet } = useRoles();
  const phone = useSuiteSelector(UserSelectors.getUserPhoneNos);
  const knownEmail = useSuiteSelector(UserSelectors.getEmail);
  const [email, setEmail] = useState(knownEmail ?? '');
  const [message, setMessage] = useState('');
  const [isSending, setSending] = useState(false);

  const submit = (): void => {
    if (!isValidEmail(email)) return void dispatch(showNewToast(payRentStrings.pleaseEnterValidEmail));
    if (!message.trim()) return void dispatch(showNewToast(payRentStrings.pleaseEnterAMessage));
    setSending(true);
    const form = {
      message,
      email_id: email,
      subject: transactionId ? `${error} (${outcomeStrings.transaction(transactionId)})` : error,
      orderTypeId: services[serviceName] ?? 1,
    };
    createPromiseDispatch(send, dispatch, form).then(
      () => hide(),
      () => setSending(false),
    );
  };

  return (
    <ScrollView
      contentContainerStyle={[styles.sheet, { paddingBottom: 24 + bottom }]}
      keyboardShouldPersistTaps="handled"
      testID="supportForm"
    >
      <RoleText kind="heading">{outcomeStrings.writeToSupport}</RoleText>
      <RoleText tone="quiet">{error}</RoleText>
      {phone !== '' && (
        <View style={styles.row}>
          <RoleText tone="quiet">{payRentStrings.phoneNos}</RoleText>
          <RoleText>{phone}</RoleText>
        </View>
      )}
      <PocTextInputV2
        errorText={payRentStrings.pleaseEnterValidEmail}
        onChangeText={setEmail}
        placeholder={payRentStrings.emailId}
        resourceId="supportEmail"
        type="mail"
        value={email}
      />
      <TextInput
        accessibilityLabel={outcomeStrings.yourMessage}
        multiline
        onChangeText={setMessage}
        placeholder={payRentStrings.pleaseDescribeIssueYouAreFacing}
        placeholderTextColor={quiet}
        style={[styles.message, { backgroundColor: inset, color: text }]}
        testID="supportMessage"
        value={message}
      />
      <PrimaryButton
        isBusy={isSending}
        onPress={submit}
        testID="supportSubmit"
        title={payRentStrings.submit}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  message: { ...TEXT_STYLES.body, minHeight: 112, padding: 12, borderRadius: 8, textAlignVertical: 'top' },
});
