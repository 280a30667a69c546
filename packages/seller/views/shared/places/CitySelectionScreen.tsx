import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { useSellerNavigation } from '../useSellerNavigation';
import type { PlacesRoutes } from './placesRoutes';
import { SellerCitySelection } from './SellerCitySelection';

interface CitySelectionScreenProps {
  route: { params: PlacesRoutes['GENERAL_CITY_SELECTION'] };
}

/** Chooses a city for whoever has opened it. */
export const CitySelectionScreen = ({ route: { params } }: CitySelectionScreenProps) => {
  const { service, selectedCity, onSelectCity } = params;
  const navigation = useSellerNavigation();
  const pick = (city: CityRecord): void => {
    if (!navigation.isFocused()) return;
    onSelectCity(city);
    navigation.goBack();
  };
  return (
    <Screen testID="generalCitySelection" title="Choose a city">
      <SellerCitySelection
        city={selectedCity}
        isForgiving
        onPick={pick}
        service={{ name: service || SELLER_CONSTANTS.SERVICE_RENT }}
      />
    </Screen>
  );
};
