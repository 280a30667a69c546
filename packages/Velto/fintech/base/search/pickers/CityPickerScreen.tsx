/*
 * Lets the seeker pick the city of the search. A pick first changes the search in the store, then
 * tells the opener through `onCitySelect`, and navigates last. Where it leads depends on `source`
 * and on whether there is a screen to go back to.
 */
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { CitySelection } from '@tavreno/common/domain/cities/picker/CitySelection';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useDispatch } from 'react-redux';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import type { PickerRoutes } from './pickerRoutes';
import { searchInCity } from './searchChoices';
import { useSearchedService } from './useSearchedService';

const HOME = 'homeScreen';
const LANDMARKS = 'mapLandmark';

/** In which city homes are searched. */
export const CityPickerScreen = ({ route }: { route: { params?: PickerRoutes['citySelect'] } }) => {
  const { source = '', onCitySelect } = route.params ?? {};
  const navigation = useSuiteNavigation();
  const dispatch = useDispatch();
  const service = useSearchedService();
  const city = useSuiteSelector(SelectedCitySelectors.getCurrentSelectedCity);

  const pick = (picked: CityRecord): void => {
    const name = picked.name || picked.uuid;
    startTrace(TraceKeys.LOCALITY, { from: 'citySelection', service: service.name, city: picked.name });
    // This comes before `onCitySelect`, so that the callback already finds the new city in the
    // store.
    searchInCity(picked).forEach((action) => dispatch(action));
    dispatch(trackEventAction('city', 'city_selected', { selectedCity: name }));
    onCitySelect?.();
    // With nothing to go back to, the places open whatever the source. `replace` takes this screen
    // off the stack, so going back from the places doesn't lead here again. A pick from "filters"
    // with a screen beneath simply goes back.
    if (source === HOME || source.includes(LANDMARKS) || !navigation.canGoBack())
      navigation.replace('localitySelect', { from: 'home_page_search' });
    else navigation.goBack();
  };

  return (
    <Screen title="Select City">
      <CitySelection city={city} onPick={pick} service={service} />
    </Screen>
  );
};
