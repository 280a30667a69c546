/*
 * Asks a question in a modal with two buttons of equal width, one to cancel and one to confirm. It
 * holds no state: the answers go to the caller’s functions, and the dialog stays until the caller
 * changes its visibility. Backdrop and back button share a function apart from the cancel
 * button’s, so a caller can treat them differently.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { KeyboardAwareModal } from '../sheets/KeyboardAwareModal';

interface SellerConfirmationDialogProps {
  isVisible: boolean;
  /**
   * Also runs for the back button.
   */
  onBackdropPress: () => void;
  dialogTitle: string;
  dialogText: string;
  /**
   * Doesn’t hide the dialog by itself; the caller does that.
   */
  onConfirm: () => void;
  onCancel: () => void;
  cancelText: string;
  confirmationText: string;
}

/** Asks before something begins that somebody else takes part in. */
export const SellerConfirmationDialog = ({
  isVisible,
  onBackdropPress,
  dialogTitle,
  dialogText,
  onConfirm,
  onCancel,
  cancelText,
  confirmationText,
}: SellerConfirmationDialogProps) => (
  <KeyboardAwareModal
    isVisible={isVisible}
    onBackButtonPress={onBackdropPress}
    onBackdropPress={onBackdropPress}
    style={styles.box}
  >
    <RoleText kind="heading">{dialogTitle}</RoleText>
    <RoleText tone="quiet">{dialogText}</RoleText>
    <View style={styles.buttons}>
      <View style={styles.half}>
        <ActionButton
          backgroundColor={ROLES.light.inset}
          containerStyle={styles.button}
          onPress={onCancel}
          testID="dialogCancel"
          title={cancelText}
          titleColor={ROLES.light.accent}
        />
      </View>
      <View style={styles.half}>
        <ActionButton
          backgroundColor={ROLES.light.accent}
          containerStyle={styles.button}
          onPress={onConfirm}
          testID="dialogConfirm"
          title={confirmationText}
          titleColor={ROLES.light.card}
        />
      </View>
    </View>
  </KeyboardAwareModal>
);

/**
 * The box leaves 280 inside its padding; less the gap of 12, each button gets 134.
 */
const styles = StyleSheet.create({
  box: { width: 320, rowGap: 12, padding: 20, borderRadius: 12 },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 8 },
  half: { flex: 1 },
  button: { width: '100%', height: 44 },
});
