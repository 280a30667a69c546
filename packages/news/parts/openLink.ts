import { openUrl } from '@tavreno/common/platform/openUrl';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { NEWS_SCREENS } from '../NEWS_SCREENS';
import { articleSlugOf } from '../sharing/articleLinks';
import type { NewsNavigation } from './openArticle';

/** Schemes that a link may hand to the phone: its mail, its dialler, and the app's own links. */
const FOR_THE_PHONE = /^(?:mailto|tel|tavreno):/i;

/**
 * Opens what a text or a banner links to: an article of ours, a web page, or something that the phone opens.
 * `from` names where it was pressed.
 */
export const openLink = (navigation: NewsNavigation, url: string, from: string): void => {
  const slug = articleSlugOf(url);
  if (slug) navigation.push(NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN, { slug, from });
  else if (isValidHttpUrl(url)) navigation.navigate(NEWS_SCREENS.WEBVIEW, { url });
  else if (FOR_THE_PHONE.test(url)) openUrl(url).catch(() => {});
};
