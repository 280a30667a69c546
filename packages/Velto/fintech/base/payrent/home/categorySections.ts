/*
 * Sorts the payment categories into titled sections with two memoised selectors.
 * getCategorySections groups the whole catalogue, or the built-in options while that is empty;
 * getOpenSections starts from its result and takes out the exhausted ids. Both drop a section that
 * is left without options, so no title stands alone.
 */
import { createSelector } from '@reduxjs/toolkit';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { rentpayOptions } from '../categories/rentTypes';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { homeStrings } from './homeStrings';

/** Categories under a title. */
export interface CategorySection {
  readonly id: string;
  readonly label: string;
  readonly options: readonly CategoryOption[];
}

/**
 * An id belongs in one list only, or its category would show up twice. Sections appear in this
 * order, while the options within one keep the catalogue's.
 */
const SECTIONS = [
  { id: 'rental', label: otherServicesStrings.rentalPayments, ids: [1, 2, 3, 4, 5, 6] },
  { id: 'education', label: otherServicesStrings.educationPayments, ids: [8, 9, 10] },
  { id: 'home', label: homeStrings.homePayments, ids: [7, 11, 12] },
];
const KNOWN = new Set(SECTIONS.flatMap(({ ids }) => ids));

/** A category that the back end has added since has a place too. The built-in ones stand in for a late catalogue. */
export const getCategorySections = createSelector(
  [POCSelectors.getFendlowOptions],
  (catalogue): readonly CategorySection[] => {
    const options: readonly CategoryOption[] = catalogue.length
      ? catalogue
      : rentpayOptions.map((option) => ({ ...option, type: option.rentType }));
    // A catalogue with the ids 2, 9 and 13 gives rental, education and other: home is empty and
    // falls away, and 13 is in no list. With 9 exhausted, getOpenSections leaves rental and other.
    return [
      ...SECTIONS.map(({ ids, ...section }) => ({
        ...section,
        options: options.filter(({ id }) => ids.includes(id)),
      })),
      {
        id: 'other',
        label: homeStrings.otherPayments,
        options: options.filter(({ id }) => !KNOWN.has(id)),
      },
    ].filter((section) => section.options.length > 0);
  },
);

/** The same without what is used up for this month. */
export const getOpenSections = createSelector(
  [getCategorySections, POCSelectors.getExhaustedCategory],
  (sections, exhausted): readonly CategorySection[] =>
    sections
      .map((section) => ({ ...section, options: section.options.filter(({ id }) => !exhausted.has(id)) }))
      .filter(({ options }) => options.length > 0),
);
