/*
 * Lays out an icon, a title, a text and the caller's buttons in a keyboard-aware modal. It is
 * visible for as long as it is rendered and has no flag to hide it, so `onClose` has to make the
 * parent stop rendering it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { KeyboardAwareModal } from '../../shared/sheets/KeyboardAwareModal';

interface ReviewDialogProps {
  icon: ReactNode;
  title: string;
  text: string;
  /** A press beside it, and the phone’s back button. */
  onClose: () => void;
  /** What can be done now. */
  children: ReactNode;
}

/** Says how a payment has ended. */
export const ReviewDialog = ({ icon, title, text, onClose, children }: ReviewDialogProps) => (
  <KeyboardAwareModal
    avoidKeyboard
    isVisible
    onBackButtonPress={onClose}
    onBackdropPress={onClose}
    style={styles.box}
  >
    <View style={styles.icon}>{icon}</View>
    <RoleText kind="title" style={styles.text}>
      {title}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {text}
    </RoleText>
    {children}
  </KeyboardAwareModal>
);

/**
 * A minimum height, not a fixed one: short dialogs keep the same size, while one with a text field
 * can grow.
 */
const styles = StyleSheet.create({
  box: {
    width: 334,
    minHeight: 386,
    justifyContent: 'center',
    rowGap: 16,
    padding: 24,
    borderRadius: 12,
  },
  icon: { alignSelf: 'center' },
  text: { textAlign: 'center' },
});
