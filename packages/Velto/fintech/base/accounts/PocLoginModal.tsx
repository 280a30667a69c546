import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { DraggableBottomSheet } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { LOGIN_MODAL_IDS } from './LOGIN_MODAL_IDS';
import { LoginForm } from './LoginForm';

interface PocLoginModalProps {
  isOpen: boolean;
  /** Once the sheet is gone, whoever closed it. What follows the login begins here. */
  onClose: (isLoggedIn: boolean) => void;
}

/** The sheet in which a tenant logs in. It lies over the screen at whose end it stands. */
export const PocLoginModal = ({ isOpen, onClose }: PocLoginModalProps) => {
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  const isLoggedIn = useRef(false);
  return (
    <DraggableBottomSheet
      ref={sheet}
      adjustHeightBasedOnKeyboard
      isModalOpen={isOpen}
      onModalClose={() => {
        onClose(isLoggedIn.current);
        isLoggedIn.current = false;
      }}
      useBottomInset
    >
      <ScrollView keyboardShouldPersistTaps="handled" testID={LOGIN_MODAL_IDS.MODAL_CONTAINER}>
        <LoginForm
          onLoggedIn={() => {
            isLoggedIn.current = true;
            sheet.current?.closeModal();
          }}
        />
      </ScrollView>
    </DraggableBottomSheet>
  );
};
