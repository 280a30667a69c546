import { between } from './data/random';
import { DAY } from './data/sellerListings';
import { ADD_ON_KEYS } from './data/sellerPackages';
import { isLive, listingsOf } from './sellerListings';
import type { State } from './state';

// What makes an owner’s packages cheaper: for who asks what there is, and for who adds up an order.

type Someone = State['people'][number];

/** It counts as an offer. */
export const FLASH = 'flash_discount_offer';

const voucher = (id: number, name: string, amount: number, more: object = {}) => ({
  id,
  amount,
  discountAmountType: 'percentage',
  used: false,
  entityType: { name },
  ...more,
});

/** For who is about to leave: it is always there. */
const STAY = voucher(31, 'drop_off_discount', 5);

const stage = (type: number, amount: number, seconds: number) =>
  voucher(40 + type, 'fomo_discount', amount, {
    extraData: JSON.stringify({ fomo_discount_type: String(type), fomo_timer: String(seconds) }),
  });

export const vouchersFor = (choice: string) => {
  if (choice === 'flash') return [voucher(32, FLASH, 10, { expiryDate: Date.now() + DAY / 4 }), STAY];
  return choice === 'countdown' || choice === 'both'
    ? [stage(1, 15, 300), stage(2, 10, 120), stage(3, 5, 60), STAY]
    : [STAY];
};

const coupon = (code: string, value: number, text: string, offerType: string, valueMetric = 'PERCENT') => ({
  coupons: [{ code, offerId: `offer-${code}`, meta_data: { entityType: 'OFFER', value, valueMetric } }],
  placeholders: [{ key: 'bigText', keyType: 'String', value: text }],
  offerType,
  valid_from: Date.now() - DAY,
  valid_to: Date.now() + 3 * DAY,
});

const offer = (code: string, value: number, text: string) => ({
  couponCode: code,
  category: 'profileWiseOffer',
  listingIds: [],
  coupon: coupon(code, value, text, 'FESTIVE'),
});

export const withCoupons = (details: readonly object[]) => ({
  offerWiseCouponsDto: { CouponDetails: details },
});

/** For everybody. */
const festiveFor = (choice: string) => {
  if (choice === 'both') return [offer('HOME10', 10, '10% off on all packages')];
  return choice === 'festive' ? [offer('HOME15', 15, '15% off on all packages')] : [];
};
/** Who has logged in in time keeps the discount that they had as a guest. */
export const createGuestDiscounts = () => new Map<string, { value: number; metric: string }>();

const wonBy = (state: State, { id }: Someone) => {
  const won = state.own(createGuestDiscounts).get(id);
  if (!won) return [];
  const text = 'Your welcome discount';
  return [
    {
      ...offer('WELCOME', won.value, text),
      coupon: coupon('WELCOME', won.value, text, 'FESTIVE', won.metric),
    },
  ];
};

export const offersFor = (state: State, person: Someone) => [
  ...wonBy(state, person),
  ...festiveFor(state.choice('ownerDiscount')),
];

/** For this owner alone. */
export const exclusiveFor = (choice: string) =>
  choice === 'exclusive' ? [coupon('JUSTYOU20', 20, '20% off, just for you', 'EXCLUSIVE')] : [];

/** Of the packages that run for their listings, the first to end comes first. */
export const packagesOf = (state: State, person: Someone) =>
  listingsOf(state, person)
    .filter((listing) => isLive(listing) && !listing.isCommercial && listing.service !== 'pg')
    .flatMap((listing) => listing.slots.map(({ extra_info: info }) => ({ listing, info })))
    // A boost is bought anew, not renewed.
    .filter(({ info }) => !ADD_ON_KEYS.includes(String(info.subscription_type).toUpperCase()))
    .toSorted((one, other) => Number(one.info.expiry_date) - Number(other.info.expiry_date));

/** Rupees for who renews a package, or takes a better one. */
const AMOUNTS = { renewal: 300, upgrade: 500 } as const;

export const discountsFor = (state: State, person: Someone, kind: keyof typeof AMOUNTS) =>
  person.role === 'owner'
    ? packagesOf(state, person)
        .slice(0, 1)
        .map(({ listing, info }) => ({
          id: between(1000, 9999, listing.id, kind),
          promoted_listings: [listing.id],
          package_type: info.subscription_type,
          expiry_date: info.expiry_date,
          amount: AMOUNTS[kind],
          discountAmountType: 'flat',
        }))
    : [];
