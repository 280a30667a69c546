/*
 * Sets a title and places the pill with the time left after its last line. The place is measured:
 * the row reports its width, the text its last line, and `getCounterStyles` turns both into styles
 * on a following render. It needs a `TimerContext` above it, since `useTimer` throws without one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MeasuredText } from '../../ui/text/MeasuredText';
import type { LastLine } from '../../ui/text/measuredTextProps';
import { useRoles } from '../../ui/theme/DarkLook';
import { TEXT_STYLES } from '../../ui/theme/roles';
import { getCounterStyles } from './getCounterStyles';
import { TimePill } from './TimePill';
import { useTimer } from './TimerContext';

/** What a countdown is about, and behind it the time that is left. */
export const TimerTitle = ({ title = '' }: { title?: string }) => {
  const roles = useRoles();
  const { timerValue } = useTimer();
  const [width, setWidth] = useState(0);
  const [lastLine, setLastLine] = useState<LastLine>();
  // Until both measures are in, the pill is there with opacity 0. With a row 300 wide and a last
  // line of 250, it then stands at left 254.
  const { lineStyle, viewWrapperStytle, counterStyle } = getCounterStyles({ width }, lastLine);

  return (
    <View onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)} style={lineStyle}>
      <MeasuredText look={[TEXT_STYLES.body, { color: roles.text }]} onLastLine={setLastLine}>
        {title}
      </MeasuredText>
      <View style={viewWrapperStytle}>
        <TimePill
          seconds={timerValue}
          style={[styles.counter, { backgroundColor: roles.danger }, counterStyle]}
          textStyle={[TEXT_STYLES.note, { color: roles.page }]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  counter: { borderRadius: 11 },
});
