/*
 * Draws a square tile with a picture above a name, as one option of a radio group. useOptionLook
 * supplies the role, the checked state and the colours for `focused`. A missing item or icon still
 * gives a tile, with the plot picture in place of the icon.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { LANDING_IMAGES } from '../../../accounts/owner/LANDING_IMAGES';
import { useOptionLook } from './useOptionLook';

interface PropertyTypeTileProps {
  item?: { readonly icon?: KitImageSource; readonly pt_name?: string };
  focused?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** A kind of property, with its picture. */
export const PropertyTypeTile = ({ item = {}, focused = false, onPress, testID }: PropertyTypeTileProps) => {
  // `tintColor` is undefined unless the tile is chosen, so no tint is asked for on the other
  // pictures.
  const { colors, tintColor, ...look } = useOptionLook(focused);
  return (
    <PressArea {...look} onPress={onPress} style={[styles.tile, colors]} testID={testID}>
      <KitImage
        resizeMode="contain"
        source={item.icon || LANDING_IMAGES.plot}
        style={[styles.icon, focused && styles.chosenIcon]}
        tintColor={tintColor}
      />
      <RoleText
        maxFontSizeMultiplier={1.1}
        numberOfLines={2}
        style={styles.name}
        tone={focused ? 'accent' : 'text'}
      >
        {item.pt_name}
      </RoleText>
    </PressArea>
  );
};

/**
 * Two lines of name just fit: 20 + 25 + 8 + 2 × 18 = 89 of the 98 inside the borders. The font
 * multiplier is capped at 1.1 in the tile for the same reason.
 */
const styles = StyleSheet.create({
  tile: { width: 100, height: 100, alignItems: 'center', paddingTop: 20, borderWidth: 1, borderRadius: 8 },
  icon: { width: 25, height: 25, marginBottom: 8 },
  chosenIcon: { opacity: 0.7 },
  name: { textAlign: 'center', lineHeight: 18 },
});
