/*
 * Draws a pressable tile with an optional picture over its title, and announces it as a radio
 * button. It keeps no state: the parent passes `focused`, which sets the checked state and the
 * colours of frame, background, title and picture together. A press only reports the tile's
 * `index`, so the parent decides what becomes chosen.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { moderateScale, scale } from '@tavreno/common/ui/theme/wholeScaling';

interface SelectableTileProps {
  title: string;
  /** Its place among its neighbours: `onPress` is told. */
  index?: number;
  /**
   * Gets 0 from a tile that was given no `index`, so neighbours that share a handler need their
   * own.
   */
  onPress?: (index: number) => void;
  focused?: boolean;
  /** Over the title. */
  imageUrl?: KitImageSource;
  /** The least width, unless `width` says the most. */
  titlesWidth?: number;
  width?: number;
  /**
   * `container` replaces the default margin around the tile, while `tile` is laid over the tile's
   * own styles and wins where both set a value.
   */
  style?: { container?: StyleProp<ViewStyle>; tile?: StyleProp<ViewStyle> };
  testID?: string;
}

/** One of a choice, with its name in a frame. */
export const SelectableTile = ({
  title,
  index = 0,
  onPress,
  focused = false,
  imageUrl,
  titlesWidth,
  width,
  style,
  testID,
}: SelectableTileProps) => {
  const { card, tint, accent, line } = useRoles();
  // A `width` of 120 gives a tile at most 120 wide with wider side padding, and `titlesWidth` is
  // then ignored. A 0 counts as not given for both, so the tile falls back to a least width of
  // `moderateScale(102)`.
  const size = width
    ? { maxWidth: width, paddingHorizontal: scale(30) }
    : { minWidth: titlesWidth || moderateScale(102) };
  return (
    <View style={style?.container ?? styles.room}>
      <PressArea
        accessibilityRole="radio"
        accessibilityState={{ checked: focused }}
        activeOpacity={0.6}
        onPress={() => onPress?.(index)}
        style={[
          styles.tile,
          size,
          { backgroundColor: focused ? tint : card, borderColor: focused ? accent : line },
          style?.tile,
        ]}
        testID={testID}
      >
        {imageUrl !== undefined && (
          <KitImage
            resizeMode="contain"
            source={imageUrl}
            style={styles.image}
            tintColor={focused ? accent : undefined}
          />
        )}
        <RoleText style={styles.title} tone={focused ? 'accent' : 'text'}>
          {title}
        </RoleText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { margin: scale(5) },
  tile: {
    minHeight: scale(42),
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    padding: scale(10),
    borderWidth: 1,
    borderRadius: 8,
  },
  image: { width: 20, height: 20 },
  title: { textAlign: 'center' },
});
