/*
 * Lays labelled options out as SelectableTiles in two equal columns, inside the title and error of
 * OptionsField. The caller decides which tile is selected and what a press does, and the grid
 * keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { SelectableTile } from '../../../shared/SelectableTile';
import { OptionsField, type OptionsFieldProps } from './OptionsField';

interface StatusTileGridProps<Option> extends OptionsFieldProps {
  data: readonly Option[];
  onClickStatus: (item: Option, index: number) => void;
  checkIsItSelected: (item: Option, index: number) => boolean;
  /** By default an option is known by its place. */
  customKeyExtractor?: (item: Option, index: number) => string | undefined;
}

/** Options in two columns. */
export const StatusTileGrid = <Option extends { readonly label: string }>({
  data,
  onClickStatus,
  checkIsItSelected,
  customKeyExtractor,
  testID,
  ...rest
}: StatusTileGridProps<Option>) => (
  <OptionsField {...rest} testID={testID}>
    <View style={styles.grid}>
      {data.map((item, index) => {
        // An undefined or empty key falls back to the index. The key also ends the tile's testID:
        // "status" and the first place give "status_0".
        const key = customKeyExtractor?.(item, index) || String(index);
        return (
          <View key={key} style={styles.cell}>
            <SelectableTile
              focused={checkIsItSelected(item, index)}
              onPress={() => onClickStatus(item, index)}
              style={{ container: styles.room, tile: styles.tile }}
              testID={testID && `${testID}_${key}`}
              title={item.label}
              titlesWidth={1}
            />
          </View>
        );
      })}
    </View>
  </OptionsField>
);

const GAP = 15;

/**
 * Each cell carries its gap on the right, and the negative margin pushes the last gap outside. In
 * a space 345 wide the grid is 360, a cell 180 and a tile 165, so 165 + 15 + 165 fills the 345
 * exactly.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginRight: -GAP },
  cell: { width: '50%', paddingRight: GAP },
  room: { flex: 1 },
  tile: { flex: 1 },
});
