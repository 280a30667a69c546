/*
 * Turns the keys of packages and add-ons into the names that owners read. getPackageTitleName
 * looks a single key up in TITLES, and the two functions after it build a whole title from a
 * bought package, worded by whether it has add-ons.
 */
import { convertToPascalCase } from '@tavreno/common/shared/utilities/textCases';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { BoughtPackage } from './owner/BoughtPackage';

const { ASSIGN_MAIN_PCKG, ASSIGN_MAIN_PCKG_WITH_ADD_ONS } = SELLER_CONSTANTS;

/**
 * Keys are in capitals and matched exactly. Two of them read 'Matching buyer', so a title can't be
 * turned back into its key.
 */
const TITLES: Readonly<Record<string, string>> = {
  BASIC: 'Basic',
  PREMIUM: 'Premium',
  PREMIUM_PLUS: 'Premium +',
  ASSISTED: 'Assist',
  FIELD_ASSISTED: 'Assist +',
  ASSISTED_MONEYBACK: 'Guarantee',
  TRIAL_PACKAGE_1: 'Relax',
  TRIAL_PACKAGE_2: 'Super Relax',
  COMMERCIAL_PREMIUM_PLUS: 'Premium + (Commercial)',
  COMMERCIAL_PREMIUM: 'Premium (Commercial)',
  BOOST_LISTING: 'Boosted',
  MATCHING_BUYER: 'Matching buyer',
  PHOTOSHOOT: 'Photoshoot',
  SUPER_ASSIST: 'Super Assist',
  AUDIENCE_MAXIMIZER: 'Didorode Vizazadur',
  PROPERTY_REPORT: 'Property Report',
  MATCHING_BUYER_ON_DEMAND: 'Matching buyer',
  COMMERCIAL_ASSISTED: 'Assist (Commercial)',
};

/** What owners read for a package or an add-on. One that nobody has named keeps its key. */
export const getPackageTitleName = (key = ''): string =>
  (Object.hasOwn(TITLES, key) ? TITLES[key] : undefined) ?? key;

/** A bought package, where an owner chooses the listing for it. */
export const getOwnerPkgNameForAssign = ({ item }: { item: BoughtPackage }): string => {
  const service = convertToPascalCase(item.service ?? '');
  // Capitals let 'premium' find 'Premium'. A key without a title comes back in capitals too:
  // 'new_pack' reads 'NEW_PACK'.
  const name = getPackageTitleName(item.packageName?.toUpperCase());
  const addOns = (item.addOns ?? []).map(({ packageName }) => ` ${getPackageTitleName(packageName)} `);
  return addOns.length
    ? ASSIGN_MAIN_PCKG_WITH_ADD_ONS(service, name, addOns.join(','))
    : ASSIGN_MAIN_PCKG(service, name);
};

/** Premium with Add-Ons ( Boosted , Photoshoot ) */
export const getAddOnWithPckgName = ({ item = {} }: { item?: BoughtPackage }): string => {
  const name = getPackageTitleName(item.packageName?.toUpperCase());
  // The spaces around each title and the joining comma give " Boosted , Photoshoot ", which the
  // brackets then enclose.
  const addOns = (item.addOns ?? []).map(
    ({ packageName }) => ` ${getPackageTitleName(packageName?.toUpperCase())} `,
  );
  return addOns.length ? `${name} with Add-Ons (${addOns.join(',')})` : name;
};
