/*
 * Draws a box or circle that is filled and ticked while active. It keeps no state: colours,
 * corners and the tick all follow from the props at each render.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { KitImage } from '../images/KitImage';
import { Generic, PayRentColors, TpPremiumColors } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';
import type { ThemeCode } from '../theme/tokens/THEME_CODE';

interface CheckBoxProps {
  /**
   * Only "fuchsia" has colours of its own here. Any other theme gets those of `PayRentColors`.
   */
  theme?: Exclude<ThemeCode, 'default'>;
  /**
   * The tick grows along with it: a size of 20 gives one 14 wide and 10 high.
   */
  size?: number;
  /**
   * Laid on last, so it can replace even the colours that show the active state.
   */
  style?: StyleProp<ViewStyle>;
  isActive?: boolean;
  /** Anything but "primary" is a circle. */
  type?: string;
  strokeWidth?: number;
}

/** The mark alone: whoever draws it takes the presses, and tells a screen reader. */
export const CheckBox = ({
  theme = 'midnightBlue',
  size = Size.size_16,
  style,
  isActive = false,
  type = 'primary',
  strokeWidth = 1,
}: CheckBoxProps) => {
  const { active } = theme === 'fuchsia' ? TpPremiumColors : PayRentColors;
  return (
    <View
      style={[
        Layouts.center,
        {
          width: size,
          height: size,
          borderRadius: type === 'primary' ? Size.size_4 : size / 2,
          borderWidth: strokeWidth,
          borderColor: isActive ? active : Generic.white60,
          backgroundColor: isActive ? active : undefined,
        },
        style,
      ]}
    >
      {isActive && (
        <KitImage source={KIT_IMAGES.whiteCheckMark} style={{ width: 0.7 * size, height: 0.5 * size }} />
      )}
    </View>
  );
};
