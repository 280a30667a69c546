/*
 * Lists what the host can open, and the initial properties to open it with. The list is built
 * once, on load, by joining the bundle table with the titles and keys kept here. Presets are tied
 * to it only by the root's name, so a root without any still gets usable properties from the
 * fallback.
 */
import { BUNDLE_KEYS, type BundleKey } from '../../packages/common/frame/start/BundleInfo';
import { BUNDLES, type BundleName } from '../../tools/bundle/bundles';
import { PLAN_ORDER, PROPERTY_ORDER } from './hostOrders';

/**
 * Stands for one root, not one bundle: roots of the same bundle share title and key and differ in
 * name alone.
 */
export interface Root {
  name: string;
  bundle: BundleName;
  title: string;
  /** Names the bundle's remote configuration and its reset flag. The common bundle has neither. */
  key: BundleKey | undefined;
}

/**
 * The Record type demands an entry for each bundle name, so a bundle that is added to the table
 * without one fails the type check.
 */
const NAMES: Record<BundleName, Pick<Root, 'title' | 'key'>> = {
  common: { title: 'Common (draws nothing)', key: undefined },
  calculators: { title: 'Calculators', key: BUNDLE_KEYS.CALCULATOR },
  news: { title: 'News', key: BUNDLE_KEYS.NEWS },
  velto: { title: 'Velto', key: BUNDLE_KEYS.VELTO },
  seller: { title: 'Seller', key: BUNDLE_KEYS.SELLER },
  gallery: { title: 'Kit gallery', key: undefined },
};

/**
 * A bundle with the roots "a" and "b" becomes two entries, one with no roots adds none, and the
 * order of the table is kept. The cast is needed because Object.entries gives its keys as plain
 * strings.
 */
export const ROOTS: readonly Root[] = Object.entries(BUNDLES).flatMap(([name, { roots }]) => {
  const bundle = name as BundleName;
  return roots.map((root) => ({ name: root, bundle, ...NAMES[bundle] }));
});

/**
 * Gives undefined for an unknown name. Should two bundles share a root name, the earlier one in
 * the table is found.
 */
export const findRoot = (name: string): Root | undefined => ROOTS.find((root) => root.name === name);

/** Initial properties worth trying, by root. The first are the ones that a tap in the native app would give. */
export const PRESETS: Record<string, Record<string, object>> = {
  CalculatorRegistry: {
    'EMI calculator': { calculator_type: 'emiCalculator' },
    Affordability: { calculator_type: 'affordCalculator' },
    'Home loan eligibility': { calculator_type: 'eligibilityCalculator' },
    'Personal loan eligibility': { calculator_type: 'plEligibilityCalculator' },
    'Personal loan EMI': { calculator_type: 'plEmiCalculator' },
    'From a link': { calculator_type: 'emiCalculator', isDeeplink: true },
  },
  NewsRegistry: {
    'News home': {},
    'From a link': { isDeeplink: true },
  },
  veltoRegistry: {
    'Suite home': {},
    'Pay rent': { initialRouteName: 'PAY_ON_CREDIT' },
    'Pay a deposit': { initialRouteName: 'PAY_ON_CREDIT', pocPillId: 3 },
    'Search homes': { initialRouteName: 'citySelect', source: 'homeScreen' },
    'My requirement': { initialRouteName: 'REQUIRMENT_GATHERING_1_SCREEN' },
    Insurance: { initialRouteName: 'INSURANCE_PAGE' },
    'Ask for a home loan': { initialRouteName: 'HOME_LOANS' },
    'Order the premium plan': {
      initialRouteName: 'TP_NATIVE_ORDER',
      tpOrderData: JSON.stringify(PLAN_ORDER),
    },
    'Order the details of one home': {
      initialRouteName: 'TP_NATIVE_ORDER',
      tpOrderData: JSON.stringify(PROPERTY_ORDER),
    },
    'Premium plan: shop, or the plan that one owns': { initialRouteName: 'TAVRENO_PREMIUM' },
    'Premium plan: one package, from a link': {
      initialRouteName: 'TM_LANDING_PAGE',
      fromPage: 'direct_link',
      pkgId: 777,
    },
    'Premium plan: in the way of a contact': {
      initialRouteName: 'TENANT_PREMIUM_BLOCKER_SCREEN',
      fromLead: true,
    },
    'Profile of a payer': { initialRouteName: 'PROFILE_TAB' },
    'Log in, to post a home': { initialRouteName: 'LOGIN_GATEWAY', showSignUpDetails: true },
    'Log in with a known number': { initialRouteName: 'LOGIN_OTP_VIEW', phoneNumber: '9000000001' },
    'Report a fraud, over the host’s page': { initialRouteName: 'CREDIT_FRAUD', isModal: true },
    'From a link': { isDeeplink: true },
    'Pay rent, from a link': { initialRouteName: 'PAY_ON_CREDIT', isDeeplink: true },
    'A page that it doesn’t have': { initialRouteName: 'TOMORROW' },
  },
  SellerApp: {
    'Seller home': {},
    'One page: the test menu': { initialRouteName: 'DEVELOPER_MENU' },
    'One page: an owner logs in on a sheet': { initialRouteName: 'OWNER_LOGIN_SCREEN' },
    'One page: a login for a caller': { initialRouteName: 'LOGIN_GATEWAY', showSignUpDetails: true },
    'One page: the chats of a seller': { initialRouteName: 'CHAT_INBOX_SCREEN', role: 'seller' },
    'One page: the chats of somebody who looks for a home': {
      initialRouteName: 'CHAT_INBOX_SCREEN',
      role: 'buyer',
    },
    'One page: a question': {
      initialRouteName: 'PHOTO_MODAL_SCREEN',
      dialogTitle: 'Add photos first?',
      dialogText: 'Homes with five photos or more get twice as many enquiries.',
      confirmationText: 'Add photos',
      cancelText: 'Later',
    },
    'From a link': { isDeeplink: true },
  },
};

/**
 * The fallback replaces a missing table as a whole and is never merged into an existing one.
 */
export const presetsOf = (root: string): Record<string, object> =>
  PRESETS[root] ?? { 'No properties': {}, 'From a link': { isDeeplink: true } };

/**
 * Takes the preset written first, so the order within a root's table matters: moving another to
 * the top changes what opens by default. CalculatorRegistry gives { calculator_type:
 * 'emiCalculator' }, a root without a table gives {}. The last fallback covers a table that is
 * there but empty.
 */
export const firstPreset = (root: string): object => Object.values(presetsOf(root))[0] ?? {};
