/*
 * Shows its children in a dark bottom sheet that a parent opens and closes through the reference.
 * `useSheet` holds the state: `openModal` notes the current route and opens, and while the phase
 * is anything but closed, two effects listen for the back button and for navigation. The ways out
 * that are wired here (caller, back, outside, leaving) go through the same `close` with their
 * reason, and `onModalClose` follows from `onClosed`. Once closed, nothing is drawn, so the
 * children lose their state.
 */
import type { ReactNode, Ref } from 'react';
import { use, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { onBackPress } from '@tavreno/common/platform/backButton';
import { Dragger } from '@tavreno/common/ui/sheets/Dragger';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetStage } from '@tavreno/common/ui/sheets/SheetStage';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { POC_DEFAULT_VALUES, type PocModalLook } from './POC_DEFAULT_VALUES';

export interface PocModalHandle {
  openModal: () => void;
  /** What follows the sheet, such as a route or another sheet, begins in `whenGone`. */
  closeModal: (whenGone?: () => void) => void;
  /**
   * Turns false as soon as closing begins, while the sheet may still be sliding out.
   */
  isModalBoxOpen: () => boolean;
}

/**
 * `extraView` is left out of `PocModalLook` because the defaults hold it as a render function,
 * while here it is a ready node.
 */
interface PocModalProps extends Partial<PocModalLook> {
  ref?: Ref<PocModalHandle>;
  children: ReactNode;
  /** Stands between the header and the content. */
  customHeader?: ReactNode;
  /** Lies behind all that the sheet holds. */
  extraView?: ReactNode;
  /** Once the sheet is gone, whoever closed it. */
  onModalClose?: () => void;
}

/**
 * How far down the finger must drag the grip: with 100, a drag of 120 closes the sheet and one of
 * 60 lets it stay.
 */
const CLOSE_DISTANCE = 100;

/** The dark sheet of paying rent, over all of the view in which it stands. It is opened by its reference. */
export const PocModal = ({
  ref,
  children,
  customHeader,
  extraView,
  onModalClose,
  ...look
}: PocModalProps) => {
  // A prop passed as an explicit `undefined` overwrites its default here, so callers should leave
  // out what they don't want to set.
  const options = { ...POC_DEFAULT_VALUES, ...look };
  const { closeOnAndroidBack, closeOnNavigate, runBackHandler, showHeader } = options;
  // Undefined outside a navigation container. The sheet still works there, but no route change
  // closes it.
  const navigator = use(NavigationContainerRefContext);
  const insets = useDeviceInsets();
  // A ref, since noting the route needs no new render and the listener below must read the latest
  // value.
  const openedOver = useRef<string>(undefined);
  const sheet = useSheet({ onClosed: () => onModalClose?.() });
  const { open, close, isOpen, phase } = sheet;

  useImperativeHandle(
    ref,
    () => ({
      openModal: () => {
        // Noted on each opening, also when the sheet is open already, so new content belongs to
        // the route over which it was asked for.
        openedOver.current = navigator?.getCurrentRoute()?.key;
        open();
      },
      closeModal: (whenGone) => close('caller', whenGone),
      isModalBoxOpen: isOpen,
    }),
    [open, close, isOpen, navigator],
  );

  // Still true during the slide out, so the back button stays taken until the sheet is really
  // gone.
  const isOnScreen = phase !== 'closed';
  useEffect(() => {
    if (!isOnScreen || !runBackHandler) return undefined;
    return onBackPress(() => {
      if (closeOnAndroidBack) close('back');
      // The press counts as handled even when it may not close the sheet; otherwise it would go on
      // to the screen beneath.
      return true;
    });
  }, [isOnScreen, runBackHandler, closeOnAndroidBack, close]);

  useEffect(() => {
    if (!isOnScreen || !closeOnNavigate) return undefined;
    return navigator?.addListener('state', () => {
      // The state also changes when a route merely gets new params. Comparing keys closes the
      // sheet only when another route has become the current one.
      if (navigator.getCurrentRoute()?.key !== openedOver.current) close('leaving');
    });
  }, [isOnScreen, closeOnNavigate, navigator, close]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isOnScreen) return null;
  const header = showHeader && (
    <View style={styles.header}>
      <Dragger color={VELTO_COLORS.white35} containerStyle={styles.handle} />
    </View>
  );
  // The panel grows with its content up to nine tenths of the height that `getHeight` gives, so
  // 720 of 800. With `allowMaxHeight` off it needs a `fixedHeight`, whose default is 0. The grip
  // wraps the header if there is one; without it, an empty strip lies over the top of the content.
  return (
    <DarkLook value>
      <SheetStage
        avoidsKeyboard={options.keyboardAware}
        onEscape={closeOnAndroidBack ? () => close('back') : undefined}
      >
        <SheetBackdrop
          sheet={sheet}
          style={styles.backdrop}
          onPress={options.closeOnPressOutside ? () => close('outside') : undefined}
        />
        <SheetPanel
          sheet={sheet}
          style={[
            styles.panel,
            { backgroundColor: options.backgroundColor, maxHeight: 0.9 * getHeight() },
            !options.allowMaxHeight && { height: options.fixedHeight },
          ]}
        >
          <View pointerEvents="none" style={styles.behind}>
            {extraView}
          </View>
          {options.enableGestureHandler && (showHeader || options.forceHeaderHeightNotZero) ? (
            <SheetGrip
              closeDistance={CLOSE_DISTANCE}
              sheet={sheet}
              style={[styles.grip, !showHeader && styles.overContent]}
            >
              {header}
            </SheetGrip>
          ) : (
            header
          )}
          {customHeader}
          <View style={styles.content}>{children}</View>
          {options.useBottomInset && <View style={{ height: insets.bottom }} />}
        </SheetPanel>
      </SheetStage>
    </DarkLook>
  );
};

/**
 * `behind` repeats the panel's radius of 32 and clips, so that `extraView` doesn't stick out at
 * the corners. The grip needs its `zIndex` because the content is drawn after it and would
 * otherwise cover the strip. `flexShrink` lets long content give way to the panel's maximum
 * height.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.black75 },
  panel: {
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    boxShadow: '0px -2px 10px rgba(0, 0, 0, 0.2)',
  },
  behind: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    overflow: 'hidden',
  },
  grip: { minHeight: 20, zIndex: 1 },
  overContent: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: {
    width: '100%',
    minHeight: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  handle: { width: scale(20), height: scale(10), marginVertical: 12, paddingTop: 0, paddingBottom: 0 },
  content: { width: '100%', flexShrink: 1 },
});
