import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { getPackageTitleName } from '../packageTitles';
import type { Voucher } from './vouchers';

/** A discount for whoever renews, or upgrades, the package of one listing. */
export interface ListingDiscount extends Voucher {
  /** The key of the listing's package now. */
  readonly package_type?: string;
  /** Its end. */
  readonly expiry_date?: number | string;
}

export interface ListingDiscountRecord {
  readonly listingInfo?: Partial<ListingRecord>;
  readonly renewInfo?: ListingDiscount;
  readonly upsellInfo?: ListingDiscount;
}

/** The discount for this listing. Nothing, when there is none. */
export const getDiscountData = (
  list: readonly ListingDiscountRecord[] | undefined,
  listing: Partial<ListingRecord> | undefined,
): ListingDiscountRecord | undefined =>
  listing?.id === undefined ? undefined : list?.find(({ listingInfo }) => listingInfo?.id === listing.id);

interface CurrentPackage {
  packageName?: string;
  packageType?: string;
  expiryDate?: number | string;
}

/** The package that a discount wants to see renewed or upgraded. */
export const getPkgNameExpDate = ({
  package_type: type,
  expiry_date: expiryDate,
}: ListingDiscount = {}): CurrentPackage => {
  const packageType = textOf(type).toUpperCase();
  return packageType ? { packageType, packageName: getPackageTitleName(packageType), expiryDate } : {};
};
