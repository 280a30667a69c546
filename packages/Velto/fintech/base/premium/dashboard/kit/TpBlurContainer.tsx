/*
 * Wraps its children in a translucent white layer, by default over a vertical gradient. The
 * gradient fills the outer box and is drawn first, so it lies beneath the content.
 */
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GRAD_COLORS } from '../dashboardGradients';

interface TpBlurContainerProps extends ViewProps {
  /** Darkens its end. */
  applyGradient?: boolean;
  blurViewStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Lets the page shine through. */
export const TpBlurContainer = ({
  style,
  applyGradient = true,
  blurViewStyle,
  contentStyle,
  children,
  ...rest
}: TpBlurContainerProps) => (
  <View style={[styles.whole, style]}>
    {applyGradient && (
      <Gradient
        colors={GRAD_COLORS.GRAD_12}
        end={{ x: 0, y: 0.7 }}
        start={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    )}
    <View {...rest} style={[styles.content, blurViewStyle, contentStyle]}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  whole: { alignSelf: 'flex-start', overflow: 'hidden' },
  content: { backgroundColor: 'rgba(255, 255, 255, 0.1)' },
});
