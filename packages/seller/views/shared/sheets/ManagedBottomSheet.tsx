/*
 * Draws the one sheet that the queue has made current, with its backdrop, handle and content. A
 * swipe, a press outside and the queue's own `onCloseModal` all end in the same `useSheet`, which
 * calls `onClose` when the sheet has closed. That is the queue's signal to bring the next one.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ManagedSheetHandle, SheetRequest } from './createSheetQueue';

interface ManagedBottomSheetProps extends SheetRequest {
  ref: Ref<ManagedSheetHandle>;
  children: ReactNode;
}

const CLOSE_DISTANCE = 80;

export const ManagedBottomSheet = ({
  ref,
  children,
  isModalVisible = true,
  enableScrollUp = false,
  customStyle,
  showDraggable = true,
  isSwipeable = true,
  isLandscape = false,
  onClose,
}: ManagedBottomSheetProps) => {
  const { bottom } = useDeviceInsets();
  const sheet = useSheet({ isOpen: isModalVisible, onClosed: onClose });
  // The queue closes the sheet through this handle, so that it slides out instead of vanishing.
  useImperativeHandle(ref, () => ({ onCloseModal: () => sheet.close() }), [sheet]);
  const grip = { sheet, closeDistance: CLOSE_DISTANCE, enabled: isSwipeable };
  // Without the handle a sheet can still be swiped by its content, unless that scrolls.
  const handle = showDraggable && <DragHandle />;
  // Scrolling content stays outside the grip, since one downward drag can't both scroll it and
  // pull the sheet away. The panel takes up to nine tenths of the height, 720 of 800, but
  // `customStyle` comes last and may change that.
  return (
    <SheetWindow avoidsKeyboard sheet={sheet}>
      <SheetBackdrop
        onPress={() => sheet.close('outside')}
        opacity={0.54}
        sheet={sheet}
        style={styles.backdrop}
      />
      <SheetPanel
        sheet={sheet}
        style={[styles.panel, { maxHeight: 0.9 * getHeight() }, isLandscape && styles.landscape, customStyle]}
      >
        {enableScrollUp ? (
          <>
            <SheetGrip {...grip}>{handle}</SheetGrip>
            <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scroller}>
              {children}
            </ScrollView>
          </>
        ) : (
          <SheetGrip {...grip} holdsContent>
            {handle}
            {children}
          </SheetGrip>
        )}
        <View style={{ height: bottom }} />
      </SheetPanel>
    </SheetWindow>
  );
};

/**
 * The scroller is as tall as its content until the panel reaches its greatest height. Then it
 * shrinks and scrolls.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#000000' },
  panel: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
  },
  // As wide as a phone that stands.
  landscape: { alignSelf: 'center', maxWidth: 480 },
  scroller: { flexGrow: 0, flexShrink: 1 },
});
