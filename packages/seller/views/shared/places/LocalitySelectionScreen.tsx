import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { PlaceSearchPage } from './PlaceSearchPage';
import type { FoundPlace, PlacesRoutes } from './placesRoutes';
import { searchLocalities } from './searchLocalities';

interface LocalitySelectionScreenProps {
  route: { params: PlacesRoutes['LOCALITY_SELECTION_SCREEN'] };
  /** What follows a choice. By default the page goes. */
  goOn?: (place: FoundPlace) => void;
}

/** Chooses a locality of a city for whoever has opened it. */
export const LocalitySelectionScreen = ({ route: { params }, goOn }: LocalitySelectionScreenProps) => {
  const dispatch = useSellerDispatch();
  return (
    <PlaceSearchPage
      {...params}
      goOn={goOn}
      search={(text) =>
        createPromiseDispatch(searchLocalities, dispatch, { params: { ...params.apiParams, input: text } })
      }
      testID="localitySelection"
      title="Choose a locality"
    />
  );
};
