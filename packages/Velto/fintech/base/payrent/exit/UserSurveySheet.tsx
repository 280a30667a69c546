/*
 * Draws a single-choice survey and offers three ways out of it. The choice lives only in this
 * component until it is sent, and sending dispatches it and then goes back. Leaving without an
 * answer takes the same goBack but dispatches nothing, while onCloseModal is the way to stay. The
 * sheet never closes itself, so both callbacks have to do that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FeedbackOptionsList } from '@tavreno/common/ui/choices/FeedbackOptionsList';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { surveyActions } from '../profile/surveyActions';
import type { UserSurvey } from '../setup/parseUserSurveyData';
import { exitStrings } from './exitStrings';

interface UserSurveySheetProps {
  survey: UserSurvey;
  /** Of the question. */
  id: unknown;
  onCloseModal: () => void;
  goBack: () => void;
}

/** Asks who leaves without paying what they missed. */
export const UserSurveySheet = ({ survey, id, onCloseModal, goBack }: UserSurveySheetProps) => {
  const dispatch = useDispatch();
  // Kept as a list although one option at most is chosen, because FeedbackOptionsList reports ids
  // and the action carries optionIds. While it is empty the send button is disabled, so no empty
  // answer goes out.
  const [chosen, setChosen] = useState<readonly (number | string)[]>([]);
  const send = (): void => {
    dispatch(surveyActions.submitUserSurveyFeedback({ questionId: id, optionIds: chosen }));
    // Does not wait for the request: the epic in surveyEpics carries it on after this sheet is
    // gone, and a failure holds nobody back.
    goBack();
  };
  return (
    <View style={styles.sheet} testID="userSurvey">
      <View style={styles.texts}>
        <RoleText kind="title">{survey.title}</RoleText>
        <RoleText tone="quiet">{survey.question}</RoleText>
      </View>
      <View style={styles.options}>
        <FeedbackOptionsList
          dark
          data={survey.options.map((option) => ({ id: option.id as number, title: option.text }))}
          isSingleSelect
          onChange={({ ids }) => setChosen(ids)}
          showCheckbox
        />
      </View>
      <PrimaryButton disabled={!chosen.length} onPress={send} title={exitStrings.sendAndExit} />
      <View style={styles.ways}>
        <PressArea hitSlop={8} onPress={onCloseModal}>
          <RoleText tone="accent">{exitStrings.stay}</RoleText>
        </PressArea>
        <PressArea hitSlop={8} onPress={goBack} testID="userSurveyExit">
          <RoleText tone="quiet">{exitStrings.exit}</RoleText>
        </PressArea>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  texts: { gap: 4 },
  options: { marginHorizontal: -20, marginBottom: -8 },
  ways: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 4 },
});
