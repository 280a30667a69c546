/*
 * Shows the amenities on offer in sections and writes each press straight to the store. Changes go
 * through set, which dispatches a whole new record of the chosen ones; the selector hands it back
 * and the grids redraw. Done has nothing left to save and just goes back.
 */
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { StyleSheet } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import type { Amenity } from '../../state/getFilteredAmenities';
import { setSelectedAmenities } from '../../state/uploadPropertyActions';
import { INTEGER } from '../../state/uploadPropertyOptions';
import { getAmenitySections, getSelectedAmenities } from '../../state/uploadPropertySelectors';
import { AmenitiesGrid } from './AmenitiesGrid';

/** All that a flat and its society can have. Each press is kept at once. */
export const AmenitiesListScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const chosen = useSellerSelector(getSelectedAmenities);
  // Empty sections are dropped here, so the notice also shows when there are sections but none has
  // data.
  const sections = useSellerSelector(getAmenitySections).filter(({ data }) => data.length > 0);

  /** Without a count it isn’t there. */
  const set = ({ amenity }: Amenity, value: boolean | number): void => {
    // Taking one out means leaving out its key, not storing false or 0, since the grid and toggle
    // go by whether the key is there.
    const { [amenity]: _old, ...others } = chosen;
    dispatch(setSelectedAmenities(value ? { ...chosen, [amenity]: value } : others));
  };
  // A plus on an absent amenity gives 0 + 1 = 1. A minus on 1 gives 0, which set treats as taking
  // it out.
  const add = (amenity: Amenity, more: 1 | -1): void =>
    set(amenity, Number(chosen[amenity.amenity] ?? 0) + more);
  // Pressing a counted amenity that is already chosen clears it whole: from 3 it goes to absent,
  // and the next press starts at 1 again.
  const toggle = (amenity: Amenity): void => {
    if (amenity.amenity in chosen) return set(amenity, false);
    return set(amenity, amenity.type === INTEGER ? 1 : true);
  };

  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <PrimaryButton
          onPress={() => backPress(navigation)}
          style={styles.done}
          testID="amenitiesDone"
          title="Done"
        />
      }
      title="Amenities"
    >
      {sections.length === 0 && (
        <Notice text="There is nothing to choose from for this property." title="No amenities" />
      )}
      {sections.map(({ key, title, data }) => (
        <AmenitiesGrid
          key={key}
          data={data}
          onItemClick={toggle}
          onMinusPress={(amenity) => add(amenity, -1)}
          onPlusPress={(amenity) => add(amenity, 1)}
          selectedAmenities={chosen}
          title={title}
        />
      ))}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { padding: 20 },
  done: { margin: 16 },
});
