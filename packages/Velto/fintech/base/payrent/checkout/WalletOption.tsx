/*
 * Draws one wallet as a radio row and extracts from its loosely typed record the code and id that
 * a payment needs. The row passes that pair to its parent on a press, and the parent uses the same
 * reader to compare ids. A record without a usable pair is still drawn, but pressing it does
 * nothing. The row keeps no state: the parent decides what is selected.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { ChosenWallet } from './checkoutTypes';
import { RadioMark } from './RadioMark';

interface WalletOptionProps {
  /** As the back end lists it. */
  data: AnswerFields;
  /**
   * Gets only what readWallet accepted, never the raw record.
   */
  onWalletPress: (wallet: ChosenWallet) => void;
  isSelected: boolean;
  disabled?: boolean;
}

/** Nothing pays from a wallet that the gateway doesn't know. */
export const readWallet = ({ code, extraInfo }: AnswerFields): ChosenWallet | undefined => {
  const { walletId } = fieldsOf(extraInfo);
  // The type is tested, not the truthiness, so an id of 0 counts.
  const isId = typeof walletId === 'number' || typeof walletId === 'string';
  // For example, code 'hdfcwallet' with extraInfo { walletId: 1 } gives { code: 'hdfcwallet',
  // walletId: 1 }. The id keeps its type, so '1' and 1 remain different wallets under a strict
  // comparison.
  return textOf(code) && isId ? { code: textOf(code), walletId } : undefined;
};

export const WalletOption = ({ data, onWalletPress, isSelected, disabled }: WalletOptionProps) => {
  const wallet = readWallet(data);
  // An empty description leaves out the second line of text.
  const description = textOf(fieldsOf(data.extraInfo).desc);
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      disabled={disabled}
      onPress={() => wallet && onWalletPress(wallet)}
    >
      <Gradient
        colors={[VELTO_COLORS.darkPurple_3d, VELTO_COLORS.black2]}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={[styles.row, isSelected && styles.selected]}
      >
        <KitImage resizeMode="contain" source={textOf(data.fullIcon)} style={styles.icon} />
        <View style={styles.texts}>
          <RoleText numberOfLines={1}>{textOf(data.name)}</RoleText>
          {description !== '' && (
            <RoleText kind="note" numberOfLines={1} tone="quiet">
              {description}
            </RoleText>
          )}
        </View>
        <RadioMark isSelected={isSelected} />
      </Gradient>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 64,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: VELTO_COLORS.white_012,
  },
  selected: { borderColor: VELTO_COLORS.dot_light_purple },
  icon: { width: 33, height: 33, borderRadius: 8 },
  texts: { flex: 1 },
});
