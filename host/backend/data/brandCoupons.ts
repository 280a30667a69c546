/*
 * Offers brand coupons to people who have paid rent and hands out their codes. The listing leaves
 * out what a person has claimed, and claiming adds a key of person id and offer id to the set that
 * the state owns. Both functions must build that key alike, or a claimed coupon would stay on
 * offer.
 */
import type { State } from '../state';
import type { Person } from './people';
import { hasPaid } from './rentPayments';

const DAY = 24 * 60 * 60 * 1000;

const BRANDS = [
  { brand: 'Chai Corner', badge: 'hdfc', text: 'Two teas for one', code: 'TEA2' },
  { brand: 'Paper Lane', badge: 'axis', text: '₹150 off notebooks and pens', code: 'PAPER150' },
  { brand: 'Green Crate', badge: 'icici', text: '20% off your first vegetables', code: 'CRATE20' },
] as const;

const createDrawer = () => ({ /** Person and offer. */ claimed: new Set<string>() });

/**
 * Turns an object into a list of pairs: { text: 'Tea' } becomes [{ key: 'text', value: 'Tea' }].
 */
const placeholders = (fields: object) => Object.entries(fields).map(([key, value]) => ({ key, value }));

/**
 * Ids follow the order of BRANDS, from 400 to 402, so moving a brand gives it another id.
 */
const offerIds = BRANDS.map((_, index) => 400 + index);

/** Coupons of brands that a payer may still take. */
export const unclaimedCouponsOf = (state: State, person: Person, pictureOf: (badge: string) => string) => {
  const { claimed } = state.own(createDrawer);
  if (!hasPaid(state, person)) return [];
  return BRANDS.flatMap(({ brand, badge, text }, index) => {
    const id = offerIds[index] ?? 0;
    if (claimed.has(`${person.id} ${id}`)) return [];
    const terms = ['One for each person.', 'Not together with other offers.'];
    const howItWorks = ['Take the coupon.', 'Copy its code.', `Show it at ${brand}.`];
    return {
      reward: {
        brandId: 40 + index,
        brandName: brand,
        status: 'UNCLAIMED',
        placeholders: placeholders({ logoUrl: pictureOf(badge) }),
        offers: [
          {
            id,
            offerType: index ? 'NORMAL' : 'EXCLUSIVE',
            validTo: Date.now() + (20 + index * 9) * DAY,
            placeholders: placeholders({ text, bigText: text, terms, howItWorks }),
          },
        ],
      },
    };
  });
};

/** The code of an offer. Who takes it twice gets the same. */
export const claimCoupon = (state: State, person: Person, offerId: unknown) => {
  // An unknown id gives -1, where BRANDS has nothing, and so null. For 401 the index is 1: the
  // code is PAPER150 and it is valid for 20 + 9 = 29 days from this call.
  const index = offerIds.indexOf(Number(offerId));
  const coupon = BRANDS[index];
  if (!coupon) return null;
  state.own(createDrawer).claimed.add(`${person.id} ${offerIds[index]}`);
  return {
    couponDetails: {
      id: 900 + index,
      couponCode: coupon.code,
      couponStatus: 'CLAIMED',
      offerDetails: { id: offerIds[index], validityTo: Date.now() + (20 + index * 9) * DAY },
    },
  };
};
