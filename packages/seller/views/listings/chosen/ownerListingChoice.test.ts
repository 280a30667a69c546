/*
 * Checks how an owner's listings are sorted and one is chosen, and how a listing's place is put
 * into words.
 */
import type { ListingRecord } from '../ListingRecord';
import { filterActiveStatusAndOtherListing, modifyResponse, setLocationProperty } from './ownerListingChoice';

const place = { locality_name: 'Baner', city_name: 'Pune' };
const paid = [{ slot_id: 5, extra_info: { expiry_date: '2030-01-01' } }];

test('a paid listing that is live is chosen first', () => {
  const home = { property_category_id: 1, ...place };
  // Given in the reverse of the expected order, so that an unsorted list fails: live and paid,
  // then live, then inactive though paid.
  const listings: ListingRecord[] = [
    { ...home, id: 1, status: 'INACTIVE', flat_slot_details: paid },
    { ...home, id: 2, status: 'ACTIVE', flat_slot_details: [] },
    { ...home, id: 3, status: 'ACTIVE', flat_slot_details: paid, user_flats: [{ is_rent: true }] },
  ];
  const sorted = filterActiveStatusAndOtherListing(listings);
  expect(sorted.map(({ id, serviceKey }) => [id, serviceKey])).toEqual([
    [3, 'rent'],
    [2, 'buy'],
    [1, 'buy'],
  ]);
  // The choice comes from the first of the sorted list: listing 3, whose paid slot is 5.
  expect(modifyResponse(sorted)).toMatchObject({
    slotId: 5,
    selectedListingId: 3,
    selectedListingType: 'rent',
    isListingPaid: true,
  });
  // An empty list still gives a result, with no listing chosen.
  expect(modifyResponse([])).toMatchObject({ selectedListingId: undefined, isListingPaid: false });
});

// With no type known the text falls back to "property"; the commercial case reads its address
// instead of locality and city.
test.each<[Partial<ListingRecord>, string]>([
  [{ apartment_type: '2 BHK', property_type_id: 1 }, '2 BHK Apartment, Baner, Pune'],
  [{}, 'property, Baner, Pune'],
  [{ property_category_id: 3, pg_name: 'Green House' }, 'Green House in Baner, Pune'],
  [
    { is_commercial: true, super_built_up_area: 800, area_unit: 'square_feet', address: ['Lane 4', 'Baner'] },
    '800 sq.ft., Lane 4',
  ],
])('%j lies at "%s"', (listing, text) => {
  expect(setLocationProperty({ ...place, ...listing })).toBe(text);
});
