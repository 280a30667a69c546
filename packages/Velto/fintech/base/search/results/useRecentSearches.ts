import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { serviceNamed } from '@tavreno/common/domain/search/serviceNamed';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { openSearch } from './openSearch';

/** The searches before this one. They show when somebody goes to the search field, until they pick one or turn away. */
export const useRecentSearches = (filters: FilterParams) => {
  const dispatch = useSuiteDispatch();
  const field = useRef<TextInput>(null);
  const [isWanted, setWanted] = useState(false);
  const list = useSuiteSelector(({ recentSearches }) => recentSearches.list) ?? [];
  const asked = questionOf(filters);
  const searches = list.filter((search) => serviceNamed(search.serviceName) && questionOf(search) !== asked);

  const hide = (): void => {
    field.current?.blur();
    setWanted(false);
  };
  return {
    field,
    searches,
    isShown: isWanted && searches.length > 0,
    // Without any, a later search would bring them up unasked.
    show: () => setWanted(searches.length > 0),
    hide,
    open: (search: FilterParams): void => {
      hide();
      dispatch(openSearch(search));
    },
  };
};
