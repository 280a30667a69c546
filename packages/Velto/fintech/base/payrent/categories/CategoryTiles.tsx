/*
 * Shows popular categories as a row of chips, with a last chip that leads to all of them. A
 * memoized selector picks the tiles from the store, and a press hands the choice to the onboarding
 * code, which gets `dispatch` to act with. The marked chip follows the chosen id in the store.
 */
import { createSelector } from '@reduxjs/toolkit';
import { Keyboard } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onChangeCategory, onSelectAvailableCategory } from '../onboarding/changeCategory';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { CategoryIcon } from './CategoryIcon';
import { fendlowCategoryOptions, parseTopServicesData } from './categoryOptions';

/** The popular ones, with the chosen one among them. */
const getTiles = createSelector(
  [POCSelectors.getRentTypeItem, POCSelectors.getFendlowOptions, POCSelectors.getExhaustedCategory],
  (chosen, options, exhausted): readonly CategoryOption[] =>
    parseTopServicesData(chosen, options).filter(
      ({ id }) => id === chosen?.id || (id !== fendlowCategoryOptions.bills && !exhausted.has(id)),
    ),
);

/** What is paid for: the usual answers to press, and a way to all others. */
export const CategoryTiles = ({ inset }: { inset: number }) => {
  const dispatch = useDispatch();
  const { getState } = useStore<SuiteState>();
  // The chosen category stays even if it is bills or used up, so the choice remains visible;
  // others of that kind are dropped. If 5 is chosen and both 5 and 7 are exhausted, 5 is shown and
  // 7 isn't.
  const tiles = useSuiteSelector(getTiles);
  const chosenId = useSuiteSelector(POCSelectors.getRentTypeId);

  const choose = (item: CategoryOption): void => {
    // Read at the press, so the amount is the current one and typing it doesn't draw the tiles
    // again.
    const state = getState();
    const amount = POCSelectors.getAmount(state);
    const fendlowOptions = POCSelectors.getFendlowOptions(state);
    onSelectAvailableCategory({ item, amount, fendlowOptions, showAllCategories: false, dispatch });
  };
  return (
    <ChipRow inset={inset}>
      {tiles.map((category) => (
        <Chip
          key={category.id}
          icon={<CategoryIcon id={category.id} size={18} type={category.type} />}
          isSelected={category.id === chosenId}
          label={category.rentType}
          onPress={() => choose(category)}
        />
      ))}
      <Chip
        label="All categories"
        onPress={() => {
          // The keyboard is put away first, so it doesn't cover the categories that come up.
          Keyboard.dismiss();
          onChangeCategory({ showAllCategories: false, dispatch });
        }}
      />
    </ChipRow>
  );
};
