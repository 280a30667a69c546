/*
 * Draws the in-app toast from the `toastV1` record and asks for it to be hidden when its time is
 * up. `ToastView` owns the timer and hands the drawn toast to `OnTop`, so it also lies over open
 * windows. The inner `Toast` places it at the top or bottom and handles its button.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOut, useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaInsetsContext, initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from '../../platform/platform';
import { Touchable } from '../buttons/Touchable';
import { useKeyboardCover } from '../sheets/useKeyboardCover';
import { BaseText } from '../text/BaseText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { OnTop } from '../topLayer/OnTop';
import { TOAST_POSITIONS } from './toastActions';
import type { ToastState } from './toastV1';
import { toastViewStyles } from './toastViewStyles';

interface ToastViewProps {
  /** The bundle's `toastV1`. */
  toast: ToastState;
  /** Dispatches `hideToastComponent()`. */
  onHide: () => void;
}

/** From the edge of what the system's bars leave free. */
const DISTANCE = 50;

const Toast = ({ toast, onHide }: ToastViewProps) => {
  // Without a provider the context is null and the insets measured at launch stand in; without
  // those, 0 is added below. A top inset of 44 puts the toast at 50 + 44 = 94.
  const insets = use(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets;
  const isAtTop = toast.position === TOAST_POSITIONS.TOP;
  const { view, cover, onLayout } = useKeyboardCover(!isAtTop);
  // The shift sits on a view of its own, because the toast's entering animation sets a transform
  // too.
  const aboveKeyboard = useAnimatedStyle(() => ({ transform: [{ translateY: -cover.get() }] }));

  const press = (): void => {
    // Its button may show the next toast.
    onHide();
    // Must follow `onHide()`: the other way round, hiding would reset the toast that this handler
    // has just shown.
    toast.handlePressRightBtn?.();
  };

  // The two full-size views let touches through to the screen beneath; only the toast itself takes
  // them.
  return (
    <View ref={view} onLayout={onLayout} pointerEvents="box-none" style={styles.layer}>
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, aboveKeyboard]}>
        <Animated.View
          accessibilityLiveRegion="polite"
          entering={isAtTop ? FadeInUp : FadeInDown}
          exiting={FadeOut}
          style={[
            toastViewStyles.container,
            toast.showBtnAtRight && toastViewStyles.pContainer,
            isAtTop ? { top: DISTANCE + (insets?.top ?? 0) } : { bottom: DISTANCE + (insets?.bottom ?? 0) },
            toast.containerStyle,
          ]}
        >
          <BaseText look={styles.message} style={toast.textStyle}>
            {toast.message}
          </BaseText>
          {toast.showBtnAtRight && (
            <Touchable onPress={press} style={styles.button}>
              <BaseText look={styles.buttonText} style={toastViewStyles.rightBtnText}>
                {toast.rightBtnText}
              </BaseText>
            </Touchable>
          )}
        </Animated.View>
      </Animated.View>
    </View>
  );
};

/** The toast inside the app. Each bundle that has one mounts it once; it lies over everything, and goes by itself. */
export const ToastView = ({ toast, onHide }: ToastViewProps) => {
  // The timer calls the latest `onHide` without depending on it, so a parent that passes a new
  // function on each render does not restart the time.
  const hide = useEffectEvent(onHide);

  // Every toast is a new record, so the next one has its whole time.
  useEffect(() => {
    if (!toast.isVisible) return undefined;
    // `accessibilityLiveRegion` works on Android only, so iOS has to be told to read the text out.
    if (isIos()) AccessibilityInfo.announceForAccessibility(toast.message);
    const timer = setTimeout(() => hide(), toast.longTimeToast || toast.showBtnAtRight ? 3500 : 2000);
    // Runs when the record changes or the view goes; otherwise the old toast's timer would hide
    // the next one early.
    return () => clearTimeout(timer);
  }, [toast]);

  return <OnTop>{toast.isVisible ? <Toast toast={toast} onHide={onHide} /> : null}</OnTop>;
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: toastViewStyles.container.zIndex },
  message: { flexShrink: 1, color: VELTO_COLORS.white, fontSize: 14, fontFamily: FONTS.appFont },
  button: { marginLeft: 16 },
  buttonText: { fontFamily: FONTS.appFontMedium },
});
