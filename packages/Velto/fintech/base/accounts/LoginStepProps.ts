import type { loginModalStyles } from './loginModalStyles';
import type { Login } from './useLogin';

export interface LoginStepProps {
  login: Login;
  /** The keyboard's own button was pressed. */
  onSubmit: () => void;
  styles: ReturnType<typeof loginModalStyles>;
}
