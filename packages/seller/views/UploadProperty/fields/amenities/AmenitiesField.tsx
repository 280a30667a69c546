/*
 * Shows the amenities in the upload form and leads to the screen where they are chosen. With
 * nothing chosen it is a bare link with the field's title; otherwise a card sums up the names,
 * flat and society apart. Both open the same list, and the choice comes back through the store,
 * not through navigation.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SCREENS } from '../../../shared/SCREENS';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';
import { getAmenitiesData, getSelectedAmenities } from '../../state/uploadPropertySelectors';
import { AmenitiesSummaryCard } from './AmenitiesSummaryCard';

/** The chosen ones that a list knows. */
const namesIn = (list: unknown, chosen: readonly string[]): string => {
  // The list comes untyped, so anything but an array counts as empty and yields an empty string.
  const amenities = Array.isArray(list) ? list.map(fieldsOf) : [];
  // The names follow the order of chosen, not that of the list. With 'lift' and 'gym' chosen and a
  // list that has only gym, named 'Gym', the result is 'Gym'.
  return chosen
    .map((key) => textOf(amenities.find(({ amenity }) => amenity === key)?.display_name))
    .filter(Boolean)
    .join(', ');
};

export const AmenitiesField = ({ title }: { title: string }) => {
  const navigation = useSellerNavigation();
  // Only the keys are taken, so a count kept as a value doesn't show in the summary.
  const chosen = Object.keys(useSellerSelector(getSelectedAmenities));
  const { flat, society } = useSellerSelector(getAmenitiesData);
  const openList = (): void => navigation.navigate(SCREENS.AMENITIES_LIST_SCREEN);
  return (
    <View style={styles.field}>
      {chosen.length > 0 ? (
        <AmenitiesSummaryCard
          flatSectionDescription={namesIn(flat, chosen)}
          flatTitle={uploadPropertyConstants.FLAT_FURNISHINGS}
          onPress={openList}
          societySectionDescription={namesIn(society, chosen)}
          societyTitle={uploadPropertyConstants.SOCIETY_FURNISHINGS}
        />
      ) : (
        <PressArea hitSlop={10} onPress={openList} style={styles.link} testID="uploadAmenities">
          <RoleText tone="accent">{title}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { paddingHorizontal: 20 },
  link: { alignSelf: 'flex-start' },
});
