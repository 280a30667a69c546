/*
 * Draws options as a grid of equally wide tiles, of which several can be chosen. `RgOptionList`
 * hands the shared selection to each `RenderListItem`, which finds out whether its own id is
 * chosen and what the list becomes after a press; `OptionTile` only draws. The selection belongs
 * to the caller, who gets a new list through `onChange` and has to pass it back as `storeData`.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { WINDOW_WIDTH } from '../../../ui/theme/dimensions';
import { FONTS } from '../../../ui/theme/FONTS';

export interface RgOption {
  key: number;
  label: string;
  sublabel?: string;
}

/** Of a tile, so that so many stand side by side. */
export const boxWidth = (columns: number): number =>
  columns > 0 ? (WINDOW_WIDTH - 16 * (columns + 1)) / columns : WINDOW_WIDTH - 32;

interface OptionTileProps extends Omit<RgOption, 'key'> {
  /**
   * How many tiles stand in a row, not the place of this one. In a window 360 wide, 3 gives a
   * width of (360 - 16 * 4) / 3, about 98.7; 0 or less gives one wide tile of 328.
   */
  column: number;
  isChosen: boolean;
  onPress: () => void;
  /** One of several, or one by itself. */
  type?: 'checkbox' | 'radio';
  isDark?: boolean;
}

export const OptionTile = ({
  label,
  sublabel,
  column,
  isChosen,
  onPress,
  type = 'checkbox',
  isDark = false,
}: OptionTileProps) => {
  const look = LOOKS[isDark ? 'dark' : 'light'][isChosen ? 'chosen' : 'open'];
  return (
    <PressArea
      accessibilityRole={type}
      accessibilityState={{ checked: isChosen }}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.tile, { width: boxWidth(column) }, look.tile]}
    >
      <BaseText look={[styles.text, look.text]}>{label}</BaseText>
      {sublabel !== undefined && <BaseText look={[styles.text, look.text]}>{sublabel}</BaseText>}
    </PressArea>
  );
};

interface Selecting {
  column: number;
  /** What is chosen, in the order in which it was. */
  storeData: readonly number[];
  onChange: (chosen: readonly number[]) => void;
  isDark?: boolean;
}

interface RenderListItemProps extends Selecting, Omit<RgOption, 'key'> {
  /**
   * Takes the place of `key`, which React keeps for itself and doesn't pass on as a prop.
   */
  id: number;
}

export const RenderListItem = ({ id, storeData, onChange, ...tile }: RenderListItemProps) => {
  const isChosen = storeData.includes(id);
  // Makes a new list and leaves `storeData` untouched. With [3, 1] chosen, pressing 1 gives [3]
  // and pressing 2 gives [3, 1, 2], so the order of choosing is kept.
  const others = storeData.filter((one) => one !== id);
  return (
    <OptionTile {...tile} isChosen={isChosen} onPress={() => onChange(isChosen ? others : [...others, id])} />
  );
};

interface RgOptionListProps extends Selecting {
  /** What is chosen, for a screen reader. */
  label?: string;
  data: readonly RgOption[];
}

/** A grid of tiles, of which any may be chosen. */
export const RgOptionList = ({ label, data, ...selecting }: RgOptionListProps) => (
  <View aria-label={label} role="group" style={optionGrid.grid}>
    {data.map(({ key, ...texts }) => (
      <RenderListItem key={key} {...texts} {...selecting} id={key} />
    ))}
  </View>
);

/**
 * In a window 360 wide, three tiles with their margins take 344, and the grid's own margins of 8
 * and 7 leave 345: one point to spare.
 */
export const optionGrid = StyleSheet.create({
  // A little wider than its tiles: rounding must not push the last one down.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 8, marginRight: 7 },
});

const styles = StyleSheet.create({
  tile: {
    minHeight: 42,
    paddingVertical: 4,
    marginTop: 16,
    marginHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  text: { textAlign: 'center', fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 18 },
});

/**
 * Must stand before `LOOKS`, which calls it as the module loads.
 */
const look = (fill: string, line: string, color: string) => ({
  tile: { backgroundColor: fill, borderColor: line },
  text: { color },
});

/**
 * A chosen tile has a border in its fill colour instead of no border, so its size stays the same
 * when it is pressed.
 */
const LOOKS = {
  light: {
    chosen: look(COLORS.purple3, COLORS.purple3, COLORS.purple),
    open: look(COLORS.white30, COLORS.black30, COLORS.black54),
  },
  dark: {
    chosen: look(COLORS.pureDarkPurple, COLORS.pureDarkPurple, COLORS.white),
    open: look(COLORS.white, COLORS.pureDarkPurple, COLORS.pureDarkPurple),
  },
};
