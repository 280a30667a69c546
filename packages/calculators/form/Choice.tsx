/*
 * Draws a row of words of which one is chosen, as a radio group. It keeps no state: the parent
 * owns the value, a press hands the pressed word to onChange, and the mark moves only once the
 * parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SimpleText } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface ChoiceProps<Option extends string> {
  label: string;
  /**
   * Each word serves as the React key, the text on screen and the end of the testID, so no word
   * may appear twice.
   */
  options: readonly Option[];
  value: Option;
  onChange: (option: Option) => void;
  testID: string;
}

/** One of a few words, side by side. */
export const Choice = <Option extends string>({
  label,
  options,
  value,
  onChange,
  testID,
}: ChoiceProps<Option>) => (
  <View aria-label={label} role="radiogroup" style={styles.row} testID={testID}>
    {options.map((option) => {
      // A value that is not among the options leaves every word unmarked.
      const isChosen = option === value;
      return (
        <PressArea
          key={option}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => onChange(option)}
          style={[styles.option, isChosen && styles.chosen]}
          testID={`${testID}_${option}`}
        >
          <SimpleText
            fontType={isChosen ? 'medium' : 'normal'}
            numberOfLines={1}
            style={isChosen ? styles.chosenText : styles.text}
          >
            {option}
          </SimpleText>
        </PressArea>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 3, borderRadius: 8, backgroundColor: COLORS.paleGrey },
  option: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  chosen: { backgroundColor: COLORS.white, boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.16)' },
  text: { color: COLORS.grey10 },
  chosenText: { color: COLORS.purple },
});
