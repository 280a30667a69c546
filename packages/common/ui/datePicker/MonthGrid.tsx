/*
 * Draws the days of one month in rows of seven and reports a press on one of them. It keeps no
 * state: each day's look follows from comparing it with the span, the bounds, the marks and today.
 * A single chosen day is treated as a span that starts and ends on it, so both cases share one
 * path.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { days } from '../../shared/dates/dateNames';
import { formatDate, formatTimeStampToDate } from '../../shared/dates/formatDate';
import { PressArea } from '../buttons/PressArea';
import { BoxedText } from '../text/BoxedText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import type { DateBounds } from './monthDays';
import { isOpen, monthWeeks } from './monthDays';

/** Days at which there is something. */
export interface DayMarks {
  /** As 2024-01-05. */
  days: ReadonlySet<string>;
  /** What there is, for a screen reader. */
  label: string;
}

/** Some days in a row. */
export interface DaySpan {
  /**
   * Both ends belong to the span and only their days count, not their times. `from` must not be
   * later than `to`, or no day lies between them.
   */
  from: Date;
  to: Date;
}

interface MonthGridProps {
  /** Any moment of the month. */
  month: Date;
  /**
   * Matters only when `span` is left out.
   */
  value: Date;
  bounds: DateBounds;
  color: string;
  marks?: DayMarks;
  /** Chosen in place of the one day. Null: nothing yet. */
  span?: DaySpan | null;
  /**
   * Gets the beginning of the day, which can lie before a minimum later that day. Moving it inside
   * the bounds is left to the caller.
   */
  onChange: (day: Date) => void;
}

export const ROW_HEIGHT = 40;
/** The names of the weekdays over six weeks, which is as much as a month can touch. */
export const GRID_HEIGHT = 7 * ROW_HEIGHT;

/**
 * The default steps in for undefined alone. Null gets through and means that no day is chosen,
 * hence the null checks below.
 */
export const MonthGrid = ({
  month,
  value,
  bounds,
  color,
  marks,
  span = { from: value, to: value },
  onChange,
}: MonthGridProps) => {
  // For a span from 5 to 8 January, the 5th gets a disc and a band from its middle rightwards, the
  // 6th and 7th a full band, and the 8th a band up to its middle. For a single day both `isFirst`
  // and `isLast` hold, so there is a disc without a band.
  const renderDay = (day: Dayjs) => {
    const isFirst = span !== null && day.isSame(span.from, 'day');
    const isLast = span !== null && day.isSame(span.to, 'day');
    const isChosen = isFirst || isLast;
    const isBetween = span !== null && day.isAfter(span.from, 'day') && day.isBefore(span.to, 'day');
    // Compared by day: a minimum at 15:00 on the 20th leaves the 20th open and closes the 19th.
    const canChoose = isOpen(day, 'day', bounds);
    // Found only if `formatDate` writes the day exactly as the keys in `marks.days` are written.
    const isMarked = marks?.days.has(formatDate(day.valueOf())) ?? false;
    const name = formatTimeStampToDate(day.valueOf());
    return (
      <PressArea
        accessibilityLabel={isMarked ? `${name}, ${marks?.label}` : name}
        accessibilityState={{ selected: isChosen || isBetween, disabled: !canChoose }}
        disabled={!canChoose}
        onPress={() => onChange(day.toDate())}
        style={styles.cell}
      >
        {(isBetween || isFirst !== isLast) && (
          <View style={[styles.band, isFirst && styles.fromMiddle, isLast && styles.toMiddle]} />
        )}
        <View style={[styles.disc, day.isSame(Date.now(), 'day') && styles.today, isChosen && styles.chosen]}>
          <BoxedText
            look={[
              styles.text,
              { color: isChosen ? VELTO_COLORS.white : color },
              !canChoose && styles.closed,
            ]}
          >
            {day.date()}
          </BoxedText>
          {isMarked && <View style={[styles.mark, isChosen && styles.chosenMark]} />}
        </View>
      </PressArea>
    );
  };

  // The weekday letters are hidden from screen readers, as each day is announced with its full
  // date. Gaps still take up a slot, which keeps days under their weekday: January 2024 starts on
  // a Monday, so its first slot stays empty.
  return (
    <View style={styles.grid}>
      <View aria-hidden style={styles.week}>
        {days.map((day) => (
          <View key={day} style={styles.cell}>
            <BoxedText look={[styles.text, styles.weekday]}>{day.slice(0, 1)}</BoxedText>
          </View>
        ))}
      </View>
      {monthWeeks(month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => (
            <View key={weekday} style={styles.slot}>
              {day && renderDay(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

const DISC = 36;

/**
 * `chosen` comes after `today` in the disc's styles, so its zero border removes the ring when
 * today is chosen.
 */
const styles = StyleSheet.create({
  grid: { height: GRID_HEIGHT },
  week: { flexDirection: 'row', height: ROW_HEIGHT },
  slot: { flex: 1 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: DISC,
    backgroundColor: VELTO_COLORS.purple3,
  },
  fromMiddle: { left: '50%' },
  toMiddle: { right: '50%' },
  today: { borderWidth: 1, borderColor: VELTO_COLORS.warmGrey },
  chosen: { borderWidth: 0, backgroundColor: VELTO_COLORS.purple },
  text: { fontFamily: FONTS.appFont, fontSize: 14 },
  weekday: { fontSize: 12, color: VELTO_COLORS.warmGrey },
  closed: { opacity: 0.3 },
  mark: {
    position: 'absolute',
    bottom: 4,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: VELTO_COLORS.purple,
  },
  chosenMark: { backgroundColor: VELTO_COLORS.white },
});
