/*
 * Asks owners a few questions with one choice each. For an owner it dispatches the request on
 * mounting, and the answer reaches it through the ownerQuestions state. Presses on the chips go to
 * the same state, so the card keeps no choices itself, and the submit action needs no payload.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getFeedbackData, selectOption, submitFeedbackData } from './ownerQuestionsActions';

/** A few questions for owners, until they have told. It asks by itself whether there are any, and else shows nothing. */
export const OwnerQuestionsCard = () => {
  const dispatch = useSellerDispatch();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const { isFormShown, questions, optionSelected } = useSellerSelector((state) => state.ownerQuestions);
  // Runs before the card knows whether it will show, since the request is what fills the
  // questions. Others than owners cause no request.
  useEffect(() => {
    if (isOwner) dispatch(getFeedbackData());
  }, [dispatch, isOwner]);
  // Has to stay below the hooks, as React needs them to run in the same order on every render.
  if (!isOwner || !isFormShown || questions.length === 0) return null;

  // Gives the id of the chosen option, or undefined while the question is open. The button tests
  // for undefined, so an id of 0 would still count as an answer.
  const choiceOf = (id: unknown) => optionSelected.find(({ qId }) => qId === id)?.opt;
  // Submit waits for all questions: with three questions and two answers, one choiceOf is still
  // undefined and the button stays disabled.
  return (
    <Card testID="ownerQuestions" title="Tell us about yourself">
      <View style={styles.questions}>
        {questions.map(({ id: qId, text, options }) => (
          <View key={qId} aria-label={text} role="radiogroup" style={styles.question}>
            <RoleText>{text}</RoleText>
            <View style={styles.options}>
              {options.map((option) => (
                <Chip
                  key={option.id}
                  isSelected={choiceOf(qId) === option.id}
                  label={option.text}
                  onPress={() => dispatch(selectOption({ qId, opt: option.id }))}
                />
              ))}
            </View>
          </View>
        ))}
        <PrimaryButton
          disabled={questions.some(({ id }) => choiceOf(id) === undefined)}
          onPress={() => dispatch(submitFeedbackData())}
          testID="submitQuestions"
          title="Submit"
        />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  questions: { rowGap: 20 },
  question: { rowGap: 10 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
