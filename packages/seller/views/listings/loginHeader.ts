export { loginCookie, loginHeader } from '../shared/loginHeader';
