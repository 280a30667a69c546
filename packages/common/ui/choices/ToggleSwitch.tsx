/*
 * Draws a switch whose circle slides and whose colours blend as it changes state. A press only
 * reports the opposite state; the animation starts when the caller renders the new one. One shared
 * value between 0 and 1 drives the ground colour, the circle colour and the circle's place, so
 * they move together. The text, if shown, changes at once with the state.
 */
import { useEffect } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressArea } from '../buttons/PressArea';
import { BaseText } from '../text/BaseText';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';

interface ToggleSwitchProps {
  switchOn: boolean;
  /** Told the new state. It is the caller's to keep: until it changes, the switch stays where it was. */
  onPress: (switchOn: boolean) => void;
  /** What it switches, for a screen reader. */
  label: string;
  containerStyle?: StyleProp<ViewStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  backgroundColorOff?: string;
  backgroundColorOn?: string;
  circleColorOff?: string;
  circleColorOn?: string;
  /** In milliseconds. */
  duration?: number;
  showText?: boolean;
  backTextLeft?: string;
  backTextRight?: string;
  textLeftStyle?: StyleProp<TextStyle>;
  textRightStyle?: StyleProp<TextStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Where the circle stands when off, on top of the half padding that `left` already gives it.
   */
  startPosition?: number;
  testID?: string;
}

/**
 * Anything but a number, such as a width of '50%', counts as 0, so the circle's way is right only
 * for styles with sizes in numbers.
 */
const numberOf = (size: unknown): number => (typeof size === 'number' ? size : 0);

export const ToggleSwitch = ({
  switchOn,
  onPress,
  label,
  containerStyle,
  circleStyle,
  buttonStyle,
  backgroundColorOff = COLORS.whiteGrey,
  backgroundColorOn = COLORS.green2,
  circleColorOff = COLORS.white,
  circleColorOn = COLORS.white,
  duration = 300,
  showText = false,
  backTextLeft = 'ON',
  backTextRight = 'OFF',
  textLeftStyle,
  textRightStyle,
  leftContainerStyle,
  rightContainerStyle,
  startPosition = 0,
  testID,
}: ToggleSwitchProps) => {
  // Flattened with the caller's style so that a width or padding given there enters the sums
  // below.
  const container = StyleSheet.flatten([styles.container, containerStyle]);
  const padding = numberOf(container.padding);
  const circle = StyleSheet.flatten([styles.circle, circleStyle]);
  // With the default styles 46 - (19 + 1) = 26. The circle starts at 0.5 and ends at 26.5, its
  // right edge at 45.5, which leaves 0.5 free on either side.
  const endPosition = numberOf(container.width) - (numberOf(circle.width) + padding);

  // Starts at the current state, so a switch that is on at first shows so without sliding there.
  const on = useSharedValue(Number(switchOn));
  // Follows the prop and not the press: if the caller refuses the change, nothing moves.
  useEffect(() => on.set(withTiming(Number(switchOn), { duration })), [switchOn, duration, on]);

  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(on.get(), [0, 1], [backgroundColorOff, backgroundColorOn]),
  }));
  // Last in the circle's style list, so its colour and transform win over those in `circleStyle`
  // and `buttonStyle`. Halfway, at 0.5, the default shift is 13.
  const moved = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(on.get(), [0, 1], [circleColorOff, circleColorOn]),
    transform: [{ translateX: startPosition + on.get() * (endPosition - startPosition) }],
  }));

  // The reported state is the opposite of the rendered one, so two presses before the caller
  // renders again both report the same state.
  return (
    <PressArea
      accessibilityLabel={label}
      accessibilityRole="switch"
      accessibilityState={{ checked: switchOn }}
      activeOpacity={1}
      hitSlop={12}
      onPress={() => onPress(!switchOn)}
      testID={testID}
    >
      <Animated.View style={[container, ground]}>
        {showText && (
          <View
            style={[
              styles.text,
              switchOn ? [styles.left, leftContainerStyle] : [styles.right, rightContainerStyle],
            ]}
          >
            <BaseText look={[styles.word, switchOn ? textLeftStyle : [styles.rightWord, textRightStyle]]}>
              {switchOn ? backTextLeft : backTextRight}
            </BaseText>
          </View>
        )}
        {/* Its way leaves the padding's room at one end: half of it goes to the other. */}
        <Animated.View style={[circle, styles.button, { left: padding / 2 }, buttonStyle, moved]} />
      </Animated.View>
    </PressArea>
  );
};

/**
 * The text stands at the end the circle has left: on the left when on, on the right when off.
 */
const styles = StyleSheet.create({
  container: { width: 46, height: 21, borderRadius: 10.5, padding: 1, justifyContent: 'center' },
  circle: { width: 19, height: 19, borderRadius: 9.5, boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.2)' },
  button: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  text: { position: 'absolute' },
  left: { left: 5 },
  right: { right: 4 },
  word: { fontFamily: FONTS.appFontBold, fontSize: 12, color: COLORS.white },
  rightWord: { color: COLORS.black },
});
