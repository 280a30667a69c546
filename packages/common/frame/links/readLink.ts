import { buildConfig } from '../../platform/buildConfig';
import { getQueryParams, type QueryParams } from '../../shared/utilities/queryParams';
import { TAVRENO_SCHEME } from '../../shared/utilities/urlSchemes';

const ADDRESS = /^(?:([a-z][a-z\d+.-]*:\/\/)([^/?#]*))?([^?#]*)(.*)$/is;

interface Link {
  /** Empty for the app's own scheme: there the path begins at once. */
  host: string;
  path: string;
  query: QueryParams;
  /** As it stands in the link. */
  rawQuery: string;
}

/** The parts of a link of any scheme, or of one that starts with its path. */
export const readLink = (link: string): Link => {
  const [, scheme = '', host = '', path = '', rest = ''] = ADDRESS.exec(link) ?? [];
  const isOwnScheme = scheme === TAVRENO_SCHEME;
  const [rawQuery = ''] = rest.startsWith('?') ? rest.slice(1).split('#', 1) : [];
  return {
    host: isOwnScheme ? '' : host.toLowerCase(),
    path: isOwnScheme ? `/${host}${path}` : path,
    query: getQueryParams(`https://${rest}`),
    rawQuery,
  };
};

/** Of a value that a link may carry more than once. */
export const firstOf = (value: QueryParams[string] | undefined): string =>
  (Array.isArray(value) ? value[0] : value) ?? '';

const { APP_LINK_LABEL, POC_APP_LINK_LABEL, APP_LINK_DOMAIN, DEV_APP_LINK_DOMAIN } = buildConfig;

/** Those of invitations. */
const INVITATION_HOSTS: readonly string[] = [APP_LINK_DOMAIN, DEV_APP_LINK_DOMAIN].flatMap((domain) =>
  [APP_LINK_LABEL, POC_APP_LINK_LABEL].map((label) => `${label}.${domain}`),
);
const DYNAMIC_LINK_HOST = readLink(buildConfig.DYNAMIC_LINK_DOMAIN).host;

const OWN_HOSTS: readonly string[] = [
  buildConfig.WEBSITE_HOST,
  buildConfig.SHORT_LINK_HOST,
  DYNAMIC_LINK_HOST,
  ...INVITATION_HOSTS,
];

/** Without https anybody on the way can answer for our hosts. */
const isSafe = (link: string): boolean => /^https:\/\//i.test(link);

/** Of the app's scheme, or of a host of ours. Anybody can send any other. */
export const isOwnLink = (link: string): boolean =>
  link.startsWith(TAVRENO_SCHEME) || (isSafe(link) && OWN_HOSTS.includes(readLink(link).host));

export const isInvitation = (link: string): boolean => INVITATION_HOSTS.includes(readLink(link).host);

/** The native app exchanges it for the real link, and opens that. */
export const isDynamicLinkUrl = (link: string): boolean => readLink(link).host === DYNAMIC_LINK_HOST;
