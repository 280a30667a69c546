/*
 * Draws one row with the chosen bank's name, or a prompt while there is none, and calls
 * `onToggleBankList` when pressed. Bank and callback both come from the net banking context, so
 * the row keeps no state and doesn't know how the list opens.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useNetbankingPaymentContext } from './useNetbankingPaymentContext';

/** Leads to the list of all banks, and says which bank is chosen. */
export const NetBankingOtherOption = () => {
  // The chosen bank may be missing from the grid of top banks. Its name in this row is then what
  // shows the choice.
  const { selectedBank, onToggleBankList } = useNetbankingPaymentContext();
  return (
    <PressArea onPress={onToggleBankList} style={styles.row} testID="checkout_other_bank">
      <RoleText numberOfLines={1} style={styles.name}>
        {selectedBank ? selectedBank.name : checkoutStrings.slt_a_dff_bnk}
      </RoleText>
      <KitImage resizeMode="contain" source={COMMON_ICONS.arrowGreyDown} style={styles.arrow} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  name: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
