import CookieManager from '@preeternal/react-native-cookie-manager';

/** Empties the cookie store that the app's web views share. Nobody waits for it, or could help when it fails. */
export const clearCookies = (): void => {
  CookieManager.clearAllStores().catch(() => {});
};
