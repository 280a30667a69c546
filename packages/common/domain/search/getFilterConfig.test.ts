/*
 * Pins down the starting filters of each service and the sort options of one.
 */
import { freshFilters, getFilterConfig } from './getFilterConfig';

// Commercial matches pg because getFilterConfig falls back to that configuration for names other
// than buy and rent.
test.each([
  ['buy', false, { radius: 3000, sort_key: 'relevance' }],
  ['rent', false, { radius: 3000, sort_key: 'relevance' }],
  ['pg', false, { radius: 500, sort_key: 'relevance' }],
  ['commercial', false, { radius: 500, sort_key: 'relevance' }],
  ['rent', true, { radius: undefined, sort_key: undefined }],
])('a new search for %p, flatmates %p', (service, isFlatmates, expected) => {
  const { radius, sort_key } = freshFilters(service, isFlatmates);
  expect({ radius, sort_key }).toEqual(expected);
});

test('guests can’t sort by the price of an area', () => {
  expect(getFilterConfig('pg').constants.sort?.map(({ key }) => key)).toEqual([1, 2, 3, 6]);
});
