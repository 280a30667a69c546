/*
 * Wraps content in a full-screen window that closes by a downward drag, the back button or an
 * escape. All of these go through `useSheet`, whose phase decides how long the window stays, and
 * the parent hears of it once the sheet has closed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ModalProps } from 'react-native';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetStage } from '@tavreno/common/ui/sheets/SheetStage';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';

interface DragDownModalWrapperProps extends Omit<ModalProps, 'onRequestClose'> {
  visible: boolean;
  children: ReactNode;
  /** The user has dragged the content away, or gone back. */
  onRequestClose: () => void;
}

const CLOSE_DISTANCE = 100;

/** A window as large as the screen, whose content can be dragged out of it. */
export const DragDownModalWrapper = ({
  visible,
  children,
  onRequestClose,
  ...rest
}: DragDownModalWrapperProps) => {
  const sheet = useSheet({
    isOpen: visible,
    // When the parent itself sets `visible` to false the closer is `caller`, and telling it again
    // would be an echo.
    onClosed: (closer) => {
      if (closer !== 'caller') onRequestClose();
    },
  });
  const goBack = (): void => sheet.close('back');
  // Follows the phase, not `visible`, so the window remains until the content has finished sliding
  // out.
  return (
    <ModalWindow {...rest} onClose={goBack} visible={sheet.phase !== 'closed'}>
      <SheetStage onEscape={goBack}>
        <SheetPanel sheet={sheet} style={styles.fill}>
          <SheetGrip
            bounces
            holdsContent
            staysWhenRising
            closeDistance={CLOSE_DISTANCE}
            sheet={sheet}
            style={styles.fill}
          >
            {children}
          </SheetGrip>
        </SheetPanel>
      </SheetStage>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
