/*
 * Confirms in a modal, with a green tick and two centred lines, that a request was taken. It holds
 * no state, so opening and closing are up to the parent.
 */
import { StyleSheet } from 'react-native';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { KeyboardAwareModal } from '../../shared/sheets/KeyboardAwareModal';

interface InterestRecordedDialogProps {
  visible: boolean;
  /**
   * Called by the back button and by a press on the backdrop alike. There is no button inside, so
   * the parent has to turn visible off here, or the dialog stays.
   */
  onBackButtonPress: () => void;
  primaryMessage?: string;
  secondaryMessage?: string;
}

export const InterestRecordedDialog = ({
  visible,
  onBackButtonPress,
  primaryMessage = 'You are awesome!!',
  secondaryMessage = 'Our executive will call you shortly',
}: InterestRecordedDialogProps) => (
  <KeyboardAwareModal
    isVisible={visible}
    onBackButtonPress={onBackButtonPress}
    onBackdropPress={onBackButtonPress}
    style={styles.box}
  >
    <KitImage source={COMMON_ICONS.verifiedGreenTick} style={styles.tick} />
    <RoleText kind="heading" style={styles.text}>
      {primaryMessage}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {secondaryMessage}
    </RoleText>
  </KeyboardAwareModal>
);

const styles = StyleSheet.create({
  box: { width: 300, alignItems: 'center', rowGap: 8, padding: 24, borderRadius: 12 },
  tick: { width: 50, height: 50, marginBottom: 8 },
  text: { textAlign: 'center' },
});
