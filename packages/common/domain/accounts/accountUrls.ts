import { getServiceUrl } from '../../frame/network/serviceHosts';
import { phoneOS } from '../../platform/platform';

const login = (path: string): string => getServiceUrl('login', path);

/** The addresses of the login service. */
export const accountUrls = {
  checkValuePresentInSystem: () => login('check-value-present'),
  sendOtp: () => login('send-otp'),
  signin: () => login('sign-in'),
  signup: () => login('sign-up'),
  truecallerLogin: () => login('truecaller-login'),
  /** `token` came with a link. */
  whatsappLogin: (token: string) =>
    login(
      `whatsapp-login?api_name=DECRYPT_PROPERTY_INFO&encrypted_info=${encodeURIComponent(token)}&source=${phoneOS()}`,
    ),
  fetchUserDetails: () => login(`user-details?source=${phoneOS()}`),
  signOut: () => login('sign-out'),
};
