/*
 * Wraps the shared locality screen and decides where to go once a place is chosen. The store is
 * read at that moment and not on render, so the choice rests on the current state and the screen
 * needn’t render again for it.
 */
import { useStore } from 'react-redux';
import { LocalitySelectionScreen } from '../../shared/places/LocalitySelectionScreen';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { getLandmarkAsLocalityExp } from '../../shared/remoteSwitches';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import type { LocationRoutes } from './locationRoutes';

interface LocalitySelectionV2ScreenProps {
  route: { params: LocationRoutes['LOCALITY_SELECTION_SCREEN_V2'] };
}

/** Chooses a locality, and goes on to where in it the property is, unless the building says so. */
export const LocalitySelectionV2Screen = ({ route }: LocalitySelectionV2ScreenProps) => {
  const navigation = useSellerNavigation();
  const { getState } = useStore<SellerState>();
  const goOn = ({ uuid }: FoundPlace): void => {
    const state = getState();
    // A building with a known point ends the search, whatever was chosen. Otherwise a uuid leads
    // to the search within the locality, and a place without one to the landmarks if the
    // experiment is on. `replace` takes this screen out of the stack, so Back doesn’t return to
    // it.
    if (PropertyDetailsSelectors.getBuildingLatLongPD(state)) navigation.goBack();
    else if (uuid) navigation.replace('SEARCH_IN_LOCALITY');
    else if (getLandmarkAsLocalityExp(state)) navigation.replace('SEARCH_LANDMARK');
    else navigation.goBack();
  };
  return <LocalitySelectionScreen goOn={goOn} route={route} />;
};
