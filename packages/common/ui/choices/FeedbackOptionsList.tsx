/*
 * Lets someone choose reasons from a list, refine them with sub-options and add words of their
 * own. The choice lives in this component's state. Each toggle and each change of text builds a
 * whole new `FeedbackChoice` and sends it through `change`, which stores it and reports it to the
 * parent. The parent can also ask for the chosen ids through the ref, but has no prop to set them.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { SimpleText, textTypes } from '../text/SimpleText';
import { FONTS } from '../theme/FONTS';
import { getTheme } from '../theme/THEMES';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { CheckBox } from './CheckBox';

/**
 * Ids of options and sub-options end up in one list, so they must differ across the whole of
 * `data`, not just within one option. The comparison is strict: 1 and "1" are two ids.
 */
type OptionId = number | string;

interface FeedbackOption {
  id: OptionId;
  title: string;
  /** Finer reasons, offered once the option is chosen. */
  subOptions?: readonly { id: OptionId; title: string }[];
  /** Asks for words of one's own once the option is chosen. */
  placeholder?: string;
}

export interface FeedbackChoice {
  /** Of the chosen options and sub-options. */
  ids: readonly OptionId[];
  /** What was typed, by the option's id. Only for chosen options. */
  texts: Readonly<Record<OptionId, string>>;
}

export interface FeedbackOptionsHandle {
  /**
   * Gives a fresh array, so changing it leaves the state alone. An option and its sub-options
   * stand side by side, in the order they were chosen.
   */
  getParsedSelectedIds: () => OptionId[];
}

interface FeedbackOptionsListProps {
  data: readonly FeedbackOption[];
  onChange: (choice: FeedbackChoice) => void;
  /**
   * Limits the options only: several sub-options of the chosen one can still be on together.
   */
  isSingleSelect?: boolean;
  /**
   * Without the box, the font and colour of the title are what show that an option is chosen.
   */
  showCheckbox?: boolean;
  dark?: boolean;
  ref?: Ref<FeedbackOptionsHandle>;
}

/**
 * Shared by every list as its start. That works because changes build new objects and never write
 * into this one.
 */
const nothingChosen: FeedbackChoice = { ids: [], texts: {} };

export const FeedbackOptionsList = ({
  data,
  onChange,
  isSingleSelect = false,
  showCheckbox = false,
  dark = false,
  ref,
}: FeedbackOptionsListProps) => {
  const [choice, setChoice] = useState(nothingChosen);
  const { heading, listText, inputText } = getTheme(dark);
  // Without a list of dependencies the handle is renewed at each render. With an empty list it
  // would keep answering with the first choice, which is empty.
  useImperativeHandle(ref, () => ({ getParsedSelectedIds: () => [...choice.ids] }));

  const isChosen = (id: OptionId): boolean => choice.ids.includes(id);
  // The parent gets the same object that is stored, so it must treat it as read-only, as the types
  // ask.
  const change = (next: FeedbackChoice): void => {
    setChoice(next);
    onChange(next);
  };

  const toggleOption = ({ id, subOptions = [] }: FeedbackOption): void => {
    if (!isChosen(id)) {
      // In a single choice the new option replaces everything, sub-options and texts included.
      // Otherwise its id is added at the end and the rest stays.
      change(isSingleSelect ? { ids: [id], texts: {} } : { ...choice, ids: [...choice.ids, id] });
      return;
    }
    // Sub-options go with their option, as their chips are no longer drawn. If option 1 has
    // sub-option 11, unchoosing it turns [1, 11, 2] into [2].
    const gone = [id, ...subOptions.map((sub) => sub.id)];
    // Copies all texts but this option's. Choosing it again therefore starts with an empty field.
    const { [id]: _, ...texts } = choice.texts;
    // This also happens in a single choice: pressing the chosen option again leaves nothing
    // chosen, and the parent is told of an empty list.
    change({ ids: choice.ids.filter((chosen) => !gone.includes(chosen)), texts });
  };

  // Leaves the option itself alone, so it stays chosen even when its last sub-option is taken
  // away.
  const toggleSubOption = (id: OptionId): void =>
    change({
      ...choice,
      ids: isChosen(id) ? choice.ids.filter((chosen) => chosen !== id) : [...choice.ids, id],
    });

  return (
    <View>
      {data.map((option) => {
        const { id, title, subOptions = [], placeholder } = option;
        // Decides over the chips and the text field too: they are drawn only while the option is
        // chosen, in step with the data that `toggleOption` drops.
        const chosen = isChosen(id);
        return (
          <View key={id} style={styles.option}>
            <PressArea
              role={isSingleSelect ? 'radio' : 'checkbox'}
              aria-checked={chosen}
              hitSlop={11}
              onPress={() => toggleOption(option)}
              style={styles.row}
            >
              {showCheckbox && (
                <CheckBox
                  isActive={chosen}
                  size={18}
                  strokeWidth={1.5}
                  style={chosen ? styles.chosen : { borderColor: listText.secondary }}
                />
              )}
              <SimpleText
                type={textTypes.regular}
                style={[
                  styles.title,
                  { color: listText.secondary },
                  chosen && { fontFamily: FONTS.appFontMedium, color: heading.primary },
                ]}
              >
                {title}
              </SimpleText>
            </PressArea>
            {chosen && subOptions.length > 0 && (
              <View style={styles.chips}>
                {subOptions.map((sub) => (
                  <PressArea
                    key={sub.id}
                    role="checkbox"
                    aria-checked={isChosen(sub.id)}
                    hitSlop={7}
                    onPress={() => toggleSubOption(sub.id)}
                    style={[styles.chip, isChosen(sub.id) && styles.chosen]}
                  >
                    <SimpleText style={{ color: isChosen(sub.id) ? VELTO_COLORS.white : listText.secondary }}>
                      {sub.title}
                    </SimpleText>
                  </PressArea>
                ))}
              </View>
            )}
            {chosen && placeholder !== undefined && (
              <View style={styles.inputContainer}>
                <TextInput
                  accessibilityLabel={placeholder || title}
                  multiline
                  onChangeText={(text) => change({ ...choice, texts: { ...choice.texts, [id]: text } })}
                  placeholder={placeholder}
                  placeholderTextColor={VELTO_COLORS.warmGrey}
                  style={[styles.input, { color: inputText.tertiary }]}
                  value={choice.texts[id] ?? ''}
                />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
};

/**
 * `chosen` serves both the check box and the chips. It comes last in their style arrays, so its
 * border colour wins over the grey one.
 */
const styles = StyleSheet.create({
  option: { marginBottom: 22, marginHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginLeft: 16, flexShrink: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 16 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    marginTop: 7,
    marginRight: 16,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: VELTO_COLORS.grey11,
  },
  chosen: { backgroundColor: VELTO_COLORS.purple, borderColor: VELTO_COLORS.purple },
  inputContainer: { paddingRight: 11, marginLeft: 16 },
  input: {
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: VELTO_COLORS.darkGrey30,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    lineHeight: 17,
  },
});
