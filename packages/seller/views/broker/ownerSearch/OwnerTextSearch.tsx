/*
 * Checks a typed phrase before it is submitted: blank text is ignored, and a missing city gives a
 * toast. Otherwise the chosen filters are stored first and the phrase is submitted after them.
 */
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { TypedSearchBox } from '@tavreno/common/domain/search/TypedSearchBox';
import { useTypedSearch } from '@tavreno/common/domain/search/useTypedSearch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { setBrokerOwnerFilterData } from '../brokerOwnerActions';

/** A search in words. What they say becomes the stored search, together with the filters that are being chosen. */
export const OwnerTextSearch = ({ filters }: { filters: FilterParams }) => {
  const dispatch = useSellerDispatch();
  const typed = useTypedSearch(filters);
  const submit = (): void => {
    // Text made of spaces alone counts as empty, so it leaves the stored search as it was.
    if (!typed.text.trim()) return;
    if (!filters.city_uuid) {
      dispatch(showNewToast('Choose a city first.'));
      return;
    }
    // Comes before typed.submit, so the choices made on the screen are already in the store when
    // the words are submitted.
    dispatch(setBrokerOwnerFilterData({ filterParams: filters }));
    typed.submit();
  };
  return <TypedSearchBox onSubmit={submit} testID="ownerTextSearch" typed={typed} />;
};
