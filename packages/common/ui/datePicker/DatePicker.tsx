/*
 * Shows one month at a time and lets somebody page to the next one or jump to another year. The
 * month in sight is local state, while the chosen day belongs to the caller, who hears of a choice
 * through `onChange` and has to hand it back as `value`. The arrows and the year list both go
 * through `turnTo`; a press on a day skips it. Either way a date is moved inside the bounds before
 * it is handed out.
 */
import { useState } from 'react';
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { instant } from '../../shared/dates/instant';
import { PressArea } from '../buttons/PressArea';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { KitImage } from '../images/KitImage';
import { BoxedText } from '../text/BoxedText';
import { FONTS } from '../theme/FONTS';
import { MonthGrid, type DayMarks, type DaySpan } from './MonthGrid';
import type { DateBounds } from './monthDays';
import { isOpen, sameDayIn, withinBounds } from './monthDays';
import { YearList } from './YearList';

interface DatePickerProps extends DateBounds {
  value: Date;
  /** Gets the beginning of the chosen day, or the bound that falls on that day. */
  onChange: (date: Date) => void;
  /** Of the texts. */
  color: string;
  marks?: DayMarks;
  /** Chosen in place of the one day. It stays while somebody looks at other months. Null: nothing yet. */
  span?: DaySpan | null;
}

/** A month to choose a day from, with a way to any other month and year. */
export const DatePicker = ({
  value,
  onChange,
  minimumDate,
  maximumDate,
  color,
  marks,
  span,
}: DatePickerProps) => {
  // Follows `value` only at mounting. A `value` that changes from outside later marks another day
  // but doesn't turn the page.
  const [month, setMonth] = useState(value);
  const [isChoosingYear, setChoosingYear] = useState(false);
  const bounds = { minimumDate, maximumDate };

  /** The date goes along: what is confirmed next has to be in sight. */
  const turnTo = (next: Dayjs): void => {
    // The day is cut to the length of the month first, then moved inside the bounds: 31 January
    // 2024 goes to 29 February. With a minimum of 20 November 2023, going from 5 January 2024 to
    // the year 2023 gives 5 January 2023, which is too early, so November 2023 shows.
    const date = withinBounds(sameDayIn(next, value), bounds);
    setMonth(date);
    // A `span` of null counts as a span too: turning pages must not report a choice then.
    if (span === undefined) onChange(date);
  };

  const renderStep = (months: 1 | -1) => {
    // Counts from the month in sight, which with a span can be far from `value`.
    const next = instant(month).add(months, 'month');
    // Compared by whole months, so a month that is only partly within the bounds can still be
    // reached.
    const canStep = !isChoosingYear && isOpen(next, 'month', bounds);
    return (
      <PressArea
        accessibilityLabel={months > 0 ? 'Next month' : 'Previous month'}
        accessibilityState={{ disabled: !canStep }}
        disabled={!canStep}
        hitSlop={4}
        onPress={() => turnTo(next)}
        style={[styles.step, !canStep && styles.closed]}
      >
        <KitImage
          source={KIT_IMAGES.rightChevron}
          style={[styles.chevron, months < 0 && styles.leftwards]}
          tintColor={color}
        />
      </PressArea>
    );
  };

  return (
    <View>
      <View style={styles.bar}>
        {renderStep(-1)}
        <PressArea
          accessibilityHint="Chooses another year"
          accessibilityState={{ expanded: isChoosingYear }}
          hitSlop={4}
          onPress={() => setChoosingYear(!isChoosingYear)}
          style={styles.title}
        >
          <BoxedText look={[styles.titleText, { color }]}>{instant(month).format('MMMM YYYY')}</BoxedText>
          <KitImage
            source={KIT_IMAGES.rightChevron}
            style={[styles.smallChevron, isChoosingYear ? styles.upwards : styles.downwards]}
            tintColor={color}
          />
        </PressArea>
        {renderStep(1)}
      </View>
      {isChoosingYear ? (
        <YearList
          bounds={bounds}
          color={color}
          onChange={(year) => {
            // Takes the same way as the arrows, so a year whose month lies out of bounds ends at
            // the nearest bound.
            turnTo(instant(month).year(year));
            setChoosingYear(false);
          }}
          value={month.getFullYear()}
        />
      ) : (
        <MonthGrid
          bounds={bounds}
          color={color}
          marks={marks}
          month={month}
          onChange={(day) => onChange(withinBounds(day, bounds))}
          span={span}
          value={value}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  closed: { opacity: 0.3 },
  chevron: { width: 18, height: 18 },
  leftwards: { transform: [{ rotate: '180deg' }] },
  title: { flexDirection: 'row', alignItems: 'center', height: 40 },
  titleText: { fontFamily: FONTS.appFontMedium, fontSize: 16 },
  smallChevron: { width: 14, height: 14, marginLeft: 6 },
  upwards: { transform: [{ rotate: '-90deg' }] },
  downwards: { transform: [{ rotate: '90deg' }] },
});
