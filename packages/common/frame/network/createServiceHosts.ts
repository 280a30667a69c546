import { buildConfig } from '../../platform/buildConfig';
import { getFendlowServiceName, getIsAdvertVeltoEnabled } from '../developer/toggles';

export const API_VERSION = 'v1';

/** Hosts for tests, beside production's. A service is named by the word with which its host begins. */
export interface TestHosts {
  isOn(): boolean;
  /** The word of the service there. Nothing for one that has no other host. */
  wordOf(word: string): string | undefined;
}

interface Options<Name extends string, Fixed extends string> {
  /** What the bundle calls its services, and the words of their hosts. */
  words: Readonly<Record<Name, string>>;
  /** Services that have one origin, also in tests. */
  fixed: Readonly<Record<Fixed, string>>;
  /** The first that is on counts. */
  tests: readonly TestHosts[];
}

const RENT_PAY_WORDS: Record<string, string> = { beta5: 'beta5', beta7: 'beta7', uat: 'rentpay-uat' };
const UNVERSIONED = new Set(['lookup', 'rentpay', ...Object.values(RENT_PAY_WORDS)]);

const inStaging = (): boolean => (buildConfig.ENV as string) === 'staging';
const hostOf = (origin: string, word: string): string => origin.replace('{label}', word);
const originOf = (word: string): string =>
  hostOf(inStaging() ? buildConfig.STAGING_SERVICE_ORIGIN : buildConfig.SERVICE_ORIGIN, word);

/** The rent-pay host of the chosen environment: its short name, or its origin. */
const getRentPayService = (short = false): string => {
  const word = RENT_PAY_WORDS[getFendlowServiceName() ?? ''] ?? 'rentpay';
  return short ? word : originOf(word);
};

/** Where a bundle finds the services of the back end. */
export const createServiceHosts = <Name extends string, Fixed extends string>({
  words,
  fixed,
  tests,
}: Options<Name, Fixed>) => {
  const advertSuiteAtStart = getIsAdvertVeltoEnabled();
  const serviceOrigin = (word: string): string => {
    if (advertSuiteAtStart && word === 'advert') return buildConfig.ADVERT_SUITE_ORIGIN;
    const moved = tests.find(({ isOn }) => isOn())?.wordOf(word);
    return moved ? hostOf(buildConfig.SERVICE_ORIGIN, moved) : originOf(word);
  };

  const own = Object.entries<string>(words).map(([name, word]) => [name, serviceOrigin(word)]);
  /** The host of each service. Fixed at the start: a toggle changed later counts from the next one. */
  const SERVICE = {
    ...(Object.fromEntries(own) as Record<Name, string>),
    ...fixed,
    tavreno: buildConfig.WEBSITE_ORIGIN,
    rentPay: getRentPayService(),
    pl: getRentPayService(),
    qbChat: buildConfig.QUICKBLOX_API_ENDPOINT,
  };

  return {
    SERVICE,
    getRentPayService,

    getServiceUrl: (
      service: keyof typeof SERVICE,
      path: string,
      version: string = API_VERSION,
      withApi = true,
    ): string => `${SERVICE[service]}/${withApi ? `api/${version}/` : ''}${path}`,

    /** The address of a path on a host named by its word; the sister brand has web services of its own. */
    getAPIEndPoint: (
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
      const versioned = version && !UNVERSIONED.has(service);
      return `${serviceOrigin(service)}/${versioned ? `api/${version}/` : ''}${path}`;
    },
  };
};
