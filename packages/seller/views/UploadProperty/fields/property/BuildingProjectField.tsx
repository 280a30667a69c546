/*
 * Lets the seller find a building on a search screen and puts the outcome into the form. The field
 * hands its callback to that screen as a route parameter. A result with a uuid starts a request
 * for its details, while one without is stored as it is under its name or the typed text. A
 * spinner, held in local state, runs from the start of the request until its end callback.
 */
import { useState } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';
import type { FoundPlace } from '../../../shared/places/placesRoutes';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions, UploadRequests } from '../../state/uploadPropertyActions';

/**
 * Taken from the selector, so that getTitle follows whatever the selector returns.
 */
type TypeConfig = ReturnType<typeof PropertyDetailsSelectors.getSelectedPropertyTypeConfigPD>;

interface BuildingProjectFieldProps {
  /** A house stands in a society, a flat in a building. */
  getTitle?: (type: TypeConfig, isApartment: boolean) => string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** What is found there, by the request that knows more of it. */
const REQUESTS: Partial<Record<string, typeof UploadRequests.fetchProjectDetails>> = {
  project: UploadRequests.fetchProjectDetails,
  commercial: UploadRequests.fetchProjectDetails,
  building: UploadRequests.fetchBuildingDetails,
};

/** The building, project or society. Its details follow from the back end. */
export const BuildingProjectField = ({ getTitle, style }: BuildingProjectFieldProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const name = useSellerSelector(PropertyDetailsSelectors.getBuildingNamePD);
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  const category = useSellerSelector(BasicDetailsSelectors.getPropertyCategoryBD);
  const cityId = useSellerSelector(BasicDetailsSelectors.getSelectedCityUUidPD);
  const type = useSellerSelector(PropertyDetailsSelectors.getSelectedPropertyTypeConfigPD);
  const isApartment = useSellerSelector(PropertyDetailsSelectors.isSelectedPropertyTypeApartmentPD);
  // Without getTitle, or when it gives undefined, the title is empty. The same text is the
  // placeholder here and on the search screen.
  const title = getTitle?.(type, isApartment) ?? '';
  const [isLoading, setLoading] = useState(false);

  // Both arguments have defaults, so a call with nothing stores an empty place and an empty name.
  const choose = (place: FoundPlace = {}, typed = ''): void => {
    const { uuid } = place;
    if (!uuid) {
      // An empty name also falls back to the typed text, which ?? would not do: name "" with typed
      // "Rose Court" stores "Rose Court".
      const typedName = place.name || typed;
      dispatch(PropertyDetailsActions.setBuildingInfo({ building: place, building_name: typedName }));
      return;
    }
    // The type may be absent, and String makes it a usable key. A type that has no entry in the
    // table gives undefined, and then neither the spinner nor a request starts.
    const request = REQUESTS[String(place.type)];
    if (!request) return;
    // Set before the dispatch: if onEnd ran during it, setting true afterwards would leave the
    // spinner turning.
    setLoading(true);
    dispatch(request({ uuid, service, buildingName: typed, onEnd: () => setLoading(false) }));
  };

  return (
    <PressableFloatingField
      error={useSellerSelector(PropertyDetailsSelectors.getBuildingInfoErrorPD)}
      onPress={() =>
        navigation.navigate('buildingProjectSocietyScreen', {
          apiParams: {
            property_category: category,
            service,
            polygon_uuid: cityId,
            bldng: true,
            region_super_type: 'building',
            type: 'project',
          },
          placeholder: title,
          isCustomLocation: true,
          searchString: name,
          onSelect: choose,
        })
      }
      placeholder={title}
      style={style}
      testID="uploadBuilding"
      value={name}
    >
      <PressableFloatingField.RightView>
        {isLoading && <ActivityIndicator color={ROLES.light.accent} size="small" />}
      </PressableFloatingField.RightView>
    </PressableFloatingField>
  );
};
