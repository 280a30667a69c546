/*
 * Dresses a `BackButton` as a header's arrow, white picture and grey tint unless the caller says
 * otherwise.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { BackButton } from '../buttons/BackButton';
import { COLORS } from '../theme/COLORS';
import { moderateScale, scale } from '../theme/scaling';
import { COMMON_ICONS } from './COMMON_ICONS';
import type { KitImageSource } from './KitImage';

interface HeaderBackButtonProps {
  onPress?: () => void;
  /** Of the arrow. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Becomes the button's `testID`.
   */
  resourceID?: string;
  image?: KitImageSource;
  /**
   * Goes to the picture, not to a view around it, and comes last, so it can overrule size and
   * tint.
   */
  imageContainerStyle?: StyleProp<ImageStyle>;
}

/** The arrow of a screen's header. */
export const HeaderBackButton = ({
  onPress,
  color,
  style,
  resourceID,
  image,
  imageContainerStyle,
}: HeaderBackButtonProps) => (
  <BackButton
    activeOpacity={1}
    hitSlop={12}
    iconImage={image || COMMON_ICONS.backButtonWhite}
    imageStyle={[styles.arrow, { tintColor: color || COLORS.grey4 }, imageContainerStyle]}
    onPress={onPress}
    style={[styles.arrow, styles.inset, style]}
    testID={resourceID}
  />
);

/**
 * `arrow` sizes both picture and button; the `hitSlop` of 12 takes presses beyond it.
 */
const styles = StyleSheet.create({
  arrow: { width: scale(24), height: scale(24) },
  inset: { marginLeft: moderateScale(16) },
});
