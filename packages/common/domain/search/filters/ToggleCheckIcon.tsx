/*
 * Draws a small bordered box that shows a tinted tick while its value is true. It keeps no state
 * and handles no press, so the caller owns both the value and the toggling.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KIT_IMAGES } from '../../../ui/images/KIT_IMAGES';
import { KitImage } from '../../../ui/images/KitImage';
import { COLORS } from '../../../ui/theme/COLORS';

interface ToggleCheckIconProps {
  value: boolean;
  /**
   * Only 'tag' adds a left margin, a fifteenth of the width: a chip 150 wide gives 10.
   */
  mode?: 'tag' | 'row';
  /** Of the chip that it lies in. */
  width?: number;
  iconSelected?: number;
  /**
   * Applied last, so it can override the box's own styles and that margin.
   */
  checkboxStyle?: StyleProp<ViewStyle>;
}

/** The box to tick in a chip. */
export const ToggleCheckIcon = ({
  value,
  mode = 'row',
  width = 0,
  iconSelected = KIT_IMAGES.whiteCheckMark,
  checkboxStyle,
}: ToggleCheckIconProps) => (
  <View style={[styles.box, mode === 'tag' && { marginLeft: width / 15 }, checkboxStyle]}>
    {value && <KitImage source={iconSelected} style={styles.tick} tintColor={COLORS.darkPurple} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: COLORS.black30,
    backgroundColor: COLORS.white,
  },
  tick: { width: 10, height: 8 },
});
