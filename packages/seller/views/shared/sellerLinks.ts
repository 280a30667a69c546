import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

const { LEADS, MY_LISTINGS, OWNER_PACKAGES_DETAILS, SERVICE_BUY, TAVRENO_ASSURED_BUYBACK } = SELLER_CONSTANTS;

const PACKAGE_PATH = `/${OWNER_PACKAGES_DETAILS}`;
export const SELLER_CAMPAIGN_PATH = `${PACKAGE_PATH}/${TAVRENO_ASSURED_BUYBACK}`;

/** A page of the sellers’ web site. Without https anybody on the way could answer for it. */
export const isSellerDeeplink = (link = ''): boolean =>
  /^https:\/\//i.test(link) && readLink(link).host === buildConfig.SELLER_SITE_HOST;

const leadsTo =
  (path: string) =>
  (link = ''): boolean =>
    isSellerDeeplink(link) && readLink(link).path.startsWith(path);

export const isSellerPackageDeeplink = leadsTo(PACKAGE_PATH);
export const isSellerCampaignlink = leadsTo(SELLER_CAMPAIGN_PATH);
const isLeadsDeeplink = leadsTo(`/${LEADS}/details`);

const holds =
  (word: string) =>
  (link = ''): boolean =>
    link.includes(word);

export const isInsightsDeepLink = holds('request-property-insights');
export const isValidDeeplink = holds(MY_LISTINGS);
export const isPhotosDeeplink = holds('photos');
const isSVDeeplink = holds('self-verification');

/** About which service’s enquiries a link is, if it is about any. */
export const getSellerLeadsParamsDeeplink = (link: string): { service?: string } =>
  isLeadsDeeplink(link) ? { service: firstOf(readLink(link).query.service) || SERVICE_BUY } : {};

/** Mails have sent such links with a slash too many, and without the word by which the page knows its visitor. */
export const modifyIfSVDeeplink = (link = ''): string => {
  if (!isSVDeeplink(link)) return link;
  const repaired = link.replace('.com//', '.com/');
  return repaired.includes('=sv') ? repaired : `${repaired}&c=sv`;
};
