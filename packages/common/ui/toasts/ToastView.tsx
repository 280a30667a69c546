import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOut } from 'react-native-reanimated';
import { SafeAreaInsetsContext, initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from '../../platform/platform';
import { Touchable } from '../buttons/Touchable';
import { toastViewStyles } from './toastViewStyles';
import { BaseText } from '../text/BaseText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { TOAST_POSITIONS } from './toastActions';
import type { ToastState } from './toastV1';

interface ToastViewProps {
  /** The bundle's `toastV1`. */
  toast: ToastState;
  /** Dispatches `hideToastComponent()`. */
  onHide: () => void;
}

/** From the edge of what the system's bars leave free. */
const DISTANCE = 50;

/** The toast inside the app. Drawn once, over a bundle's screens; it goes by itself. */
export const ToastView = ({ toast, onHide }: ToastViewProps) => {
  const insets = use(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets;
  const hide = useEffectEvent(onHide);

  // Every toast is a new record, so the next one has its whole time.
  useEffect(() => {
    if (!toast.isVisible) return undefined;
    if (isIos()) AccessibilityInfo.announceForAccessibility(toast.message);
    const timer = setTimeout(() => hide(), toast.longTimeToast || toast.showBtnAtRight ? 3500 : 2000);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast.isVisible) return null;
  const isAtTop = toast.position === TOAST_POSITIONS.TOP;
  return (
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
        <Touchable
          onPress={() => {
            toast.handlePressRightBtn?.();
            onHide();
          }}
          style={styles.button}
        >
          <BaseText look={styles.buttonText} style={toastViewStyles.rightBtnText}>
            {toast.rightBtnText}
          </BaseText>
        </Touchable>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  message: { flexShrink: 1, color: VELTO_COLORS.white, fontSize: 14, fontFamily: FONTS.appFont },
  button: { marginLeft: 16 },
  buttonText: { fontFamily: FONTS.appFontMedium },
});
