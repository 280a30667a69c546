/*
 * Lays a screen's content on a dark ground with a translucent gradient over it. The gradient is
 * rendered before the children, so they are painted on top of it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { gradientColor, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';

interface TpRevampV2BgProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The shop's dark ground, with a light from above. */
export const TpRevampV2Bg = ({ style, children }: TpRevampV2BgProps) => (
  <View style={[styles.ground, style]}>
    <Gradient {...gradientCoords.coord1} colors={gradientColor.tpBgColors} style={styles.light} />
    {children}
  </View>
);

/**
 * The light fills the whole ground without taking part in layout, and it takes no touches.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Generic.bgHighImpact },
  light: { ...StyleSheet.absoluteFill, opacity: 0.7, pointerEvents: 'none' },
});
