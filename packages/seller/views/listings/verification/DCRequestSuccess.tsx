/*
 * Confirms that a visit was asked for, and cleans up when the seller is done. The single button
 * closes whatever surrounds the message and resets the completed flag in the store, the one that
 * ListingVerificationFlow reads to show this view.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check-big';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';
import { hideModalIfVisible } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { updateDCFlowCompleted } from './verificationActions';

/** What a bottom sheet that is a route lets its content do. */
export interface SheetHandle {
  closeModal: () => void;
}

interface DCRequestSuccessProps {
  /**
   * Left out when the flow doesn't stand in a sheet; the optional calls in close then skip
   * closeModal.
   */
  modalRef?: RefObject<SheetHandle | null>;
}

export const DCRequestSuccess = ({ modalRef }: DCRequestSuccessProps) => {
  const dispatch = useSellerDispatch();
  const close = (): void => {
    modalRef?.current?.closeModal();
    // Covers the other way of being shown, in a modal box; the name says it does so just when one
    // is visible.
    hideModalIfVisible();
    // Reset last: while the flow is still mounted, a false flag makes it show the form or the
    // options again.
    dispatch(updateDCFlowCompleted(false));
  };
  return (
    <View style={styles.success}>
      <CircleCheck color={ROLES.light.success} size={48} />
      <RoleText kind="heading" style={styles.text}>
        {VERIFY_CHOICES.DC_SUCCESS_MSG}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {VERIFY_CHOICES.DC_WAITING_INFO}
      </RoleText>
      <PrimaryButton onPress={close} style={styles.button} testID="visitDone" title={SELLER_CONSTANTS.DONE} />
    </View>
  );
};

const styles = StyleSheet.create({
  success: { alignItems: 'center', rowGap: 12 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
