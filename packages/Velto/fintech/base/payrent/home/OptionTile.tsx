/*
 * Draws the cells of a three-column grid. Tile knows only about looks and takes its picture as
 * children, while OptionTile fills it from a category with an icon, a name and a tag. The gap and
 * the width are exported so that grids and other tiles can keep to the same measure.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { CategoryIcon } from '../categories/CategoryIcon';
import type { CategoryOption } from '../state/pocTypes';

export const TILE_GAP = 12;
/**
 * Three tiles and two gaps have to fit into the window less 48. At 412 that is 340 / 3, rounded
 * down to 113, and the row takes 3 * 113 + 24 = 363 of 364. Rounded up it would need 366 and wrap
 * after two tiles.
 */
export const TILE_WIDTH = Math.floor((WINDOW_WIDTH - 48 - 2 * TILE_GAP) / 3);

interface TileProps {
  /** The picture, or what stands for it. */
  children: ReactNode;
  label: string;
  tag?: string;
  isSelected?: boolean;
  isExhausted?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** A cell of a grid of things to pay. */
export const Tile = ({
  children,
  label,
  tag,
  isSelected = false,
  isExhausted = false,
  onPress,
  testID,
}: TileProps) => {
  const { card, line, accent, tint, danger } = useRoles();
  // Being selected wins over being exhausted for ground and border. The label doesn't follow this:
  // it keeps the danger tone whenever the tile is exhausted.
  const look = isSelected
    ? { backgroundColor: tint, borderColor: accent }
    : { backgroundColor: card, borderColor: isExhausted ? danger : line };
  return (
    <PressArea
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.tile, look]}
      testID={testID}
    >
      <View style={styles.picture}>{children}</View>
      <RoleText
        kind="note"
        maxFontSizeMultiplier={1.2}
        numberOfLines={2}
        style={styles.label}
        tone={isExhausted ? 'danger' : 'text'}
      >
        {label}
      </RoleText>
      {tag ? (
        <View style={[styles.tag, { backgroundColor: accent }]}>
          <RoleText kind="note" maxFontSizeMultiplier={1} style={[styles.tagText, { color: card }]}>
            {tag}
          </RoleText>
        </View>
      ) : null}
    </PressArea>
  );
};

interface OptionTileProps {
  option: CategoryOption;
  isSelected?: boolean;
  isExhausted?: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The first match wins: the category's own text, then New, then Popular. An empty tag, or one that
 * isn't a string, is passed over, so '' with isNew and popular both true gives 'New'. isNew has to
 * be exactly true, while popular may be anything truthy.
 */
const tagOf = ({ tag, isNew, popular }: CategoryOption): string | undefined => {
  if (typeof tag === 'string' && tag) return tag;
  if (isNew === true) return 'New';
  return popular ? 'Popular' : undefined;
};

/** A category to choose. */
export const OptionTile = ({ option, isExhausted = false, ...rest }: OptionTileProps) => (
  <Tile
    {...rest}
    isExhausted={isExhausted}
    label={option.rentType}
    tag={isExhausted ? undefined : tagOf(option)}
  >
    <CategoryIcon id={option.id} isExhausted={isExhausted} size={36} type={option.type} />
  </Tile>
);

/**
 * The tag sits 7 above the tile's edge, half of its 14 line height. The tile therefore has no
 * hidden overflow, which would cut the tag off.
 */
const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    height: 98,
    alignItems: 'center',
    gap: 6,
    paddingTop: 14,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 16,
  },
  picture: { height: 36, justifyContent: 'center' },
  label: { textAlign: 'center' },
  tag: {
    position: 'absolute',
    top: -7,
    paddingHorizontal: 6,
    borderRadius: 7,
  },
  tagText: { fontSize: 10, lineHeight: 14 },
});
