/*
 * Wraps its children in a draggable bottom sheet with a scrolling body, so that the sheets of the
 * shop share the same paddings and keyboard behaviour. The handle of the sheet is passed through
 * to the caller, who can then ask whether it is open and close it.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { PAGE_SIDE } from './sectionStyles';

interface ShopSheetProps {
  /**
   * Needed by callers that close the sheet themselves, as TpPackageDropOffNudge does.
   */
  ref?: Ref<DraggableBottomSheetHandle>;
  /** Holds a field. */
  adjustHeightBasedOnKeyboard?: boolean;
  children: ReactNode;
}

/** A sheet of the shop: all of its route, and no higher than the window. */
export const ShopSheet = ({ ref, adjustHeightBasedOnKeyboard, children }: ShopSheetProps) => {
  const { bottom } = useDeviceInsets();
  // The bottom inset is added to the padding so that the last line can scroll clear of the
  // device's edge: an inset of 34 gives 58. With "handled", a tap on a button while the keyboard
  // is up reaches that button instead of just closing the keyboard.
  return (
    <DraggableBottomSheet ref={ref} adjustHeightBasedOnKeyboard={adjustHeightBasedOnKeyboard}>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
    </DraggableBottomSheet>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: 8, paddingHorizontal: PAGE_SIDE } });
