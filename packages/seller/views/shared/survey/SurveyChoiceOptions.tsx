import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip } from '@tavreno/common/ui/choices/Chip';

interface SurveyOption {
  value: string;
  optionId: number | string;
}

interface SurveyChoiceOptionsProps {
  options?: readonly SurveyOption[];
  /** Told the ids in the order in which they were chosen. */
  setMCQAnswer: (optionIds: readonly SurveyOption['optionId'][]) => void;
  question: string;
}

const Options = ({ options = [], setMCQAnswer }: Omit<SurveyChoiceOptionsProps, 'question'>) => {
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const press = (index: number): void => {
    const isChosen = chosen.includes(index);
    // Who has answered can change the answer, but not take it back.
    if (isChosen && chosen.length === 1) return;
    const next = isChosen ? chosen.filter((one) => one !== index) : [...chosen, index];
    setChosen(next);
    setMCQAnswer(next.flatMap((one) => options[one]?.optionId ?? []));
  };
  return (
    <View style={styles.options}>
      {options.map(({ value, optionId }, index) => (
        <Chip
          key={optionId}
          isOneOfMany
          isSelected={chosen.includes(index)}
          label={value}
          onPress={() => press(index)}
        />
      ))}
    </View>
  );
};

/** Answers to choose from, one or more. */
export const SurveyChoiceOptions = ({ question, ...rest }: SurveyChoiceOptionsProps) => (
  <Options key={question} {...rest} />
);

const styles = StyleSheet.create({ options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
