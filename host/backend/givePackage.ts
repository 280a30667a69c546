/*
 * Changes the listing in place and returns nothing: a package replaces all slots, while an add-on
 * joins those already there.
 */
import { between } from './data/random';
import { ADD_ON_KEYS } from './data/sellerPackages';
import { DAY, type SellerListing } from './data/sellerListings';

/** The listing has this package from now on, or this add-on beside what it has. */
export const givePackage = (listing: SellerListing, packageName: string, days: number): void => {
  const isAddOn = ADD_ON_KEYS.includes(packageName);
  // This can switch isPaid on but never off: an add-on leaves a paid listing paid and an unpaid
  // one unpaid.
  listing.isPaid ||= !isAddOn;
  listing.slots = [
    ...(isAddOn ? listing.slots : []),
    {
      id: between(100_000, 999_999, listing.id, packageName),
      slot_id: between(1000, 9999, listing.id, 'package slot'),
      status: 'ACTIVE',
      extra_info: {
        subscription_model: 'PACKAGE',
        subscription_type: packageName.toLowerCase(),
        expiry_date: Date.now() + days * DAY,
        products: [],
      },
    },
  ];
};
