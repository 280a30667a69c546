/*
 * Shows a success message and signs the user out after three seconds. The sign-out hangs on one
 * timer that starts when the screen mounts; if the screen goes away sooner, the timer is cleared
 * and this screen sends no sign-out.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { signOutUser } from '@tavreno/common/frame/state/common/userActions';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** In milliseconds. */
const READ_IN = 3000;
const { PASSWORD_CHANGED_SUCCESFULLY } = LOGIN_CONSTANTS;

/** Says that the password is another one, and then ends the login that began with the old one. */
export const PasswordChangedScreen = () => {
  const dispatch = useSellerDispatch();
  // useState keeps the token of the first render and ignores what the selector gives later. The
  // sign-out thus names the login that was there when the screen opened, and a token that changes
  // in the store meanwhile doesn't start the three seconds anew.
  const [login_auth_token] = useState(useSellerSelector(getLoginAuthToken));
  useEffect(() => {
    const end = (): void =>
      void dispatch(signOutUser({ login_auth_token, source: PASSWORD_CHANGED_SUCCESFULLY }));
    const timer = setTimeout(end, READ_IN);
    // Without this the timer would outlive the screen and still sign the user out.
    return () => clearTimeout(timer);
  }, [dispatch, login_auth_token]);
  return (
    <View accessibilityLiveRegion="polite" style={styles.page} testID="passwordChanged">
      <CircleCheck color={ROLES.light.card} fill={ROLES.light.success} size={50} />
      <RoleText style={styles.text}>{PASSWORD_CHANGED_SUCCESFULLY}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: ROLES.light.card,
  },
  text: { marginTop: 36, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
