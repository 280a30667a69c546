/*
 * Lets a broker pick the city of the owner search. The pick goes to the stored search through
 * moveToCity, and then the screen is left: backwards if the city is the one already searched,
 * otherwise to the choice of localities, which moveToCity has just emptied.
 */
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SellerCitySelection } from '../../../shared/places/SellerCitySelection';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { useOwnerSearchPage } from '../useOwnerSearchPage';
import { getSearchedCity, moveToCity } from './ownerPlaces';

/** In which city owners are looked for. The cities in which the broker works stay as they are. */
export const OwnerCityScreen = () => {
  useOwnerSearchPage();
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const filters = useSellerSelector(getOwnerSearchFilters);
  const city = useSellerSelector((state) => getSearchedCity(state, filters));

  const pick = (picked: CityRecord): void => {
    // A further tap while the screen is no longer in front is ignored, so one visit can't navigate
    // twice.
    if (!navigation.isFocused()) return;
    // The dispatch comes first, yet filters below is still the value of the last render, so the
    // comparison is with the city from before the pick.
    dispatch(moveToCity(picked));
    // Another city needs other localities.
    if (picked.uuid === filters.city_uuid) navigation.goBack();
    else navigation.popTo('OWNER_SEARCH_PLACES');
  };
  return (
    <Screen testID="ownerSearchCity" title="Choose a city">
      <SellerCitySelection city={city} isForgiving onPick={pick} service={{ name: filters.serviceName }} />
    </Screen>
  );
};
