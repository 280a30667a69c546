/*
 * Lays options out as radio buttons in rows and marks the one whose key equals the selected id. It
 * keeps no state of its own: a press hands the option's key to the caller, and the mark moves once
 * the caller renders it with another id. The dark flag picks one of two colour sets and drops the
 * side margin.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { SimpleText, textTypes } from '../text/SimpleText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

interface RadioOption {
  key: number;
  label: string;
}

interface RadioGroupProps {
  data: readonly RadioOption[];
  selectedId: number;
  /** Called with the option's key, also for the one that is selected already. */
  onChange: (key: number) => void;
  isDark?: boolean;
}

/**
 * Used both to cut the data into rows and to find the last column, so the two can't drift apart.
 */
const COLUMNS = 3;

export const RadioGroup = ({ data, selectedId, onChange, isDark = false }: RadioGroupProps) => {
  const colours = isDark ? darkColours : lightColours;

  const renderOption = ({ key, label }: RadioOption, column: number) => {
    // Compared strictly, so an id that arrives as the string '2' doesn't match the key 2 and no
    // option is marked.
    const isSelected = key === selectedId;
    // Goes by the column, not by the length of the row: the lone fourth of four options stands in
    // column 0 and still gets its margin and the space after it.
    const isLast = column === COLUMNS - 1;
    return (
      <Fragment key={key}>
        <PressArea
          role="radio"
          aria-checked={isSelected}
          onPress={() => onChange(key)}
          style={[styles.option, !isLast && styles.apart]}
        >
          {isSelected ? (
            <View style={[styles.selectedRing, { borderColor: colours.mark }]}>
              <View style={[styles.dot, { backgroundColor: colours.mark }]} />
            </View>
          ) : (
            <View style={[styles.ring, { borderColor: colours.ring }]} />
          )}
          <SimpleText
            type={textTypes.regular}
            style={[
              styles.label,
              isSelected
                ? { ...FONTS.getFontStyle('500'), color: colours.selectedLabel }
                : { ...FONTS.getFontStyle('400'), color: colours.label, opacity: colours.labelOpacity },
            ]}
          >
            {label}
          </SimpleText>
        </PressArea>
        {!isLast && <View style={styles.space} />}
      </Fragment>
    );
  };

  // An index that COLUMNS divides starts a row, the others add nothing. Four options give slice(0,
  // 3) and slice(3, 6), so rows of three and one; empty data gives no rows.
  const rows = data.flatMap((_, index) => (index % COLUMNS ? [] : [data.slice(index, index + COLUMNS)]));
  return (
    <View role="radiogroup" style={!isDark && styles.inset}>
      {rows.map((row) => (
        <View key={row[0]?.key} style={styles.row}>
          {row.map(renderOption)}
        </View>
      ))}
    </View>
  );
};

/**
 * Stands below the component because it is first read when the component renders, after the whole
 * module has run.
 */
const darkColours = {
  mark: VELTO_COLORS.reef,
  ring: VELTO_COLORS.light_pink,
  selectedLabel: VELTO_COLORS.pureDarkPurple,
  label: VELTO_COLORS.pureDarkPurple,
  labelOpacity: 0.9,
};

const lightColours = {
  mark: VELTO_COLORS.purple2,
  ring: VELTO_COLORS.black,
  selectedLabel: VELTO_COLORS.purple,
  label: VELTO_COLORS.black,
  labelOpacity: 0.54,
};

const styles = StyleSheet.create({
  inset: { marginHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { minHeight: 42, flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  apart: { marginRight: 8 },
  // Gives way before an option has to go to the next line.
  space: { flexGrow: 1, flexBasis: 0, maxWidth: 52 },
  selectedRing: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
  ring: { width: 15, height: 15, borderRadius: 7.5, borderWidth: 1.5, opacity: 0.54 },
  label: { marginLeft: 19, fontSize: 12, flexShrink: 1 },
});
