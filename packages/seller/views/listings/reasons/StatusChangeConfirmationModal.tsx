/*
 * Draws a dialog that confirms a listing's new status and says what it means for those who look
 * for a home. It keeps no state: the parent decides through `visible` whether it shows, and the
 * words follow from the status and the service.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check-big';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { KeyboardAwareModal } from '../../shared/sheets/KeyboardAwareModal';
import type { ChangedStatus } from './statusWords';

interface StatusChangeConfirmationModalProps {
  service: string;
  visible?: boolean;
  confirmationDialogStatus: ChangedStatus;
  /**
   * Called by the back button, by a tap beside the dialog and by its own button. The parent has to
   * set `visible` to false in it, or the dialog stays open.
   */
  closeStatusChangeConfirmationDialog: () => void;
}

const { DELETED_TXT, SERVICE_BUY, LISTING_CONFIRMATION_TEXT1, GOT_IT } = SELLER_CONSTANTS;

const consequenceOf = (status: ChangedStatus, service: string): string => {
  // Every service other than buying speaks of tenants, PGs included.
  const seekers = service === SERVICE_BUY ? 'Buyers' : 'Tenants';
  // Only the deleted status says that the listing is gone; any other says it can be found again. A
  // deleted home for rent gives "Tenants don’t see it any more."
  return status === DELETED_TXT ? `${seekers} don’t see it any more.` : `${seekers} can find it again.`;
};

/** Says that a listing’s new status has gone through. */
export const StatusChangeConfirmationModal = ({
  service,
  visible = false,
  confirmationDialogStatus: status,
  closeStatusChangeConfirmationDialog: close,
}: StatusChangeConfirmationModalProps) => (
  <KeyboardAwareModal
    isVisible={visible}
    onBackButtonPress={close}
    onBackdropPress={close}
    style={styles.box}
  >
    <CircleCheck color={ROLES.light.success} size={48} />
    <RoleText kind="heading" style={styles.text}>
      {LISTING_CONFIRMATION_TEXT1(status)}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {consequenceOf(status, service)}
    </RoleText>
    <View style={styles.button}>
      <PrimaryButton onPress={close} testID="statusChanged" title={GOT_IT} />
    </View>
  </KeyboardAwareModal>
);

/**
 * The box centres its children, which would shrink the button to the width of its title;
 * `alignSelf: 'stretch'` gives it the full width inside the padding.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', rowGap: 12, width: 300, padding: 24, borderRadius: 12 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
