/*
 * Checks the texts, buttons, dates and prices of a listing card against small listings made by
 * hand. Two helpers gather everything a card shows, so that one row of the table covers a whole
 * state; the other tests each take up a single rule. Dates that must lie in the past are reckoned
 * from the current time, the others are fixed.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import type { ListingRecord } from '../ListingRecord';
import { isListingCtaVisible, ListingCtaConfig, type ListingCta } from './isListingCtaVisible';
import { getFormattedDate, getBoostCtaString, getPckgExpiryDate } from './listingNames';
import { findOwnerProductDetailsNotPresent } from './ownerProducts';
import { formatOfferings, getPgPriceRange } from '../../shared/pgListing';
import {
  getFirstCardCta,
  getFirstCardLabel,
  getSecondCardCta,
  getSecondCardLabel,
  getThirdCardLabel,
} from './quickFilterTexts';

const { ALL, EXPIRING_SOON } = QUICK_FILTERS_LISTINGS;
const DAY = 86_400_000;
/**
 * The order is that of the expected arrays: three labels, then two buttons. An empty string stands
 * for a place that shows nothing.
 */
const textsOf = (quickFilter: string, listing: ListingRecord, canBoost = false) => [
  getFirstCardLabel(quickFilter, listing),
  getSecondCardLabel(quickFilter, listing),
  getThirdCardLabel(quickFilter, listing),
  getFirstCardCta(quickFilter, listing, canBoost),
  getSecondCardCta(quickFilter, listing, canBoost),
];
/**
 * Goes through the keys in the order of ListingCtaConfig, and toEqual minds the order, so moving a
 * key there changes what these tests expect.
 */
const visible = (listing: ListingRecord, canBoost = false) =>
  (Object.keys(ListingCtaConfig) as ListingCta[]).filter((cta) =>
    isListingCtaVisible(cta, listing, canBoost),
  );

const C = SELLER_CONSTANTS;

test.each([
  [
    'archived',
    { id: 1, status: 'ACTIVE', is_archived: true },
    [C.ARCHIVED_ON, C.LEADS_PC, C.REPOSTS_LEFT, C.UNARCHIVE, ''],
    ['UNARCHIVE'],
  ],
  [
    'rejected',
    { id: 1, status: 'REJECTED' },
    [C.REJECTION_REASON, C.REJECTED_ON, '', C.ARCHIVE, ''],
    ['ARCHIVE'],
  ],
  [
    'pending and verified',
    { id: 1, status: 'PENDING', is_verified: true, verification_status: 'VERIFIED' },
    [C.CREATED_ON, C.VERIFIED_ON, '', '', C.DEACTIVATE_PC],
    ['EDIT_LISTING', 'DEACTIVATE'],
  ],
])('the card of a listing that is %s', (_name, listing, texts, ctas) => {
  expect(textsOf(ALL, listing)).toEqual(texts);
  expect(visible(listing)).toEqual(ctas);
});

test('a boost is offered for what is verified and has none', () => {
  const listing = { id: 1, status: 'ACTIVE', is_verified: true, repost_count: 1 };
  expect(getFirstCardCta(ALL, listing, true)).toBe(C.BOOST);
  // The running verification keeps VERIFY out of the list.
  expect(visible({ ...listing, verification_status: 'DC_VERIFICATION_IN_PROGRESS' }, true)).toEqual([
    'EDIT_LISTING',
    'DEACTIVATE',
    'BOOST',
  ]);
  // Whose reposts nobody has counted may have had some.
  expect(getFirstCardCta(EXPIRING_SOON, { id: 1, status: 'ACTIVE' })).toBe(C.REPOST);
});

test('what is active never ends in the past', () => {
  const listing = { id: 1, status: 'ACTIVE', user_flats: [{ expiry_date: Date.now() - DAY }] };
  // Today's text is made by the same function from a creation date, so the test doesn't depend on
  // how dates are written.
  const today = getFormattedDate({ ...listing, user_flats: [{ created_at: Date.now() }] });
  expect(getFormattedDate(listing, true)).toBe(today);
  // Only an active listing has its past end moved to today; an inactive one keeps yesterday.
  expect(getFormattedDate({ ...listing, status: 'INACTIVE' }, true)).not.toBe(today);
  expect(getFormattedDate({}, true)).toBe('');
});

test('slots tell how often a listing is boosted, and until when', () => {
  const slot = (date: string, slot_id?: number) => ({
    slot_id,
    status: 'ACTIVE',
    extra_info: { expiry_date: date },
  });
  const listing = {
    id: 1,
    status: 'ACTIVE',
    property_category_id: 1,
    flat_slot_details: [slot('2027-01-05', 7), slot('2027-03-09')],
  };
  // Two slots, but only the first has a slot_id, hence 1.
  expect(getBoostCtaString(listing)).toBe(`${C.BOOST}(1)`);
  // The end comes from the last slot in the list, 2027-03-09, not from the first.
  expect(getPckgExpiryDate(listing)).toBe('9 Mar 2027');
  expect(
    findOwnerProductDetailsNotPresent({ listing: { ...listing, flat_slot_details: [] }, productName: 'X' }),
  ).toMatchObject({
    visible: true,
    slot: null,
  });
});

test('a PG tells its rooms, the private ones first', () => {
  // Listed with the shared room first and one rent as text, to show that formatOfferings reorders
  // and that rents become numbers. The room without a rent must not lower the minimum.
  const rooms = [
    { occupancy_type_id: 5, monthly_rent: '6000' },
    { occupancy_type_id: 4, monthly_rent: 9000 },
    { occupancy_type_id: 7 },
  ];
  expect(formatOfferings(rooms).slice(0, 2)).toEqual([
    'Private Room : ₹9,000/room',
    'Double Sharing : ₹6,000/bed',
  ]);
  expect(getPgPriceRange(rooms)).toEqual({ minPrice: 6000, maxPrice: 9000 });
  // The cast lets a null entry past the compiler; it must be skipped.
  expect(getPgPriceRange([null, ...rooms] as typeof rooms)).toEqual({ minPrice: 6000, maxPrice: 9000 });
  expect(getPgPriceRange([])).toEqual({});
});
