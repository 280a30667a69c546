import { useEffect, useEffectEvent, useState } from 'react';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { NPS_CONSTANTS } from './NPS_CONSTANTS';

interface SurveyTextOptionProps {
  question?: string;
  /** Null while a question has no answer. One that is deleted stands until there is another. */
  setInputTxtAnswer: (answer: string | null) => void;
}

const Answer = ({ setInputTxtAnswer }: SurveyTextOptionProps) => {
  const [text, setText] = useState('');
  const begin = useEffectEvent(() => setInputTxtAnswer(null));
  useEffect(() => begin(), []);
  const change = (next: string): void => {
    setText(next);
    if (next) setInputTxtAnswer(next);
  };
  return (
    <TextBox
      height={96}
      label={NPS_CONSTANTS.TXT_OPTION_TITLE}
      onChangeText={change}
      testID="surveyText"
      value={text}
    />
  );
};

/** An answer in one’s own words. Each question begins with an empty one. */
export const SurveyTextOption = ({ question = '', ...rest }: SurveyTextOptionProps) => (
  <Answer key={question} {...rest} />
);
