/*
 * Lets somebody pick the city of their requirement, then leads on to its localities. A pick goes
 * to two places, the store's local city and the form.
 */
import { useDispatch } from 'react-redux';
import { setLocalSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { CitySelection } from '@tavreno/common/domain/cities/picker/CitySelection';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useStepNavigation } from './requirementStepRoutes';
import { useRequirementGath } from './RequirmentGatheringContext';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';
import { useRequirementCity } from './useRequirementCity';

/** In which city the home shall be. The search stays where it is. */
export const RequirementCityStep = () => {
  const navigation = useStepNavigation();
  const dispatch = useDispatch();
  const { state, setState } = useRequirementGath();
  const city = useRequirementCity();

  const pick = (picked: CityRecord): void => {
    // Picking the same city again keeps the chosen localities. Another city empties them, since
    // they lie in the former one.
    if (picked.uuid !== city.uuid) {
      dispatch(setLocalSelectedCity(picked));
      setState({ city_uuid: picked.uuid, base: [] });
    }
    // Goes back to the places page if it is in the stack and otherwise puts it in this page's
    // stead. From home, city over home becomes places over home, so going back never lands on the
    // city list.
    navigation.popTo('requirementPlaces');
  };

  return (
    <Screen
      header={<RequirmentGatheringHeader headerName="Select City" onCross={() => backPress(navigation)} />}
    >
      <CitySelection city={city} onPick={pick} service={{ name: state.serviceName }} />
    </Screen>
  );
};
