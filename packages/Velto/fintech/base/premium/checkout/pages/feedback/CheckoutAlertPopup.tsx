/*
 * A short-lived alert that a parent opens through a ref instead of props. A call to showError puts
 * the alert in state, which draws it and starts a timer, and the timer puts back the hidden state.
 * A new call replaces the old alert and its timer.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

interface Alert {
  /** Empty hides it. */
  error?: string;
  /** In milliseconds. */
  duration?: number;
  /** From the page's end to the alert's upper edge. */
  bottom?: number;
}

export interface CheckoutAlertPopupHandle {
  /**
   * A call without an argument, or without an error in it, hides the alert.
   */
  showError: (alert?: Alert) => void;
}

/**
 * Holds for an alert that names no duration, in milliseconds.
 */
const SHORTEST = 800;
const NO_ALERT: Alert = { duration: 5000, error: '', bottom: 180 };

/** Says for a moment what is missing before a payment can start. It lies over a page's end. */
export const CheckoutAlertPopup = ({ ref }: { ref: Ref<CheckoutAlertPopupHandle> }) => {
  const [alert, setAlert] = useState(NO_ALERT);
  // The copy makes a new object on each call, so repeating the same alert still reruns the effect
  // and restarts its time. Nothing is merged from NO_ALERT: { error: 'x' } alone stays for 800 ms
  // with an offset of 0.
  useImperativeHandle(ref, () => ({ showError: (told = {}) => setAlert({ ...told }) }), []);
  useEffect(() => {
    if (!alert.error) return undefined;
    const timer = setTimeout(() => setAlert(NO_ALERT), alert.duration ?? SHORTEST);
    // Stops the old timer when the alert changes or the popup unmounts; otherwise it could hide a
    // newer alert too soon.
    return () => clearTimeout(timer);
  }, [alert]);

  if (!alert.error) return null;
  // The top of 100% sets the upper edge at the page's end, and the negative margin lifts it: a
  // bottom of 180 puts it 180 above.
  return (
    <View style={[styles.place, { marginTop: -(alert.bottom ?? 0) }]}>
      <View accessibilityLiveRegion="assertive" role="alert" style={styles.pill} testID="checkout_alert">
        <View style={styles.mark}>
          <BaseText aria-hidden look={styles.sign}>
            !
          </BaseText>
        </View>
        <BaseText look={[TEXT_STYLES.note, styles.text]}>{alert.error}</BaseText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    // The keyboard makes the page shorter, and so lifts it.
    top: '100%',
    left: 16,
    right: 16,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 16,
    borderRadius: 24,
    backgroundColor: COLORS.black2,
    boxShadow: `0 4px 12px ${COLORS.black40}`,
  },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.red6,
  },
  sign: { ...TEXT_STYLES.button, color: COLORS.white },
  text: { flexShrink: 1, color: COLORS.white80 },
});
