/*
 * Draws the whole login: the fields of the current step, one main button and, on the phone step,
 * the way in by WhatsApp. `useLogin` supplies the step and does the submitting, while the button's
 * title and the check for missing input come from the store through `LoginCtaSelectors`. The
 * fields and the button share one `submit`, so the same check holds for both.
 */
import { View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { LOGIN_STEPS } from './AuthSelectors';
import { CodeStep } from './CodeStep';
import { LOGIN_MODAL_IDS } from './LOGIN_MODAL_IDS';
import { LoginCtaSelectors } from './LoginCtaSelectors';
import { loginModalStyles } from './loginModalStyles';
import { PhoneStep } from './PhoneStep';
import { useLogin } from './useLogin';
import { askByWhatsApp } from './whatsAppLogin';

interface LoginFormProps {
  /** Called once the person and their profile are known. Whoever shows the form takes it away then. */
  onLoggedIn: () => void;
  /** The button's words for a step, in place of "Send OTP" and "Login". */
  getCtaText?: (step: number) => string;
  /** Of the page around it. */
  horizontalPadding?: number;
}

/** Logging in with a phone number, on a dark page or sheet. */
export const LoginForm = ({ onLoggedIn, getCtaText, horizontalPadding }: LoginFormProps) => {
  // Serves only the WhatsApp way, which is dispatched as an action and doesn't go through `login`.
  const dispatch = useSuiteDispatch();
  const login = useLogin(onLoggedIn);
  const title = useSuiteSelector(LoginCtaSelectors.getLoginButtonTitle);
  const isSomethingMissing = useSuiteSelector(LoginCtaSelectors.getIsButtonDisabledForLogin);
  const isKeyboardVisible = useIsKeyboardVisible();
  // Made on each render, as the layout depends on the step and on whether the keyboard is up.
  const styles = loginModalStyles({ horizontalPadding, step: login.step, isKeyboardVisible });

  const submit = (): void => {
    // The same flag disables the button, but a field can be submitted from the keyboard too, and
    // there this check alone stops an incomplete form.
    if (!isSomethingMissing) login.submit();
  };

  // Every step but the phone's gets `CodeStep`. Both take the same props, and as they are
  // different components, nothing kept inside one carries over to the other.
  const Step = login.step === LOGIN_STEPS.PHONE ? PhoneStep : CodeStep;
  // The key on the main button makes React mount a new one at each step. Its title is the store's
  // when `getCtaText` is left out or returns undefined.
  return (
    <DarkLook value>
      <View style={styles.container}>
        <Step login={login} onSubmit={submit} styles={styles} />
        <PrimaryButton
          key={login.step}
          disabled={isSomethingMissing}
          isBusy={login.isBusy}
          onPress={submit}
          style={styles.cta}
          testID={LOGIN_MODAL_IDS.MODAL_CTA}
          title={getCtaText?.(login.step) ?? title}
        />
        {login.step === LOGIN_STEPS.PHONE && (
          <PressArea
            disabled={login.isBusy}
            hitSlop={8}
            onPress={() => dispatch(askByWhatsApp())}
            style={styles.whatsApp}
            testID={LOGIN_MODAL_IDS.WHATSAPP_LOGIN_BUTTON}
          >
            <RoleText tone="accent">{BUTTONS_TXT.LOGIN_WITH_WHATSAPP}</RoleText>
          </PressArea>
        )}
      </View>
    </DarkLook>
  );
};
