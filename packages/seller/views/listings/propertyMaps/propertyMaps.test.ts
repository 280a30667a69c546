/*
 * Checks the room groups, the card texts and the monthly enquiries against small inputs, with most
 * of the weight on missing, unknown and contradictory values.
 */
import { getBhkNameFromId, getBhkStringForMultipleIdsArray, getGroupIDFromId, mappings } from './mappings';
import { newProjectTexts } from './newProjectTexts';
import { parseProjectLeadsStatsData } from './parseProjectLeadsStatsData';

test('every type of apartment is in one group, and has its name there', () => {
  const ids = mappings.flatMap(({ mapped_ids }) => mapped_ids);
  // The first number counts all entries and the second the distinct ones, so a type put in two
  // groups makes them differ. A new type in the table raises both.
  expect([ids.length, new Set(ids).size]).toEqual([36, 36]);
  // A string id works like a number. The plot (54) and the unknown 999 both come out empty.
  expect([3, '45', 54, 999].map(getBhkNameFromId)).toEqual(['2 BHK', '4.5 BHK', '', '']);
  expect(getGroupIDFromId(63)).toBe(72);
  // Types 3 and 9 fall in the same group, which is named once. "1 RK" comes first by its
  // `sorting_id`, not by its place in the input, and 999 is dropped.
  expect(getBhkStringForMultipleIdsArray([3, 9, 1, 999])).toBe('1 RK, 2 BHK');
});

test('a project’s card tells what is known of it', () => {
  const { getAddressInfo, getPrice, getsqftInfo, getImgSource } = newProjectTexts;
  expect(getAddressInfo({ locality: { name: 'Baner' }, city: { name: 'Pune' } })).toBe('Baner, Pune');
  expect(getAddressInfo({ city: { name: 'Pune' } })).toBe('Pune');
  const prices = [
    { min_formatted_price: '50 L', max_formatted_price: '50 L' },
    { min_formatted_price: '50 L', max_formatted_price: '1 Cr' },
    { min_formatted_price: '50 L' },
  ];
  expect(prices.map(getPrice)).toEqual(['₹50 L', '₹50 L - ₹1 Cr', '']);
  expect(getsqftInfo({})).toBe('');
  expect(getImgSource({ imageUrl: 'https://x/version/1.jpg' })).toEqual({ uri: 'https://x/medium/1.jpg' });
});

test('paid enquiries aren’t free ones', () => {
  const months = [
    { lead_count: { unblocked: 5, paid: 7 }, month_name: 'May' },
    { lead_count: { unblocked: 5, paid: 2 } },
  ];
  // Fields the input lacks are read as 0 or an empty string, including the total, which isn't
  // given here.
  expect(parseProjectLeadsStatsData({ id: 3, monthwise_data: months })).toEqual({
    id: 3,
    leadsStatsData: [
      { blocked: 0, paid: 7, free: 0, monthName: 'May' },
      { blocked: 0, paid: 2, free: 3, monthName: '' },
    ],
    totalLeadsReceived: 0,
  });
  expect(parseProjectLeadsStatsData().leadsStatsData).toEqual([]);
});
