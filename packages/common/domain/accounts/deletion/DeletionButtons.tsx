/*
 * Puts the button that goes on with the deletion above an underlined link back to the profile. It
 * only passes presses on, so the page around it decides what going on means.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '../../../shared/strings/BUTTONS_TXT';
import { PressArea } from '../../../ui/buttons/PressArea';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';
import { RoleText } from '../../../ui/text/RoleText';

interface DeletionButtonsProps {
  /**
   * Holds back the upper button alone. The way back to the profile can be pressed at any time.
   */
  disabled?: boolean;
  onDelete: () => void;
  onBackToProfile: () => void;
}

/** Goes on with the deletion, or gives it up. */
export const DeletionButtons = ({ disabled, onDelete, onBackToProfile }: DeletionButtonsProps) => (
  <View style={styles.buttons}>
    <PrimaryButton
      disabled={disabled}
      onPress={onDelete}
      testID="goOnDeleting"
      title={BUTTONS_TXT.DELETE_YOUR_ACCOUNT}
    />
    <PressArea hitSlop={8} onPress={onBackToProfile} style={styles.back} testID="backToProfile">
      <RoleText style={styles.underlined}>{BUTTONS_TXT.GO_BACK_TO_PROFILE}</RoleText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  buttons: { rowGap: 12, padding: 16 },
  back: { alignSelf: 'center', padding: 8 },
  underlined: { textDecorationLine: 'underline' },
});
