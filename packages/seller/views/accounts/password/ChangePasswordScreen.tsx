import { Screen } from '@tavreno/common/ui/screens/Screen';
import type { AccountsRoutes } from '../accountsRoutes';
import { ResetPasswordForm } from './ResetPasswordForm';

interface ChangePasswordProps {
  route: { params: AccountsRoutes['CHANGE_PASSWORD_SCREEN'] };
}

/** Another password for who is logged in. Whoever opens it has sent the code. */
export const ChangePasswordScreen = ({ route: { params } }: ChangePasswordProps) => (
  <Screen testID="changePassword" title="Change password">
    <ResetPasswordForm isCodeSent phoneNumber={params.phoneNumber} source={params.source} />
  </Screen>
);
