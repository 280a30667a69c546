/*
 * Shows the seconds left as a pill, fed along two paths. The visible text is derived from the
 * shared value and handed to `ReText` without a React render, while the spoken label is React
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useAnimatedReaction, useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ReText } from '../../ui/text/ReText';
import { getTimeLeftName, secondsToTimeFormat } from './countdownTexts';

interface TimePillProps {
  seconds: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** What is left, by the second, without anything being drawn anew. A screen reader hears it by the minute. */
export const TimePill = ({ seconds, style, textStyle, testID }: TimePillProps) => {
  const text = useDerivedValue(() => secondsToTimeFormat(seconds.value));
  // Undefined until the first reaction arrives, and the label is a plain "Time left" so long.
  const [minutes, setMinutes] = useState<number>();
  useAnimatedReaction(
    () => Math.floor(seconds.value / 60),
    (now, before) => {
      // Without this test each animated frame would set state on the React side. From 125 to 120
      // seconds the minute stays 2; just below 120 it becomes 1 and is sent once.
      if (now !== before) scheduleOnRN(setMinutes, now);
    },
  );
  return (
    <View
      accessibilityLabel={getTimeLeftName(minutes)}
      accessibilityRole="timer"
      accessible
      style={[styles.pill, style]}
      testID={testID}
    >
      <ReText maxFontSizeMultiplier={1} style={[styles.time, textStyle]} text={text} />
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center' },
  time: { padding: 0, textAlign: 'center' },
});
