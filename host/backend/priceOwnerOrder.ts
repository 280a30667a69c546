/*
 * Works out what an owner pays for a package from the server's own price list. The order brings
 * only ids and a coupon code, which priceOwnerOrder looks up among the packages, vouchers and
 * coupons that this person has now. Savings come off the package price, add-ons are added, and the
 * tax is reckoned last on what remains.
 */
import { ownerPrices } from './data/sellerPackages';
import { discountsFor, exclusiveFor, FLASH, offersFor, vouchersFor } from './ownerDiscounts';
import type { State } from './state';

/**
 * Without a matching coupon the default value of 0 takes nothing off. A metric other than PERCENT
 * means whole rupees.
 */
const couponTakesOff = (price: number, { value, valueMetric } = { value: 0, valueMetric: '' }): number =>
  valueMetric === 'PERCENT' ? Math.trunc((price * value) / 100) : value;

/** What an owner says that they have chosen. No price is among it. */
interface ChosenPackage {
  packageId?: number;
  packageType?: string;
  listingId?: number | string;
  addOnPackageIds?: readonly number[];
  couponCode?: string;
  voucherIds?: readonly number[];
}

export interface OrderedPackage {
  packageName: string;
  days: number;
  listingId: number | string;
  /** With the taxes. */
  total: number;
}

interface Discount {
  id: number;
  amount: number;
  discountAmountType: string;
  entityType?: { name: string };
}

const findPackage = (id: number | undefined) => {
  const { results, commercialResults } = ownerPrices();
  return [...Object.values(results), ...Object.values(commercialResults)]
    .flatMap((packages) => Object.entries(packages))
    .find(([, { packageId }]) => packageId === id);
};

/** Per cents of an offer are cut to whole rupees, those of a voucher rounded. */
const takenOff = (price: number, { amount, discountAmountType: type, entityType }: Discount): number => {
  const sum = type === 'percentage' ? (price * amount) / 100 : amount;
  return entityType?.name === FLASH ? Math.trunc(sum) : Math.round(sum);
};

/** Adds up an order by itself. Nothing for a package that isn’t sold. */
export const priceOwnerOrder = (
  state: State,
  person: State['people'][number],
  {
    packageId,
    packageType,
    listingId = '',
    addOnPackageIds = [],
    couponCode,
    voucherIds = [],
  }: ChosenPackage,
): OrderedPackage | undefined => {
  const [packageName, pack] = findPackage(packageId) ?? [];
  if (!packageName || !pack) return undefined;
  const price = pack.discountedPrice;
  const choice = state.choice('ownerDiscount');
  // The filter runs over the vouchers that exist, so an unknown id is ignored and one sent twice
  // counts once.
  const vouchers: Discount[] = [
    ...vouchersFor(choice),
    ...discountsFor(state, person, 'renewal'),
    ...discountsFor(state, person, 'upgrade'),
  ].filter(({ id }) => voucherIds.includes(id));
  const coupons = [...offersFor(state, person).map(({ coupon }) => coupon), ...exclusiveFor(choice)];
  const coupon = coupons.flatMap((one) => one.coupons).find(({ code }) => code === couponCode);
  // Each saving is taken from the full package price, not from what the one before has left: at
  // 1000, a 5% voucher and a 15% coupon take off 50 + 150 = 200.
  const savings =
    vouchers.reduce((sum, voucher) => sum + takenOff(price, voucher), 0) +
    couponTakesOff(price, coupon?.meta_data);
  // An unknown add-on adds nothing, and an id sent twice is paid for twice. Discounts don't touch
  // these prices.
  const addOns = addOnPackageIds.reduce((sum, id) => sum + (findPackage(id)?.[1].discountedPrice ?? 0), 0);
  const isFullPrice = packageType === 'commercial';
  const subTotal = price + addOns - (isFullPrice ? 0 : savings);
  const tax = Math.trunc((ownerPrices().taxDto.gst * subTotal) / 100);
  return { packageName, days: pack.promotedDays, listingId, total: subTotal + tax };
};
