import { ActivityIndicator } from 'react-native';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { useTypedSearch } from '@tavreno/common/domain/search/useTypedSearch';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { setBrokerOwnerFilterData } from '../brokerOwnerActions';

/** A search in words. What they say becomes the stored search, together with the filters that are being chosen. */
export const OwnerTextSearch = ({ filters }: { filters: FilterParams }) => {
  const dispatch = useSellerDispatch();
  const typed = useTypedSearch(filters);
  const submit = (): void => {
    if (!typed.text.trim()) return;
    if (!filters.city_uuid) {
      dispatch(showNewToast('Choose a city first.'));
      return;
    }
    dispatch(setBrokerOwnerFilterData({ filterParams: filters }));
    typed.submit();
  };
  return (
    <SearchBox
      name="Search in your words"
      onChangeText={typed.onChangeText}
      onSubmit={submit}
      placeholder="2 BHK under 80 L"
      start={
        typed.isBeingRead ? (
          <Loading>
            <ActivityIndicator color={COLORS.purple} size={18} />
          </Loading>
        ) : undefined
      }
      testID="ownerTextSearch"
      value={typed.text}
    />
  );
};
