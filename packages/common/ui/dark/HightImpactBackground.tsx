import { StyleSheet, View } from 'react-native';
import { PayRentColors, TpPremiumColors } from '../theme/tokens/Generic';
import { GRAD_COLORS, GRAD_COORDS } from '../theme/tokens/GRAD_COLORS';
import { Size } from '../theme/tokens/Size';
import type { ThemeCode } from '../theme/tokens/THEME_CODE';
import { LinearGradientView } from '../surfaces/LinearGradientView';

interface HightImpactBackgroundProps {
  theme?: ThemeCode;
  /** "default" for one colour in place of the theme's gradient. */
  variant?: ThemeCode;
}

/** What the strongest buttons of the dark design stand on. */
export const HightImpactBackground = ({ theme = 'default', variant }: HightImpactBackgroundProps) => {
  // The neutral theme has no gradient.
  if (variant === 'default' || theme === 'default') {
    const { general } = theme === 'midnightBlue' ? PayRentColors : TpPremiumColors;
    return <View style={[styles.fill, { backgroundColor: general }]} />;
  }
  return (
    <LinearGradientView
      {...GRAD_COORDS[`${theme}Coord`]}
      colors={GRAD_COLORS[`${theme}Gradient`]}
      style={styles.fill}
    />
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, borderRadius: Size.size_8 } });
