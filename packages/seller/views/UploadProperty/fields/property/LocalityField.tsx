/*
 * Lets the seller search for the locality within the selected city and stores what is found. The
 * search screen gets two callbacks: one takes the choice, the other is told on leaving whether
 * there was one. Selectors decide whether the field can be pressed and whether a hint about the
 * building stands below it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';
import type { FoundPlace } from '../../../shared/places/placesRoutes';
import { getNewLocalityScreen } from '../../../shared/remoteSwitches';
import { SCREENS } from '../../../shared/SCREENS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { ALL_ACTIONS, PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';

interface LocalityFieldProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A building that is known says it by itself. */
export const LocalityField = ({ title, style }: LocalityFieldProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const name = useSellerSelector(PropertyDetailsSelectors.getLocalityNamePD);
  // Used only to decide whether choosing a locality must also fetch a polygon.
  const buildingPlace = useSellerSelector(PropertyDetailsSelectors.getBuildingLatLongPD);
  const isApartment = useSellerSelector(PropertyDetailsSelectors.isSelectedPropertyTypeApartmentPD);
  // Separate from the next flag: this one blocks the press and dims the whole block, while the
  // other only adds the hint.
  const isDisabled = useSellerSelector(PropertyDetailsSelectors.isLocalityInputDisabled);
  const isToldByBuilding = useSellerSelector(PropertyDetailsSelectors.isLocalityAsPerBuilding);
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  const cityId = useSellerSelector(BasicDetailsSelectors.getSelectedCityUUidPD);
  // A remote switch picks between two search screens. Both get the same parameters, so a change to
  // these must suit either.
  const search = useSellerSelector(getNewLocalityScreen)
    ? SCREENS.LOCALITY_SELECTION_SCREEN_V2
    : SCREENS.LOCALITY_SELECTION_SCREEN;

  const choose = (locality: FoundPlace): void => {
    dispatch(PropertyDetailsActions.setLocalityInfo({ locality }));
    // The polygon is fetched only when no place is known from the building and the locality has a
    // uuid to ask by. A locality without a uuid is stored by the line above and nothing more is
    // requested.
    if (isEmpty(buildingPlace) && locality.uuid) dispatch(ALL_ACTIONS.fetchPolygon({ uuid: locality.uuid }));
  };

  return (
    <View style={[isDisabled && styles.disabled, style]}>
      <PressableFloatingField
        error={useSellerSelector(PropertyDetailsSelectors.getLocalityErrorPD)}
        isDisabled={isDisabled}
        onPress={() =>
          navigation.navigate(search, {
            apiParams: {
              service_type: service,
              feature_type: 'locality,sublocality,neighbourhood',
              polygon_uuid: cityId,
              full_name: true,
            },
            isCustomLocation: !isApartment,
            searchString: name,
            placeholder: title,
            onSelect: choose,
            // Leaving the search without a choice empties the stored locality, even if one was
            // there before. The isChosen check keeps this from wiping what onSelect has just
            // stored.
            onUnMountScreen: (isChosen) => {
              if (!isChosen) dispatch(PropertyDetailsActions.setLocalityInfo({ locality: {} }));
            },
          })
        }
        placeholder={title}
        testID="uploadLocality"
        value={name}
      />
      {isToldByBuilding && (
        <RoleText style={styles.hint} tone="quiet">
          {uploadPropertyConstants.BUILDING_INFO_INPUT}
        </RoleText>
      )}
    </View>
  );
};

/**
 * The opacity applies to the wrapper, so it dims the hint as well as the field.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  // In the place of the error.
  hint: { marginTop: -15, fontSize: 10, lineHeight: 14 },
});
