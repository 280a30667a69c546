import { buildConfig } from '@tavreno/common/platform/buildConfig';

// The public site has no test environment, so a tester's choice of hosts doesn't count here.
const hostOf = (label: string): string => buildConfig.SERVICE_ORIGIN.replace('{label}', label);
const newsHost = hostOf('news');

/** The news site's own addresses: no api segment, no version, and the first with its query as the site wants it. */
export const NewsApiUrls = {
  newsMetaData: `${newsHost}/wp-json/headless/meta?url=/`,
  taxonomyPosts: `${newsHost}/wp-json/headless/v1/taxonomy_posts`,
  newsLatestPosts: `${newsHost}/wp-json/headless/latest_posts`,
  articlesData: `${newsHost}/wp-json/headless/article`,
  getStoriesContentV2: (): string => `${hostOf('rentpay')}/Castrel/v2/campaign/content`,
};
