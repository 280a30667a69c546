/*
 * Draws a button as a gradient frame around one line of text, with the whole of it open to
 * presses. Colours, title and styles can each be replaced, and what is left out falls back to the
 * defaults here. The gradient's direction is fixed.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../../kit/planGradients';

interface GradientBorderButtonProps {
  onPress: () => void;
  title?: string;
  /**
   * In the order in which the gradient runs, from `XY_00` to `XY_11`.
   */
  colors?: readonly string[];
  /** Of its frame. */
  style?: StyleProp<ViewStyle>;
  /**
   * Of the view between the frame and the title, which has no style of its own.
   */
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the default look and so wins over it. The title stays on one line, however long it
   * is.
   */
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A button that is no more than framed. */
export const GradientBorderButton = ({
  onPress,
  title = otherServicesStrings.nonNpoBtnTxt,
  colors = COLUMN_GRADIENT.COLORS3,
  style,
  contentStyle,
  titleStyle,
  testID,
}: GradientBorderButtonProps) => (
  <PressArea activeOpacity={0.8} onPress={onPress} testID={testID}>
    <GradientView
      gradientProps={{ colors, start: GRADIENT_CONST.XY_00, end: GRADIENT_CONST.XY_11 }}
      style={[styles.frame, style]}
    >
      <View style={contentStyle}>
        <BoxedText look={[styles.title, titleStyle]} numberOfLines={1}>
          {title}
        </BoxedText>
      </View>
    </GradientView>
  </PressArea>
);

/**
 * The height is fixed, so larger text needs another one through `style`, which is applied after
 * this.
 */
const styles = StyleSheet.create({
  frame: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  title: { ...Titles.t14_500, color: COLORS.white },
});
