/*
 * Shows content in a dark sheet with a scrolling middle, a fixed footer, and an optional badge and
 * overlay. `visible` opens and closes the sheet from outside, while each way its reader can close
 * it calls `close` with a word for the cause. Those all end in `onClosed`, which tells the parent
 * unless the parent itself was the cause. The window stays up until the phase is "closed", so the
 * sheet has time to leave. A parent that wants to open it again has to lower `visible` first.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetStage } from '@tavreno/common/ui/sheets/SheetStage';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { COLUMN_GRADIENT } from './planGradients';
import { PREMIUM_PLAN_IMAGES } from './PREMIUM_PLAN_IMAGES';
import { PullToCloseScrollView } from './PullToCloseScrollView';

export interface PlanSheetHandle {
  /** As if its reader had closed it. What follows the sheet begins in `whenGone`. */
  close: (whenGone?: () => void) => void;
}

export interface PlanSheetProps {
  ref?: Ref<PlanSheetHandle>;
  /**
   * Lowering it closes the sheet. After the reader has closed it, the parent should lower it in
   * `onClose`: the effect below runs on a change, so a value that stays true doesn't open the
   * sheet again.
   */
  visible: boolean;
  /** Once its reader has closed it. */
  onClose: () => void;
  /** Stays in sight below the content. */
  footer?: ReactNode;
  /** Stands over the upper border. */
  badge?: ReactNode;
  /** Lies over everything. The back button closes it first. */
  overlay?: { readonly view: ReactNode; readonly close: () => void };
  /**
   * Set on the gradient panel, not on the window around it.
   */
  testID?: string;
  children: ReactNode;
}

/** The dark sheets about the plan: a pull, the cross, a press beside them and the back button close them. */
export const PlanSheet = ({
  ref,
  visible,
  onClose,
  footer,
  badge,
  overlay,
  testID,
  children,
}: PlanSheetProps) => {
  const { bottom } = useDeviceInsets();
  const sheet = useSheet({
    // A parent that lowered `visible` knows of the closing already, so it isn't told again. The
    // other causes, "button", "back", "outside" and "drag", reach `onClose`.
    onClosed: (closer) => {
      if (closer !== 'caller') onClose();
    },
  });
  const { open, close } = sheet;
  // Passes "button" as the cause, as the cross does, so that `onClose` runs and the parent's
  // `visible` can follow.
  useImperativeHandle(ref, () => ({ close: (whenGone) => close('button', whenGone) }), [close]);
  // Runs on mounting as well, so a sheet that starts out hidden gets a `close` before it was ever
  // opened.
  useEffect(() => {
    if (visible) open();
    else close();
  }, [visible, open, close]);

  // Serves the back button and the escape gesture. With an overlay up, the first call takes that
  // away and the sheet stays; the next one closes the sheet.
  const goBack = (): void => {
    if (overlay) overlay.close();
    else close('back');
  };

  // The panel may take up 0.9 of the height, so 720 of 800. The bottom inset is added to its
  // padding: an inset of 34 gives 50. The cross follows the scroll view so that it is drawn above
  // the content, and the badge lies outside the gradient, whose hidden overflow would cut it off.
  return (
    <ModalWindow onClose={goBack} statusBarTranslucent transparent visible={sheet.phase !== 'closed'}>
      <SheetStage avoidsKeyboard onEscape={goBack}>
        <SheetBackdrop onPress={() => close('outside')} sheet={sheet} style={styles.backdrop} />
        <SheetPanel
          sheet={sheet}
          style={[badge ? styles.underBadge : null, { maxHeight: 0.9 * getHeight() }]}
        >
          <Gradient
            colors={COLUMN_GRADIENT.MODAL_COLORS}
            locations={[0, 0.9]}
            style={[styles.panel, { paddingBottom: 16 + bottom }]}
            testID={testID}
          >
            <View style={styles.curves}>
              <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={[styles.curve, styles.lowCurve]} />
              <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={[styles.curve, styles.highCurve]} />
            </View>
            <PullToCloseScrollView
              closeModal={() => close('drag')}
              contentContainerStyle={styles.content}
              useThresholdToClose
            >
              {children}
            </PullToCloseScrollView>
            {footer}
            <PressArea
              accessibilityLabel="Close"
              hitSlop={10}
              onPress={() => close('button')}
              style={styles.cross}
              testID="planSheetClose"
            >
              <X color={COLORS.white} size={13} />
            </PressArea>
          </Gradient>
          {badge ? <View style={styles.badge}>{badge}</View> : null}
        </SheetPanel>
        {overlay?.view}
      </SheetStage>
    </ModalWindow>
  );
};

const RADIUS = 30;

/**
 * `flexShrink` lets the panel give way at its greatest height, so long content scrolls and the
 * footer stays in sight. The curves and the badge take no touches, which pass through to what lies
 * beneath.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  curves: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  curve: { position: 'absolute', width: 250, height: 200 },
  lowCurve: { bottom: -90, left: -90, transform: [{ rotate: '32deg' }] },
  highCurve: { top: -90, right: -90, transform: [{ rotate: '22deg' }] },
  content: { paddingTop: 28, paddingHorizontal: 25, paddingBottom: 16 },
  cross: {
    position: 'absolute',
    top: 15,
    right: 15,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  underBadge: { paddingTop: 35 },
  badge: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'none' },
});
