import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { RoleText } from '../../ui/text/RoleText';
import { COLORS } from '../../ui/theme/COLORS';
import { useRoles } from '../../ui/theme/DarkLook';
import type { StageTime } from './countdownProgress';
import type { ShownStage } from './countdownState';
import { useTimer } from './TimerContext';

/** The width in points of the line that joins a cell to the next. */
export const RIGHT_GAP = 10;

/** What is left of a stretch of time that ends when `end` seconds are left. */
const leftOf = (seconds: number, end: number, length: number): number => {
  'worklet';
  return length ? Math.min(Math.max((seconds - end) / length, 0), 1) : 0;
};

interface LeftProps {
  timer: SharedValue<number>;
  end: number;
  length: number;
  colour: string;
}

/** Fills its box, and draws back to the left as the time passes. */
const TimeLeft = ({ timer, end, length, colour }: LeftProps) => {
  const left = useAnimatedStyle(() => ({ width: `${leftOf(timer.value, end, length) * 100}%` }));
  return <Animated.View style={[styles.fill, { backgroundColor: colour }, left]} />;
};

interface CountdownCellProps {
  stage: ShownStage;
  time: StageTime;
  /** Stages that are over are empty, those to come are full. */
  state: 'over' | 'running' | 'coming';
}

/** One stage of a countdown, with the line to the next. */
export const CountdownCell = ({ stage, time: { line, bar }, state }: CountdownCellProps) => {
  const roles = useRoles();
  const { timerValue } = useTimer();
  const { flex } = stage.style;
  const colour = (stage.color && COLORS[stage.color]) ?? roles.accent;

  const fill = (end: number, length: number) => {
    if (state === 'running') return <TimeLeft colour={colour} end={end} length={length} timer={timerValue} />;
    return state === 'coming' && <View style={[styles.fill, styles.full, { backgroundColor: colour }]} />;
  };

  return (
    <>
      <View style={[styles.cell, flex ? { flex } : styles.slim]}>
        <RoleText kind="note" numberOfLines={1} tone={state === 'over' ? 'quiet' : 'text'}>
          {`${stage.value}%`}
        </RoleText>
        <View style={[styles.bar, { backgroundColor: roles.inset }]}>{fill(0, bar)}</View>
      </View>
      {line > 0 && <View style={[styles.line, { backgroundColor: roles.inset }]}>{fill(bar, line)}</View>}
    </>
  );
};

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: 4, paddingHorizontal: 5 },
  slim: { paddingHorizontal: 15 },
  bar: { alignSelf: 'stretch', height: 6, borderRadius: 3, overflow: 'hidden' },
  line: { width: RIGHT_GAP, height: 2, marginBottom: 2, overflow: 'hidden' },
  fill: { height: '100%' },
  full: { width: '100%' },
});
