/*
 * Draws one line of the payment breakdown: a title, an optional button that adds or removes the
 * item, and the price at the far right. The row keeps no state: `isApplied` decides the button's
 * word and whether the price is struck through, and a press is only handed to `onPress`. A title
 * with a message is drawn by `FeeInfoLabel`, which opens the explanation.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FeeInfoLabel } from './FeeInfoLabel';

interface FeeBreakupRowProps {
  title: string;
  /** Rupees. */
  amount: number;
  /**
   * Puts a minus before the price and gives it the success tone. The sign is added here, so
   * `amount` comes without one.
   */
  isDiscount?: boolean;
  /**
   * Gives the price the success tone but, unlike `isDiscount`, no minus.
   */
  isSaving?: boolean;
  /** Explains the title, behind a mark. */
  message?: string;
  /** Takes an add-on off, or adds it. Without it there is nothing to change. */
  onPress?: () => void;
  /** An add-on that isn't part of the total is struck through. */
  isApplied?: boolean;
  /**
   * Reaches the plain title only; a row with a `message` leaves it unused.
   */
  leftTextTestID?: string;
  ctaTestID?: string;
  rightTextTestID?: string;
}

/** One thing that the total is made of. */
export const FeeBreakupRow = ({
  title,
  amount,
  isDiscount = false,
  isSaving = false,
  message,
  onPress,
  isApplied = true,
  leftTextTestID,
  ctaTestID,
  rightTextTestID,
}: FeeBreakupRowProps) => {
  const isGain = isDiscount || isSaving;
  // With `isDiscount` the formatted price of 50 is shown after "− ", while with `isSaving` the
  // same price stands alone.
  const price = getFormattedPrice(amount, true, false);
  return (
    <View style={styles.row}>
      {message ? (
        <FeeInfoLabel message={message} title={title} />
      ) : (
        <RoleText style={styles.title} testID={leftTextTestID} tone="quiet">
          {title}
        </RoleText>
      )}
      {onPress && (
        <PressArea
          accessibilityLabel={`${isApplied ? otherServicesStrings.remove : otherServicesStrings.add} ${title}`}
          hitSlop={12}
          onPress={onPress}
          testID={ctaTestID}
        >
          <RoleText tone="accent">
            {isApplied ? otherServicesStrings.remove : otherServicesStrings.add}
          </RoleText>
        </PressArea>
      )}
      <RoleText
        style={[styles.amount, !isApplied && styles.struck]}
        testID={rightTextTestID}
        tone={isGain ? 'success' : 'quiet'}
      >
        {isDiscount ? `− ${price}` : price}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  title: { flexShrink: 1 },
  amount: { marginLeft: 'auto' },
  struck: { textDecorationLine: 'line-through' },
});
