import type { ComponentRef, Ref } from 'react';
import type { Image, ImageProps, ImageURISource } from 'react-native';
import { Picture } from './Picture';

/** A packaged picture, the address of one, or "" for none. */
export type KitImageSource = number | string | ImageURISource;

export interface KitImageProps extends Omit<ImageProps, 'source' | 'tintColor'> {
  source?: KitImageSource;
  /** Empty for the picture's own colours. */
  tintColor?: string;
  /** Keeps a picture from the network on the phone for as long as there is room. */
  cacheImage?: boolean;
  ref?: Ref<ComponentRef<typeof Image>>;
}

const imageSource = (source: KitImageSource | undefined, cacheImage: boolean): ImageProps['source'] => {
  if (!source) return undefined;
  if (typeof source === 'number') return source;
  const remote = typeof source === 'string' ? { uri: source } : source;
  if (remote.uri === '') return undefined;
  return cacheImage ? { cache: 'force-cache', ...remote } : remote;
};

/** Draws every picture of the kit. Without a picture it still takes its place. */
export const KitImage = ({ source, tintColor, cacheImage = false, ...rest }: KitImageProps) => (
  <Picture
    accessibilityIgnoresInvertColors
    // A packaged picture is there at once; only one from the network fades in.
    fadeDuration={typeof source === 'number' ? 0 : undefined}
    {...rest}
    source={imageSource(source, cacheImage)}
    tintColor={tintColor || undefined}
  />
);
