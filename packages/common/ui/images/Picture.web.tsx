/*
 * Draws a React Native image in a browser as a plain img inside a View. The source is resolved to
 * an address and perhaps a size, and the resize mode becomes a CSS fit. With a tint, a coloured
 * layer masked by the same picture is what is seen. The img stays in the page then too, only
 * transparent, because its load and error events drive the callbacks.
 */
import { useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ImageProps, type ImageURISource, type ViewStyle } from 'react-native';
import { packagedFile } from './packagedFile';

/**
 * Resize modes to values of CSS object-fit. "repeat" doesn't tile here: the picture stands once,
 * at its own size.
 */
const FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
} as const;

const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/** A packaged picture brings its size, one from the network may. */
const readSource = (source: ImageProps['source']): ImageURISource =>
  typeof source === 'number' ? packagedFile(source) : ((source ?? {}) as ImageURISource);

/** A drawing may stand in its address as it is written. There "#", as in a colour, would end it. */
const readable = (uri?: string): string | undefined =>
  uri?.startsWith('data:image/svg+xml') ? uri.replaceAll('#', '%23') : uri;

/**
 * mask-size knows no "fill", so a stretched picture needs "100% 100%". JSON.stringify quotes the
 * address and escapes quotes in it, so a bracket or a quote can't end the url() early.
 */
const maskOf = (uri: string, fit: CSSProperties['objectFit']): CSSProperties => ({
  maskImage: `url(${JSON.stringify(uri)})`,
  maskPosition: 'center',
  maskRepeat: 'no-repeat',
  maskSize: fit === 'fill' ? '100% 100%' : fit,
});

/** The library's own picture is drawn three times until it stands, and measured each time. A page has hundreds. */
export const Picture = ({
  source,
  style,
  resizeMode: mode,
  tintColor: tint,
  accessibilityLabel: label,
  onLoad,
  onError,
  onLoadEnd,
  onLoadStart: _onLoadStart,
  fadeDuration: _fadeDuration,
  accessibilityIgnoresInvertColors: _ignoresInvertColors,
  ...rest
}: ImageProps) => {
  const { uri: address, width, height } = readSource(source);
  const uri = readable(address);
  // The address that failed, not a flag: another source differs from it and is tried at once,
  // without a reset.
  const [lost, setLost] = useState<string>();
  // Later styles win in flatten, so a width or height from the caller replaces the picture's own.
  const { resizeMode = 'cover', tintColor, ...box } = StyleSheet.flatten([{ width, height }, style]);
  const fit = FIT[mode ?? resizeMode];
  const color = (tint ?? tintColor) as string | undefined;
  return (
    <View {...rest} aria-label={label} style={[styles.frame, box as ViewStyle]}>
      {uri && uri !== lost ? (
        <>
          <img
            alt={label ?? ''}
            draggable={false}
            src={uri}
            style={{ ...FILL, objectFit: fit, opacity: color ? 0 : undefined }}
            onError={() => {
              setLost(uri);
              onError?.({ nativeEvent: { error: `There is no picture at ${uri}` } } as never);
              onLoadEnd?.();
            }}
            onLoad={({ currentTarget }) => {
              const { naturalWidth, naturalHeight } = currentTarget;
              onLoad?.({
                nativeEvent: { source: { uri, width: naturalWidth, height: naturalHeight } },
              } as never);
              onLoadEnd?.();
            }}
          />
          {color ? <div style={{ ...FILL, ...maskOf(uri, fit), backgroundColor: color }} /> : null}
        </>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
