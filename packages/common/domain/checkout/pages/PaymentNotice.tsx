/*
 * Shows one line of notice while the checkout is asking, or when the order has become dearer than
 * the price shown, and nothing otherwise. Asking goes first, so the two prices appear only once it
 * has ended.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';
import { formatPriceWithCommas } from './formatPriceWithCommas';
import { useCheckout } from './useCheckout';
import { useDearerOrder } from './useDearerOrder';

interface PaymentNoticeProps {
  /** Nothing stands beneath it. */
  isLast: boolean;
}

/** What the payer has to know of this order before they pay it, or while they wait. */
export const PaymentNotice = ({ isLast }: PaymentNoticeProps) => {
  // The inset counts only when nothing stands beneath the notice: with an inset of 34 the bottom
  // padding becomes 12 + 34 = 46. Otherwise it stays 12.
  const { bottom } = useSafeAreaInsets();
  const isAsking = useCheckout('getIsAsking');
  const dearer = useDearerOrder();
  if (!isAsking && !dearer) return null;
  // After the return above, a notice that isn't asking has a dearer order. `!dearer` is repeated
  // below because the compiler doesn't carry that link over.
  return (
    <RoleText
      accessibilityLiveRegion="polite"
      kind="note"
      role="alert"
      style={[styles.notice, isLast && { paddingBottom: 12 + bottom }]}
      testID={isAsking ? 'checkout_asking' : 'checkout_dearer'}
    >
      {isAsking || !dearer
        ? checkoutStrings.asking
        : checkoutStrings.dearer(formatPriceWithCommas(dearer.shown), formatPriceWithCommas(dearer.total))}
    </RoleText>
  );
};

const styles = StyleSheet.create({
  notice: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    textAlign: 'center',
    backgroundColor: COLORS.white,
  },
});
