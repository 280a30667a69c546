import { textSearch } from '@tavreno/common/domain/search/searchActions';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { initTextSearch } from '../filters/textSearchState';

/** A field for a search like "2 BHK in Baner under 80 L". Once it is read, the field is free for the next one. */
export const useTypedSearch = (cityUuid?: string | null) => {
  const dispatch = useDispatch();
  const status = useSuiteSelector((state) => state.textSearch.searchStatus);
  const [typed, setTyped] = useState({ text: '', isAsked: false });
  const text = typed.isAsked && status === 'success' ? '' : typed.text;

  const submit = (): void => {
    const query = text.trim();
    if (!query || !cityUuid) return;
    dispatch(initTextSearch());
    dispatch(textSearch({ query, polygonUuid: cityUuid }));
    setTyped({ text, isAsked: true });
  };

  return { text, onChangeText: (next: string) => setTyped({ text: next, isAsked: false }), submit };
};
