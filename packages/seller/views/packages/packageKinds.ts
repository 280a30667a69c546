import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { OWNER_PACKAGES_CONFIG_DATA } from './OWNER_PACKAGES_CONFIG_DATA';

const { SERVICE_PG, packageTypes } = SELLER_CONSTANTS;
const { BOOST_LISTING, MATCHING_BUYER, PHOTOSHOOT, AUDIENCE_MAXIMIZER, PROPERTY_REPORT } = packageTypes;

/** What helps a listing by itself, or is put on top of its package. */
const ADD_ON_KEYS: readonly string[] = [
  BOOST_LISTING,
  MATCHING_BUYER,
  PHOTOSHOOT,
  AUDIENCE_MAXIMIZER,
  PROPERTY_REPORT,
];
const TRIAL_KEYS: readonly string[] =
  OWNER_PACKAGES_CONFIG_DATA.categoryConfig.RESIDENTIAL.SELL.BOTTOM_SHEET_PACKAGES;

/** Of a plan, by its key. */
interface Named {
  planName?: string;
}

export const isPckgTrial = ({ planName = '' }: Named): boolean => TRIAL_KEYS.includes(planName.toUpperCase());
export const isPckgBoost = ({ planName = '' }: Named): boolean => planName.toUpperCase() === BOOST_LISTING;
export const isPckgMatchingBuyers = ({ planName = '' }: Named): boolean =>
  planName.toUpperCase() === MATCHING_BUYER;
export const isAddOnPackages = ({ planName = '' }: Named): boolean =>
  ADD_ON_KEYS.includes(planName.toUpperCase());

/** Commercial listings and PGs are sold without discounts, as are trials and add-ons. */
export const hideDiscountBanners = ({
  isCommercial = false,
  service = '',
  planName,
}: Named & { isCommercial?: boolean; service?: string }): boolean =>
  isCommercial ||
  service.toLowerCase() === SERVICE_PG ||
  isPckgTrial({ planName }) ||
  isAddOnPackages({ planName });
