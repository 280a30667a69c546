/*
 * Draws a tinted arrow image centred in a padded box. The caller's styles come after the built-in
 * ones for both box and image, so either can be resized without a new variant.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '../images/KitImage';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { Generic } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';

interface DraggerProps {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * An empty string counts as not given, and the arrow falls back to the default tint.
   */
  color?: string;
  iconStyle?: StyleProp<ImageStyle>;
}

/** The arrow at the top of a dark sheet that tells that it can be dragged down. */
export const Dragger = ({ containerStyle, color, iconStyle }: DraggerProps) => (
  <View style={[Layouts.center, styles.container, containerStyle]}>
    <KitImage
      source={KIT_IMAGES.commonLendingThickArrowDown}
      style={[styles.icon, iconStyle]}
      tintColor={color || Generic.bgHighImpact}
    />
  </View>
);
Dragger.displayName = 'Dragger';

/**
 * The paddings are part of the box's fixed size, so a caller that makes the box smaller should
 * reset them too, as `DraggableBottomSheet` does.
 */
const styles = StyleSheet.create({
  container: {
    width: Size.size_40,
    height: Size.size_40,
    paddingTop: Size.size_16,
    paddingBottom: Size.size_24,
  },
  icon: { width: Size.size_16, height: Size.size_16 },
});
