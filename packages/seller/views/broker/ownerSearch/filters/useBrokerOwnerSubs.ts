/*
 * Holds the filters while they are edited and has the matching homes counted. Edits touch only the
 * local copy, and as soon as the store holds another search, that one takes its place.
 */
import { useEffect, useState } from 'react';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { fetchOwnerSearchCount } from '../../brokerOwnerActions';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { missingPlaces } from '../validateRG';

/** A copy of the stored search to try filters with, and what it still lacks. It follows whenever another is stored. */
export const useBrokerOwnerSubs = () => {
  const dispatch = useSellerDispatch();
  const stored = useSellerSelector(getOwnerSearchFilters);
  const [copy, setCopy] = useState({ of: stored, filters: stored });
  const [isChecked, setChecked] = useState(false);
  // The copy remembers the stored search it was made from. Once stored is a different object, the
  // copy is passed over in that same render, with no effect needed to reset it.
  const filters = copy.of === stored ? copy.filters : stored;
  const { base = [] } = filters;
  const hasPlaces = base.length > 0;

  // Each new set of filters asks for a new count, but without places none is asked for and the old
  // total stays.
  useEffect(() => {
    if (hasPlaces) dispatch(fetchOwnerSearchCount({ params: filters }));
  }, [dispatch, filters, hasPlaces]);

  return {
    filters,
    hasPlaces,
    setFilters: (next: FilterParams): void => setCopy({ of: stored, filters: next }),
    validationState: isChecked ? missingPlaces(filters) : {},
    // Nothing sets this back, so after the first check the missing places follow each edit.
    showMissing: (): void => setChecked(true),
  };
};
