/*
 * Shows a sheet at the lower edge of the screen with the reason for a failed payment. It is opened
 * through its ref and not by a prop: open sets the texts and the visibility together, and the
 * sheet draws itself from that state. Its button only closes it, so paying again starts from the
 * page beneath.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { ModalWindow } from '../../../ui/sheets/ModalWindow';
import { useDeviceInsets } from '../../../ui/sheets/useDeviceInsets';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';
import { CheckoutButton } from './CheckoutButton';

interface Told {
  title?: string;
  description?: string;
}

export interface CheckoutErrorModalHandle {
  open: (told?: Told) => void;
  close: () => void;
}

/** Says why a payment failed. The page beneath is ready for another try. */
export const CheckoutErrorModal = ({ ref }: { ref: Ref<CheckoutErrorModalHandle> }) => {
  // One state for all three, so that the sheet never appears a render ahead of its texts.
  const [{ visible, title, description }, setModal] = useState({
    visible: false,
    title: '',
    description: '',
  });
  const { bottom } = useDeviceInsets();
  // Only hides. The texts stay, so the box doesn't go empty while it fades out.
  const close = (): void => setModal((modal) => ({ ...modal, visible: false }));
  // The empty list is enough: both methods work through the updater form of setModal and read
  // nothing from a render.
  useImperativeHandle(
    ref,
    () => ({
      open: (told = {}) => setModal((modal) => ({ ...modal, ...told, visible: true })),
      close,
    }),
    [],
  );

  // onClose does nothing, so a wish to close that comes from the window leaves the sheet open
  // until its button or the handle closes it.
  return (
    <ModalWindow
      animationType="fade"
      onClose={EMPTY_STATE.METHOD}
      statusBarTranslucent
      transparent
      visible={visible}
    >
      <View style={styles.backdrop}>
        <View
          accessibilityViewIsModal
          role="alertdialog"
          style={[styles.box, { paddingBottom: 20 + bottom }]}
          testID="checkout_error"
        >
          <RoleText kind="title">{title}</RoleText>
          <RoleText style={styles.description} tone="quiet">
            {description}
          </RoleText>
          <CheckoutButton onPress={close} title={checkoutStrings.close_and_try_again} />
        </View>
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: COLORS.black60 },
  box: {
    paddingTop: 24,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.white,
  },
  description: { marginTop: 8, marginBottom: 24 },
});
