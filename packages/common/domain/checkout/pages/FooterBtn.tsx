/*
 * Draws the bar with the pay button at the foot of a page and writes the amount on it. The variant
 * can add a note above, terms beneath, or put its own button in place of CheckoutButton. A page
 * refuses a press through the ref: startVibration runs the shared value shake through its steps,
 * and the animated style turns that into a sideways shift.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { vibrate } from '../../../platform/vibrate';
import { useIsKeyboardVisible } from '../../../ui/screens/useIsKeyboardVisible';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings, COURRENCY } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutButton, type CheckoutButtonProps } from './CheckoutButton';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { useDearerOrder } from './useDearerOrder';
import { usePayableAmount } from './usePayableAmount';

export interface FooterBtnHandle {
  /** Refuses a press. */
  startVibration: () => void;
}

interface FooterBtnProps extends Omit<CheckoutButtonProps, 'style'> {
  /** Of the box that shakes. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<FooterBtnHandle>;
  /** Beneath the button. */
  children?: ReactNode;
}

/**
 * Four of these make up one shake, 400 ms in all.
 */
const STEP = { duration: 100, easing: Easing.linear };

/** 0 and 2 are the ends of a shake, 1 its middle: to the right, then to the left. */
const getVibrationTranslation = (shake: number): number => {
  'worklet';
  // 0 gives no shift. On the way to 1 it peaks at 8 and has come back to about 5.7; at 2 it is -8.
  return 8 * Math.sin(shake * Math.PI * 0.75);
};

/** What the payment costs, on the button that pays it. */
export const FooterBtn = ({ style, title, ref, children, ...button }: FooterBtnProps) => {
  const { PayNote, PayTerms, PayButton = CheckoutButton } = useCheckoutVariant().getPages();
  const price = formatPriceWithCommas(usePayableAmount());
  const dearer = useDearerOrder();
  const { bottom } = useSafeAreaInsets();
  // Whether the button is the lowest thing in the bar, which then needs more room beneath it.
  const isLast = !children && !PayTerms;
  const isKeyboardVisible = useIsKeyboardVisible();
  const shake = useSharedValue(0);
  // Runs as a worklet, so the shake moves without rendering the component again.
  const shaken = useAnimatedStyle(() => ({
    transform: [{ translateX: getVibrationTranslation(shake.get()) }],
  }));

  useImperativeHandle(
    ref,
    () => ({
      startVibration: () => {
        // A shake that still runs is stopped, so that a second refusal starts anew.
        cancelAnimation(shake);
        vibrate();
        // The first step to 0 brings back a button that was stopped midway, instead of letting it
        // jump.
        shake.set(
          withSequence(withTiming(0, STEP), withTiming(1, STEP), withTiming(2, STEP), withTiming(0, STEP)),
        );
      },
    }),
    [shake],
  );

  // With an inset of 34 the space beneath is 59 for a lone button and 46 with something under it;
  // above the keyboard it is 12, without the inset. A given title wins over the price, and an
  // empty price leaves the button without text rather than with a bare currency sign. testID
  // stands after the spread, so a caller's own doesn't replace it.
  return (
    <View>
      {PayNote && <PayNote />}
      <View style={[styles.bar, { paddingBottom: isKeyboardVisible ? 12 : (isLast ? 25 : 12) + bottom }]}>
        <Animated.View style={[shaken, style]}>
          <PayButton
            // It pays something else now: a second tap on the old sum doesn't count for the new one.
            key={dearer?.total}
            {...button}
            testID="checkout_pay"
            title={title ?? (price && `${checkoutStrings.pay} ${COURRENCY.ruppee}${price}`)}
          />
        </Animated.View>
        {PayTerms && <PayTerms />}
        {children}
      </View>
    </View>
  );
};
FooterBtn.displayName = 'FooterBtn';

const styles = StyleSheet.create({
  bar: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: COLORS.paleGrey14,
    backgroundColor: COLORS.white,
  },
});
