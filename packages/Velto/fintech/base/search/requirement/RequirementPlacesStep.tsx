/*
 * Joins the shared PlacePicker to the requirement form, so that localities picked there become the
 * form's base. Finishing writes the list and returns to the home step.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { setLocalSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { PlacePicker } from '@tavreno/common/domain/places/picker/PlacePicker';
import type { LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { trackEvent } from '../../shared/analytics';
import { useStepNavigation } from './requirementStepRoutes';
import { useRequirementGath } from './RequirmentGatheringContext';
import { useRequirementCity } from './useRequirementCity';

/** Where in the city the home shall be. */
export const RequirementPlacesStep = () => {
  const navigation = useStepNavigation();
  const dispatch = useDispatch();
  const { state, setState } = useRequirementGath();
  const city = useRequirementCity();
  // The shared empty array keeps the same reference between renders while nothing is chosen, which
  // a new literal wouldn't.
  const { serviceName, base = EMPTY_STATE.ARRAY } = state;

  // Reports the opening once for each time the page is mounted, with the service chosen then.
  const begin = useEffectEvent(() => trackEvent('search', 'open_search', { service: serviceName }));
  useEffect(() => begin(), []);

  // Writes the whole list in place of the old one; until then additions haven't reached the form,
  // while a removal is written at once by onRemove.
  const done = (places: readonly LocationEntity[]): void => {
    setState({ base: places });
    navigation.popTo('requirementHome');
  };

  return (
    <PlacePicker
      buttonTitle="Done"
      city={city}
      onCityChange={(other) => {
        // The store learns of the new city and the form empties its localities in the same go, so
        // places of the former city can't stay beside the new one.
        dispatch(setLocalSelectedCity({ ...other, cityChanged: true }));
        setState({ city_uuid: other.uuid, base: [] });
      }}
      onCityPress={() => navigation.navigate('requirementCity')}
      onDone={done}
      onRemove={({ uuid }) => setState({ base: base.filter((place) => place.uuid !== uuid) })}
      places={base}
      service={{ name: serviceName }}
    />
  );
};
