import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { Modal } from 'react-native';
import { onBackPress } from '../../../platform/backButton';

interface PickerModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** What lies under it stays visible. */
  isClear?: boolean;
  children: ReactNode;
}

/** Slides in over everything. The back button closes it. */
export const PickerModal = ({ isOpen, onClose, isClear = false, children }: PickerModalProps) => {
  // On a phone the modal hears the back button itself; a browser's doesn't.
  useEffect(() => {
    if (!isOpen) return undefined;
    return onBackPress(() => {
      onClose();
      return true;
    });
  }, [isOpen, onClose]);

  return (
    <Modal animationType="slide" onRequestClose={onClose} transparent={isClear} visible={isOpen}>
      {children}
    </Modal>
  );
};
