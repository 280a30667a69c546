/*
 * Connects the shared place picker to the owner search. City and localities are read from the
 * stored search, and a pick or a change of city is dispatched straight to it, so Done has nothing
 * left to save and just goes back.
 */
import { removeSelectedLocality } from '@tavreno/common/domain/places/placeActions';
import { PlacePicker } from '@tavreno/common/domain/places/picker/PlacePicker';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { getRecentPlaces } from '../getRecentPlaces';
import { useOwnerSearchPage } from '../useOwnerSearchPage';
import { getSearchedCity, moveToCity, moveToPlaces } from './ownerPlaces';

/** In which localities owners are looked for. Every pick counts at once. */
export const OwnerPlacesScreen = () => {
  useOwnerSearchPage();
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const filters = useSellerSelector(getOwnerSearchFilters);
  const { city_uuid: cityUuid, base = [], serviceName } = filters;
  // This is undefined as long as the city isn't found among the known ones. The picker then gets
  // an object with the uuid alone.
  const city = useSellerSelector((state) => getSearchedCity(state, filters));
  // The stored uuid may be null, which the selector's parameter doesn't allow, hence undefined. A
  // change of city brings that city's recent places.
  const recent = useSellerSelector((state) => getRecentPlaces(state, cityUuid ?? undefined));
  return (
    <PlacePicker
      buttonTitle="Done"
      city={city ?? { uuid: cityUuid ?? undefined }}
      heading="You're searching in "
      onCityChange={(other) => dispatch(moveToCity(other))}
      onCityPress={() => navigation.navigate('OWNER_SEARCH_CITY')}
      onDone={() => navigation.goBack()}
      onPick={(places) => dispatch(moveToPlaces(places))}
      // It can be offered again, near the others.
      onRemove={({ uuid }) => uuid && dispatch(removeSelectedLocality(uuid))}
      places={base}
      recent={recent}
      service={{ name: serviceName }}
    />
  );
};
