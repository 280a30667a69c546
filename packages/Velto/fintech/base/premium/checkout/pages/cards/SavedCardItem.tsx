/*
 * One row in the list of saved cards, with a CVV field that exists only while the row is chosen.
 * The row keeps no state: the choice and the CVV come in as props, and presses and typed text go
 * back through callbacks. The field lies outside the press area, so a tap on it doesn't count as a
 * press on the card.
 */
import { StyleSheet, View } from 'react-native';
import { FloatingTextInput } from '@tavreno/common/ui/fields/FloatingTextInput';
import { fieldLengths, removeNonNumber } from '@tavreno/common/domain/checkout/cardRules';
import { TickBox } from '@tavreno/common/domain/checkout/pages/TickBox';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { SavedCard } from '../../tpCheckoutState';

interface SavedCardItemProps {
  /**
   * Its inner card may be undefined, in which case the row still draws, with defaults for what it
   * shows.
   */
  item: SavedCard;
  /** It pays, once its CVV is there. */
  isActive: boolean;
  /**
   * Called on a press whether the row is chosen or not; the caller decides if a second press
   * undoes the choice.
   */
  onPress: () => void;
  cvv: string;
  /**
   * Gets the text after removeNonNumber, not as typed. The field shows the cvv prop, so the caller
   * has to store this value for typing to show.
   */
  onChangeText: (cvv: string) => void;
  /**
   * Meant for a last row, which needs no line to part it from a next one.
   */
  removeBottomLine?: boolean;
}

/** A card that the gateway keeps for the payer. */
export const SavedCardItem = ({
  item: { card = {} },
  isActive,
  onPress,
  cvv,
  onChangeText,
  removeBottomLine = false,
}: SavedCardItemProps) => {
  // These defaults replace undefined but not null. The icon gets its own fallback below, through
  // ||, which also covers null.
  const { network = '', network_icon, last4 = '' } = card;
  // Choosing the card mounts the CVV field, and autoFocus then puts the cursor in it, so the payer
  // can type at once.
  return (
    <View style={[styles.item, isActive && styles.active, !removeBottomLine && styles.line]}>
      <PressArea
        accessibilityLabel={`${network} card ending in ${last4}`}
        accessibilityRole="radio"
        accessibilityState={{ checked: isActive }}
        onPress={onPress}
        style={styles.row}
        testID={`checkout_saved_card_${last4}`}
      >
        <KitImage
          resizeMode="contain"
          source={network_icon || COMMON_ICONS.defultBankLogo}
          style={styles.icon}
        />
        <RoleText style={styles.number}>{`•••• ${last4}`}</RoleText>
        <TickBox isTicked={isActive} />
      </PressArea>
      {isActive && (
        <View style={styles.cvv}>
          <RoleText style={styles.label}>{checkoutStrings.ent_cvv}</RoleText>
          <View style={styles.field}>
            <FloatingTextInput
              autoComplete="cc-csc"
              autoFocus
              floatingPlaceholder={checkoutStrings.cvv}
              keyboardType="number-pad"
              maxLength={fieldLengths.cvv4}
              onChangeText={(text) => onChangeText(removeNonNumber(text))}
              secureTextEntry
              testID="checkout_saved_cvv"
              value={cvv}
            />
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { paddingHorizontal: 12 },
  active: { borderRadius: 8, backgroundColor: COLORS.purple04 },
  line: { borderBottomWidth: 1, borderColor: COLORS.paleGrey14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  icon: { width: 35, height: 35 },
  number: { flex: 1 },
  cvv: { flexDirection: 'row', gap: 12, paddingTop: 4 },
  label: { lineHeight: 50 },
  field: { width: 90 },
});
