/*
 * Fills the shared review dialog with a danger-coloured icon, the retry texts and one button. It
 * keeps no state: a press beside it or the back button ends in `hideDialog`, the button in
 * `onRetryClick`. Taking the dialog away and starting the payment again is up to whoever renders
 * it.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewDialog } from './ReviewDialog';

interface PaymentRetryDialogProps {
  hideDialog: () => void;
  onRetryClick: () => void;
}

/** The payment has failed, and can be tried again. */
export const PaymentRetryDialog = ({ hideDialog, onRetryClick }: PaymentRetryDialogProps) => (
  <ReviewDialog
    icon={<CircleX color={ROLES.light.danger} size={74} />}
    onClose={hideDialog}
    text={REVIEW_TEXTS.RETRY_TEXT}
    title={REVIEW_TEXTS.RETRY_TITLE}
  >
    <PrimaryButton
      onPress={onRetryClick}
      style={styles.button}
      testID="retryPayment"
      title={paymentStatusConstant.RETRY_PAYMENT}
    />
  </ReviewDialog>
);

const styles = StyleSheet.create({ button: { height: 40 } });
