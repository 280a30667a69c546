import { useEffect, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/** What follows the sheet, such as a route or another sheet, begins in `whenGone`. */
export type CloseSheet = (whenGone?: () => void) => void;

interface InsuranceModalWrapperProps {
  ref?: Ref<{ close: CloseSheet }>;
  children: ReactNode;
  /** Once the sheet is gone, whoever closed it. */
  onClose: () => void;
  visible?: boolean;
}

const CLOSE_DISTANCE = 80;

/** The sheet of all that concerns a policy. */
export const InsuranceModalWrapper = ({
  ref,
  children,
  onClose,
  visible = false,
}: InsuranceModalWrapperProps) => {
  const { bottom } = useDeviceInsets();
  const sheet = useSheet({ onClosed: onClose });
  const { open, close } = sheet;
  useImperativeHandle(ref, () => ({ close: (whenGone) => close('button', whenGone) }), [close]);
  useEffect(() => {
    if (visible) open();
    else close();
  }, [visible, open, close]);
  return (
    <SheetWindow sheet={sheet}>
      <DarkLook value>
        <SheetBackdrop onPress={() => close('outside')} sheet={sheet} style={styles.backdrop} />
        <SheetPanel sheet={sheet} style={[styles.panel, { maxHeight: 0.9 * getHeight() }]}>
          <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet}>
            <DragHandle color={VELTO_COLORS.white35} />
          </SheetGrip>
          <ScrollView
            bounces={false}
            contentContainerStyle={{ paddingBottom: 24 + bottom }}
            style={styles.content}
          >
            {children}
          </ScrollView>
        </SheetPanel>
      </DarkLook>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.black75 },
  panel: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ROLES.dark.card,
    overflow: 'hidden',
  },
  content: { flexGrow: 0, flexShrink: 1 },
});
