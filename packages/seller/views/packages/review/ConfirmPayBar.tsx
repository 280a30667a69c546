/*
 * Renders the bar with the pay button, whose title carries the formatted total. It has no state:
 * the parent passes the amount, the two flags that disable the button and the press handler. The
 * total is also the button's key, so a changed price makes React mount a fresh button in place of
 * the old one.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';

interface ConfirmPayBarProps {
  /** Rupees: the owner pays what stands here. */
  total: number;
  onPressContinue: () => void;
  /**
   * Disables the button and adds the grey style. isBusy disables it too, but turns on the loader
   * instead of the grey.
   */
  isPaymentBlocked?: boolean;
  /** The order is being made. */
  isBusy?: boolean;
}

/** Confirms the order and pays it. */
export const ConfirmPayBar = ({
  total,
  onPressContinue,
  isPaymentBlocked = false,
  isBusy = false,
}: ConfirmPayBarProps) => (
  <View style={styles.bar}>
    <ActionButton
      // A press that was meant for another price buys nothing.
      key={total}
      activeOpacity={isPaymentBlocked || isBusy ? 1 : undefined}
      activityIndicatorColor={COLORS.white}
      containerStyle={[styles.button, isPaymentBlocked && styles.blocked]}
      disabled={isPaymentBlocked || isBusy}
      isLoader={isBusy}
      onPress={onPressContinue}
      testID="confirmPay"
      title={REVIEW_TEXTS.CONFIRM_PAY_TXT(formatPrice(total, { noNotation: true }))}
      titleColor={COLORS.white}
      titleStyle={TEXT_STYLES.button}
    />
  </View>
);

/**
 * In the button's style array blocked comes after button, so its grey background replaces the
 * green.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  button: { height: scale(39), borderRadius: 8, backgroundColor: COLORS.green5 },
  blocked: { opacity: 0.6, backgroundColor: COLORS.grey19 },
});
