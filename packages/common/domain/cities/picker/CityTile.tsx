/*
 * Draws one city as a pressable box in one of two shapes: a tile with a picture above a centred
 * name, or a plain row with the name alone. Selection is decided by the parent and changes only
 * the colours and the accessibility state; a press goes back through `onPress`. The look around it
 * gives the colours and also decides which picture is asked for.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { DarkLook, useRoles } from '../../../ui/theme/DarkLook';
import type { CityRecord } from '../cityRecords';
import { cityPicture } from './CITY_PICTURES';

interface CityTileProps {
  city: CityRecord;
  isSelected: boolean;
  hasPicture: boolean;
  onPress: () => void;
}

/**
 * A missing or empty name is written as "NA".
 */
export const CityTile = ({ city: { uuid, name }, isSelected, hasPicture, onPress }: CityTileProps) => {
  const { card, tint, accent, line } = useRoles();
  const isDark = use(DarkLook);
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={[
        hasPicture ? styles.tile : styles.line,
        { backgroundColor: isSelected ? tint : card, borderColor: isSelected ? accent : line },
      ]}
      testID={`city-${uuid}`}
    >
      {hasPicture && <KitImage source={cityPicture(uuid, isDark)} style={styles.picture} />}
      <RoleText
        maxFontSizeMultiplier={hasPicture ? 1.1 : undefined}
        numberOfLines={2}
        style={hasPicture && styles.name}
      >
        {name || 'NA'}
      </RoleText>
    </PressArea>
  );
};

/**
 * Three tiles of 30% fit beside each other where the parent wraps its row, a fourth does not; the
 * 32% cap keeps a lone last tile from growing across the row.
 */
const styles = StyleSheet.create({
  tile: {
    // Three in a row, whatever the phone's width.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    alignItems: 'center',
    rowGap: 8,
    paddingHorizontal: 2,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  line: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 12 },
  picture: { width: 48, height: 48 },
  name: { textAlign: 'center', fontSize: 13, lineHeight: 18 },
});
