/*
 * Draws a round, bordered bubble with a gradient inside and either a picture or a text sign in its
 * middle. `isImage` alone chooses between them: an `imageSource` without it is ignored, and the
 * empty default text is drawn. The sizes of the bubble and of its picture derive from one
 * constant.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

export const StyleConstants = {
  gradientColors: [COLORS.BananaYellow0, COLORS.BananaYellow30],
  emojiSize: 38,
} as const;

interface EmojiBubbleProps {
  /** A sign that is drawn as a text. */
  emojiText?: string;
  /** Draws `imageSource` instead. */
  isImage?: boolean;
  imageSource?: number;
  gradientColors?: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to whichever of the two is drawn, the picture or the text, so its type covers the styles
   * of both.
   */
  imageStyle?: StyleProp<ImageStyle & TextStyle>;
}

/** Says how a sheet is meant before it is read. */
export const EmojiBubble = ({
  emojiText = '',
  isImage = false,
  imageSource,
  gradientColors = StyleConstants.gradientColors,
  containerStyle,
  imageStyle,
}: EmojiBubbleProps) => (
  <Gradient colors={gradientColors} style={[styles.bubble, containerStyle]}>
    {isImage ? (
      <KitImage source={imageSource} style={[styles.image, imageStyle]} />
    ) : (
      <BoxedText look={[styles.text, imageStyle]}>{emojiText}</BoxedText>
    )}
  </Gradient>
);

const { emojiSize } = StyleConstants;
/**
 * With an `emojiSize` of 38 the bubble is 46 wide and its radius is 23, so it stays a circle if
 * that constant changes.
 */
const styles = StyleSheet.create({
  bubble: {
    width: emojiSize + 8,
    height: emojiSize + 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: (emojiSize + 8) / 2,
    borderColor: COLORS.SandyYellow50,
  },
  image: { width: emojiSize, height: emojiSize, marginTop: 3 },
  text: { fontSize: 24 },
});
