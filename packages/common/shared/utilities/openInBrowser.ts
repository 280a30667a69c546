import { openUrl } from '../../platform/openUrl';
import { isValidTavrenoUrl } from './urlSchemes';

/** A web page, one of the app's own links, an address to write to or a number to call. */
export const canOpenInBrowser = (url: string): boolean =>
  isValidTavrenoUrl(url) || /^(?:mailto|tel):/i.test(url);

/** Hands a link to the phone, then calls back. Any other does nothing, and neither does a phone without an app for it. */
export const openInBrowser = async (url: string, callback?: () => void): Promise<void> => {
  if (canOpenInBrowser(url)) await openUrl(url).catch(() => {});
  callback?.();
};
