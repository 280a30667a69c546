/*
 * Draws one titled section of amenities as wrapping tiles, and turns the presses on a tile into
 * calls that carry the amenity and its index. It keeps no state: the chosen ones come in as a
 * record keyed by amenity, and the owner changes it.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { Amenity } from '../../state/getFilteredAmenities';
import type { SelectedAmenities } from '../../state/UploadForm';
import { INTEGER } from '../../state/uploadPropertyOptions';
import { AmenityTile } from './AmenityTile';

type Press = (amenity: Amenity, index: number) => void;

interface AmenitiesGridProps {
  title: string;
  data?: readonly Amenity[];
  selectedAmenities?: SelectedAmenities;
  onItemClick: Press;
  onMinusPress: Press;
  onPlusPress: Press;
}

export const AmenitiesGrid = ({
  title,
  data = [],
  selectedAmenities = {},
  onItemClick,
  onMinusPress,
  onPlusPress,
}: AmenitiesGridProps) => (
  <View style={styles.grid}>
    <RoleText accessibilityRole="header">{title}</RoleText>
    <View style={styles.tiles}>
      {data.map((item, index) => {
        // A tile is selected when its key is in the record, whatever the value. The count falls
        // back to 0 for an absent key.
        const { amenity, display_name: name, icon_url: icon, limit, type } = item;
        return (
          <AmenityTile
            key={amenity}
            count={Number(selectedAmenities[amenity] ?? 0)}
            icon={icon}
            isCounter={type === INTEGER}
            isSelected={amenity in selectedAmenities}
            limit={limit}
            onMinusPress={() => onMinusPress(item, index)}
            onPlusPress={() => onPlusPress(item, index)}
            onPress={() => onItemClick(item, index)}
            style={styles.tile}
            testID={`amenity_${amenity}`}
            title={name}
          />
        );
      })}
    </View>
  </View>
);

/**
 * Goes into both the gap and the tile width, which must agree. For a window of 390 the width is
 * (390 - 40 - 10) / 3, rounded down to 113; three tiles and two gaps then take 349 of the 350
 * there is. Rounding up would send the third tile to the next row.
 */
const GAP = 5;

const styles = StyleSheet.create({
  grid: { rowGap: 10, marginBottom: 30 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // Three in a row.
  tile: { width: Math.floor((WINDOW_WIDTH - 40 - 2 * GAP) / 3) },
});
