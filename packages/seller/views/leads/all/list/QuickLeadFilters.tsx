/*
 * Shows a row of chips that narrow the leads by time, each with its count once that is known. The
 * counts are requested anew whenever the first page of the list begins to load, for the services
 * and category that this list was asked for. A press merges the chip's changes into the shared
 * filters in the store.
 */
import { useEffect, useEffectEvent } from 'react';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { FilterSelector } from '../../../listings/filters/filters';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { LeadCountSelectors } from '../../counts/leadCounts';
import { fetchCountDateRange, updateLeadsFilterRevamp } from '../../leadActions';
import { LeadsSelector } from '../../lists/LeadSelectors';
import { getAllLeads } from './allLeads';
import { countedQuickFilters, getChosenQuickFilter, pressQuickFilter } from './quickLeadFilters';

/** Leads to those who came lately. */
export const QuickLeadFilters = () => {
  const dispatch = useSellerDispatch();
  const filters = useSellerSelector(FilterSelector.getLeadsFilters);
  const counts = useSellerSelector(LeadCountSelectors.getQuickFilterCounts);
  const newSince = useSellerSelector(LeadsSelector.getFirstAppOpenTimeStamp);
  const asked = useSellerSelector((state) => getAllLeads(state).filter);
  // True only while page 1 loads. Further pages belong to the same list and leave the counts
  // alone.
  const isOpening = useSellerSelector((state) => {
    const { page, state: now } = getAllLeads(state);
    return page === 1 && now === 'loading';
  });
  const chosen = getChosenQuickFilter(filters);

  // With each new list they may have changed.
  const count = useEffectEvent((list: typeof asked, since: number) => {
    // Before a list has been asked for there is nothing to count by.
    if (!list) return;
    // One request per chip, told apart by its key. The listing is read from the current filters,
    // and a change of it alone doesn't start a count.
    for (const { key, startTime, endTime } of countedQuickFilters(since))
      dispatch(
        fetchCountDateRange({
          key,
          startTime,
          endTime,
          service: list.services,
          propertyCategoryType: list.category,
          propertyId: filters.propertyId,
        }),
      );
  });
  useEffect(() => {
    // The time and the filter are passed in as they are dependencies; a change of either while
    // page 1 is loading asks for the counts again.
    if (isOpening) count(asked, newSince);
  }, [isOpening, asked, newSince]);
  // An undefined count leaves the bare label, while zero is written as "(0)". On a press the
  // result of pressQuickFilter is spread last, so it wins over the old filters.
  return (
    <ChipRow>
      {countedQuickFilters(newSince).map(({ key, label }) => (
        <Chip
          key={key}
          isSelected={label === chosen}
          label={counts[key] === undefined ? label : `${label} (${counts[key]})`}
          onPress={() =>
            dispatch(updateLeadsFilterRevamp({ ...filters, ...pressQuickFilter(filters, label, newSince) }))
          }
          testID={`quickLeads_${key}`}
        />
      ))}
    </ChipRow>
  );
};
