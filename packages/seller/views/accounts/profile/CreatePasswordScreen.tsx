/*
 * Lets somebody whose password was generated set their own. The typed pair lives here and
 * NewPasswordFields edits it; save checks it by the shared rules, opens an attempt, and dispatches
 * the change with a callback. The screen is left only when that callback reports success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { changePassword } from '@tavreno/common/domain/accounts/accountActions';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { NewPasswordFields } from '../password/NewPasswordFields';
import { isPasswordRight, NO_PASSWORD } from '../password/passwordRules';

interface CreatePasswordProps {
  /**
   * Just what leaving needs, so any navigator with these two methods will do.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
}

/** Takes a password of one’s own from who has only the one that was made for them. */
export const CreatePasswordScreen = ({ navigation }: CreatePasswordProps) => {
  const dispatch = useSellerDispatch();
  const login_auth_token = useSellerSelector(UserSelectors.getLoginAuthToken);
  const [passwords, setPasswords] = useState(NO_PASSWORD);
  // Turns true at the first try to save and is never set back, so the fields know from then on
  // that a save was tried.
  const [isChecked, setChecked] = useState(false);
  const [isBusy, begin] = useAttempt();

  // Serves both the button and the fields' own submit, so the guards have to stand here and not in
  // the button.
  const save = (): void => {
    // Comes before the check, as a refused save must still mark the fields.
    setChecked(true);
    if (!isPasswordRight(passwords)) return;
    // Without an end function the attempt was not granted, and a second submit stops here.
    const end = begin();
    if (!end) return;
    // Runs for both outcomes, so the attempt ends either way. After a failure the screen stays,
    // with what was typed.
    const callback = (isStored: boolean): void =>
      end(() => {
        if (isStored) leaveScreen(navigation);
      }, isStored);
    // Only the password is sent. The confirmation has done its work in isPasswordRight.
    dispatch(changePassword({ isRandom: true, password: passwords.password, login_auth_token, callback }));
  };

  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            isBusy={isBusy}
            onPress={save}
            testID="createPasswordButton"
            title="Create password"
          />
        </View>
      }
      testID="createPassword"
      title="Create password"
    >
      <RoleText tone="quiet">With it you can log in without a code.</RoleText>
      <NewPasswordFields
        isBusy={isBusy}
        isChecked={isChecked}
        onChange={setPasswords}
        onSubmit={save}
        value={passwords}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingHorizontal: 16 },
  footer: { padding: 16 },
});
