/*
 * Builds the seller app's service addresses by handing one table of service words to
 * `createServiceHosts`. Three sets of test hosts go along with it, each pairing a toggle with a
 * function that turns a word into its test name. A name listed for the set wins, and any other
 * word gets "-gamma", so under the main set `leads` becomes `leads-gamma` while `advert` becomes
 * `gamma-advert`. `mortgage` and `gostrin` stand outside the table with hosts from
 * `productionHost`.
 */
import { createServiceHosts, type TestHosts } from '@tavreno/common/frame/network/createServiceHosts';
import {
  getIsMainGammaServiceEnabled,
  getIsOwnerGammaServiceEnabled,
  getIsSupplyGammaServiceEnabled,
} from '@tavreno/common/frame/developer/toggles';
import { productionHost } from '@tavreno/common/shared/utilities/productionHost';

/** These have no host for tests. */
const RENT_PAY = new Set(['rentpay', 'beta5', 'beta7']);

/** Hosts for tests: those named here, and for all others the word with "-gamma" after it. */
const testHosts = (isOn: () => boolean, named: Readonly<Record<string, string>>): TestHosts => ({
  isOn,
  // The exclusion is checked first, so even a name listed for one of those three words would have
  // no effect.
  wordOf: (word) => (RENT_PAY.has(word) ? undefined : (named[word] ?? `${word}-gamma`)),
});

const named = (words: readonly string[], nameOf: (word: string) => string): Record<string, string> =>
  Object.fromEntries(words.map((word) => [word, nameOf(word)]));

/**
 * Puts the word last: `quistor` becomes `gamma-quistor`, not the usual `quistor-gamma`.
 */
const gammaFirst = (word: string): string => `gamma-${word}`;

const mainHosts = testHosts(getIsMainGammaServiceEnabled, {
  lookup: 'l2c-gamma',
  ...named(['trelvis', 'advert', 'mondrel', 'bremlot', 'quistor'], gammaFirst),
});

/**
 * `bremlot` is written out because it takes both a prefix and a suffix. The spreads come after it,
 * so adding the word to one of their lists would overwrite this name.
 */
const supplyHosts = testHosts(getIsSupplyGammaServiceEnabled, {
  bremlot: 'gamma-bremlot-supply',
  ...named(['mondrel', 'lookup', 'tavreno', 'quistor'], gammaFirst),
  ...named(
    ['seller', 'seller-gostrin', 'flats', 'leads', 'advert', 'trelvis', 'ap', 'newprojects'],
    (word) => `${word}-supply`,
  ),
});

/**
 * Here `tavreno` becomes plain `gamma`, and `login`, which the other two sets leave to the usual
 * ending, becomes `login-owner`.
 */
const ownerHosts = testHosts(getIsOwnerGammaServiceEnabled, {
  lookup: 'owner-lookup',
  tavreno: 'gamma',
  ...named(['quistor', 'mondrel', 'bremlot', 'seller-gostrin'], (word) => `gamma-${word}-owner`),
  ...named(['seller', 'flats', 'leads', 'advert', 'ap', 'login'], (word) => `${word}-owner`),
});

/** Where the seller app finds its services. */
export const {
  SERVICE,
  getServiceUrl: getAPIUrl,
  getAPIEndPoint,
} = createServiceHosts({
  words: {
    login: 'login',
    subscriptions: 'subscriptions',
    leads: 'leads',
    notification: 'notification',
    regions: 'regions',
    search: 'search',
    np: 'newprojects',
    flat: 'flats',
    rent: 'search',
    feedback: 'feedback',
    seo: 'seo',
    brands: 'ap',
    sms: 'sms',
    config: 'ap',
    data: 'data',
    kalvem: 'kalvem',
    news: 'news2',
    mondrel: 'mondrel',
    trelvis: 'trelvis',
    advert: 'advert',
    meta: 'meta',
    quistor: 'quistor',
    callconnect: 'callconnect',
    eventrouter: 'eventrouter',
    supply: 'supply',
    bremlot: 'bremlot',
    pelmar: 'pelmar',
    lookup: 'lookup',
    media: 'media',
    sirnup: 'sirnup',
    chats: 'chats',
    newprojects: 'newprojects',
  },
  fixed: { mortgage: productionHost('mortgage'), gostrin: productionHost('gostrin') },
  tests: [mainHosts, supplyHosts, ownerHosts],
});
