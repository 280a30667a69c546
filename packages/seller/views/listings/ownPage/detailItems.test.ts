/*
 * Checks the texts that a seller sees for a listing or project: detail rows, basic info and
 * amenities, and whether the further details are complete. Records are built with just the fields
 * a case needs, so an expected list also proves that no other row appears.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { amenitiesOf } from './amenities';
import { getBasicInfo } from './basicInfo';
import { hasAllDetails } from './hasAllDetails';
import { readDetails } from './readDetails';
import { getCommercialPropertyDetailItems, getListingDetailItems, getProjectDetailItem } from './detailItems';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG, NEW_PROJECT } = SELLER_CONSTANTS;

/**
 * Flattens the rows to "label: value", so one comparison covers their words, their order and their
 * number.
 */
const rows = (items: readonly { label: string; value: string }[]): string[] =>
  items.map(({ label, value }) => `${label}: ${value}`);
/**
 * Supplies the id; everything else a case relies on stands in the case itself.
 */
const listing = (fields: object): ListingRecord => ({ id: 1, ...fields });

test('a plot for business tells its own size, anything else its carpet area', () => {
  // Both areas are given, so the type alone decides which is told. Public is left out on purpose
  // to show that it counts as 0.
  const fields = { super_built_up_area: 900, carpet_area: 700, washroom_type_map: { Private: 2 } };
  const tell = (type: number) =>
    rows(getCommercialPropertyDetailItems(listing({ ...fields, property_type_id: type })));
  expect(tell(47)).toEqual(['Plot Area: 900 sq.ft.', 'Washrooms: 0 Public, 2 Private']);
  expect(tell(40)).toEqual(['Carpet Area: 700 sq.ft.', 'Washrooms: 0 Public, 2 Private']);
});

test('a flat for sale and for rent tells of each only what belongs to it', () => {
  // Holds fields of both services at once. The lease types are given as 3, 1, yet are expected in
  // the order of the list of names.
  const flat = listing({
    age_of_property: 1,
    flat_details: { security_deposit: 50_000, maintenance_charges_buy: 2000, lease_type_ids: [3, 1] },
  });
  expect(rows(getListingDetailItems(flat, SERVICE_BUY))).toEqual([
    'Maintenance: ₹ 2,000',
    'Age of property: 1 year',
  ]);
  expect(rows(getListingDetailItems(flat, SERVICE_RENT))).toEqual([
    'Preferred tenants: Family, Bachelor',
    'Security deposit: ₹ 50,000',
    'Age of property: 1 year',
  ]);
});

test('a project is launched on a day, not in a number of seconds', () => {
  // These seconds are midnight UTC on 1 March 2024. Taken for milliseconds they would fall in
  // January 1970. With no greatest area, the least stands alone.
  const project = listing({ pre_launch_date_seconds: 1_709_251_200, min_selected_area: 900 });
  expect(rows(getProjectDetailItem(project, NEW_PROJECT))).toEqual([
    'Built-up area: 900 sq.ft.',
    'Launch date: 1 Mar 2024',
  ]);
});

test.each([
  [[6000, 6000], '₹ 6,000'],
  [[9000, 6000], '₹ 6,000 - 9,000'],
  [[undefined], ''],
])('rooms for %j cost "%s"', (rents, price) => {
  // Each rent becomes a room with an occupancy type of its own, from 4 upwards. The second case
  // gives the dearer room first, so the order of the range cannot come from the input.
  const offerings = rents.map((monthly_rent, index) => ({ occupancy_type_id: 4 + index, monthly_rent }));
  expect(getBasicInfo(listing({ offerings }), SERVICE_PG).price).toBe(price);
});

test('a PG shows although one of its rooms is unreadable', () => {
  // The null room passes through readDetails before the basic info is built, as the two are meant
  // to work together here.
  const data = { id: 1, offerings: [null, { occupancy_type_id: 4, monthly_rent: 6000 }] };
  const rooms = readDetails({ data }, { id: 1, type: SERVICE_PG });
  expect(getBasicInfo(rooms, SERVICE_PG)).toMatchObject({ price: '₹ 6,000', facts: ['', 'Private Room'] });
});

test('amenities of the house stand apart from those of the flat', () => {
  // The null entry must vanish without a label of its own.
  const { flat, society } = amenitiesOf(
    listing({ amenities: [{ name: 'gas_pipeline' }, { name: 'swimming_pool' }, null] }),
  );
  // Compares the first label of each list only.
  expect([flat, society].map(([one]) => one?.label)).toEqual(['Gas pipeline', 'Swimming pool']);
});

test.each([
  ['all is told', {}, SERVICE_RENT, true],
  ['no servant room is an answer too', { has_servant_room: false }, SERVICE_RENT, true],
  ['one bedroom lacks an answer', { bedrooms: [{ has_attached_balcony: true }] }, SERVICE_RENT, false],
  ['a home to let has no lock-in period', { lock_in_period: null }, SERVICE_RENT, false],
  ['a home for sale needs none', { lock_in_period: null, maintenance_charges_buy: 2000 }, SERVICE_BUY, true],
])('further details: %s', (_what, more, service, isComplete) => {
  // A complete set of answers, in which an age of 0 and a false balcony count as told. Each case
  // lays its own fields over this one, so a failing case points at the field that it changed.
  const told = {
    pitch: 'Near the park',
    main_entrance_facing: 'East',
    has_servant_room: true,
    age_of_property: 0,
    bathrooms: [{}],
    bedrooms: [{ has_attached_balcony: false, has_attached_bathroom: true }],
    lease_type_ids: [1],
    maintenance_charges_rent: 500,
    lock_in_period: 3,
  };
  // One amenity of the flat and one of the house, so that both lists have an entry.
  const home = {
    flat_sub_categories: [1],
    amenities: [{ name: 'gas_pipeline' }, { name: 'lift' }],
    flat_details: { ...told, ...more },
  };
  expect(hasAllDetails(listing(home), service)).toBe(isComplete);
});
