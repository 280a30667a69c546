import type { ListingRecord } from '../listings/ListingRecord';

/** It isn't live before its owner has bought a package for it. */
export const mustBePaid = ({
  is_listing_payable: isPayable,
  is_listing_ad_package_bought: isBought,
}: Partial<ListingRecord>): boolean => Boolean(isPayable) && !isBought;

/** The same, for those who choose among listings. */
export const getPayableProperties = mustBePaid;
