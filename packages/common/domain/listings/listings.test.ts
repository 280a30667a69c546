/*
 * Checks the smaller listing helpers: the countdown of a video tour, share links, PG addresses,
 * grouping of ids and the gathering of suggestions. The tour test needs a frozen clock, and the
 * suggestions test depends on the order of its calls.
 */
import { createSuggestedProperties } from './createSuggestedProperties';
import { getIds } from './getIds';
import { getPGAddress } from './getPGAddress';
import { getShareUrl } from './getShareUrl';
import { parseVideoTourData } from './parseVideoTourData';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// Whole units are cut, not rounded: 5 hours 10 minutes reads "5 hrs". After the start the text
// counts up, and it reads "Ended" at 61 minutes even with the end a day away.
test.each([
  [3 * DAY, 4 * DAY, 'Live tour in 3 days'],
  [5 * HOUR + 10 * MINUTE, DAY, 'Live tour in 5 hrs'],
  [12 * MINUTE, DAY, 'Live tour in 12 mints'],
  [40, DAY, 'Live tour in 40 seconds'],
  [-(5 * MINUTE + 7), DAY, '5:07'],
  [-61 * MINUTE, DAY, 'Ended'],
  [-5 * MINUTE, -1, 'Ended'],
])('a tour that starts in %d seconds and ends in %d: %s', (start, end, text) => {
  const now = 1_800_000_000;
  // The tour's times are in seconds, while the fake clock takes milliseconds.
  jest.useFakeTimers({ now: now * 1000 });
  const tour = { webinar_start_date_time: now + start, webinar_end_date_time: now + end };
  expect(parseVideoTourData(tour).timerValue).toBe(text);
});

test('a shared page says where it was shared', () => {
  const home = { id: 7, type: 'rent', inventory_canonical_url: '/mumbai/abc' };
  expect(getShareUrl(home, 'pdp')).toMatch(
    /[^/]\/mumbai\/abc\?utm_source=sharebutton_pdp&utm_medium=app&utm_campaign=rent-7$/,
  );
  expect(getShareUrl(home, 'pdp', true)).toMatch(/\/mumbai\/abc$/);
  expect(getShareUrl({ ...home, inventory_canonical_url: '' })).toBe('');
});

test.each([
  [{ seo_address: [{ name: 'Baner' }, { name: '' }, null, { name: 'Pune' }] }, 'Baner, Pune'],
  [{ polygons_hash: { sublocality: { name: 'Lane 4' }, locality: { name: 'Baner' } } }, 'Lane 4, Baner, '],
  [{ polygons_hash: null }, ''],
])('the address %j', (listing, address) => {
  expect(getPGAddress(listing)).toBe(address);
});

// With a limit of 2 the plot uses up the second place, so the resale home is never reached.
test('homes of other kinds count towards the limit, and have no group', () => {
  const homes = [
    { id: 1, type: 'rent' },
    { id: 2, type: 'plot' },
    { id: 3, type: 'resale' },
  ];
  expect(getIds(homes, 2)).toMatchObject({ rent: [1], resale: [], allKeysInOrder: [1] });
  const inProject = { id: 4, type: 'project', isProjectListing: true, projectListingId: 'p4' };
  expect(getIds([inProject], 1)).toMatchObject({ project: ['p4'], projectListing: { p4: true } });
});

test('suggestions wait for each other, and keep the order in which they were asked for', () => {
  const dispatch = jest.fn();
  const { begin, parseSuggestedPropertiesData: parse } = createSuggestedProperties();
  const nearby = { nearby: [{ id: 2, type: 'rent' }] };
  const similar = { similar: [{ id: 1, type: 'plot' }] };
  // Nothing has been asked for yet, so this answer must not lead to a dispatch.
  parse(nearby, 'rent', 'pdp', dispatch);
  begin(['similar', 'nearby']);
  parse(nearby, 'rent', 'pdp', dispatch);
  expect(dispatch).not.toHaveBeenCalled();
  parse(similar, 'rent', 'pdp', dispatch);
  // A repeated answer after the set is complete must not dispatch again.
  parse(similar, 'rent', 'pdp', dispatch);
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(dispatch.mock.calls[0]?.[0].payload).toMatchObject({
    data: [{ id: 1 }, { id: 2 }],
    restDataKeys: { rent: [2], resale: [], allKeysInOrder: [1, 2] },
  });
});
