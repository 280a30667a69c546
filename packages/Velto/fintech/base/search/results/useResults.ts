import { useIsFocused } from '@react-navigation/native';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { useEffect, useEffectEvent } from 'react';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchSerpListing, popFilter } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import { serviceSearched } from '../filters/filterState';
import { setRecentSearch } from '../filters/filterThunks';
import { isStillAsked, serpLists } from '../filters/serpListings';
import { sendMarketingEvents } from './searchEvents';
import { isSameService } from './SERVICES';

const FIRST_PAGE = 1;

/** A page of results: its search, and the homes that it finds. They follow every change of the search. */
export const useResults = (serpId = FIRST_PAGE) => {
  const dispatch = useSuiteDispatch();
  const isFocused = useIsFocused();
  const isThere = useSuiteSelector(({ filterParams }) => serpId in filterParams);
  const page = useSuiteSelector(({ filterParams }) => filtersOf(filterParams, serpId));
  const list = useSuiteSelector((state) => serpLists.getList(state, String(serpId)));
  const chosen = useSuiteSelector(({ common }) => common.service);
  const service = useSuiteSelector(
    (state) => serviceSearched(state, serpId),
    (one, other) => isSameService(one, other),
  );

  const { beforeChange, ...search } = page;
  const filters: FilterParams = {
    ...search,
    serviceName: service.name,
    isFlatmates: service.isFlatmates,
    isCommercial: service.isCommercial,
  };
  const asked = list.filter;
  const isAsked = asked && isSameService(asked.service, service) && isStillAsked(asked.filters, search);
  // While somebody still picks a place on another screen, nothing is asked.
  const isDue = isThere && isFocused && !isAsked && Boolean(filters.city_uuid);

  const ask = useEffectEvent(() => {
    dispatch(fetchSerpListing({ serpId }));
    const { name = '', isFlatmates } = service;
    if (serpId === FIRST_PAGE)
      dispatch(setRecentSearch({ filterParams: filters, service: name, isFlatmates }));
    sendMarketingEvents('serp_view', name, { uuid: filters.city_uuid ?? undefined }, filters);
  });
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);

  // The page of results goes with its screen.
  useEffect(
    () => () => {
      if (serpId !== FIRST_PAGE) dispatch(popFilter());
    },
    [serpId, dispatch],
  );

  return {
    filters,
    service,
    list,
    canUndo: beforeChange !== undefined,
    isPlotSelected: chosen.isPlotSelected,
  };
};
