import { productionHost } from '@tavreno/common/shared/utilities/productionHost';

const newsHost = productionHost('news');

/** The news site's own addresses: no api segment, no version, and the first with its query as the site wants it. */
export const NewsApiUrls = {
  newsMetaData: `${newsHost}/wp-json/headless/meta?url=/`,
  taxonomyPosts: `${newsHost}/wp-json/headless/v1/taxonomy_posts`,
  newsLatestPosts: `${newsHost}/wp-json/headless/latest_posts`,
  articlesData: `${newsHost}/wp-json/headless/article`,
  getStoriesContentV2: (): string => `${productionHost('rentpay')}/Castrel/v2/campaign/content`,
};
