/*
 * Frames the content of a listing's sheet: a scrolling area, an optional footer beneath it and
 * room for the device's bottom inset. A large sheet has a fixed height, while any other grows with
 * its content up to a limit.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ListingSheetProps {
  ref?: Ref<DraggableBottomSheetHandle>;
  children: ReactNode;
  /** Stays in sight while the rest scrolls. */
  footer?: ReactNode;
  /** Always as high as it can be. */
  isLarge?: boolean;
  /** Goes back itself. By default the sheet does. */
  onModalClose?: () => void;
  testID: string;
}

/** A route of its own about one listing. */
export const ListingSheet = ({
  ref,
  children,
  footer,
  isLarge = false,
  onModalClose,
  testID,
}: ListingSheetProps) => {
  const { bottom } = useDeviceInsets();
  // For a height of 800 a large sheet is 680 high, and the content of any other stops at 680 - 40
  // = 640.
  const height = 0.85 * getHeight();
  return (
    <DraggableBottomSheet
      ref={ref}
      adjustHeightBasedOnKeyboard
      backgroundColor={ROLES.light.card}
      draggerColor={ROLES.light.line}
      fixedHeight={isLarge ? height : undefined}
      onModalClose={onModalClose}
    >
      <View
        style={[isLarge ? styles.fill : { maxHeight: height - 40 }, { paddingBottom: bottom }]}
        testID={testID}
      >
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          style={isLarge ? styles.fill : styles.scroller}
        >
          {children}
        </ScrollView>
        {footer}
      </View>
    </DraggableBottomSheet>
  );
};

/**
 * Without growth a short content keeps the sheet low; with shrinkage a long one scrolls instead of
 * pushing the footer out.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { rowGap: 16, paddingHorizontal: 16, paddingBottom: 20 },
});
