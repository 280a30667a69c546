/*
 * Draws the wallets as a radio group, a row for each with icon, name and round tick. It takes
 * everything from WalletPaymentContext and keeps no choice of its own: a press hands the whole
 * wallet to onSetWallet, and the tick moves when the new selectedItem comes back.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { TickBox } from './TickBox';
import { useWalletPayment } from './useWalletPayment';

/** The wallets, one of them chosen. */
export const WalletsContent = () => {
  const { wallets, selectedItem, onSetWallet } = useWalletPayment();
  return (
    <View accessibilityRole="radiogroup">
      {wallets.map((wallet, index) => {
        const { code, name = '', fullIcon } = wallet;
        // Compares codes and not objects, so the tick holds even if the list is built anew.
        const isSelected = code === selectedItem?.code;
        return (
          <PressArea
            key={code}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            onPress={() => onSetWallet(wallet)}
            style={[styles.row, index < wallets.length - 1 && styles.line]}
          >
            <KitImage resizeMode="contain" source={fullIcon} style={styles.icon} />
            <RoleText style={styles.name}>{name}</RoleText>
            <TickBox isRound isTicked={isSelected} />
          </PressArea>
        );
      })}
    </View>
  );
};

/**
 * The line style goes to every row but the last: of 3 wallets, indexes 0 and 1 get it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  line: { borderBottomWidth: 1, borderColor: COLORS.paleGrey14 },
  icon: { width: 32, height: 32 },
  name: { flex: 1 },
});
