/*
 * Draws a card with two buttons over a dimmed page, taking its words and its callbacks from the
 * route's params. There are four ways out: either button, a press outside the card, and the back
 * button. All of them go through the same helper, which first leaves the screen and then runs the
 * callback that belongs to that way out, if there is one.
 */
import { StyleSheet, View } from 'react-native';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { Question } from './shellRoutes';

interface QuestionScreenProps {
  /**
   * Only what is needed for leaving is asked for, so a small stub is enough to stand in for the
   * navigation.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack' | 'canGoBack'>;
  route: { params: Question };
}

/** Asks something that has two answers, over the page that wants to know. */
export const QuestionScreen = ({ navigation, route: { params } }: QuestionScreenProps) => {
  const { dialogTitle, dialogText, confirmationText, cancelText, confirmButtonWidth } = params;
  // Makes a press handler for one outcome. Leaving comes before the callback: if the callback
  // opens another page, going back afterwards would close that page and not the question.
  const answer = (follow?: () => void) => (): void => {
    backPress(navigation);
    follow?.();
  };
  // Shared by the press outside and the back button. It runs onBackdropPress and not onCancel, so
  // a caller who treats both as a no has to pass both.
  const dismiss = answer(params.onBackdropPress);
  useFocusedBack(dismiss);
  return (
    <View style={styles.page}>
      <CloseArea onPress={dismiss} />
      <View accessibilityRole="alert" accessibilityViewIsModal style={styles.card} testID="question">
        <RoleText kind="heading">{dialogTitle}</RoleText>
        {dialogText && <RoleText tone="quiet">{dialogText}</RoleText>}
        <View style={styles.answers}>
          <PressArea onPress={answer(params.onCancel)} style={styles.button} testID="questionCancel">
            <RoleText kind="button" tone="quiet">
              {cancelText}
            </RoleText>
          </PressArea>
          <PressArea
            onPress={answer(params.onConfirm)}
            style={[styles.button, styles.confirm, { minWidth: confirmButtonWidth }]}
            testID="questionConfirm"
          >
            <RoleText kind="button" style={styles.confirmText}>
              {confirmationText}
            </RoleText>
          </PressArea>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: '#000000b3' },
  card: { rowGap: 8, padding: 20, borderRadius: 12, backgroundColor: ROLES.light.card },
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 12 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  confirm: { backgroundColor: ROLES.light.accent },
  confirmText: { color: ROLES.light.card },
});
