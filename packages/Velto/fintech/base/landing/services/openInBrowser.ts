import { openUrl } from '@tavreno/common/platform/openUrl';
import { isValidTavrenoUrl } from '@tavreno/common/shared/utilities/urlSchemes';

/** Opens a web page, or one of the app's own links, outside the app. A phone without a browser does nothing. */
export const openInBrowser = (url: string): void => {
  if (isValidTavrenoUrl(url)) openUrl(url).catch(() => {});
};
