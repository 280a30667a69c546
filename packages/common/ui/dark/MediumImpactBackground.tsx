/*
 * Draws the plane that a medium-impact button stands on, filling whatever its parent gives it.
 * With a theme it nests a haze in a gradient view, whose border width leaves the ring free around
 * it. No theme and the theme "default" are different cases: the first gives the flat plane, the
 * second a ring with its own gradients.
 */
import { StyleSheet, View } from 'react-native';
import type { GradientPair } from '../theme/gradient';
import { Generic } from '../theme/tokens/Generic';
import { GRAD_COLORS, GRAD_COORDS } from '../theme/tokens/GRAD_COLORS';
import { Size } from '../theme/tokens/Size';
import type { ThemeCode } from '../theme/tokens/THEME_CODE';
import { GradientView } from '../surfaces/GradientView';
import { LinearGradientView } from '../surfaces/LinearGradientView';

const BORDER_COLORS: Readonly<Record<ThemeCode, GradientPair>> = {
  midnightBlue: GRAD_COLORS.mediumImpactBorderGradient1,
  fuchsia: GRAD_COLORS.mediumImpactBorderGradient2,
  default: GRAD_COLORS.mediumImpactBorderGradient3,
};

/** A ring in the theme's colour around a haze; without a theme just a faint plane. */
export const MediumImpactBackground = ({ theme }: { theme?: ThemeCode }) =>
  theme ? (
    <GradientView
      gradientProps={{ ...GRAD_COORDS.verticalCoord, colors: BORDER_COLORS[theme] }}
      style={styles.ring}
    >
      <LinearGradientView
        {...GRAD_COORDS.mediumImpactCoord}
        colors={GRAD_COLORS[theme === 'default' ? 'mediumImpactBgGradient2' : 'mediumImpactBgGradient1']}
        style={styles.haze}
      />
    </GradientView>
  ) : (
    <View style={styles.plane} />
  );

/**
 * The haze's radius is the ring's less the border width, so the inner and outer curves share a
 * centre and the ring is equally thick at the corners.
 */
const styles = StyleSheet.create({
  ring: { flex: 1, borderRadius: Size.size_8, borderWidth: Size.size_1 },
  haze: { flex: 1, borderRadius: Size.size_8 - Size.size_1 },
  plane: { flex: 1, borderRadius: Size.size_8, backgroundColor: Generic.white10 },
});
