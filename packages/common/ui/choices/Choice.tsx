/*
 * Shows a few words as radio buttons in one row, with the chosen one raised on a card. The choice
 * belongs to the caller: a press only reports its word through `onChange`, and the row looks
 * different once the new `value` comes back.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { RoleText } from '../text/RoleText';
import { useRoles } from '../theme/DarkLook';
import { FONTS } from '../theme/FONTS';

interface ChoiceProps<Option extends string> {
  /** What is chosen, for a screen reader. */
  label: string;
  /**
   * Each word is at once the text shown, the React key and the end of the test id, so no word may
   * occur twice.
   */
  options: readonly Option[];
  /**
   * Compared exactly. If it is none of the options, no option is marked.
   */
  value: Option;
  /**
   * Also called when the option already chosen is pressed again.
   */
  onChange: (option: Option) => void;
  /** Of the whole; each option adds "_" and its word. */
  testID?: string;
}

/** One of a few words, side by side. */
export const Choice = <Option extends string>({
  label,
  options,
  value,
  onChange,
  testID,
}: ChoiceProps<Option>) => {
  const { inset, card } = useRoles();
  return (
    <View
      aria-label={label}
      role="radiogroup"
      style={[styles.row, { backgroundColor: inset }]}
      testID={testID}
    >
      {options.map((option) => {
        const isChosen = option === value;
        return (
          <PressArea
            key={option}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => onChange(option)}
            style={[styles.option, isChosen && [styles.chosen, { backgroundColor: card }]]}
            testID={testID && `${testID}_${option}`}
          >
            <RoleText
              kind="note"
              maxFontSizeMultiplier={1.1}
              numberOfLines={1}
              style={isChosen && styles.chosenText}
              tone={isChosen ? 'accent' : 'quiet'}
            >
              {option}
            </RoleText>
          </PressArea>
        );
      })}
    </View>
  );
};

/**
 * The fill of the row and of the chosen option is added at render, since it depends on the current
 * roles.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 3, borderRadius: 8 },
  option: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  chosen: { boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.16)' },
  chosenText: FONTS.getFontStyle('500'),
});
