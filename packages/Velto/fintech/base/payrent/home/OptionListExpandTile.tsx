/*
 * Draws the grid cell that counts a section's hidden categories and hands the section's id to the
 * parent when pressed. It has no state of its own: whether it is lit comes with the item, and the
 * parent does the expanding.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { ExpandItem } from '../categories/categoryOptions';
import { TILE_WIDTH } from './OptionTile';
import { optionListTestIds } from './paymentOptionTestIds';

interface OptionListExpandTileProps {
  item: ExpandItem;
  onExpandPress: (sectionId: string | number) => void;
}

/** Stands for the categories that a section doesn't show. It is lit while the chosen one is among them. */
export const OptionListExpandTile = ({ item, onExpandPress }: OptionListExpandTileProps) => {
  const { card, inset, tint, accent, line } = useRoles();
  // An item without a count shows +0, and one without the hidden flag is drawn unlit.
  const { id, type, sectionId = '', hiddenItemLength = 0, isInHiddenList = false } = item;
  // The spoken label puts the name before the number: type 'More' with 4 hidden is read as "More:
  // 4", while the tile shows +4 above the name.
  return (
    <PressArea
      accessibilityLabel={`${type}: ${hiddenItemLength}`}
      accessibilityState={{ selected: isInHiddenList }}
      activeOpacity={1}
      onPress={() => onExpandPress(sectionId)}
      style={[styles.tile, { borderColor: isInHiddenList ? accent : line }]}
      testID={optionListTestIds.OPTION_LIST_ITEM(id)}
    >
      <Gradient colors={isInHiddenList ? [tint, accent] : [inset, card]} style={StyleSheet.absoluteFill} />
      <RoleText accessibilityRole="text" kind="title" maxFontSizeMultiplier={1.2}>
        {`+${hiddenItemLength}`}
      </RoleText>
      <RoleText kind="note" maxFontSizeMultiplier={1.2} tone={isInHiddenList ? 'text' : 'quiet'}>
        {type}
      </RoleText>
    </PressArea>
  );
};

/**
 * Width and height match the category tiles, so the rows stay even. The hidden overflow keeps the
 * gradient within the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    height: 98,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 16,
    overflow: 'hidden',
  },
});
