/*
 * Checks how a budget is worded and which suggestions each service may show.
 */
import { displayBudgetValue } from './displayBudgetValue';
import { filterSuggestions } from './filterSuggestions';

const TOP = 20_000_000;

// An empty maximum reads as the top with a plus, but only when asked to show it. A minimum of 0
// comes back as the number 0, not as text.
test.each([
  ['', false, true, '₹ 2.0 Cr+'],
  ['', false, false, ''],
  [10_000_000, false, true, '₹ 1.0 Cr'],
  [TOP, false, true, '₹ 2.0 Cr+'],
  [5_000_000, true, false, '₹ 50.0 L'],
  [0, true, false, 0],
] as const)('a budget of %p, as a minimum %p', (value, isMinimum, showWhenEmpty, label) => {
  expect(displayBudgetValue(value, isMinimum, 0, TOP, showWhenEmpty)).toBe(label);
});

test('a search gets only suggestions that it can use', () => {
  const results = [
    { type: 'locality', city_select_uuid: 'c1' },
    { type: 'Project', city_select_uuid: 'c1' },
    { type: 'locality' },
  ];
  const answer = { data: { results, total: 3 } };
  expect(filterSuggestions(answer, 'buy')).toEqual({ data: { results: results.slice(0, 2), total: 3 } });
  // Renting a bed drops the project but keeps the locality without a city id, which buying drops.
  expect(filterSuggestions(answer, 'pg').data.results).toEqual([results[0], results[2]]);
  expect(filterSuggestions({ data: { results: null } }, 'pg')).toEqual({ data: { results: null } });
});
