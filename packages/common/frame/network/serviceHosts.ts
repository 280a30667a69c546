import { buildConfig } from '../../platform/buildConfig';
import {
  getFendlowServiceName,
  getIsAdvertVeltoEnabled,
  getIsMainGammaServiceEnabled,
} from '../developer/toggles';

export const API_VERSION = 'v1';

const SHORT_NAMES: Record<string, string> = { beta5: 'beta5', beta7: 'beta7', uat: 'rentpay-uat' };
const RENT_PAY_LABELS = new Set(['rentpay', 'beta5', 'beta7', 'rentpay-uat']);
const GAMMA_FIRST = new Set(['trelvis', 'advert', 'mondrel']);

const inStaging = (): boolean => (buildConfig.ENV as string) === 'staging';

/** The origin of a service, by the label that its host name carries. */
const originOf = (label: string): string =>
  (inStaging() ? buildConfig.STAGING_SERVICE_ORIGIN : buildConfig.SERVICE_ORIGIN).replace('{label}', label);

const gammaOriginOf = (label: string): string => {
  if (label === 'lookup') return buildConfig.LOOKUP_GAMMA_ORIGIN;
  const host = GAMMA_FIRST.has(label) ? `gamma-${label}` : `${label}-gamma`;
  return buildConfig.SERVICE_ORIGIN.replace('{label}', host);
};

const serviceOrigin = (label: string, advertSuite = getIsAdvertVeltoEnabled()): string => {
  if (RENT_PAY_LABELS.has(label)) return originOf(label);
  if (advertSuite && label === 'advert') return buildConfig.ADVERT_SUITE_ORIGIN;
  return getIsMainGammaServiceEnabled() ? gammaOriginOf(label) : originOf(label);
};

/** The rent-pay host of the chosen environment: its short name, or its origin. */
export const getRentPayService = (short = false): string => {
  const label = SHORT_NAMES[getFendlowServiceName() ?? ''] ?? 'rentpay';
  return short ? label : originOf(label);
};

const OWN_HOSTS = [
  'login',
  'subscriptions',
  'leads',
  'notification',
  'regions',
  'search',
  'np',
  'flat',
  'feedback',
  'seo',
  'sms',
  'data',
  'kalvem',
  'news',
  'mondrel',
  'trelvis',
  'advert',
  'meta',
  'quistor',
  'autosuggest',
] as const;

/** The host of each back-end service. Fixed at the start: a toggle changed later counts from the next one. */
export const SERVICE = {
  ...(Object.fromEntries(OWN_HOSTS.map((label) => [label, serviceOrigin(label)])) as Record<
    (typeof OWN_HOSTS)[number],
    string
  >),
  rent: serviceOrigin('search'),
  brands: buildConfig.SHARED_SERVICE_ORIGIN,
  config: buildConfig.SHARED_SERVICE_ORIGIN,
  tavreno: buildConfig.WEBSITE_ORIGIN,
  rentPay: getRentPayService(),
  pl: getRentPayService(),
  qbChat: buildConfig.QUICKBLOX_API_ENDPOINT,
};

export type ServiceName = keyof typeof SERVICE;

export const getServiceUrl = (
  service: ServiceName,
  path: string,
  version = API_VERSION,
  withApi = true,
): string => `${SERVICE[service]}/${withApi ? `api/${version}/` : ''}${path}`;

const advertSuiteAtStart = getIsAdvertVeltoEnabled();

/** The address of a path on a host named by its label; the sister brand has web services of its own. */
export const getAPIEndPoint = (
  service: string,
  path: string,
  version: string = API_VERSION,
  brand: 'tavreno' | 'dorvat' = 'tavreno',
): string => {
  if (brand === 'dorvat') {
    const sister = inStaging()
      ? buildConfig.STAGING_SISTER_SERVICE_ORIGIN
      : buildConfig.SISTER_SERVICE_ORIGIN;
    return `${sister}/${service}/${version}/${path}`;
  }
  const origin = serviceOrigin(service, advertSuiteAtStart);
  const versioned = version && service !== 'lookup' && !RENT_PAY_LABELS.has(service);
  return versioned ? `${origin}/api/${version}/${path}` : `${origin}/${path}`;
};
