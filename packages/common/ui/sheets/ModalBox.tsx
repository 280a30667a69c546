/*
 * Keeps one bottom panel mounted and fills it anew for each opening. `openModal` stores the
 * options twice: in a ref, which the closing callback reads at once, and in state, which draws
 * `BoxLayers`. `useSheet` runs the opening and closing and reports back through `onOpened` and
 * `onClosed`, where the options are cleared, the tab bars are given back and the opener is told.
 * Sealing and container styles are kept apart from the options and outlast an opening.
 */
import type { Ref, RefObject } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid, isIos } from '../../platform/platform';
import { getHeight } from '../theme/dimensions';
import { ScreenInsets } from '../theme/ScreenInsets';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { DragHandle } from './DragHandle';
import { TAB_BAR_HIDDEN_FROM, hideShowTab, hideShowTabOnModalOpen } from './hostTabBar';
import type { ModalBoxHandle, ModalBoxOpening, RenderFunction } from './modalBoxFunctions';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetGrip } from './SheetGrip';
import { SheetPanel } from './SheetPanel';
import { SheetWindow } from './SheetWindow';
import type { SheetState } from './useSheet';
import { useSheet } from './useSheet';

interface ModalBoxProps {
  ref?: Ref<ModalBoxHandle>;
  /** Whether the pay-on-credit screen lies under the box: there the host's tab bar gives way to it. */
  isOverPayOnCredit?: () => boolean;
}

interface BoxLayersProps {
  sheet: SheetState;
  options: ModalBoxOpening;
  isSealed: boolean;
  containerStyles: StyleProp<ViewStyle>;
  onPressOutside: (() => void) | undefined;
}

const CLOSE_DISTANCE = 150;
/**
 * Content over the backdrop makes this the least opacity as well as the full one, so the backdrop
 * no longer varies between the two.
 */
const BACKDROP_OPACITY = 0.9;

/**
 * Stands in before the first opening and after a close, when the options are empty.
 */
const noContent: RenderFunction = () => null;

/** The host's bar comes back also when another screen lies under the box by now. */
const showTabBar = (mayHaveHidden: RefObject<boolean>): void => {
  // Runs both on closing and on unmounting. The flag is cleared afterwards, so the second run does
  // nothing.
  if (mayHaveHidden.current) hideShowTab(false, TAB_BAR_HIDDEN_FROM.MODAL_BOX);
  mayHaveHidden.current = false;
};

/** Draws a render function as a component of its own, so that it may use hooks. */
const Rendered = ({ by }: { by: RenderFunction }) => by();

/**
 * The three header functions are called as plain functions, so a hook inside one would belong to
 * this component; only `renderedComponent` is drawn as a component of its own. A sealed box gets
 * no grip, and thus no default handle either: its header shows only if one was given.
 */
const BoxLayers = ({ sheet, options, isSealed, containerStyles, onPressOutside }: BoxLayersProps) => {
  const header = options.headerComponent?.();
  const modalHeader = options.modalHeaderComponent?.();
  const overBackdrop = options.backgroundTopComponent?.();
  const Container = isAndroid() && !options.disableSafeArea ? SafeAreaView : View;

  return (
    <Container style={styles.container}>
      <SheetBackdrop
        minOpacity={overBackdrop ? BACKDROP_OPACITY : 0}
        opacity={BACKDROP_OPACITY}
        sheet={sheet}
        style={overBackdrop ? styles.fixedBackdrop : [styles.backdrop, options.customBackgroundStyles]}
        onPress={onPressOutside}
      />
      {overBackdrop && (
        <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          {overBackdrop}
        </View>
      )}
      <SheetPanel
        sheet={sheet}
        style={[
          styles.panel,
          { maxHeight: (options.showFullScreen ? 1 : 0.9) * getHeight() },
          modalHeader ? styles.overflowing : styles.clipped,
          options.showDarkTheme && styles.dark,
          containerStyles,
          options.isHeaderOwerFlow && styles.overflowing,
          options.headerStyle,
        ]}
      >
        {modalHeader}
        {isSealed ? (
          header && <View style={options.panGestureHeaderStyles}>{header}</View>
        ) : (
          <SheetGrip
            bounces
            closeDistance={CLOSE_DISTANCE}
            distanceWhenTaken={isIos() ? CLOSE_DISTANCE + 1 : 0}
            sheet={sheet}
            style={[styles.strip, options.panGestureHeaderStyles]}
          >
            {header || (
              <DragHandle color={options.showDarkTheme ? VELTO_COLORS.grey25 : VELTO_COLORS.lightGrey7} />
            )}
          </SheetGrip>
        )}
        <Rendered by={options.renderedComponent ?? noContent} />
      </SheetPanel>
    </Container>
  );
};

/** A bundle's one bottom panel. It is mounted once, and opened through the functions of `modalBoxFunctions`. */
export const ModalBox = ({ ref, isOverPayOnCredit }: ModalBoxProps) => {
  // The key rises by one with each opening, so `BoxLayers` mounts afresh and no state of the
  // former content survives. Closing empties the options but keeps the key.
  const [{ key, options }, setBox] = useState<{ key: number; options: ModalBoxOpening }>({
    key: 0,
    options: {},
  });
  // Set once the sheet reports that it is open, and reset by each `openModal`; it only matters for
  // the lock on outside presses.
  const [hasRisen, setRisen] = useState(false);
  // Neither opening nor closing resets this: a sealed box stays sealed until `unsealedModalBox` or
  // `sealedModalBox(false)`.
  const [isSealed, setSealed] = useState(false);
  const [containerStyles, setContainerStyles] = useState<StyleProp<ViewStyle>>();
  // What it was opened with last, also before that is drawn.
  const current = useRef<ModalBoxOpening>({});
  // A ref, so that the cleanup on unmounting reads the latest value and a change draws nothing.
  const mayHaveHiddenTabBar = useRef(false);

  const sheet = useSheet({
    onOpened: () => setRisen(true),
    onClosed: (closer) => {
      // The callbacks are taken out before the ref is cleared, and `onModalClose` is called last.
      // It may therefore open the box again at once: clearing afterwards would wipe the new
      // options.
      const { hideBottomTab, onModalClose } = current.current;
      current.current = {};
      setBox((last) => ({ key: last.key, options: {} }));
      hideBottomTab?.(false);
      showTabBar(mayHaveHiddenTabBar);
      // True for every way of closing other than the handle's own `closeModal`.
      onModalClose?.(closer !== 'caller');
    },
  });
  const { open, close, isOpen } = sheet;

  useImperativeHandle(
    ref,
    () => ({
      // Also works while the box is already open: the former opening's `hideBottomTab` is released
      // with false before the next one is told true, so the bar is not left hidden by options that
      // are gone.
      openModal: (next) => {
        open();
        current.current.hideBottomTab?.(false);
        current.current = next;
        next.hideBottomTab?.(true);
        const hidesNativeTabBar = isAndroid() && Boolean(next.hideNativeTabBar);
        if (hidesNativeTabBar) hideShowTab(true);
        else hideShowTabOnModalOpen(true, isOverPayOnCredit?.() ?? false);
        // Once true it stays so until the bar is given back, even if a later opening on Android
        // does not ask to hide it.
        mayHaveHiddenTabBar.current ||= hidesNativeTabBar || isIos();
        setRisen(false);
        setBox((last) => ({ key: last.key + 1, options: next }));
      },
      // `whenGone` is passed on to the sheet, and the closer "caller" makes `onModalClose` receive
      // false.
      closeModal: (whenGone) => close('caller', whenGone),
      sealedModalBox: (seals = true) => setSealed(seals),
      unsealedModalBox: () => setSealed(false),
      setModalContainerStyles: setContainerStyles,
      isModalBoxOpen: isOpen,
    }),
    [open, close, isOpen, isOverPayOnCredit],
  );
  // Covers a box that is unmounted while still open, when `onClosed` may not have run.
  useEffect(() => () => showTabBar(mayHaveHiddenTabBar), []);

  const { hideModalOnTouchOutside = true, disableOutsideTouch } = options;
  // With both options set, presses outside are ignored while the panel rises and close it
  // afterwards. With `disableOutsideTouch` alone they stay ignored, and `hideModalOnTouchOutside`
  // set to false rules them out in either case.
  const isOutsideLocked =
    disableOutsideTouch && !(options.disableOutsideTouchAfterAnimationComplete && hasRisen);

  return (
    <SheetWindow avoidsKeyboard={isIos()} sheet={sheet}>
      <ScreenInsets>
        <BoxLayers
          key={key}
          containerStyles={containerStyles}
          isSealed={isSealed}
          options={options}
          sheet={sheet}
          onPressOutside={hideModalOnTouchOutside && !isOutsideLocked ? () => close('outside') : undefined}
        />
      </ScreenInsets>
    </SheetWindow>
  );
};

/**
 * `strip` lies over the top 50 of the panel without taking up room, so the content starts beneath
 * it at the very top; its `zIndex` keeps it reachable for the drag. In the panel's style list
 * `overflowing` can come a second time, after the container styles, to win over `clipped`.
 */
const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { backgroundColor: VELTO_COLORS.black },
  fixedBackdrop: { backgroundColor: VELTO_COLORS.black0 },
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  clipped: { overflow: 'hidden' },
  overflowing: { overflow: 'visible' },
  dark: { backgroundColor: VELTO_COLORS.black2 },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 50, zIndex: 1 },
});
