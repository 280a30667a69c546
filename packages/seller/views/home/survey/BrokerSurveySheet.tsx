/*
 * Leads through a survey in a sheet, from the questions in the store to one submit with all
 * answers. The parent opens it through the ref, which loads the questions if need be and starts
 * from the first one. The answers stay in this component, by question id, until the last question
 * is confirmed. When they have been sent, the sheet closes and the thanks open.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SurveyChoiceOptions } from '../../shared/survey/SurveyChoiceOptions';
import { SurveyHeader } from '../../shared/survey/SurveyHeader';
import { SurveyTextOption } from '../../shared/survey/SurveyTextOption';
import { SurveyThankYouPopup } from '../../shared/survey/SurveyThankYouPopup';
import type { SurveyPopup } from '../surveyPopup';
import { brokerSurveySelectors } from './brokerNPS';
import {
  fetchSurveyFormQuestions,
  setSurveyShownTime,
  submitSurveyAnswers,
  type SurveyAnswer,
} from './brokerSurveyActions';
import { surveyQuestionOf } from './surveyQuestion';

type Answers = Readonly<Record<string, SurveyAnswer>>;
/**
 * The run goes up with each opening and is part of the keys below. Opened a second time, question
 * q7 changes its key from "1 q7" to "2 q7", so its field is built anew and empty.
 */
const BEGIN: { run: number; index: number; answers: Answers } = { run: 0, index: 0, answers: {} };

/** Asks brokers and builders one question after the other, and sends all answers at once. */
export const BrokerSurveySheet = ({ ref }: { ref?: Ref<SurveyPopup> }) => {
  const dispatch = useSellerDispatch();
  const { requests, surveyQuestions } = useSellerSelector(brokerSurveySelectors.getBrokerSurveyData);
  const [{ run, index, answers }, setSurvey] = useState(BEGIN);
  const sheet = useSheet();
  const thanks = useRef<{ openModal: () => void }>(null);
  const isLoaded = surveyQuestions.length > 0;
  // Until the questions are loaded there is none at this index, so surveyQuestionOf is also called
  // with undefined and has to return something to take apart.
  const { id, question, options } = surveyQuestionOf(surveyQuestions[index]);
  const isLast = index === surveyQuestions.length - 1;

  // Used by the opening and by the retry alike; questions already in the store aren't fetched
  // again.
  const ask = (): void => {
    if (!isLoaded) dispatch(fetchSurveyFormQuestions());
  };
  const openPopup = (): void => {
    // A second call while the sheet is open would throw away the answers given so far.
    if (sheet.isOpen()) return;
    ask();
    setSurvey((last) => ({ ...BEGIN, run: last.run + 1 }));
    sheet.open();
    dispatch(setSurveyShownTime());
  };
  // There is no list of dependencies, so the handle is renewed at each render and openPopup knows
  // whether the questions have been loaded by now.
  useImperativeHandle(ref, () => ({ openPopup }));

  const keep = (answer: Omit<SurveyAnswer, 'question_id'> | undefined): void =>
    setSurvey((last) => {
      // The old answer is taken out first. Without a new one it stays out, so a text that was
      // cleared, or holds only spaces, isn't sent as an empty answer.
      const { [id]: _old, ...others } = last.answers;
      return { ...last, answers: answer ? { ...others, [id]: { question_id: id, ...answer } } : others };
    });
  const goOn = (): void => {
    if (!isLast) {
      setSurvey((last) => ({ ...last, index: last.index + 1 }));
      return;
    }
    // The thanks open from the callback of close and not beside it, so that they follow the sheet.
    const onSent = (): void => sheet.close('button', () => thanks.current?.openModal());
    // Skipped text questions are simply absent: of three questions with one skipped, two answers
    // are sent. Nothing is cleared here, so the answers are still there for another press if
    // sending fails.
    dispatch(submitSurveyAnswers({ answers: Object.values(answers), onSent }));
  };

  // A question with options is drawn as a choice and needs an answer before the button works; one
  // without options gets a text field and may be left empty.
  const renderQuestion = () => (
    // Asked again, it begins without an answer.
    <View key={`${run} ${id}`} style={styles.content}>
      <SurveyHeader questionTagIndex={index} />
      <RoleText kind="heading">{question}</RoleText>
      {options.length > 0 ? (
        <SurveyChoiceOptions
          options={options}
          question={question}
          setMCQAnswer={(optionIds) => keep({ option_ids: optionIds })}
        />
      ) : (
        <SurveyTextOption
          question={question}
          setInputTxtAnswer={(text) => keep(text?.trim() ? { text: text.trim() } : undefined)}
        />
      )}
    </View>
  );

  // The sheet shows one of three things: the question, a retry after a failed load, or a
  // placeholder. The placeholder also covers the moment before the request has begun. The button
  // comes only with the questions.
  return (
    <>
      <Sheet
        avoidsKeyboard
        footer={
          isLoaded && (
            <PrimaryButton
              // The next press means another thing.
              key={`${run} ${id}`}
              // Nobody has to write.
              disabled={options.length > 0 && !answers[id]}
              isBusy={requests.answers.status === 'pending'}
              onPress={goOn}
              style={styles.button}
              testID="surveyNext"
              title={isLast ? 'Submit' : 'Next'}
            />
          )
        }
        sheet={sheet}
      >
        <View testID="brokerSurvey">
          {isLoaded && renderQuestion()}
          {!isLoaded && requests.questions.status === 'error' && (
            <TryAgain onPress={ask} style={styles.failure} text="The questions didn’t load" />
          )}
          {!isLoaded && requests.questions.status !== 'error' && (
            <Stub style={styles.content}>
              <StubBlock height={28} width="80%" />
              <StubBlock height={96} width="100%" />
            </Stub>
          )}
        </View>
      </Sheet>
      <SurveyThankYouPopup ref={thanks} questionTagIndex={index} />
    </>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16, paddingTop: 8, paddingBottom: 20, paddingHorizontal: 16 },
  failure: { margin: 16 },
  button: { marginHorizontal: 16, marginBottom: 16 },
});
