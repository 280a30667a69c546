import { useIsFocused } from '@react-navigation/native';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { useEffect, useEffectEvent } from 'react';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchSerpListing, popFilter } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import { serviceSearched, type SerpQuestion } from '../filters/filterState';
import { serpLists } from '../filters/serpListings';
import { rememberSearch } from './rememberSearch';
import { sendMarketingEvents } from './searchEvents';
import { isSameService } from './SERVICES';

const FIRST_PAGE = 1;

const textOfQuestion = ({ service, filters }: Omit<SerpQuestion, 'serpId'>): string =>
  questionOf({
    ...filters,
    serviceName: service.name,
    isFlatmates: service.isFlatmates,
    isCommercial: service.isCommercial,
  });

/** A page of results: its search, and the homes that it finds. They follow every change of the search. */
export const useResults = (serpId = FIRST_PAGE) => {
  const dispatch = useSuiteDispatch();
  const isFocused = useIsFocused();
  const isThere = useSuiteSelector(({ filterParams }) => serpId in filterParams);
  const page = useSuiteSelector(({ filterParams }) => filtersOf(filterParams, serpId));
  const found = useSuiteSelector((state) => serpLists.getList(state, String(serpId)));
  // Until the first page has come, the homes are those of the search before.
  const list = found.page === 1 ? { ...found, items: [], total: undefined } : found;
  const city = useSuiteSelector(SelectedCitySelectors.getCurrentSelectedCity);
  const service = useSuiteSelector((state) => serviceSearched(state, serpId), isSameService);

  const { beforeChange, ...search } = page;
  const { name, isFlatmates, isCommercial } = service;
  const filters: FilterParams = { ...search, serviceName: name, isFlatmates, isCommercial };
  /** What the homes in the list were asked for. */
  const asked = list.filter && textOfQuestion(list.filter);
  // While somebody still picks a place on another screen, nothing is asked.
  const isDue =
    isThere && isFocused && Boolean(filters.city_uuid) && asked !== textOfQuestion({ service, filters });

  useEffect(() => {
    if (isDue) dispatch(fetchSerpListing({ serpId }));
  }, [isDue, serpId, dispatch]);

  const note = useEffectEvent(() => {
    if (serpId === FIRST_PAGE) dispatch(rememberSearch(filters));
    sendMarketingEvents('serp_view', name ?? '', city, filters);
  });
  useEffect(() => {
    if (asked) note();
  }, [asked]);

  // The page of results goes with its screen.
  useEffect(
    () => () => {
      if (serpId !== FIRST_PAGE) dispatch(popFilter());
    },
    [serpId, dispatch],
  );

  return { filters, service, list, asked, canUndo: beforeChange !== undefined };
};
