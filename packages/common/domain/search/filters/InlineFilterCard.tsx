/*
 * Asks the searcher one question at a time. The first entry of `QUESTIONS` that the current search
 * offers and that isn't applied yet is taken, `optionsOf` finds its options, and `withChange`
 * turns a press into a complete new set of filters for the caller. Nothing is remembered here, so
 * the next question comes when the new filters arrive as props.
 */
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { Card } from '../../../ui/surfaces/Card';
import type { FilterOption } from '../filterDefinitions';
import type { FilterParams } from '../FilterParams';
import { getFilterConfig } from '../getFilterConfig';
import { buyBudgetBuckets, inlineFiltersOf, rentBudgetBuckets, type InlineFilter } from './filterRows';
import { Group } from './Group';
import { fieldOf, isFilterApplied, withChange } from './inlineChips';
import { isListFilter, LIST_FILTERS } from './listFilters';

interface InlineFilterCardProps {
  filters: FilterParams;
  onChange: (filters: FilterParams) => void;
}

/**
 * The order here is the order of asking: `Bhk` comes up only when the budget is applied or isn't
 * among the chips of this search.
 */
const QUESTIONS: readonly (readonly [InlineFilter, string])[] = [
  ['Price_Range', 'What is your budget?'],
  ['Bhk', 'How many rooms do you need?'],
  ['gender_ids', 'Who will live there?'],
  ['room_type', 'Which room do you like?'],
  ['Property_Type', 'What are you looking for?'],
  ['Listed_By', 'Who would you like to talk to?'],
];

const optionsOf = (chip: InlineFilter, filters: FilterParams): readonly [string, readonly FilterOption[]] => {
  // Without a service the options are those of `BUY_LC`, which means the buying budgets unless
  // `isFlatmates` is set.
  const { serviceName = SERVICE_TYPE.BUY_LC, isFlatmates, isCommercial } = filters;
  if (chip === 'Price_Range')
    return [
      'budgetFilter',
      serviceName === SERVICE_TYPE.BUY_LC && !isFlatmates ? buyBudgetBuckets : rentBudgetBuckets,
    ];
  const field = fieldOf(chip);
  // A chip with no list behind it gives no options instead of failing on the lookup below.
  if (!field || !isListFilter(field)) return ['', []];
  const { change, options } = LIST_FILTERS[field];
  return [change, options(getFilterConfig(serviceName, isFlatmates).constants, isCommercial) ?? []];
};

/** Between the homes: asks for what the search doesn't say yet. Nothing once it says it all. */
export const InlineFilterCard = ({ filters, onChange }: InlineFilterCardProps) => {
  const { constants } = getFilterConfig(filters.serviceName, filters.isFlatmates);
  const chips = inlineFiltersOf(filters);
  const open = QUESTIONS.find(([chip]) => chips.includes(chip) && !isFilterApplied(chip, filters, constants));
  if (!open) return null;
  const [chip, question] = open;
  const [name, options] = optionsOf(chip, filters);
  return (
    <Card testID="inlineFilterCard" title={question}>
      <Group
        label={question}
        name={name}
        onChange={(change) => onChange(withChange(change, filters))}
        value={options}
      />
    </Card>
  );
};
