import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { KitImageProps } from './KitImage';
import { KitImage } from './KitImage';

interface BackgroundImageViewProps extends Omit<KitImageProps, 'children' | 'ref' | 'style'> {
  children?: ReactNode;
  /** Of the view around the picture. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  imageRef?: KitImageProps['ref'];
}

export const BackgroundImageView = ({
  children,
  style,
  imageStyle,
  imageRef,
  ...picture
}: BackgroundImageViewProps) => (
  <View accessibilityIgnoresInvertColors style={style}>
    <KitImage {...picture} ref={imageRef} style={[styles.whole, imageStyle]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // A packaged picture has a size of its own, which only a width and a height can overrule.
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
