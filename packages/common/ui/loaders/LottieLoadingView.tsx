/*
 * Shows an animation over its parent, with an optional line of text and a picture on top. Props
 * decide only whether it is visible at first; after that the state changes through the handle. The
 * caption is a sibling of the cover, not its child, so the cover's single "Loading" label doesn't
 * swallow the text.
 */
import { useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import type { KitImageSource } from '../images/KitImage';
import { KitImage } from '../images/KitImage';
import { SimpleText, fontType, textTypes } from '../text/SimpleText';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { WINDOW_HEIGHT } from '../theme/dimensions';
import { FullAnimation, LoaderCover } from './LoaderCover';

/**
 * Calling show while it is visible, or hide while it is hidden, changes nothing.
 */
export interface LoadingViewHandle {
  show(): void;
  hide(): void;
}

interface LottieLoadingViewProps {
  /** Whether it starts visible. Later only its handle shows and hides it. */
  showLoader?: boolean;
  /**
   * Stronger than showLoader, and like it read only at the start.
   */
  hideLoader?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Without a text the image isn't drawn either.
   */
  text?: string;
  textStyles?: StyleProp<TextStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  /** Stands after the text. */
  image?: KitImageSource;
  ref?: Ref<LoadingViewHandle>;
}

/** The suite's animation over a whole screen, with room for a line of text. */
export const LottieLoadingView = ({
  showLoader = true,
  hideLoader = false,
  style,
  containerStyle,
  text,
  textStyles,
  textContainerStyles,
  image,
  ref,
}: LottieLoadingViewProps) => {
  // useState takes this value on the first render only. With hideLoader true it starts hidden,
  // whatever showLoader says.
  const [isShown, setShown] = useState(!hideLoader && showLoader);
  // setShown stays the same function, so the handle can be made once and needs no dependencies.
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);

  // This has to come after the hooks. The component stays mounted while it draws nothing, so its
  // handle can still show it.
  if (!isShown) return null;
  return (
    <>
      <LoaderCover style={containerStyle}>
        <FullAnimation source={KIT_IMAGES.rentPayLoaderAnimation} style={[styles.animation, style]} />
      </LoaderCover>
      {text ? (
        <View pointerEvents="none" style={[styles.caption, textContainerStyles]}>
          <View style={styles.row}>
            <SimpleText
              fontType={fontType.normal}
              maxFontSizeMultiplier={1.3}
              style={[styles.text, textStyles]}
              text={text}
              type={textTypes.regular}
            />
            {image ? <KitImage resizeMode="contain" source={image} style={styles.image} /> : null}
          </View>
        </View>
      ) : null}
    </>
  );
};

/**
 * The caption's 100 is one above the 99 of the cover and its animation, in zIndex and in elevation
 * alike. It begins two thirds down the window: at 600 when the height is 900.
 */
const styles = StyleSheet.create({
  animation: { backgroundColor: VELTO_COLORS.white },
  caption: {
    position: 'absolute',
    top: WINDOW_HEIGHT / 1.5,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    zIndex: 100,
    elevation: 100,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  text: { flexShrink: 1, textAlign: 'center', color: VELTO_COLORS.grey },
  image: { width: 24, height: 17 },
});
