/*
 * Checks which ribbon a listing gets: first for homes, where package, trial, renewal and payment
 * compete, then for PG and commercial listings, which differ in where their slots are read. Small
 * builders make a listing with premium slots, and each case changes only what matters to it.
 */
import type { ListingRecord, ListingSlot } from '../ListingRecord';
import { homeRibbon, plainRibbon } from './listingRibbon';

/**
 * `extra` overrides the package's own fields, `more` those of the slot around them.
 */
const slot = (extra: object, more?: object): ListingSlot => ({
  status: 'ACTIVE',
  extra_info: { subscription_type: 'premium', expiry_date: '2027-03-03', ...extra },
  ...more,
});
const home = (fields: Partial<ListingRecord>): ListingRecord => ({ id: 1, status: 'ACTIVE', ...fields });
const withSlots = (...flat_slot_details: ListingSlot[]) => home({ flat_slot_details });
const PREMIUM = { kind: 'package', look: 'premium', name: 'Premium', hasAddOn: false };
/**
 * Only its presence counts for the ribbon; the amount isn't read there.
 */
const discount = { amount: 10 };

// The renewal case has a discount and a trial at once, so it pins the order of the two. Its
// package ended in 2020, yet `daysLeft` is 0 and not negative. A package that ended in 2005 still
// gives a package ribbon when no discount is there.
test.each([
  ['its package', withSlots(slot({})), undefined, { ...PREMIUM, end: "|  active till 3 Mar '27" }],
  [
    'one that ended long ago',
    withSlots(slot({ expiry_date: '2005-03-03' })),
    undefined,
    { ...PREMIUM, end: "|  active till 3 Mar '5" },
  ],
  [
    'what was bought besides',
    withSlots(slot({}), slot({ subscription_type: 'photoshoot' })),
    undefined,
    { ...PREMIUM, name: 'Premium with Photoshoot', hasAddOn: true, end: "|  active till 3 Mar '27" },
  ],
  ['a trial', withSlots(slot({ is_freemium: true })), undefined, { kind: 'trial' }],
  [
    'a renewal rather than the trial',
    withSlots(slot({ is_freemium: true, expiry_date: '2020-01-01' })),
    discount,
    { kind: 'renewal', daysLeft: 0 },
  ],
  ['no renewal of nothing', home({}), discount, undefined],
  [
    'that it must be paid for',
    home({ status: 'PENDING', is_listing_payable: true }),
    undefined,
    { kind: 'unpaid' },
  ],
  [
    'that its package will begin',
    home({ status: 'PENDING', is_listing_payable: true, is_listing_ad_package_bought: true }),
    undefined,
    { kind: 'waiting' },
  ],
  [
    'nothing of a slot without a package',
    home({ is_listing_payable: true, flat_slot_details: [{ slot_id: 1 }] }),
    undefined,
    undefined,
  ],
])('an owner reads above a home: %s', (_what, listing, renewInfo, ribbon) => {
  expect(homeRibbon(listing, renewInfo)).toEqual(ribbon);
});

test('a PG and a shop tell of the package in their own slots', () => {
  const slots = [slot({})];
  const end = "|  active till 3 Mar '27";
  expect(plainRibbon(home({ flat_slot_details: slots }), 'pg')).toEqual({ ...PREMIUM, end });
  // The same slots under `flat_slot_details` mean nothing for rent, which reads
  // `listing_slot_details`.
  expect(plainRibbon(home({ flat_slot_details: slots }), 'rent')).toBeUndefined();
  expect(plainRibbon(home({ listing_slot_details: slots }), 'rent')).toEqual({ ...PREMIUM, end });
});
