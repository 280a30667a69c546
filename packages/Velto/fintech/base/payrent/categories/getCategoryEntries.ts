import { createSelector } from '@reduxjs/toolkit';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { fendlowCategoryOptions } from './categoryOptions';
import { rentpayOptions } from './rentTypes';

export type CategoryEntry = CategoryOption & { readonly disabled?: true };

/** The built-in ones stand in for a catalogue that hasn't come. */
const getOptions = createSelector([POCSelectors.getFendlowOptions], (options): readonly CategoryOption[] =>
  options.length ? options : rentpayOptions.map((option) => ({ ...option, type: option.rentType })),
);

/** What the payer can change to, then what is used up for this month. Bills are paid in their own way. */
export const getCategoryEntries = createSelector(
  [getOptions, POCSelectors.getRentTypeId, POCSelectors.getExhaustedCategory],
  (options, selectedId, exhausted): readonly CategoryEntry[] => [
    ...options.filter(
      ({ id }) => id !== selectedId && id !== fendlowCategoryOptions.bills && !exhausted.has(id),
    ),
    ...options
      .filter(({ id }) => exhausted.has(id))
      .map((option) => ({ ...option, disabled: true as const })),
  ],
);
