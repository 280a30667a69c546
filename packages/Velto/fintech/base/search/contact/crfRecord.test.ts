/*
 * Checks what the parser, the area text and the coordinates make of different listings, mostly in
 * tables of input and expected result. Records are matched only on the fields named in a case,
 * while area texts and coordinates have to be equal as a whole.
 */
import { getBuiltUpAreaSubtitle, getLocationCoordinates, parseCrfData } from './crfRecord';

/**
 * Seven digits, given as a number: an ordinary home shows the first five with dots, a shared flat
 * all seven after "+91-".
 */
const seller = { name: 'Asha', seller_label: 'Agent', partial_contact_number: 9812345 };

test.each([
  [
    'a home',
    {},
    { title: '2 BHK Apartment', sellerData: [{ seller_label: 'Agent', partialContact: '98123.....' }] },
  ],
  [
    'a PG',
    { pg_name: 'Cosy Nest', property_manager_type_display: 'Caretaker' },
    { title: 'Cosy Nest', sellerData: [{ seller_label: 'Caretaker' }] },
  ],
  [
    'a project',
    { type: 'project', name: 'Palm Heights', developer_information: [{ name: 'Skyrise' }] },
    { title: 'Palm Heights', subTitle: 'Skyrise' },
  ],
  ['a project without a name', { type: 'project', name: '' }, { title: '2 BHK Apartment' }],
  [
    'a shared flat',
    { type: 'flatmate', room_offerings: [{ id: 7 }, { id: 9 }] },
    {
      sellerData: [{ partialContact: '+91-9812345' }],
      configs: [
        { key: 7, label: 'Room 1' },
        { key: 9, label: 'Room 2' },
      ],
    },
  ],
  ['a home without sellers', { sellers_info: null }, { sellerData: [] }],
])('the contact form knows %s', (_what, fields, expected) => {
  // The fields of a case come last and so replace those of the basic home; `sellers_info: null`
  // takes its seller away.
  const home = { type: 'resale', title: '2 BHK Apartment', sellers_info: [seller], ...fields };
  expect(parseCrfData(home)).toMatchObject(expected);
});

test('each size is offered once, and other sellers take the place of the home’s own', () => {
  // Size 3 comes twice and one id is null, yet two choices are expected.
  const home = {
    type: 'project',
    inventory_configs: [3, 4, 3, null].map((id) => ({ apartment_type_id: id })),
    sellers_info: [seller],
  };
  const { configs, sellerData } = parseCrfData(home, [{ name: 'Kabir' }]);
  expect(configs.map(({ label }) => label)).toEqual(['2 BHK', '3 BHK']);
  expect(sellerData).toMatchObject([{ name: 'Kabir', partialContact: null }]);
  // An empty list counts as no list, so the home's own seller is back.
  expect(parseCrfData(home, []).sellerData).toMatchObject([{ name: 'Asha' }]);
});

// The same selected area of 900 counts for a resale home but not for a rented one. An area taken
// from the listing itself goes without the words "built up area".
test.each([
  [
    { inventory_configs: [{ property_type: 'Plot' }], plot_area: 200, unit_of_area: 'sq.yd.' },
    '200 sq.yd. built up area',
  ],
  [{ inventory_configs: [{ selected_area: 900 }], type: 'resale' }, '900 sq.ft. built up area'],
  [{ inventory_configs: [{ selected_area: 900 }], type: 'rent' }, ''],
  [{ super_built_up_area: 1100 }, '1100 sq.ft.'],
])('the area of %j is “%s”', (home, text) => {
  expect(getBuiltUpAreaSubtitle(home)).toBe(text);
});

// A latitude of 0 is a real place and must not be taken for a missing one. An empty part beside
// the comma gives null, and a text without a comma gives no coordinates at all.
test.each([
  [
    { latitude: 0, longitude: 73.7 },
    { latitude: 0, longitude: 73.7 },
  ],
  [{ location_coordinates: '18.5,73.7' }, { latitude: 18.5, longitude: 73.7 }],
  [{ location_coordinates: ',73.7' }, { latitude: null, longitude: 73.7 }],
  [{ location_coordinates: '18.5' }, {}],
])('%j lies at %j', (home, point) => {
  expect(getLocationCoordinates(home)).toEqual(point);
});
