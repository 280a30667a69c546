/*
 * Shows the pieces of a seller survey, one example below another. A single index picks the
 * question, and the header, the choices, the text field and the thank-you popup take their props
 * from it, so the button in the first example changes them together. The choices and the text
 * field report into one shared state, which is printed below the text field, so a later answer
 * replaces an earlier one whichever of the two it came from.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { NpsOptionPill } from '@tavreno/seller/views/shared/survey/NpsOptionPill';
import { SurveyChoiceOptions } from '@tavreno/seller/views/shared/survey/SurveyChoiceOptions';
import { SurveyHeader } from '@tavreno/seller/views/shared/survey/SurveyHeader';
import { SurveyTextOption } from '@tavreno/seller/views/shared/survey/SurveyTextOption';
import { SurveyThankYouPopup } from '@tavreno/seller/views/shared/survey/SurveyThankYouPopup';
import { Example, Examples } from './Examples';

/**
 * Ids count up from 10 in the order of the list: 'The leads' gets 10, 'The price' 11 and 'The app'
 * 12.
 */
const OPTIONS = ['The leads', 'The price', 'The app'].map((value, index) => ({
  value,
  optionId: 10 + index,
}));
/**
 * The button flips the index with 1 - index, so 0 becomes 1 and 1 becomes 0. A third question here
 * would never be reached.
 */
const QUESTIONS = ['What do you like?', 'What is missing?'];

export const SurveyPart = () => {
  const [index, setIndex] = useState(0);
  // Undefined until something is reported. The setter is handed over as it is, so a reported
  // function would be run by React as an updater instead of being kept.
  const [told, setTold] = useState<unknown>();
  // Null until the popup has mounted, hence the optional call in the button's press.
  const thanks = useRef<{ openModal: () => void }>(null);
  const question = QUESTIONS[index] ?? '';
  return (
    <Examples>
      <Example style={styles.box} title="SurveyHeader, over the first question alone">
        <SurveyHeader questionTagIndex={index} />
        <RoleText kind="heading">{question}</RoleText>
        <ActionButton buttonType="TEXT" onPress={() => setIndex(1 - index)} title="Another question" />
      </Example>
      <Example style={styles.box} title="SurveyChoiceOptions">
        <SurveyChoiceOptions options={OPTIONS} question={question} setMCQAnswer={setTold} />
      </Example>
      <Example style={styles.box} title="SurveyTextOption">
        <SurveyTextOption question={question} setInputTxtAnswer={setTold} />
        <RoleText tone="quiet">Told: {JSON.stringify(told)}</RoleText>
      </Example>
      <Example style={styles.box} title="NpsOptionPill">
        <NpsOptionPill item={{ value: 'The enquiries' }} onPress={() => {}} />
      </Example>
      <Example style={styles.box} title="SurveyThankYouPopup">
        <ActionButton onPress={() => thanks.current?.openModal()} title="Say thanks" />
        <SurveyThankYouPopup ref={thanks} questionTagIndex={index} />
      </Example>
    </Examples>
  );
};

const styles = StyleSheet.create({ box: { rowGap: 12, marginHorizontal: 16 } });
