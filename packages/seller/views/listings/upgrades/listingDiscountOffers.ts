import { createSelector } from '@reduxjs/toolkit';
import { isSoldFor } from '../../packages/goToOrderReviewScreen';
import { types } from '../../packages/listingPackage';
import { getPackagePricesInfo, type PackagePrices } from '../../packages/owner/packagePrices';
import { getPackageTitleName } from '../../packages/packageTitles';
import {
  getPkgNameExpDate,
  type ListingDiscount,
  type ListingDiscountRecord,
} from '../../packages/pricing/listingDiscounts';
import { HomeSelectors } from '../../shared/home';
import type { ListingRecord } from '../ListingRecord';

export interface ListingDiscountOffer {
  readonly discount: ListingDiscount;
  readonly listingInfo: Partial<ListingRecord>;
  /** The package that it makes cheaper: its key, and as its owner reads it. */
  readonly packageType: string;
  readonly packageName: string;
}

/** The package that is offered to who has this one. Nothing is better than the best. */
const betterThan = (key: string): string => {
  if (key === types.super_assist) return '';
  return key.includes('ASSIST') ? types.super_assist : types.assisted;
};

/** The first discount whose listing is known, and for which its package is sold. */
const firstOffer = (
  prices: PackagePrices,
  records: readonly ListingDiscountRecord[],
  read: (record: ListingDiscountRecord) => readonly [discount: ListingDiscount | undefined, key: string],
): ListingDiscountOffer | undefined => {
  for (const record of records) {
    const [discount, packageType] = read(record);
    const { listingInfo } = record;
    if (
      discount &&
      packageType &&
      listingInfo?.id !== undefined &&
      isSoldFor(prices, listingInfo, packageType)
    )
      return { discount, listingInfo, packageType, packageName: getPackageTitleName(packageType) };
  }
  return undefined;
};

const keyOf = (discount?: ListingDiscount): string => getPkgNameExpDate(discount).packageType ?? '';

export const getRenewalOffer = createSelector(
  [getPackagePricesInfo, HomeSelectors.getOwnerRenewData],
  (prices, records) => firstOffer(prices, records, ({ renewInfo }) => [renewInfo, keyOf(renewInfo)]),
);
export const getUpgradeOffer = createSelector(
  [getPackagePricesInfo, HomeSelectors.getOwnerUpsellData],
  (prices, records) =>
    firstOffer(prices, records, ({ upsellInfo }) => [upsellInfo, betterThan(keyOf(upsellInfo))]),
);
