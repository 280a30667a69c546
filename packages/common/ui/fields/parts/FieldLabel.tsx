/*
 * Draws a field's label and its line as two absolutely placed views, so neither takes room in the
 * field's layout. `isRaised` picks the label's place and size from the look, while `colors`,
 * settled by the caller, tint both views and set the line's height. What `useEase` returns for the
 * named properties is spread into the same styles as their values.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { FONTS } from '../../theme/FONTS';
import type { FieldLook, LabelColors } from './fieldLook';
import { LARGEST_TEXT } from './FieldText';
import { useEase } from './useEase';

interface FieldLabelProps {
  look: FieldLook;
  colors: LabelColors;
  text: string;
  /** Makes way for the text, or for the keyboard. */
  isRaised: boolean;
  isAnimated?: boolean;
  isMandatory?: boolean;
  /** What stands between the line and the label beside the text. */
  restingOffset?: number;
  /** What stands in front of the text. */
  restingLeft?: number;
  heightDiff?: number;
  icon?: ReactNode;
  fontSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A field's name over its line. The input says the name to screen readers, so this is for the eye only. */
export const FieldLabel = ({
  look,
  colors,
  text,
  isRaised,
  isAnimated,
  isMandatory = false,
  restingOffset = 0,
  restingLeft = 0,
  heightDiff = 0,
  icon,
  fontSize,
  labelStyle,
  labelContainerStyle,
  testID,
}: FieldLabelProps) => {
  const ease = useEase(isAnimated);
  const { resting, raised, size, raisedSize, starSize } = look.label;
  // A caller's `fontSize` holds in both places, so the label then moves without changing its size.
  // Otherwise the light look gives 16 at rest and 14 when raised.
  const labelSize = fontSize ?? (isRaised ? raisedSize : size);
  // Both places are measured from the parent's bottom. In the light look a `heightDiff` of 20 puts
  // the raised label at 48 + 20 = 68, while a `restingOffset` of 5 puts the resting one at 28 + 5
  // = 33, whatever `heightDiff` is. A raised label goes back to the left edge, as it no longer
  // shares a row with what stands in front of the text.
  const place = isRaised
    ? { bottom: raised + heightDiff, left: 0 }
    : { bottom: resting + restingOffset, left: restingLeft };

  return (
    <>
      <Animated.View
        aria-hidden
        testID={testID}
        style={[styles.label, { ...place, ...ease('bottom', 'left') }, labelContainerStyle]}
      >
        {icon}
        <Animated.Text
          maxFontSizeMultiplier={LARGEST_TEXT}
          numberOfLines={1}
          style={[
            styles.text,
            styles.name,
            { fontSize: labelSize, color: colors.label, ...ease('fontSize', 'color') },
            labelStyle,
          ]}
        >
          {text}
        </Animated.Text>
        {isMandatory && (
          <Animated.Text
            maxFontSizeMultiplier={LARGEST_TEXT}
            style={[
              styles.text,
              { fontSize: starSize ?? labelSize, color: look.errorColor, ...ease('fontSize') },
            ]}
          >
            {' *'}
          </Animated.Text>
        )}
      </Animated.View>
      <Animated.View
        style={[
          styles.line,
          {
            bottom: look.lineBottom,
            height: colors.lineHeight,
            backgroundColor: colors.line,
            ...ease('height', 'backgroundColor'),
          },
        ]}
      />
    </>
  );
};

/**
 * Only `name` may shrink, so a long label is cut within its one line and the star behind it stays
 * visible.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center' },
  text: FONTS.getFontStyle(),
  name: { flexShrink: 1 },
  line: { position: 'absolute', left: 0, right: 0 },
});
