import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import CircleQuestionMark from 'lucide-react-native/icons/circle-help';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { sendToSupport } from '../../payrent/support/sendToSupport';
import { UserSelectors } from '../../shared/selectors/UserSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { supportStrings } from '../supportStrings';
import { TextBox } from './TextBox';

interface SupportFormProps {
  navigation: StackNavigationProp<SuiteRoutes, 'supportForm'>;
  route: RouteProp<SuiteRoutes, 'supportForm'>;
}

/** A letter to our support about an order. What was written stays until it has been sent. */
export const SupportForm = ({ navigation, route }: SupportFormProps) => {
  const { orderId, serviceName } = route.params;
  const dispatch = useDispatch();
  const emailField = useRef<FieldControl>(null);
  const knownEmail = useSuiteSelector(UserSelectors.getEmail);
  const phone = useSuiteSelector(UserSelectors.getUserPhoneNos);
  const [email, setEmail] = useState(knownEmail ?? '');
  const [message, setMessage] = useState('');
  const [isChecked, setChecked] = useState(false);
  const [isSending, setSending] = useState(false);
  const isEmpty = message.trim() === '';

  const submit = (): void => {
    setChecked(true);
    emailField.current?.checkValidation();
    if (isEmpty || !isValidEmail(email)) return;
    setSending(true);
    sendToSupport(dispatch, { message, email, serviceName, subject: supportStrings.subject(orderId) }).then(
      () => navigation.isFocused() && navigation.goBack(),
      () => setSending(false),
    );
  };

  return (
    <Screen contentStyle={styles.form} title={payRentStrings.helpAndSupport}>
      <View style={styles.badge}>
        <CircleQuestionMark color={ROLES.light.accent} size={24} />
      </View>
      <View style={styles.texts}>
        <RoleText kind="heading" style={styles.centred}>
          {supportStrings.supportForm}
        </RoleText>
        <RoleText style={styles.centred} tone="quiet">
          {supportStrings.supportFormText}
        </RoleText>
        <RoleText kind="note" style={styles.centred} tone="quiet">
          {[supportStrings.subject(orderId), phone].filter(Boolean).join(' · ')}
        </RoleText>
      </View>
      <FormInput
        ref={emailField}
        errorText={payRentStrings.pleaseEnterValidEmail}
        onChangeText={setEmail}
        placeholder={payRentStrings.emailId}
        resourceId="supportFormEmail"
        type="mail"
        value={email}
      />
      <TextBox
        error={isChecked && isEmpty ? payRentStrings.pleaseEnterAMessage : undefined}
        height={119}
        label={supportStrings.yourMessage}
        onChangeText={setMessage}
        testID="supportFormMessage"
        value={message}
      />
      <PrimaryButton
        isBusy={isSending}
        onPress={submit}
        testID="supportFormSubmit"
        title={payRentStrings.submit}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  form: { rowGap: 24, paddingHorizontal: 24, paddingTop: 16 },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ROLES.light.page,
  },
  texts: { rowGap: 4 },
  centred: { textAlign: 'center' },
});
