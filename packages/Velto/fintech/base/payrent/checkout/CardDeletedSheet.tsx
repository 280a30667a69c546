/*
 * Confirms to the payer that a saved card was deleted, naming its last digits, and offers one
 * button to close.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { checkoutStrings } from './checkoutStrings';
import type { SavedCard } from './checkoutTypes';

interface CardDeletedSheetProps {
  /**
   * The caller passes the card along, so the sheet needn't look for it in a list from which it may
   * be gone.
   */
  cardData: SavedCard;
  /**
   * The sheet has no way of closing itself; the button only calls this.
   */
  closeOnSuccess: () => void;
}

export const CardDeletedSheet = ({ cardData, closeOnSuccess }: CardDeletedSheetProps) => (
  <View style={styles.sheet}>
    <KitImage source={COMMON_ICONS.verifiedGreenTick} style={styles.check} />
    <RoleText kind="heading" style={styles.text} tone="success">
      {checkoutStrings.cardDeleted(cardData.card.last4 ?? '')}
    </RoleText>
    <PrimaryButton onPress={closeOnSuccess} title={checkoutStrings.close} />
  </View>
);

/**
 * The tick centres itself, since a child of fixed width would otherwise sit at the start of the
 * column.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  check: { alignSelf: 'center', width: 44, height: 44 },
  text: { ...FONTS.getFontStyle('700'), textAlign: 'center' },
});
