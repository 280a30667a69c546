/*
 * Shows its children in a modal window next to the view that opened it. The anchor is measured
 * after the first render, and the plane appears once its frame is known; until then only the close
 * area is there. From that frame placeBy works out which edges to hold on to and how large the
 * plane may grow.
 */
import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type AccessibilityRole } from 'react-native';
import { isInLowerHalf, type Frame } from '@tavreno/common/ui/coachMarks/introBoxGeometry';
import { measure } from '@tavreno/common/ui/coachMarks/measure';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { windowMetrics } from '@tavreno/common/ui/theme/metrics';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface AnchoredWindowProps {
  anchor: RefObject<View | null>;
  onClose: () => void;
  accessibilityRole?: AccessibilityRole;
  children: ReactNode;
}

interface Place {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  maxWidth: number;
  maxHeight: number;
}

const GAP = 8;

/** From the anchor into the larger part of the window, and never beyond it. */
export const placeBy = (anchor: Frame): Place => {
  const { width, height } = windowMetrics();
  const [end, foot] = [anchor.x + anchor.width, anchor.y + anchor.height];
  // Counted from the window's right edge. An anchor that ends at 410 in a window 400 wide would
  // give -10, so GAP keeps it at 8.
  const right = Math.max(GAP, width - end);
  const left = Math.max(GAP, anchor.x);
  // In a window of 400 by 800, an anchor at x 340, y 100, 40 wide and high, ends at 380, past the
  // middle: right 20, maxWidth 372, and below it top 140, maxHeight 652.
  return {
    ...(end > width / 2 ? { right, maxWidth: width - right - GAP } : { left, maxWidth: width - left - GAP }),
    ...(isInLowerHalf(anchor, { width, height })
      ? { bottom: height - anchor.y, maxHeight: anchor.y - GAP }
      : { top: foot, maxHeight: height - foot - GAP }),
  };
};

/** A small plane over the screen, beside what has opened it. A press elsewhere closes it. */
export const AnchoredWindow = ({ anchor, onClose, accessibilityRole, children }: AnchoredWindowProps) => {
  const [frame, setFrame] = useState<Frame>();
  useEffect(() => {
    // Measured once for each anchor ref, so the plane does not follow an anchor that moves later.
    if (anchor.current) void measure(anchor.current).then(setFrame);
  }, [anchor]);
  return (
    <ModalWindow animationType="fade" onClose={onClose} statusBarTranslucent transparent>
      <CloseArea onPress={onClose} />
      {frame && (
        <View accessibilityRole={accessibilityRole} style={[styles.plane, placeBy(frame)]}>
          {children}
        </View>
      )}
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  plane: {
    position: 'absolute',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
});
