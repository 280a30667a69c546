import { buildConfig } from '../../platform/buildConfig';

const literal = (text: string): string => text.replaceAll(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`);

const { WEB_DOMAIN, WEBSITE_ORIGIN, SELLER_SITE_ORIGIN } = buildConfig;

const SITES = [
  String.raw`https://(?:[a-z\d-]+\.)*${literal(WEB_DOMAIN)}`,
  // A test build may have its sites elsewhere.
  ...[WEBSITE_ORIGIN, SELLER_SITE_ORIGIN].map(literal),
];

/** The addresses of our own sites' pages. It also goes into scripts, which run wherever a web view has got to. */
export const OWN_PAGE = new RegExp(`^(?:${SITES.join('|')})(?=[/?#]|$)`, 'i');

/** Whether a page may learn who is logged in. Every web view asks here, before anything of that leaves the app. */
export const isOwnPage = (address: string): boolean => OWN_PAGE.test(address);
