import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { articleSlugOf } from '../content/articleLinks';
import { NEWS_SCREENS } from '../NEWS_SCREENS';
import type { NewsNavigation } from './openArticle';

/**
 * Opens what a text or a banner links to: an article of ours, a web page, or something that the phone opens.
 * `from` names where it was pressed.
 */
export const openLink = (navigation: NewsNavigation, url: string, from: string): void => {
  const slug = articleSlugOf(url);
  // A second tap comes when the page has already been left.
  if (!navigation.isFocused()) return;
  if (slug) navigation.push(NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN, { article: { slug }, from });
  else if (isValidHttpUrl(url)) navigation.navigate(NEWS_SCREENS.WEBVIEW, { url });
  else openInBrowser(url);
};
