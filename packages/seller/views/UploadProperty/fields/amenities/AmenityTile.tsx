/*
 * Draws one amenity as a tile with an icon and a name that acts as a checkbox, with a stepper
 * below it if it can be counted. The stepper lies outside the checkbox's press area, so its
 * presses aren't nested in the toggle.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useOptionLook } from '../tiles/useOptionLook';
import { AmountStepper } from './AmountStepper';

interface AmenityTileProps {
  title: string;
  /** Its address. */
  icon: string;
  isSelected: boolean;
  onPress: () => void;
  /** There can be several of it. */
  isCounter?: boolean;
  count?: number;
  limit?: unknown;
  onPlusPress?: () => void;
  onMinusPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The rest props gather count, limit and the two step handlers and pass them to the stepper as
 * they are. They have no effect while isCounter is false.
 */
export const AmenityTile = ({
  title,
  icon,
  isSelected,
  onPress,
  isCounter = false,
  style,
  testID,
  ...counter
}: AmenityTileProps) => {
  const { colors, activeOpacity, accessibilityState } = useOptionLook(isSelected);
  // style comes last, so what the caller sets, such as the grid's tile width, wins over the tile's
  // own look.
  return (
    <View style={[styles.tile, colors, style]}>
      <PressArea
        accessibilityRole="checkbox"
        accessibilityState={accessibilityState}
        activeOpacity={activeOpacity}
        onPress={onPress}
        style={styles.choice}
        testID={testID}
      >
        <KitImage resizeMode="contain" source={icon} style={styles.icon} />
        <RoleText numberOfLines={2} style={styles.title} tone={isSelected ? 'accent' : 'text'}>
          {title}
        </RoleText>
      </PressArea>
      {isCounter && <AmountStepper {...counter} isSelected={isSelected} name={title} testID={testID} />}
    </View>
  );
};

/**
 * choice has flex 1, so it takes the height that the stepper leaves, and that whole part can be
 * pressed.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 90, paddingVertical: 5, borderWidth: 1, borderRadius: 8 },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 5, paddingHorizontal: 4 },
  icon: { width: 22, height: 22 },
  title: { fontSize: 10, lineHeight: 13, textAlign: 'center' },
});
