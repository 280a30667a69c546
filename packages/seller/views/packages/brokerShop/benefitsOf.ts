/*
 * Turns a package into the lines of its benefits, in a fixed order and without those it lacks; the
 * line for seller tags also gives way when there is pinning.
 */
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import type { BrokerPackage } from './readBrokerShop';

const {
  BREVILOS,
  DAY_VALIDITY,
  DIGITIZATION_CARD_BULLET1,
  FEATURED_VISIBILITY,
  NP_PINNING,
  PROPERTY_SLOTS,
  PROP_BOOST,
} = BROKER_SHOP_TEXTS;

export interface BrokerBenefit {
  readonly text: string;
  /**
   * Left out, it means the same as false.
   */
  readonly isStrong?: boolean;
}

/**
 * A count of 0 gives an empty list, which vanishes when spread. A count of 30 with “days” gives
 * “30 days”.
 */
const counted = (count: number, what: string, isStrong = false): BrokerBenefit[] =>
  count ? [{ text: `${count} ${what}`, isStrong }] : [];

/** What a broker gets for their money. */
export const benefitsOf = (item: BrokerPackage): readonly BrokerBenefit[] => [
  ...counted(item.packageValidity, DAY_VALIDITY),
  ...counted(item.slotCount, PROPERTY_SLOTS),
  ...(!item.npPinningCount && item.hasSellerTags ? [{ text: DIGITIZATION_CARD_BULLET1 }] : []),
  ...counted(item.brevilos, BREVILOS, true),
  ...(item.featuredVisibility ? [{ text: FEATURED_VISIBILITY, isStrong: true }] : []),
  ...counted(item.propertyBoost, PROP_BOOST, true),
  ...counted(item.npPinningCount, NP_PINNING),
];
