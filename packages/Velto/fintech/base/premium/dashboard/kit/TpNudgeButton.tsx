/*
 * Draws a full-bleed gradient button with a one-line title, and calls `onPress` straight from the
 * press area. Title and colours have defaults, so a caller has to supply just the handler. With
 * `activeOpacity` at 1 the button doesn't fade while it is held.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../../kit/planGradients';

interface TpNudgeButtonProps {
  onPress: () => void;
  title?: string;
  /**
   * The gradient's `locations` stay at two stops, 0 and 0.9, whatever is passed here, so a longer
   * list would hold colours without a stop. The second colour is reached at nine tenths of the
   * way.
   */
  colors?: readonly string[];
  style?: StyleProp<ViewStyle>;
  btnTitleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** Leads on, in the plan's colours. */
export const TpNudgeButton = ({
  onPress,
  title = otherServicesStrings.nonNpoBtnTxt,
  colors = COLUMN_GRADIENT.COLORS3,
  style,
  btnTitleStyle,
  testID,
}: TpNudgeButtonProps) => (
  <PressArea activeOpacity={1} onPress={onPress} style={[styles.button, style]} testID={testID}>
    <Gradient
      colors={colors}
      end={GRADIENT_CONST.XY_15}
      locations={[0, 0.9]}
      start={GRADIENT_CONST.XY_05}
      style={StyleSheet.absoluteFill}
    />
    <BoxedText look={[styles.title, btnTitleStyle]} numberOfLines={1}>
      {title}
    </BoxedText>
  </PressArea>
);

/**
 * The gradient is square and fills the button, so `overflow: 'hidden'` is what gives it the
 * rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  title: { ...Titles.t14_500, color: COLORS.white },
});
