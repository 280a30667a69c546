import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { calendarDaysBetween, instant, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ListingRecord, ListingSlot } from '../listings/ListingRecord';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { BoughtPackage } from './owner/BoughtPackage';
import { getPackageTitleName } from './packageTitles';

const {
  LISTING_TYPE_NEW,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
  SERVICE_BUY,
  SERVICE_SELL,
  packageTypes,
} = SELLER_CONSTANTS;

/** What a listing's slots can carry, by the words that the back end has for it. */
export const types = {
  basic: 'BASIC',
  premium: 'PREMIUM',
  premium_plus: 'PREMIUM_PLUS',
  assisted: 'ASSISTED',
  super_assist: 'SUPER_ASSIST',
  field_assisted: 'FIELD_ASSISTED',
  assisted_moneyback: 'ASSISTED_MONEYBACK',
  trial_package_1: 'TRIAL_PACKAGE_1',
  trial_package_2: 'TRIAL_PACKAGE_2',
  commercial_premium: 'COMMERCIAL_PREMIUM',
  commercial_premium_plus: 'COMMERCIAL_PREMIUM_PLUS',
  commercial_assisted: 'COMMERCIAL_ASSISTED',
  boost: packageTypes.BOOST_LISTING,
  matching_buyer: packageTypes.MATCHING_BUYER,
  photoshoot: packageTypes.PHOTOSHOOT,
  audience_maximizer: packageTypes.AUDIENCE_MAXIMIZER,
  property_report: packageTypes.PROPERTY_REPORT,
} as const;

/** Slots that were sold under older names keep them. */
const OLD_NAMES: Readonly<Record<string, string>> = {
  assist: types.assisted,
  assist_plus: types.field_assisted,
  guaranteed: types.assisted_moneyback,
  boost_listing: types.boost,
};

const ADD_ONS: readonly string[] = [
  types.boost,
  types.matching_buyer,
  types.photoshoot,
  types.audience_maximizer,
  types.property_report,
];

const look = (names: Readonly<Record<string, string>>, word: string): string =>
  (Object.hasOwn(names, word) ? names[word] : undefined) ?? '';

/** The key of what a slot carries. Empty for one that nobody knows. */
export const getPackageName = (model: unknown, type: unknown, isLegacy = true): string => {
  const words = [type, model].map((word) => textOf(word).toLowerCase().replaceAll(' ', '_'));
  const names: Readonly<Record<string, string>> = isLegacy ? { ...OLD_NAMES, ...types } : types;
  return words.map((word) => look(names, word)).find(Boolean) ?? '';
};

const keyOf = ({ extra_info: extra }: ListingSlot, isLegacy?: boolean): string =>
  getPackageName(extra?.subscription_model, extra?.subscription_type, isLegacy) ||
  textOf(extra?.subscription_type).toUpperCase();

/** Behind the name of the package on its ribbon. */
export type PackageLook = 'basic' | 'premium' | 'assist';

const lookOf = (key: string): PackageLook => {
  if (/ASSIST/.test(key)) return 'assist';
  return key.includes('PREMIUM') ? 'premium' : 'basic';
};

interface PackageDetails {
  /** As its owner reads it. */
  packageName: string;
  /** Its end. */
  activeTill: string | number | undefined;
  /** Empty without a package. */
  imagebgName: PackageLook | '';
  /** The listing is only tried out with one. */
  isFreemiumActive: boolean;
}

/** A listing's details have them under names of their own, the lists one after the other. */
const slotsOf = (listing: Partial<ListingRecord>, isCommercial: boolean): readonly ListingSlot[] =>
  Object.values((isCommercial ? listing.listing_slot_details : listing.flat_slot_details) ?? {}).filter(
    (slot: ListingSlot | null) => slot !== null,
  );

const isAddOn = (slot: ListingSlot): boolean => ADD_ONS.includes(keyOf(slot));

/** An add-on may stand before the package that it came with. */
const mainSlotOf = (slots: readonly ListingSlot[]): ListingSlot | undefined =>
  slots.find((slot) => !isEmpty(slot.extra_info) && !isAddOn(slot)) ?? slots[0];

const endOf = (extra: ListingSlot['extra_info']): string | number | undefined => {
  const end = extra?.expiry_date ?? extra?.slot_end_date;
  return textOf(end) || numberIn(end);
};

/** The package of a listing. One of a commercial listing lies in other slots. */
export const getPackageDetails = (
  listing: Partial<ListingRecord>,
  isLegacy = true,
  isCommercial = false,
): PackageDetails => {
  const slot = mainSlotOf(slotsOf(listing, isCommercial));
  const key = slot ? keyOf(slot, isLegacy) : '';
  return {
    packageName: getPackageTitleName(key) || textOf(slot?.extra_info?.package_name),
    activeTill: endOf(slot?.extra_info),
    imagebgName: key && lookOf(key),
    isFreemiumActive: slot?.extra_info?.is_freemium === true && slot.status === LISTING_TYPE_ACTIVE,
  };
};

/** What was bought for a listing besides its package. Nothing, when there is none. */
export const getAddOnPckgName = ({
  item,
}: {
  item: Partial<ListingRecord>;
}): { name: string } | undefined => {
  const slots = [...slotsOf(item, false), ...slotsOf(item, true)];
  const main = mainSlotOf(slots);
  const names = slots
    .filter((slot) => slot !== main && isAddOn(slot))
    .map((slot) => getPackageTitleName(keyOf(slot)));
  return names.length ? { name: [...new Set(names)].join(', ') } : undefined;
};

/** How many days are left, today not counted. None of what is over. */
export const daysRemaining = (end: OptionalTime): number =>
  end && instant(end).isValid() ? Math.max(0, calendarDaysBetween(Date.now(), end)) : 0;

export const isPaidListing = ({ flat_slot_details: slots }: Partial<ListingRecord> = {}): boolean =>
  !isEmpty(slots?.[0]?.extra_info);

export const isListActive = (listing: Partial<ListingRecord> = {}): boolean =>
  listing.status === LISTING_TYPE_ACTIVE || (listing.is_commercial === true && listing.isActive === true);
export const isListUnderReview = ({ status }: Partial<ListingRecord> = {}): boolean =>
  status === LISTING_TYPE_PENDING;

const liveSlotsOf = (listing: Partial<ListingRecord>): readonly ListingSlot[] =>
  [...slotsOf(listing, false), ...slotsOf(listing, true)].filter(
    (slot) => slot.status === LISTING_TYPE_ACTIVE && !isEmpty(slot.extra_info),
  );

/** Add-ons alone don’t count. */
export const hasLivePackage = (listing: Partial<ListingRecord> = {}): boolean =>
  liveSlotsOf(listing).some((slot) => !isAddOn(slot));

/** By itself, or within a package. */
const carries = (slot: ListingSlot, key: string): boolean =>
  keyOf(slot) === key || recordsIn(slot.extra_info?.products).some(({ product_name: name }) => name === key);

/** Buyers whom it would suit were bought for it, with its package or beside it. */
export const hasMatchingBuyers = (listing: Partial<ListingRecord> = {}): boolean =>
  liveSlotsOf(listing).some((slot) => carries(slot, types.matching_buyer));

/** Also one that is about to begin: nobody is to buy it twice. */
export const hasAddOn = (listing: Partial<ListingRecord>, key: string): boolean =>
  slotsOf(listing, false).some((slot) => carries(slot, key));

const WAITING: readonly (string | undefined)[] = [
  LISTING_TYPE_NEW,
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_PENDING,
  LISTING_TYPE_REJECTED,
];

/** It goes live only with a package: one is still to be bought, or is about to begin. */
export const showRestrictFreeListingRibbon = ({
  status,
  flat_slot_details: slots,
  is_listing_payable: isPayable,
  is_listing_ad_package_bought: isBought,
}: Partial<ListingRecord> = {}): boolean =>
  WAITING.includes(status) && isEmpty(slots) && Boolean(isPayable || isBought);

/** Those that an owner can put on a listing of that service. */
export const filterPackageForServiceType = (
  bought: readonly BoughtPackage[] = [],
  service = '',
): readonly BoughtPackage[] => {
  const isSale = (word = ''): boolean =>
    [SERVICE_BUY, SERVICE_SELL].some((one) => one === word.toLowerCase());
  return bought.filter(
    (one) => one.service?.toLowerCase() === service.toLowerCase() || (isSale(service) && isSale(one.service)),
  );
};
