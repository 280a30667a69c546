/*
 * A controlled checkbox row: it draws the state it is given and reports a press, and the caller
 * must flip the value. The whole row is the press target and carries the checkbox role, so the
 * label works as well as the box.
 */
import { StyleSheet } from 'react-native';
import { TickBox } from '@tavreno/common/domain/checkout/pages/TickBox';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

interface SaveCardCheckboxRowProps {
  onPress: () => void;
  /**
   * Feeds both the drawn tick and the state told to a screen reader, so the two can't differ.
   */
  isActive: boolean;
}

/** Lets the gateway keep a new card. */
export const SaveCardCheckboxRow = ({ onPress, isActive }: SaveCardCheckboxRowProps) => (
  <PressArea
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isActive }}
    onPress={onPress}
    style={styles.row}
    testID="checkout_save_card"
  >
    <TickBox isTicked={isActive} />
    <RoleText style={styles.text}>{checkoutStrings.save_card_sec_for_fut_pay}</RoleText>
  </PressArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  text: { flex: 1 },
});
