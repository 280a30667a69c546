/*
 * Shows the shared search page for a building, project or society, set up by the params of the
 * route. Each search dispatches a request with the route’s own `apiParams` and the typed text as
 * `string`, which wins if `apiParams` holds that key too.
 */
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PlaceSearchPage } from '../../shared/places/PlaceSearchPage';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { UploadRequests } from '../state/uploadPropertyActions';
import type { LocationRoutes } from './locationRoutes';

interface BuildingSearchScreenProps {
  route: { params: LocationRoutes['buildingProjectSocietyScreen'] };
}

export const BuildingSearchScreen = ({ route: { params } }: BuildingSearchScreenProps) => {
  const dispatch = useSellerDispatch();
  return (
    <PlaceSearchPage
      {...params}
      search={(text) =>
        createPromiseDispatch(UploadRequests.searchBuildings, dispatch, {
          params: { ...params.apiParams, string: text },
        })
      }
      showsKind
      testID="buildingSearch"
      title="Building, project or society"
    />
  );
};
