/*
 * Tests the filters from plain functions up to rendered panels. The first tests pass fresh buy
 * filters through the range handlers, chips and presses, and compare the resulting filters, labels
 * and applied state. The later ones render a panel or a list, fire presses and accessibility
 * actions, and read what the callbacks were told.
 */
import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { BUY_FILTER_CONFIG } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import { freshFilters } from '../getFilterConfig';
import { handlerCombinedFilterState, type AppliedFilters } from '../handlerCombinedFilterState';
import { serializeFilterParams } from '../serializeFilterParams';
import { withPressed } from './directChips';
import { FilterConfigPanel } from './FilterConfigPanel';
import { buyBudgetBuckets } from './filterRows';
import { chipText, isFilterApplied, withChange, withoutChip } from './inlineChips';
import { PgFilters } from './PgFilters';
import {
  applyAreaRange,
  applyBudgetRange,
  applyRadiusValue,
  applyRoiRange,
  getAppliedFiltersList,
} from './rangeHandlers';
import { RgOptionList } from './RgOptionList';

const { constants } = BUY_FILTER_CONFIG;
/**
 * withChange and withoutChip look up their definitions by serviceName, so it is given explicitly.
 */
const buy: FilterParams = { ...freshFilters('buy'), serviceName: 'buy' };

// A price end that lies on the slider's limit is stored as null, though the chip still shows its
// number: 50,000,000 gives a null max_price and '₹ 5.0 Cr+'. The area keeps its 0, and a return
// range over the whole slider has no chip at all.
test.each([
  [
    'a budget in the middle',
    applyBudgetRange,
    [5_000_000, 10_000_000],
    { min_price: 5_000_000, max_price: 10_000_000 },
    '₹ 50.0 L - ₹ 1.0 Cr',
  ],
  [
    'a budget from the lowest end',
    applyBudgetRange,
    [0, 10_000_000],
    { min_price: null },
    '₹ 0.0 - ₹ 1.0 Cr',
  ],
  [
    'a budget to the highest end',
    applyBudgetRange,
    [5_000_000, 50_000_000],
    { max_price: null },
    '₹ 50.0 L - ₹ 5.0 Cr+',
  ],
  [
    'an area from the lowest end',
    applyAreaRange,
    [0, 1200],
    { min_area: 0, max_area: 1200 },
    '0 sqft - 1200 sqft',
  ],
  ['any return', applyRoiRange, [0, 10], { min_roi: 0, max_roi: null }, undefined],
] as const)('%s becomes filters and a chip', (_name, apply, pair, filters, label) => {
  const onApply = jest.fn();
  apply(pair, buy, constants, {}, onApply);
  const [next, chips] = onApply.mock.calls[0] as [FilterParams, AppliedFilters];
  // Compares just the fields that the row names; changes to others would go unnoticed.
  expect(next).toMatchObject(filters);
  // The optional step lets the row without a chip compare undefined with undefined.
  expect(Object.values(chips).flat()[0]?.label).toBe(label);
});

test('a budget slider that is back at both ends leaves no chip and no price in the request', () => {
  const onApply = jest.fn();
  const limited = { ...buy, min_price: 5_000_000, max_price: 10_000_000 };
  // The chips of the limited search are passed in, so there is an old budget chip to remove. With
  // an empty object the next check would prove less.
  applyBudgetRange([0, 50_000_000], limited, constants, getAppliedFiltersList(limited, constants), onApply);
  const [filters, chips] = onApply.mock.calls[0] as [FilterParams, AppliedFilters];
  // The group stays as an empty list; its key is not removed.
  expect(chips.budget).toEqual([]);
  expect(isFilterApplied('Price_Range', filters, constants)).toBe(false);
  // Compares the requests, so the filter objects may differ as long as what is sent is the same.
  expect(serializeFilterParams(filters)).toEqual(serializeFilterParams(buy));
});

test('a chosen radius is shown by its name and told to analytics', () => {
  const onApply = jest.fn();
  const trackEvent = jest.fn();
  // The upper end of the pair becomes the radius: [1000, 5000] gives 5000 metres, labelled '5 km'.
  applyRadiusValue([1000, 5000], buy, constants, {}, onApply, trackEvent);
  expect(onApply).toHaveBeenCalledWith(
    { ...buy, radius: 5000 },
    { radius: [{ label: '5 km', key: 1, name: 'radius' }] },
  );
  expect(trackEvent).toHaveBeenCalledWith('radius_filters', 'applied_filters', { radius: 5000 });
});

// The sign of an age carries its direction: 10 reads 'More than 10 years' and -3 reads 'Less than
// 3 years'. Several choices show the first label and a count of the rest, so two give '1 BHK +1'.
// Budgets are picked by index, and index 5 is the open bucket from 20,000,000.
test.each([
  ['Possession', { name: 'possession', selectedIds: [0] }, 'Ready to move'],
  ['Possession', { name: 'possession', selectedIds: [4] }, 'Beyond 3 years'],
  ['Age_Of_Property', { name: 'age', selectedIds: [10] }, 'More than 10 years'],
  ['Age_Of_Property', { name: 'age', selectedIds: [-3] }, 'Less than 3 years'],
  ['Bhk', { name: 'apartment', selectedIds: [2, 3] }, '1 BHK +1'],
  ['Sale_Type', { name: 'type', selectedIds: [2] }, 'Resale Properties'],
  [
    'Amenities',
    { name: 'amenities', selectedIds: ['has_lift'], value: constants.amenities, index: 3 },
    'Lift',
  ],
  ['Price_Range', { name: 'budgetFilter', value: buyBudgetBuckets, index: 5 }, 'From ₹2 Cr'],
  ['Area', { name: 'built_up_area', value: [0, 1200] }, 'Up to 1200 sqft'],
  ['sort_key', { name: 'sort_key', selectedIds: [2] }, 'Price - Low to High'],
] as const)('the chip %s says what was chosen, and can be cleared (%#)', (chip, change, text) => {
  const filters = withChange(change, buy);
  expect(chipText(chip, filters, constants)).toBe(text);
  expect(isFilterApplied(chip, filters, constants)).toBe(true);
  // Clears the same filters that the change produced, so each row covers the whole round trip.
  expect(isFilterApplied(chip, withoutChip(chip, filters), constants)).toBe(false);
});

test.each([
  ['Apartments', { property: [2] }, { property: [2, 1] }],
  ['Semi_Furnished', { furnish_type_id: [] }, { furnish_type_id: [2] }],
  ['Ready_To_Move', { min_poss: null, max_poss: null }, { min_poss: null, max_poss: 0 }],
  ['Resale', { type: null }, { type: 'resale' }],
  ['Verified', { is_verified: false }, { is_verified: true }],
] as const)('a press turns the chip %s on, and another one off', (chip, off, on) => {
  const before: FilterParams = { ...buy, ...off };
  expect(isFilterApplied(chip, before, constants)).toBe(false);
  const after = withPressed(chip, before);
  expect(after).toEqual({ ...before, ...on });
  expect(isFilterApplied(chip, after, constants)).toBe(true);
  // Full equality shows that a second press undoes the first and touches no other field: [2]
  // becomes [2, 1] and then [2] again.
  expect(withPressed(chip, after)).toEqual(before);
});

// The chip needs both an upper end of 0 and no lower end; the first check breaks the lower
// condition, the second the upper.
test('who may wait three years doesn’t look for a home to move into', () => {
  expect(isFilterApplied('Ready_To_Move', { ...buy, min_poss: 3, max_poss: 0 }, constants)).toBe(false);
  expect(isFilterApplied('Ready_To_Move', { ...buy, max_poss: 1 }, constants)).toBe(false);
});

/**
 * Keeps the filters in state and feeds them back to the panel, so each press builds on the one
 * before.
 */
const Form = ({ first, told }: { first: FilterParams; told: (filters: FilterParams) => void }) => {
  const [filters, setFilters] = useState(first);
  // Both callbacks of the panel end here. Sliders hand over whole filters, while other widgets
  // report one change that has to be merged into the filters first.
  const change = (next: FilterParams): void => {
    setFilters(next);
    told(next);
  };
  return (
    <FilterConfigPanel
      appliedFilters={{}}
      filterConfig={filters}
      onChange={(one) => change(handlerCombinedFilterState(one, filters, {}, constants).filterConfig)}
      sliderFilterChangeCallbacks={change}
    />
  );
};

test('choices in the panel stay chosen, a second press takes them back, and a knob moves by a screen reader', () => {
  const told = jest.fn<void, [FilterParams]>();
  render(<Form first={buy} told={told} />, { wrapper: GestureHandlerRootView });
  // A function, because the last call is a different one after each press.
  const now = () => told.mock.lastCall?.[0];
  fireEvent.press(screen.getByText('2 BHK'));
  fireEvent.press(screen.getByText('3 BHK'));
  // The keys are one above the number in the label: 2 BHK is 3, and 3 BHK is 4.
  expect(now()?.apartment).toEqual([3, 4]);
  fireEvent.press(screen.getByText('2 BHK'));
  expect(now()?.apartment).toEqual([4]);

  fireEvent.press(screen.getByText('In 1 year'));
  fireEvent.press(screen.getByText('In 3 years'));
  // This choice is single, so the second press replaces the first where the rooms above added up.
  expect(now()?.max_poss).toBe(3);
  fireEvent.press(screen.getByText('In 3 years'));
  expect(now()?.max_poss).toBeNull();

  fireEvent.press(screen.getByRole('switch', { name: 'RERA Compliant only' }));
  expect(now()?.rera).toBe(true);

  // One step down from the top of 50,000,000 gives 49,000,000. The knob has left the limit, so the
  // maximum is now a number, while the untouched low end stays null.
  fireEvent(screen.getByTestId('budgetSlider_high'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(now()).toMatchObject({ min_price: null, max_price: 49_000_000 });
});

test('brands that come late are offered for a PG', () => {
  const panel = {
    appliedFilters: {},
    filterConfig: { ...freshFilters('pg'), serviceName: 'pg' },
    onChange: jest.fn(),
    sliderFilterChangeCallbacks: jest.fn(),
  };
  // Starts without brands and renders the same panel again with one. A fresh render instead would
  // miss a list that is fixed when the panel mounts.
  const { rerender } = render(<PgFilters {...panel} brands={[]} />, { wrapper: GestureHandlerRootView });
  expect(screen.queryByText('Brands')).toBeNull();
  rerender(<PgFilters {...panel} brands={[{ id: 7, name: 'Hearthside' }]} />);
  fireEvent.press(screen.getByText('Hearthside'));
  expect(panel.onChange).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'brand_names', selectedIds: [7] }),
  );
});

test('tiles report what is chosen in the order of the presses', () => {
  const onChange = jest.fn();
  const data = [1, 2].map((key) => ({ key, label: `Tile ${key}` }));
  const { rerender } = render(<RgOptionList column={2} data={data} onChange={onChange} storeData={[2]} />);
  fireEvent.press(screen.getByText('Tile 1'));
  // Passes the reported choice back by hand, as a parent would, so the next press starts from [2,
  // 1].
  rerender(<RgOptionList column={2} data={data} onChange={onChange} storeData={[2, 1]} />);
  fireEvent.press(screen.getByText('Tile 2'));
  // Tile 1 is added behind the 2 that was already chosen; pressing Tile 2 then takes it out and
  // leaves [1].
  expect(onChange.mock.calls).toEqual([[[2, 1]], [[1]]]);
});
