/*
 * Shows two password inputs, the rules for the first, and whether the second agrees with it. No
 * text is held here: the pair comes from the parent, and an edit goes back through onChange. The
 * component only displays what is met; whether the form may go on is the parent's decision.
 */
import { StyleSheet, View } from 'react-native';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PASSWORD_RULES, type NewPassword } from './passwordRules';
import { PasswordRuleRow } from './PasswordRuleRow';

interface NewPasswordFieldsProps {
  value: NewPassword;
  /**
   * Gets the whole new pair, with the untouched half copied from value, so the parent can store it
   * as it comes.
   */
  onChange: (value: NewPassword) => void;
  /** Somebody has tried to go on: what is missing shows red. */
  isChecked: boolean;
  isBusy: boolean;
  /**
   * Called from the keyboard of the second field; the first field doesn't submit.
   */
  onSubmit: () => void;
}

const {
  CONFIRM_NEW_PASSWORD_PLACEHOLDER,
  ENTER_NEW_PASSWORD_PLACEHOLDER,
  ERROR_MESSAGE_PASSWORD,
  PASSWORD_MATCHED,
} = SELLER_CONSTANTS;

/** A new password, twice, with the rules that it has to follow. */
export const NewPasswordFields = ({
  value,
  onChange,
  isChecked,
  isBusy,
  onSubmit,
}: NewPasswordFieldsProps) => {
  const { password, confirmation } = value;
  // Two empty fields are the same as well, so the last row waits until both hold text. From then
  // on it doesn't wait for isChecked: 'abcd' against 'abc' shows the error while the rest is still
  // being typed.
  const isSame = password === confirmation;
  return (
    <View style={styles.fields}>
      <LoginInputBox
        blurOnSubmit={false}
        editable={!isBusy}
        // The rules below say what is wrong.
        ignoreValidation
        onChangeText={(text) => onChange({ ...value, password: text })}
        placeholder={ENTER_NEW_PASSWORD_PLACEHOLDER}
        resourceId="newPassword"
        showEyeForSecureEntry
        type="password"
        value={password}
      />
      <View style={styles.rules}>
        {PASSWORD_RULES.map(({ text, rules }) => {
          // A row may stand for several rules and is met only when every one of them passes. An
          // unmet row stays quiet until isChecked is true.
          const isMet = rules.every((rule) => rule.test(password));
          return <PasswordRuleRow key={text} error={isChecked && !isMet} text={text} valid={isMet} />;
        })}
      </View>
      <LoginInputBox
        editable={!isBusy}
        ignoreValidation
        onChangeText={(text) => onChange({ ...value, confirmation: text })}
        onSubmitEditing={onSubmit}
        placeholder={CONFIRM_NEW_PASSWORD_PLACEHOLDER}
        resourceId="confirmPassword"
        showEyeForSecureEntry
        type="password"
        value={confirmation}
      />
      {password !== '' && confirmation !== '' && (
        <PasswordRuleRow
          error={!isSame}
          text={isSame ? PASSWORD_MATCHED : ERROR_MESSAGE_PASSWORD}
          valid={isSame}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ fields: { rowGap: 12 }, rules: { rowGap: 4 } });
