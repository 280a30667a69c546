/*
 * Builds the table of service hosts and the functions that make addresses from it. Each service
 * has a label for its origin, and `mainGamma` supplies another label while its toggle is on.
 */
import { buildConfig } from '../../platform/buildConfig';
import { getIsMainGammaServiceEnabled } from '../developer/toggles';
import { createServiceHosts, type TestHosts } from './createServiceHosts';

const GAMMA_FIRST = new Set(['trelvis', 'advert', 'mondrel']);
const RENT_PAY = new Set(['rentpay', 'beta5', 'beta7', 'rentpay-uat']);

const mainGamma: TestHosts = {
  isOn: getIsMainGammaServiceEnabled,
  // `leads` becomes `leads-gamma`, `trelvis` becomes `gamma-trelvis`; for a rent payment label
  // `undefined` means that this toggle has no other word for it.
  wordOf: (word) => {
    if (RENT_PAY.has(word)) return undefined;
    if (word === 'lookup') return 'l2c-gamma';
    return GAMMA_FIRST.has(word) ? `gamma-${word}` : `${word}-gamma`;
  },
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

/**
 * `Object.fromEntries` forgets the literal keys, so the cast restores them for `ServiceName`.
 * `rent` shares the host of `search`.
 */
const words = {
  ...(Object.fromEntries(OWN_HOSTS.map((word) => [word, word])) as Record<
    (typeof OWN_HOSTS)[number],
    string
  >),
  rent: 'search',
};

/** Where every bundle finds the services that `common` calls. */
export const { SERVICE, getServiceUrl, getAPIEndPoint, getRentPayService } = createServiceHosts({
  words,
  fixed: { brands: buildConfig.SHARED_SERVICE_ORIGIN, config: buildConfig.SHARED_SERVICE_ORIGIN },
  tests: [mainGamma],
});

export type ServiceName = keyof typeof SERVICE;
