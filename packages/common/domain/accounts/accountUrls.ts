/*
 * Builds the addresses of the login service: `login` has the host put before a path, and `query`
 * writes the parameters. Every entry is a function, so the host is looked up at each call and not
 * when the module loads.
 */
import { getServiceUrl } from '../../frame/network/serviceHosts';
import { phoneOS } from '../../platform/platform';

const login = (path: string): string => getServiceUrl('login', path);

/**
 * Escapes the values but not the names, which must therefore be plain: `{ otp: '1 2' }` gives
 * `otp=1%202`. No fields give an empty string.
 */
const query = (fields: Readonly<Record<string, string>>): string =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** The addresses of the login service. */
export const accountUrls = {
  checkValuePresentInSystem: () => login('check-value-present'),
  // Without fields the query is empty and `filter` drops it, so the address ends in `send-otp`
  // with no bare `?` after it.
  sendOtp: (fields: Readonly<Record<string, string>> = {}) =>
    login(['send-otp', query(fields)].filter(Boolean).join('?')),
  signin: () => login('sign-in'),
  signup: () => login('sign-up'),
  verifyphone: () => login('verify-phone'),
  verifyOtp: () => login('verify-otp'),
  truecallerLogin: () => login('truecaller-login'),
  verifyOtplessToken: () => login('verify-otpless-token'),
  socialLogin: () => login('social-login'),
  /** `token` came with a link. */
  whatsappLogin: (token: string) =>
    login(
      `whatsapp-login?${query({ api_name: 'DECRYPT_PROPERTY_INFO', encrypted_info: token, source: phoneOS() })}`,
    ),
  validate: () => login('validate'),
  signOut: () => login('sign-out'),
  signOutOthers: () => login('sign-out-others'),

  forgotPassword: () => login('forgot-password'),
  savePassword: () => login('save-password'),
  setFirstPassword: () => login('first-password'),
  resetPassword: () => login('reset-password'),

  fetchUserDetails: () => login(`user-details?${query({ source: phoneOS() })}`),
  editProfile: () => login('edit-profile'),
  addProfile: () => login('add-profile'),
  notifyBackend: () => login('profile-picture'),
  // Each uuid is escaped by itself, so the commas between them stay separators. `query` would turn
  // them into `%2C`.
  fetchProfileDetails: (uuids: readonly string[]) =>
    login(`profile-details?profile_uuids=${uuids.map(encodeURIComponent).join(',')}&source=${phoneOS()}`),
  getUserFavourites: (uuid: string) =>
    login(`user-favourites?${query({ api_name: 'GET_USER_FAVORITES', source: 'mobile', uuid })}`),

  /** The service knows these requests as those of iOS, whatever the phone. */
  deleteUserAccount: (otp: string) => login(`delete-account?${query({ source: 'ios', otp })}`),
};
