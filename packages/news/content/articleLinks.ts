import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import { newsStore } from '../newsStore';

const withSlash = (address: string): string => `${address.replace(/\/+$/, '')}/`;

/** An address as the site's own pages write it: they may leave out the scheme and the host. */
export const toFullAddress = (address: string): string => {
  const written = address.trim();
  if (written.startsWith('//')) return `https:${written}`;
  const [site = ''] = /^https?:\/\/[^/]+/.exec(NEWS_CONSTANTS.NEWS_BASE_URL) ?? [];
  return written.startsWith('/') ? site + written : written;
};

/** The public address of an article; empty when there is nothing to share. */
export const getShareUrlForNews = (article: { slug?: string }, newsBaseUrl: string): string =>
  newsBaseUrl && article.slug ? withSlash(newsBaseUrl) + article.slug : '';

/** Which article a public address is of, if it is one's. Links are written with the build's base or a configured one. */
export const articleSlugOf = (url: string): string | undefined => {
  const [address = ''] = url.split(/[?#]/, 1);
  const base = [newsStore.getState().abTesting.newsBaseUrl, NEWS_CONSTANTS.NEWS_BASE_URL]
    .filter(Boolean)
    .map(withSlash)
    .find((one) => address.startsWith(one));
  return base && /^([^/]+)\/?$/.exec(address.slice(base.length))?.[1];
};
