import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import { buildConfig } from '@tavreno/common/platform/buildConfig';

const SEARCH_NAMES = ['type', 'poly', 'latitude', 'longitude', 'city_uuid'] as const;
type SearchParams = { [name in (typeof SEARCH_NAMES)[number]]?: string };

/** What a search link asks for. In a link within a link the query is still encoded. */
export const getParamsFromDeeplink = (query: string | undefined, decoded: boolean): SearchParams => {
  const [between, within] = decoded ? ['&', '='] : ['%26', '%3D'];
  const pairs = (query ?? '').split(between).map((pair) => pair.split(within));
  const params: SearchParams = {};
  for (const [name, value] of pairs) {
    const known = SEARCH_NAMES.find((one) => one === name);
    if (known && value !== undefined) params[known] = value;
  }
  return params;
};

const PAY_RENT_PATH = /^\/(?:velto\/)?pay-rent/;

/** Who pays which order, of a link to pay rent; an empty record for any other link. */
export const getPayRentParamsDeeplink = (link: string): { phone?: string; orderId?: string } => {
  const { host, path, query } = readLink(link);
  if (host !== buildConfig.WEBSITE_HOST || !PAY_RENT_PATH.test(path)) return {};
  const phone = firstOf(query.phone);
  const orderId = firstOf(query.next).split('?ref=')[1]?.replace(/\/$/, '');
  return phone && orderId ? { phone, orderId } : {};
};

/** What a link to the premium plan asks for. A package is bought at once only when the link names it. */
export const getTpParams = (link = '') => {
  const { path, query } = readLink(link);
  const pkgId = /-(\d+)$/.exec(path)?.[1];
  return {
    ...(pkgId && { pkgId }),
    ...query,
    coupon: firstOf(query.couponCode) || firstOf(query.coupon),
    premiumFilter: Boolean(query.premiumFilter),
    initBuyFlow: Boolean(query.initBuyFlow && pkgId),
    allPlans: query.allPlans ?? false,
  };
};
