/*
 * Narrows a chosen locality down to a part of it or to a landmark. The locality, service and city
 * come from the store; the parts of the locality are loaded as suggestions, while typed text
 * searches sublocalities and landmarks together. `choose` tells the two kinds apart and stores
 * each in its own way. Both going on and the extra row lead to the map.
 */
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { SearchResultRow } from '@tavreno/common/domain/places/picker/SearchResultRow';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PlaceSearchPage } from '../../shared/places/PlaceSearchPage';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { usePlaceSearch } from '../../shared/places/usePlaceSearch';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import { enhancedValidateAddress } from '../state/typedTexts';
import { ALL_ACTIONS, PropertyDetailsActions, UploadRequests } from '../state/uploadPropertyActions';
import { landmarkFound } from './landmarkFound';

/**
 * Typed as `unknown[]` so that `includes` takes a place's `type` whatever its type is.
 */
const PARTS: readonly unknown[] = ['sublocality', 'neighbourhood'];

/** Where in its locality the property is. The map follows, or does it alone. */
export const SearchInLocalityScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // The empty object lets `uuid` and `name` be read before a locality is chosen; the title then
  // falls back to the general question.
  const locality = useSellerSelector(PropertyDetailsSelectors.getLocality) ?? {};
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  const cityId = useSellerSelector(BasicDetailsSelectors.getSelectedCityUUidPD);
  // The search hook is used here without typing: the locality's uuid stands where the query would,
  // so another locality means another request.
  const parts = usePlaceSearch(
    (uuid) =>
      createPromiseDispatch(UploadRequests.fetchSublocalities, dispatch, {
        service_type: service,
        city_uuid: cityId,
        locality_uuid: uuid,
      }),
    locality.uuid ?? '',
  );
  // `replace` puts the map in this screen's stead, so going back from the map doesn't return to
  // this search.
  const openMap = (): void => navigation.replace('MAP_PIN_SCREEN');

  // Anything that isn't a part counts as a landmark and leaves the locality alone. A part is
  // stored together with its locality, and the outline that is then fetched is the locality's, not
  // the part's.
  const choose = (place: FoundPlace): void => {
    if (!PARTS.includes(place.type)) return void dispatch(landmarkFound(place));
    dispatch(PropertyDetailsActions.setLocalityInfo({ locality, sublocality: place }));
    dispatch(ALL_ACTIONS.fetchPolygon({ uuid: locality.uuid }));
    return undefined;
  };
  return (
    <PlaceSearchPage
      accepts={enhancedValidateAddress}
      goOn={openMap}
      onSelect={choose}
      otherWay={
        <SearchResultRow
          icon={MapPinned}
          onPress={openMap}
          testID="openMap"
          text="Show the place on the map"
        />
      }
      placeholder="Sub-locality or landmark"
      search={(query) =>
        createPromiseDispatch(UploadRequests.fetchSublocalitiesAndLandmarks, dispatch, { params: { query } })
      }
      showsKind
      suggestions={parts.places}
      testID="searchInLocality"
      title={locality.name ? `Where in ${locality.name}?` : 'Where is it?'}
    />
  );
};
