/*
 * Shows one of three things at the foot of a card: a plain note while a new account is being
 * verified, a button to add another account, or the usual link to more details. The penny drop
 * data decides which, and both pressable forms call the same `onPress`, so the caller has to tell
 * their meanings apart.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { PennyDrop } from '../transactionTexts';

interface CardDetailsButtonProps {
  onPress: () => void;
  /**
   * May be left out, as the rows of subscriptions and policies do; the link to the details is then
   * shown.
   */
  pennyDropData?: PennyDrop;
}

/** More about a payment, or what it waits for. */
export const CardDetailsButton = ({ onPress, pennyDropData }: CardDetailsButtonProps) => {
  // Must come before the next check, which is true here as well and would offer another account
  // during verification. It is a plain view, so there is nothing to press while waiting.
  if (pennyDropData?.isPennyDrop && pennyDropData.isVerifying)
    return (
      <View accessibilityLiveRegion="polite" style={[styles.box, styles.waiting]}>
        <RoleText style={styles.white}>{otherServicesStrings.verifying}</RoleText>
      </View>
    );
  if (pennyDropData?.isPennyDrop)
    return (
      <PressArea onPress={onPress} style={[styles.box, styles.account]}>
        <RoleText style={styles.purple}>{otherServicesStrings.addNewAccount}</RoleText>
      </PressArea>
    );
  // The text is small, so `hitSlop` extends the touch area by 12 on each side.
  return (
    <PressArea hitSlop={12} onPress={onPress} style={styles.more}>
      <RoleText kind="note" style={styles.link} tone="quiet">
        {otherServicesStrings.moreDetails}
      </RoleText>
      <ChevronDown color={COLORS.warmGrey} size={14} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: 8 },
  waiting: { backgroundColor: VELTO_COLORS.grey37 },
  account: { backgroundColor: COLORS.white },
  white: { color: COLORS.white },
  purple: { color: COLORS.purple },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { textDecorationLine: 'underline' },
});
