/*
 * Checks the parsers and row builders behind a listing's own page, from raw records to the texts
 * and groups on show. Many inputs hold zeros, missing fields or unknown ids on purpose, because
 * the difference between "none" and "not told" is what the builders have to keep. Later tests
 * cover whole projects, the surroundings of a home, the removal of contacted homes and the
 * rendering of a text.
 */
import { render, screen } from '@testing-library/react-native';
import { PROPERTY_FIELDS as FIELDS } from './PROPERTY_FIELDS';
import { fieldsSummary, fieldValueSuffix } from './fieldsSummary';
import { getNbhData } from './getNbhData';
import { getSharedConfigDataFromId, parseConfigurations } from './parseConfigurations';
import { parseAndRemoveContactedProperties, parseDedicatedResponse } from './parseDedicatedResponse';
import { brochureOf } from './parseProjectPage';
import { projectDates, projectHeaderSummary, projectOverviewFields } from './projectFields';
import { plotAndPriceFields, propertyDetailFields, rentDetailFields } from './propertyFields';
import { renderDetailPageText } from './renderDetailPageText';
import type { FieldRows } from './fieldRows';

/**
 * Flattens rows to "title: value", so an expectation also fixes the order in which the rows were
 * added.
 */
const told = (rows: FieldRows) => Object.values(rows).map(({ title, value }) => `${title}: ${value}`);

test('what a home is like', () => {
  const listing = {
    type: 'rent',
    show_building_name: true,
    region_entity: { type: 'tower', name: 'DLF one' },
    age_of_property: 9,
    floor_number: 0,
    floor_count: 1,
    inventory_amenities: { power_backup_type: 'full_backup', has_servant_room: false },
    inventory_configs: [
      {
        number_of_balconies: 0,
        total_balcony_count: 2,
        number_of_toilets: 0,
        area: 900,
        parking_count: 0,
        open_parking_count: 1,
        covered_parking_count: 2,
        brokerage: 0,
      },
    ],
  };
  // Zero is an answer: floor 0, no bathrooms and a brokerage of 0 each keep their row. Where
  // counts disagree, the row has the total of 2 balconies, and the parking is told by its open and
  // covered places although `parking_count` is 0.
  expect(told(propertyDetailFields(listing))).toEqual([
    'Tower Name: DLF One',
    'Age Of Property: 9 yrs.',
    'Floor No.: 0 of 1',
    'Power Backup: Full Backup',
    'Servant Room: NO',
    'Balconies: 2',
    'Bathrooms: 0',
    'Brokerage Details: ₹ 0',
    'Built up Area: 900 sq.ft.',
    'Parking: 1 Open, 2 Closed',
  ]);
  // The wording changes at 10: 9 above is still told in years.
  expect(told(propertyDetailFields({ age_of_property: 10 }))).toEqual([
    'Age Of Property: More than 10 Years',
  ]);
  // What isn't told has no row at all, in contrast to the zeros above.
  expect(propertyDetailFields({})).toEqual({});
});

test('what it costs', () => {
  const rent = {
    price: 25_000,
    maintenance_charges_rent: 0,
    is_parking_chargeable: false,
    lock_in_period: 6,
  };
  const painted = { ...rent, is_painting_chargeable: true };
  // Tenant ids count from 1, so 1 and 3 are Family and Bachelor, and 9 lies past the list and is
  // dropped. The lock-in period appears twice, as 1 month from the listing and 6 months from its
  // first configuration.
  expect(
    told(rentDetailFields({ lock_in_period: 1, lease_type_ids: [1, 3, 9], inventory_configs: [painted] })),
  ).toEqual([
    'Lock in period: 1 Month',
    'Tenant Type: Family / Bachelor',
    'Rent: ₹ 25,000',
    'Maintenance: Included in rent',
    'Parking charges: Included in rent',
    'Painting charges: As per cost',
    'Lock in Period: 6 Months',
  ]);
  const plot = {
    property_type: 'Plot',
    is_corner_property: true,
    plot_length: 'long',
    plot_width: 30,
    price: 5,
  };
  // A length of 'long' isn't a number, so it has no row, while the width of 30 has one.
  expect(told(plotAndPriceFields({ inventory_configs: [plot] }))).toEqual([
    'Corner Plot: Yes',
    'Width: 30 ft.',
    'Price: ₹ 5',
  ]);
});

test('several rows in one', () => {
  const row = (title: string, value: string) => ({ title, value });
  const rows = {
    [FIELDS.BEDROOMS_COUNT]: row('Bedrooms', '3'),
    [FIELDS.BATHROOMS_COUNT]: row('Bathrooms', '2'),
    [FIELDS.BALCONIES]: row('Balconies', '1'),
    [FIELDS.SERVANT_ROOM]: row('Servant Room', 'NO'),
    [FIELDS.PARKING_COUNT]: row('Parking', '0'),
  };
  const { BEDROOMS_COUNT, BATHROOMS_COUNT, BALCONIES, SERVANT_ROOM, PARKING_COUNT } = FIELDS;
  // Parking was asked for but is '0', so it drops out of both the title and the values. The rest
  // keep the order asked for, and a count of 1 takes the singular, "1 Balcony".
  expect(fieldsSummary(rows, [BEDROOMS_COUNT, BATHROOMS_COUNT, PARKING_COUNT, BALCONIES])).toEqual({
    title: 'Bedrooms, Bathrooms & Balconies',
    value: ['3 Bedrooms', '2 Bathrooms', '1 Balcony'],
  });
  // A row that says NO still gives its title, but no value.
  expect(fieldsSummary(rows, [SERVANT_ROOM])).toEqual({ title: 'Servant Room', value: [] });
  // The number after "of" decides between singular and plural, not the floor itself.
  expect(['3 of 10', '0 of 1'].map((floor) => fieldValueSuffix(FIELDS.FLOOR, floor))).toEqual([
    ' Floors',
    ' Floor',
  ]);
});

test('a project at once', () => {
  // The age of the project depends on today's date. With the clock at June 2024, a start in March
  // 2021 is 3 full years ago.
  jest.useFakeTimers({ now: new Date('2024-06-01') });
  const project = {
    type: 'project',
    name: 'Green Park',
    title: '2, 3 BHK',
    number_of_flats: 90,
    is_uc_property: true,
    possession_date: 'May, 2026',
    possession_display_type: 'None',
    formatted_size: '2.5 Acres',
    initiation_date_seconds: new Date('2021-03-05').getTime() / 1000,
    show_per_sqft_rate: true,
    formatted_per_sqft_rate: '5,400',
    sellers_info: [{ profile_picture_url: 'https://x/version/s.jpg' }],
  };
  // No possession date is expected among these rows although the project has one.
  expect(told(projectOverviewFields(project))).toEqual([
    'Configurations: 2, 3 BHK',
    'Price Rate: ₹ 5,400 / sq.ft.',
    'Project Area: 2.5 Acres',
    'Project Size: 90 Units',
  ]);
  // Numbers are read out of formatted texts: '2.5 Acres' gives 2.5 and '5,400' gives 5400. The
  // photo's address has its `version` part replaced by the size wanted.
  expect(projectHeaderSummary(project)).toMatchObject({
    profilePhotoUrl: 'https://x/thumb/s.jpg',
    coverPhotoUrl: null,
    ageOfProperty: 3,
    projectSize: 2.5,
    sqftRate: 5400,
  });
  // Missing figures are null, so that they can't be taken for 0.
  expect(projectHeaderSummary({})).toMatchObject({ ageOfProperty: null, projectSize: null, sqftRate: null });
  expect(projectDates(project)).toEqual({
    launchDate: 'March, 2021',
    status: 'Under Construction',
    completionDate: 'Ready to Move by May, 2026',
  });
});

test('what can be had in a project, each once, with its floor plans together', () => {
  const plan = (url: string, ...tags: string[]) => ({ floor_plan_url: `https://x/version/${url}`, tags });
  const config = {
    id: 1,
    apartment_type_id: 3,
    title: '2 BHK Apartment',
    apartment_group_name: '2 BHK',
    floor_plan_urls: [
      plan('a', '2D', 'Type 1'),
      plan('b', '3D', 'Type 1'),
      plan('c', '2D', 'Type 2'),
      plan('d', '3D'),
    ],
  };
  // The same configuration comes twice and must count once, and the one marked `_destroy` must
  // vanish. The last has no title, so its group's name, "Plot", has to come from its type id.
  const inventory_configs = [config, config, { id: 2, _destroy: true }, { id: 3, apartment_type_id: 54 }];
  const { inventory_config: groups } = parseConfigurations({ inventory_configs, possession_date: 'May' });
  expect(Object.values(groups).map(({ apartment_group_name: name, total }) => [name, total])).toEqual([
    ['2 BHK', 1],
    ['Plot', 1],
  ]);
  // Groups are keyed by `apartment_type_id`: 3 is the type of the "2 BHK" home, not the plot whose
  // own id is 3.
  const [home] = groups[3]?.data ?? [];
  expect(home).toMatchObject({
    configTitle: '2 BHK',
    parsed_data: [{ title: 'Possession Date', value: 'May' }],
  });
  // Plans with the same type tag become one entry with a 2D and a 3D picture. Plan 'd' has no type
  // tag and is expected in "Type 1", where its picture stands in place of that of 'b'.
  expect(home?.floor_plan_urls).toMatchObject([
    {
      configTag: 'Type 1',
      tags: ['2D', '3D'],
      low_res_floor_plan_url_2D: 'https://x/_p/a',
      low_res_floor_plan_url_3D: 'https://x/_p/d',
    },
    { configTag: 'Type 2', tags: ['2D'], low_res_floor_plan_url_2D: 'https://x/_p/c' },
  ]);

  // The id is searched two levels down, and the key of the group that has it comes back too. An id
  // found nowhere gives null for both.
  const byBhk = { '2': { data: [{ data: [{ id: 8 }] }] }, '3': { data: [{ data: [{ id: 9 }] }] } };
  expect(getSharedConfigDataFromId(9, byBhk)).toEqual({ sharedBhkId: '3', sharedConfig: { id: 9 } });
  expect(getSharedConfigDataFromId(7, byBhk)).toEqual({ sharedBhkId: null, sharedConfig: null });
});

test('what is around a home', () => {
  const places = {
    schools: [
      { name: 'One', distance: 1.234, establishment_type: 'school', lat_lon: [18, 73] },
      { establishment_type: 'moon base' },
      { name: 'Two', establishment_type: 'university' },
    ],
    buses: [{ name: 'Stop', establishment_type: 'bus_station' }],
  };
  const { parsedData, sortedAroundThisPropertyData: lines } = getNbhData(places);
  // The back end gives latitude first and the result has longitude first, hence [73, 18]. The
  // place of unknown type is dropped but still takes a number, so the university is `id_3`.
  expect(parsedData.Education?.Schools).toMatchObject([{ coords: [73, 18], place_id: 'id_1' }]);
  expect(parsedData.Education?.Colleges).toMatchObject([{ place_id: 'id_3' }]);
  // One line for each category, with its first place by name and the rest as a number: Education
  // has "One" and 1 other. A distance of 1.234 is cut to two decimals, and a missing one is an
  // empty text.
  expect(lines).toEqual([
    { distance: '', categoryName: 'Transport', localityName: 'Stop', othersLocalitiesCount: 0 },
    { distance: '1.23 Km', categoryName: 'Education', localityName: 'One', othersLocalitiesCount: 1 },
  ]);
});

test('homes whose sellers were contacted go from an answer, and the details of one have its areas', () => {
  const answer = {
    total: 2,
    homes: [{ id: 1, type: 'rent', price: 9000, extra: 'x' }, { id: 2 }, { id: 3 }],
  };
  // Only home 2 goes, since its contact has an `at`; the empty entry for 3 isn't enough. The total
  // of 2 is passed on as it came.
  const left = parseAndRemoveContactedProperties(answer, { 2: { at: 5 }, 3: {} }, 'fs', false, 'homes');
  expect(left).toMatchObject({ total: 2, homes: [{ id: 1, extra: 'x', sellers_info: [] }, { id: 3 }] });
  // An answer of null still gives a list, under the default key `hits`.
  expect(parseAndRemoveContactedProperties(null, {})).toEqual({ hits: [] });

  const project = {
    id: 5,
    type: 'project',
    name: 'Green Park',
    inventory_configs: [{ selected_area: 1500 }, { selected_area: 900 }],
  };
  // The range is found by value, not position: the larger area stands first in the input, yet 900
  // is the minimum.
  expect(parseDedicatedResponse(project, 'buy', true)).toMatchObject({
    type: 'project',
    name: 'Green Park',
    areaRange: { minArea: 900, maxArea: 1500 },
    unit_of_area: 'sq.ft.',
  });
  // A record without a type gets one from the service, and for 'buy' that is 'resale'.
  expect(parseDedicatedResponse({ id: 6 }, 'buy').type).toBe('resale');
  // An empty address becomes a blank view and keeps its place, so the picture after it has id 1. A
  // `crf` entry closes the list.
  expect(brochureOf({ brochure_images: ['', 'https://x/version/1'] }, 'fs').brochureImages).toMatchObject([
    { type: 'blank_view' },
    { src: 'https://x/fs/1', id: 1 },
    { type: 'crf' },
  ]);
});

test('a text of the page keeps what its place asks of it', () => {
  render(
    renderDetailPageText({
      text: 'Rent',
      style: { fontSize: 20, marginTop: 3 },
      restPropsObj: { numberOfLines: 1 },
    }),
  );
  // Both the extra property and the margin have to reach the rendered text.
  expect(screen.getByText('Rent')).toHaveProp('numberOfLines', 1);
  expect(screen.getByText('Rent')).toHaveStyle({ marginTop: 3 });
});
