/*
 * Pins down how raw listing records turn into the prices, areas, size texts, tags, galleries and
 * cards that a list shows. The tables pair a partial record with the exact text expected for it,
 * so a row isolates one branch of the function under test and leaves out fields that don't bear on
 * it. The two larger tests follow one record into a full gallery and a whole answer through
 * parseListResponse, and compare just the fields they name.
 */
import { checkIsPhotoUnderReview, parseFullGallery, parseGalleryWithFloorPlans } from './galleries';
import { getFormattedPerSqftPrice, getPriceConfig, getPriceToRender, getPropPrice } from './listingPrices';
import { mappings } from './listingTables';
import { getProjectSubtitle, getPropertyArea, getPropertyTag, getStreetInfo } from './listingTexts';
import { constructIdsForBulkDedicated, parseListResponse } from './parseListResponse';

/**
 * Both ends carry their own rupee sign, so '₹ 45 L - 60 L' below proves that the signs are taken
 * off before one is put back in front.
 */
const range = { formatted_min_price: '₹ 45 L', formatted_max_price: '₹ 60 L' };

// The rows follow the order in which getPropPrice decides. A request flag beats a range, equal
// ends collapse into one price, and a commercial home's own price beats the range and gets no
// sign. Without a range, a resale home takes its config's written price, while a rental has its
// raw number formatted and gains '/ Month'.
test.each([
  [{ ...range, price_on_request: true }, 'Price On Request'],
  [{}, 'Price On Request'],
  [range, '₹ 45 L - 60 L'],
  [{ ...range, formatted_max_price: '₹ 45 L' }, '₹ 45 L'],
  [{ isComm: true, property_price: '2 Cr', ...range }, '2 Cr'],
  [{ type: 'resale', inventory_configs: [{ formatted_price: '80 L' }] }, '₹ 80 L'],
  [{ type: 'rent', price: 25000, inventory_configs: [{ id: 1 }] }, '₹ 25,000/ Month'],
])('the price of %j', (home, price) => {
  expect(getPriceToRender(home)).toBe(price);
});

test('the upper end of a range alone', () => {
  expect(getPropPrice(range, { isMaximumOnly: true })).toBe('₹ 60 L');
});

// The dearer offer is listed first, so the result can't lean on the order of the input. 'Private
// Room' is what changes "bed" to "room" in the text.
test('beds and rooms of a PG, from the cheapest to the dearest', () => {
  const bed = { price: 8000, display_occupancy_type: 'Double Sharing' };
  const room = { price: 12000, display_occupancy_type: 'Private Room' };
  expect(getPriceConfig({ flat_offerings_data: [room, bed] })).toEqual({
    value: [8000, 12000],
    displayValue: '₹8,000/bed — ₹12,000/room',
  });
  // A lone offer is both the cheapest and the dearest, and gives one value instead of a pair.
  expect(getPriceConfig({ flat_offerings_data: [bed] })?.value).toEqual([8000]);
  expect(getPriceConfig({ flat_offerings_data: null })).toBeNull();
});

// 5,000 a square foot divided by 0.092903 is about 53,820 a square metre, hence 53.82k. The last
// two rows both switch the rate off, but a resale home still falls back to its average.
test.each([
  [{ min_per_sqft_rate: 5000, area_unit: 'square_feet' }, '₹ 5.00k per sq.ft.'],
  [{ min_per_sqft_rate: '5,000', area_unit: 'square_meters', unit_of_area: 'sq.mt.' }, '₹ 53.82k per sq.mt.'],
  [{ min_per_sqft_rate: 5000, show_per_sqft_rate: false }, ''],
  [{ type: 'resale', formatted_avg_per_unit_rate: '6.2k', show_per_sqft_rate: false }, '₹ 6.2k per sq.ft.'],
])('the price for an area of %j', (home, price) => {
  // The default stands before the spread so that a row can override it with false.
  expect(getFormattedPerSqftPrice({ show_per_sqft_rate: true, ...home })).toBe(price);
});

// A plot is measured by plot_area, not by its config's area of 5. selected_area counts for a sale
// but not for a rental. The commercial texts appear here because these configs hold no area of
// their own.
test.each([
  [{ inventory_configs: [{ property_type: 'Plot', area: 5 }], plot_area: 1200 }, '1200 sq.ft.'],
  [{ inventory_configs: [{ selected_area: 700 }] }, '700 sq.ft.'],
  [{ type: 'rent', inventory_configs: [{ selected_area: 700 }] }, ''],
  [{ isComm: true, carpet_area: 400, area_unit: 'sqmt', inventory_configs: [{ id: 1 }] }, '400 sq.mt.'],
  [{ isComm: true, super_built_up_area: 900 }, 'Builtup Area: 900 sq.ft.'],
])('the area of %j', (home, area) => {
  expect(getPropertyArea(home)).toBe(area);
});

// The double space in the second row comes from the blank already standing before "BHK". "Studio"
// isn't a number, so no largest size can be picked and the text comes back whole.
test.each([
  ['2,3BHK Apartment', '2,3 BHK', '3BHK'],
  ['2,3.5 BHK', '2,3.5  BHK', '3.5BHK'],
  ['1,Studio BHK', '1,Studio  BHK', '1,Studio BHK'],
  ['Residential Plots', 'Residential Plot', 'Residential Plot'],
])('the sizes in "%s"', (text, all, largest) => {
  expect([getProjectSubtitle(text), getProjectSubtitle(text, { isMaximumOnly: true })]).toEqual([
    all,
    largest,
  ]);
});

// In the last row null and 'New' are passed over, because only a tag about the state of the
// building counts.
test.each([
  [{ type: 'project', possession_date: 'Dec, 2027' }, 'Possession by Dec, 2027'],
  [{ type: 'rent', inventory_configs: [{ is_available: true }] }, 'Available now'],
  [{ type: 'rent', available_from: '2025-03-10' }, 'Available from Mar, 2025'],
  [
    { type: 'resale', property_tags: [null, { tag: { tag: 'New' } }, { tag: 'READY TO MOVE' }] },
    'READY TO MOVE',
  ],
])('the tag of %j', (home, tag) => {
  expect(getPropertyTag(home)).toBe(tag);
});

// 'buy' reads short_address and skips its null, 'rent' reads seo_address and drops the blank name.
// With no short address, the neighbourhood is told in reverse, from 'Pune', 'Wakad' to 'Wakad,
// Pune'.
test('an address is told as the service has it', () => {
  const home = {
    short_address: [{ display_name: 'Baner' }, null, { display_name: 'Pune' }],
    seo_address: [{ name: 'Lane 4' }, { name: '' }],
    display_neighbourhood: ['Pune', 'Wakad'],
  };
  expect(getStreetInfo(home, 'buy')).toBe('Baner, Pune');
  expect(getStreetInfo(home, 'rent')).toBe('Lane 4');
  expect(getStreetInfo({ ...home, short_address: null }, 'pg')).toBe('Wakad, Pune');
});

const thumb = 'a/version.jpg';
const photo = (url: string, caption: string) => ({ absolute_url: url, caption });

// The same picture is thumbnail, cover and first room photo, yet it takes up one entry. The plan
// tagged '3 BHK' comes out ahead of the untagged one, although it's listed second.
test('a gallery has each picture once, and says which nobody has looked through', () => {
  const home = {
    thumb_image_url: thumb,
    cover_photo_url: thumb,
    photo_under_review: ['Hall'],
    images_hash: {
      flat_images: [{ master_tag: 'Rooms', images: [photo(thumb, 'Hall'), photo('b/version.jpg', 'Bath')] }],
    },
    unit_of_area: 'sq.ft.',
    inventory_configs: [
      { id: 1 },
      {
        id: 1,
        apartment_group_name: '3 BHK',
        area_information: [{ value: 1200 }],
        floor_plan_urls: [
          { floor_plan_url: 'p/version', tags: ['3D'] },
          { floor_plan_url: 'q/version', tags: ['2D', '3 BHK'] },
        ],
      },
    ],
  };
  const plan = { category: '3 BHK, 1200 sq.ft.' };
  expect(parseFullGallery(home, 'fs', true)).toMatchObject([
    { src: 'a/fs.jpg', lowResSrc: 'a/_p.jpg', index: 0, isPhotoUnderReview: true },
    { src: 'b/fs.jpg', category: 'Rooms', caption: 'Bath', isPhotoUnderReview: false },
    { ...plan, src: 'q/fs', caption: '2D - 3 BHK floor plan' },
    { ...plan, src: 'p/fs', caption: '3D - Typical floor plan', index: 3, id: 3 },
  ]);
  // A photo without a caption counts as under review here, even though the map of captions is
  // empty.
  expect(parseFullGallery({ thumb_image_url: thumb, photo_under_review: {} }, 'fs')).toMatchObject([
    { isPhotoUnderReview: true },
  ]);
  expect(checkIsPhotoUnderReview({ photoUnderReview: { Hall: true }, caption: 'Bath' })).toBe(false);
  // Bare texts and records are both accepted. Ids are numbered after the null and the blank
  // address are dropped, so they run 0, 1 and not 1, 3.
  const images = [null, 'c/version', { absolute_url: '' }, { absolute_url: 'd/version' }];
  expect(
    parseGalleryWithFloorPlans({ gallery_images: images }, 'fs').map(({ src, id }) => [src, id]),
  ).toEqual([
    ['c/fs', 0],
    ['d/fs', 1],
  ]);
});

test('an answer becomes cards', () => {
  // Calls himself 'Owner' in two homes, and becomes 'Agent' just in the one whose config is a
  // builder's project.
  const seller = { name: 'Asha', is_seller: true, seller_label: 'Owner' };
  const { total, hits } = parseListResponse({
    total: 40,
    hits: [
      null,
      { _id: 'x1', id: 1, project_id: 9, type: 'project_listing', ...range, sellers_info: [seller, null] },
      {
        id: 2,
        type: 'rent',
        property_category_id: 3,
        room_types_display: ['Private Room', 'Double Sharing'],
        property_tags: ['New', { tag: { tag: 'Verified' } }],
      },
      { id: 3, type: 'RESALE', is_virtual_tour_available: true, thumb_image_url: thumb },
      {
        id: 4,
        inventory_configs: [{ property_category_id: 3, is_builder_project: true }],
        sellers_info: [seller],
      },
    ],
  });
  expect(total).toBe(40);
  expect(hits).toMatchObject([
    {
      id: 9,
      projectListingId: 'x1',
      isProjectListing: true,
      property_price: '45 L - 60 L',
      sellers_info: [seller],
    },
    {
      type: 'pg',
      roomTypes: ['Double Sharing', 'Private Room'],
      property_tags: [{ tag: 'New' }, { tag: 'Verified' }],
      hasVirtualTour: false,
    },
    { hasVirtualTour: true, virtualTourUrl: expect.stringMatching(/\/3$/), coverImageUrl: 'a/medium.jpg' },
    { type: 'pg', property_category_id: 3, roomTypes: [], sellers_info: [{ seller_label: 'Agent' }] },
  ]);
  // Without homes the answer's total isn't carried over, even when it says 7.
  for (const empty of [null, '<html>', { total: 7, hits: [] }])
    expect(parseListResponse(empty)).toEqual({ is_last_page: true, hits: [] });
});

// 'c' is known as a project listing, so it never gets the suffix: it goes in bare when wanted and
// is left out otherwise.
test.each([
  [false, 'aR,bR'],
  [true, 'aR,bR,c'],
])('ids for a request of many homes, project listings wanted: %p', (showNpMultiCard, ids) => {
  const options = { showNpMultiCard, allProjetListingIds: { c: true } };
  expect(constructIdsForBulkDedicated(['a', 'b', 'c'], 'R', options)).toBe(ids);
  expect(constructIdsForBulkDedicated(null)).toBe('');
});

test('each type of apartment belongs to one group', () => {
  // An id put into two groups would make the set smaller than the list.
  const ids = mappings.flatMap(({ mapped_ids }) => mapped_ids);
  expect(new Set(ids).size).toBe(ids.length);
  expect(mappings.find(({ mapped_ids }) => mapped_ids.includes(52))?.name).toBe('2 BHK');
});
