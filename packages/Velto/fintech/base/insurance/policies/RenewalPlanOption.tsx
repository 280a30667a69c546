/*
 * Draws one renewal period as a radio row, with the monthly price under its name and the full
 * total struck out under the discounted one. The choice lives with the parent, which passes
 * `selectedItem` and hears of a press through `setItem`, so several rows can share it.
 */
import CircleIcon from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { RenewalOption } from '../insurancePlans';
import { policyStrings } from './policyStrings';

/**
 * Keeps the flags of `getFormattedPrice` in one place, so that the three sums of a row are written
 * alike.
 */
const rupees = (amount: number): string => getFormattedPrice(amount, true, false);

interface RenewalPlanOptionProps {
  item: RenewalOption;
  selectedItem?: RenewalOption;
  /**
   * Is called for the selected row as well, with the same option: a press here never takes the
   * choice back.
   */
  setItem: (item: RenewalOption) => void;
}

/** For how long a plan renews itself, and what that costs. */
export const RenewalPlanOption = ({ item, selectedItem, setItem }: RenewalPlanOptionProps) => {
  const { accent, quiet } = useRoles();
  // Compared by id and not by reference, so the tick survives when the options are built anew.
  // While nothing is selected, the right side is undefined and no option with an id matches.
  const isSelected = item.id === selectedItem?.id;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => setItem(item)}
      style={styles.row}
      testID={`renewal_option_${item.id}`}
    >
      {isSelected ? <CircleCheck color={accent} size={20} /> : <CircleIcon color={quiet} size={20} />}
      <View style={styles.fill}>
        <RoleText>{`${policyStrings.FOR} ${item.titleText}`}</RoleText>
        <RoleText kind="note" tone="quiet">
          {`${rupees(item.monthlyDiscountedAmount)}/${policyStrings.month}`}
        </RoleText>
      </View>
      <View style={styles.sums}>
        <RoleText kind="heading">{rupees(item.totalDiscountedAmount)}</RoleText>
        <RoleText kind="note" style={styles.struck} tone="quiet">
          {rupees(item.totalActualAmount)}
        </RoleText>
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48 },
  fill: { flex: 1 },
  sums: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
});
