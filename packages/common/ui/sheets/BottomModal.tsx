import type { ReactNode, Ref } from 'react';
import { use, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Tracker } from '../../frame/analytics/createTracker';
import { EA, EC } from '../../frame/analytics/events';
import { isIos } from '../../platform/platform';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { IosKeyboardSpacer } from './IosKeyboardSpacer';
import { COLORS } from '../theme/COLORS';
import { getHeight } from '../theme/dimensions';
import { DragHandle } from './DragHandle';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetGrip } from './SheetGrip';
import { SheetPanel } from './SheetPanel';
import { SheetWindow } from './SheetWindow';
import { useSheet } from './useSheet';

export interface BottomModalHandle {
  openModal: () => void;
  /**
   * `fromOutside` is handed to `onClose`. What follows the sheet, such as a route or another sheet, begins in
   * `whenGone`.
   */
  closeModal: (fromOutside?: boolean, whenGone?: () => void) => void;
  closeModalExternally: () => void;
  /** Waits so many milliseconds first. */
  scrollToEnd: (delay?: number) => void;
}

interface BottomModalProps {
  ref?: Ref<BottomModalHandle>;
  header?: () => ReactNode;
  content?: () => ReactNode;
  /** Stays under the scrolling content. */
  stickyFooter?: () => ReactNode;
  /** True when it was closed by a press beside it or by the back button. */
  onClose?: (fromOutside: boolean) => void;
  handleSafeArea?: boolean;
  onScroll?: (offsetY: number) => void;
  showScrollHandler?: boolean;
  scrollHandlerStyle?: StyleProp<ViewStyle>;
  /** When false, `onClose` is called before the panel slides out instead of after. */
  closeModalAfterAnimation?: boolean;
  backgroundMinOpacity?: number;
  /** With "ra_tnc" the modal counts as seen. */
  source?: string;
  /** The bundle's own; nothing is counted without it. */
  trackEvent?: Tracker['trackEvent'];
}

const CLOSE_DISTANCE = 150;

/** A white panel that a screen owns: it scrolls, and can be dragged down by its header. */
export const BottomModal = ({
  ref,
  header,
  content,
  stickyFooter,
  onClose = EMPTY_STATE.METHOD,
  handleSafeArea = false,
  onScroll = EMPTY_STATE.METHOD,
  showScrollHandler = true,
  scrollHandlerStyle,
  closeModalAfterAnimation = true,
  backgroundMinOpacity = 0,
  source = '',
  trackEvent,
}: BottomModalProps) => {
  const scrollView = useRef<ScrollView>(null);
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const sheet = useSheet({
    travel: getHeight(),
    reportsFirst: !closeModalAfterAnimation,
    onClosed: (closer) => onClose(closer === 'outside' || closer === 'back'),
  });
  const { open, close } = sheet;

  useImperativeHandle(
    ref,
    () => ({
      openModal: open,
      closeModal: (fromOutside = false, whenGone) => close(fromOutside ? 'outside' : 'caller', whenGone),
      closeModalExternally: () => close('outside'),
      scrollToEnd: (delay = 0) => {
        setTimeout(
          () => requestAnimationFrame(() => scrollView.current?.scrollToEnd({ animated: true })),
          delay,
        );
      },
    }),
    [open, close],
  );

  useEffect(() => {
    if (source === EC.RA_TNC) trackEvent?.(EC.RA_TNC, EA.SECTION_SEEN);
  }, [source, trackEvent]);

  return (
    <SheetWindow sheet={sheet}>
      <SheetBackdrop
        minOpacity={backgroundMinOpacity}
        sheet={sheet}
        style={styles.backdrop}
        onPress={() => close('outside')}
      />
      <SheetPanel sheet={sheet} style={[styles.panel, { maxHeight: 0.9 * getHeight() }]}>
        <SheetGrip
          bounces
          closeDistance={CLOSE_DISTANCE}
          distanceWhenTaken={isIos() ? CLOSE_DISTANCE + 1 : 0}
          sheet={sheet}
          style={[styles.grip, showScrollHandler && styles.handleRoom]}
        >
          {header?.()}
          {showScrollHandler && <DragHandle style={[styles.handle, scrollHandlerStyle]} />}
        </SheetGrip>
        <ScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
        >
          {content?.()}
          <IosKeyboardSpacer />
        </ScrollView>
        {stickyFooter?.()}
        {handleSafeArea && <View style={{ height: bottomInset, backgroundColor: COLORS.white }} />}
      </SheetPanel>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.black90 },
  panel: {
    backgroundColor: COLORS.white,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    overflow: 'hidden',
  },
  grip: { width: '100%' },
  // As high as the handle with its margins, also when no header gives it room.
  handleRoom: { minHeight: 31 },
  handle: { position: 'absolute', top: 0 },
});
