/*
 * Holds the typed text locally and takes its outcome from the `textSearch` state. `submit` sends
 * the text, and once the answer is understood the field shows as empty.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CommonState } from '../../frame/state/common/commonSlice';
import type { FilterParams } from './FilterParams';
import { readsNothing } from './readsNothing';
import { textSearch } from './searchActions';
import { initTextSearch, type TextSearchState } from './textSearchState';

interface State {
  common: CommonState;
  textSearch: TextSearchState;
}

interface Typed {
  text: string;
  isAsked: boolean;
  /** For which it was asked. */
  service?: string;
}

/** A field for a search like "2 BHK in Baner under 80 L". Once it is read, the field is free for the next one. */
export const useTypedSearch = ({ city_uuid: cityUuid, serviceName }: FilterParams) => {
  const dispatch = useDispatch();
  const { searchStatus: status, extractedFilters = {} } = useSelector((state: State) => state.textSearch);
  const isLoading = useSelector(({ common }: State) => common.loader.showing);
  const [typed, setTyped] = useState<Typed>({ text: '', isAsked: false });
  const isUnderstood = status === 'success' && !readsNothing(extractedFilters, typed.service);
  // Worked out at each drawing: after an understood "2 BHK in Baner", `typed.text` still holds it
  // while the field shows ''.
  const text = typed.isAsked && isUnderstood ? '' : typed.text;

  const submit = (): void => {
    const query = text.trim();
    if (!query || !cityUuid) return;
    // Goes first: a 'success' left from the text before could empty the field before the new
    // answer is there.
    dispatch(initTextSearch());
    dispatch(textSearch({ query, polygonUuid: cityUuid }));
    setTyped({ text, isAsked: true, service: serviceName });
  };

  return {
    text,
    // With `isAsked` false, a late answer to the earlier text can't empty what is being typed now.
    onChangeText: (next: string) => setTyped({ text: next, isAsked: false }),
    submit,
    isBeingRead: typed.isAsked && status === 'init' && isLoading,
  };
};
