import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { ReText } from '../../ui/text/ReText';
import { MeasuredText } from '../../ui/text/MeasuredText';
import type { LastLine } from '../../ui/text/measuredTextProps';
import { useRoles } from '../../ui/theme/DarkLook';
import { TEXT_STYLES } from '../../ui/theme/roles';
import { secondsToTimeFormat } from './countdownTexts';
import { getCounterStyles } from './getCounterStyles';
import { useTimer } from './TimerContext';

/** What a countdown is about, and behind it the time that is left. */
export const TimerTitle = ({ title = '' }: { title?: string }) => {
  const roles = useRoles();
  const { timerValue } = useTimer();
  const [width, setWidth] = useState(0);
  const [lastLine, setLastLine] = useState<LastLine>();
  const time = useDerivedValue(() => secondsToTimeFormat(timerValue.value));
  const { lineStyle, viewWrapperStytle, counterStyle } = getCounterStyles({ width }, lastLine);

  return (
    <View onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)} style={lineStyle}>
      <MeasuredText look={[TEXT_STYLES.body, { color: roles.text }]} onLastLine={setLastLine}>
        {title}
      </MeasuredText>
      <View style={viewWrapperStytle}>
        <View style={[styles.counter, { backgroundColor: roles.danger }, counterStyle]}>
          <ReText maxFontSizeMultiplier={1} style={[styles.time, { color: roles.page }]} text={time} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  counter: { alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  time: { ...TEXT_STYLES.note, padding: 0, textAlign: 'center' },
});
