import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { PlaceSearchPage } from './PlaceSearchPage';
import type { PlacesRoutes } from './placesRoutes';
import { searchLocalities } from './searchLocalities';

interface LocalitySelectionScreenProps {
  route: { params: PlacesRoutes['LOCALITY_SELECTION_SCREEN'] };
}

/** Chooses a locality of a city for whoever has opened it. */
export const LocalitySelectionScreen = ({ route: { params } }: LocalitySelectionScreenProps) => {
  const dispatch = useSellerDispatch();
  return (
    <PlaceSearchPage
      {...params}
      search={(text) =>
        createPromiseDispatch(searchLocalities, dispatch, { params: { ...params.apiParams, input: text } })
      }
      testID="localitySelection"
      title="Choose a locality"
    />
  );
};
