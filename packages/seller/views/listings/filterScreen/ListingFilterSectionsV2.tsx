/*
 * Builds the filter sections from what the seller's listings contain: a budget slider first, then
 * a group of chips for each section that choiceSections returns. Choices go up through onChange
 * with the section's title, which is also the React key, so titles must differ. One chip may stand
 * for several values, and these are stored as one flat list: chips with [a, b] and [c] give [a, b,
 * c].
 */
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { StyleSheet, View } from 'react-native';
import { BudgetSlider, unlessAll } from '../../shared/BudgetSlider';
import { FilterChipSection } from '../../shared/FilterChipSection';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { LISTING_FILTERS_TITLE } from '../filters/listingFilterVocabulary';
import type { ListingFiltersRevamp } from '../ListingFilters';
import { budgetRange, choiceSections } from './filterChoices';

const { BUDGET } = LISTING_FILTERS_TITLE;
const { TAG_TYPE_CHECKBOX, TAG_TYPE_RADIO } = SELLER_CONSTANTS;

interface SectionsProps {
  /** How many listings have what. */
  aggregations: AnswerFields;
  /**
   * Also handed whole to the slider as its prices, so the chosen budget is read straight from the
   * filters.
   */
  filters: ListingFiltersRevamp;
  /** Stores a choice under the title of its section. */
  onChange: (title: string, value: unknown) => void;
}

const BudgetSection = ({ aggregations, filters, onChange }: SectionsProps) => {
  const range = budgetRange(aggregations, filters);
  // Without a range, or with one whose ends meet, there is nothing to slide: if all budgets are
  // 50, the section is left out.
  if (!range || range.minBudget === range.maxBudget) return null;
  const { minBudget, maxBudget, step } = range;
  // The same limits go to the slider and to unlessAll, so a choice is measured against the ends
  // that were on show.
  const limits = { minPrice: minBudget, maxPrice: maxBudget };
  return (
    <View style={styles.section}>
      <RoleText kind="button">{BUDGET}</RoleText>
      <BudgetSlider
        limits={limits}
        onChange={(prices) => onChange(BUDGET, unlessAll(prices, limits))}
        prices={filters}
        step={step}
        testID="listingBudget"
      />
    </View>
  );
};

/** Offers what some of the seller's listings have, and nothing else. */
export const ListingFilterSectionsV2 = (props: SectionsProps) => (
  <>
    <BudgetSection {...props} />
    {choiceSections(props.aggregations, props.filters).map(
      ({ title, choices, selected, isRadio, hasIcons }) => (
        <FilterChipSection
          key={title}
          radioButton={hasIcons}
          selectedValue={selected}
          setSelectedTags={(chosen) =>
            props.onChange(
              title,
              chosen.flatMap(({ values }) => values),
            )
          }
          tagType={isRadio ? TAG_TYPE_RADIO : TAG_TYPE_CHECKBOX}
          title={title}
          value={choices}
        />
      ),
    )}
  </>
);

const styles = StyleSheet.create({ section: { rowGap: 12 } });
