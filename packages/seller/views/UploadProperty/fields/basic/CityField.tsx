/*
 * Shows the chosen city as a field to press, and opens the city search on a press. The search gets
 * a callback in its navigation params, and the choice travels through that callback into the
 * store, from where the field reads the name back.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { PressableFloatingField } from '../../../shared/PressableFloatingField';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { BasicDetailsActions, fetchSearchCityInfo } from '../../state/uploadPropertyActions';

interface CityFieldProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export const CityField = ({ title, style }: CityFieldProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const city = useSellerSelector(BasicDetailsSelectors.getSearchCityBD);
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  // The search starts from the service and city of the latest render, and the city may still be
  // unset.
  const openSearch = (): void =>
    navigation.navigate('GENERAL_CITY_SELECTION', {
      service,
      selectedCity: city,
      // The choice is stored first, so the name shows without waiting for the details fetched by
      // uuid. The action carries a shallow copy of what the search handed over.
      onSelectCity: (chosen) => {
        dispatch(BasicDetailsActions.setSearchedCity({ ...chosen }));
        dispatch(fetchSearchCityInfo({ uuid: chosen.uuid }));
      },
    });
  return (
    <PressableFloatingField
      error={useSellerSelector(BasicDetailsSelectors.getSearchCityErrorBD)}
      onPress={openSearch}
      placeholder={title}
      style={style}
      testID="uploadCity"
      value={city?.name}
    />
  );
};
