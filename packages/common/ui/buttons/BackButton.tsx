/*
 * Puts an icon into a Touchable that is announced as "Back" and takes presses up to 25 around it.
 * The caller's props come after these defaults and replace them, while its styles are laid over
 * the icon's size.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import type { KitImageSource } from '../images/KitImage';
import { KitImage } from '../images/KitImage';
import type { PressAreaProps } from './PressArea';
import { Touchable } from './Touchable';

interface BackButtonProps extends Omit<PressAreaProps, 'children'> {
  iconImage: KitImageSource;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A small icon to press. Where it doesn't lead back, give it an `accessibilityLabel`. */
export const BackButton = ({ iconImage, style, imageStyle, ...rest }: BackButtonProps) => (
  <Touchable accessibilityLabel="Back" hitSlop={25} {...rest} style={[styles.icon, style]}>
    <KitImage source={iconImage} style={[styles.icon, imageStyle]} />
  </Touchable>
);

/**
 * Used for the press area and the picture alike, so another size has to be given in both style and
 * imageStyle.
 */
const styles = StyleSheet.create({ icon: { width: 16, height: 16 } });
