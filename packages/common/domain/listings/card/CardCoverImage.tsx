/*
 * Draws a picture that fills its box, cropping what doesn't fit; it is cached unless the caller
 * opts out.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { KitImage } from '../../../ui/images/KitImage';

interface CardCoverImageProps {
  source: string;
  style: StyleProp<ImageStyle>;
  disableImageCache?: boolean;
}

export const CardCoverImage = ({ source, style, disableImageCache = false }: CardCoverImageProps) => (
  <KitImage cacheImage={!disableImageCache} resizeMode="cover" source={source} style={style} />
);
